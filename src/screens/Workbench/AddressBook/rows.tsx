import PhoneIcon from 'lucide-react-native/icons/phone';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { Chevron } from '~/components/layout/Chevron';
import { Spacer } from '~/components/layout/Dividers';
import type { RowInfo } from '~/components/lists/DataListRow';
import { Avatar } from '~/components/media/Avatar';
import { type IconComponent, IconTile } from '~/components/media/IconTile';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ColleagueRecord, CompanyPersonRecord, StructureDepartment } from '~/services/Workbench/addressBook';
import { dividerColor, grayTextColor, newBackgroundColor, whiteColor } from '~/theme/colors';
import { dial } from '~/utils/dial';

export const NO_NUMBER = '没有预留号码,请找相关负责人';

export const call = (phone?: string | null) => dial(phone, NO_NUMBER);

interface GroupRowProps {
  icon: IconComponent;
  name?: string | null;
  sum?: number | null;
  last: boolean;
  onPress: () => void;
}

/** A post, a department or a project, with the number of its people. */
export const GroupRow = ({ icon, name, sum, last, onPress }: GroupRowProps) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <IconTile icon={icon} size={40} />
    <View style={[styles.body, !last && styles.line]}>
      <Text style={[styles.name, styles.fill, styles.whole]}>
        {name} <Text style={styles.note}>({sum ?? 0})</Text>
      </Text>
      <Chevron />
    </View>
  </TouchableOpacity>
);

export const colleagueRow = ({ item, last }: RowInfo<ColleagueRecord>) => (
  <TouchableOpacity style={styles.row} onPress={() => navigate('AddressBookPeopleDetail', { peopleInfo: item })}>
    <Avatar isAvatar src={item.avatar} style={styles.square} />
    <View style={[styles.body, !last && styles.line]}>
      <Text style={[styles.name, styles.fill]} numberOfLines={1}>
        {item.orgName}
      </Text>
      <TouchableOpacity
        hitSlop={15}
        onPress={() => call(item.phone)}
        accessibilityRole="button"
        accessibilityLabel={`呼叫${item.orgName ?? ''}`}
      >
        <IconTile icon={PhoneIcon} size={30} />
      </TouchableOpacity>
    </View>
  </TouchableOpacity>
);

export const companyPersonRow = ({ item, last }: RowInfo<CompanyPersonRecord>) => (
  <TouchableOpacity style={styles.row} onPress={() => call(item.phone)} accessibilityRole="button">
    <Avatar isAvatar src={item.avatar} style={styles.round} />
    <View style={[styles.body, styles.tall, !last && styles.line]}>
      <View style={[styles.fill, styles.whole]}>
        <Text style={styles.name} numberOfLines={2}>
          {item.userName} <Text style={styles.note}>{item.phone}</Text>
        </Text>
        <Text style={styles.note} numberOfLines={1}>
          {item.positionList?.flatMap(({ positionName }) => positionName ?? []).join('/')}
        </Text>
      </View>
      <IconTile icon={PhoneIcon} size={30} />
    </View>
  </TouchableOpacity>
);

export const ColleagueSearchBar = () => (
  <SearchButtonBar white text="搜索同事" onPress={() => navigate('AddressBookSearch')} />
);

export const CompanySearchBar = () => (
  <SearchButtonBar white text="搜索姓名" onPress={() => navigate('CompanyAddressBookSearch')} />
);

export const openDepartment = ({ departmentName, departmentId, sum }: StructureDepartment) =>
  navigate('CompanyAddressBookPeople', { title: departmentName, manageDepartmentId: departmentId, sum });

/** Heads the people of a department or a project. */
export const GroupHeaderBar = ({
  name,
  sum,
  onBack,
}: {
  name?: string | null;
  sum?: number | null;
  onBack: () => void;
}) => (
  <>
    <NavigationBar
      style={styles.white}
      statusBar={{ barStyle: 'dark-content', backgroundColor: whiteColor }}
      leftButton={HeaderButtons.getLeftBackButtonWithText(onBack, 'black', name ?? '', `(${sum ?? 0})`)}
    />
    <CompanySearchBar />
    <Spacer />
  </>
);

export const Page = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  white: { backgroundColor: whiteColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16, backgroundColor: whiteColor },
  body: { flex: 1, minHeight: 62, flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 16 },
  tall: { minHeight: 74 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  fill: { flex: 1, gap: 4 },
  name: { fontSize: 16, fontWeight: 'bold' },
  whole: { paddingVertical: 8 },
  note: { fontSize: 13, fontWeight: 'normal', color: grayTextColor },
  square: { width: 40, height: 40, borderRadius: 6 },
  round: { width: 50, height: 50, borderRadius: 25 },
});
