import Info from 'lucide-react-native/icons/info';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import arrow from '~/assets/chevron_right_blue.png';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Divider, Spacer } from '~/components/layout/Dividers';
import { RefreshList } from '~/components/lists/RefreshList';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { useCurrentPlace } from '~/screens/Supervision/shared/useCurrentPlace';
import type { ProjectExceptionCount } from '~/services/Supervision/exception';
import { useStores } from '~/stores/useStores';
import { dangerColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Which projects have further things to be reminded of. */
export default function OtherExceptionReminders() {
  const { exceptionListStore } = useStores();
  const load = useLoaded(() => exceptionListStore.fetchListCompanyNsEliminate(), useCurrentPlace());
  // What is counted may have been dealt with meanwhile.
  useShownAgain(load.reload);
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <View style={styles.head}>
        <Info size={18} color={primaryColor} />
        <Text style={styles.heading}>项目异常提醒</Text>
      </View>
      <RefreshList
        load={load}
        data={load.data}
        rowKey="id"
        ItemSeparatorComponent={Divider}
        ListFooterComponent={<Spacer height={100} />}
        renderRow={({ item }) => <ReminderRow data={item} />}
      />
    </View>
  );
}

function ReminderRow({ data: { projectId, projectName, count } }: { data: ProjectExceptionCount }) {
  const isNormal = count === '正常';
  const color = isNormal ? primaryColor : dangerColor;
  return (
    <TouchableOpacity
      style={styles.row}
      onPress={() => push('ProjectList', { title: projectName ?? undefined, projectId, isEliminate: 2 })}
      accessibilityRole="button"
    >
      <Text style={styles.name}>{projectName ?? '-'}</Text>
      <Text style={[styles.tag, { color, borderColor: color }]}>{isNormal ? '正常' : '有异常提醒'}</Text>
      <View style={styles.more}>
        <Text style={styles.moreText}>查看</Text>
        <Image source={arrow} style={styles.arrow} resizeMode="contain" />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  head: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.edge,
    backgroundColor: '#F4F5F7',
  },
  heading: { fontSize: fontSizes.body, fontWeight: 'bold' },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: spaces.s, padding: spaces.edge },
  name: { flexBasis: 180, flexShrink: 1, fontSize: fontSizes.body, fontWeight: 'bold' },
  tag: {
    flexShrink: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 4,
    fontSize: fontSizes.small,
  },
  more: { flexGrow: 1, flexShrink: 0, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  moreText: { fontSize: fontSizes.note, color: primaryColor },
  arrow: { width: 14, height: 14 },
});
