import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { Avatar } from '~/components/media/Avatar';
import { HighlightText } from '~/components/text/HighlightText';
import type { OrganizationMember } from '~/services/Organization/organization';
import { dividerColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface UrgePersonRowProps {
  data: OrganizationMember;
  hasChecked?: boolean;
  checked?: boolean;
  searchValue?: string;
  onPress: (person: OrganizationMember) => void;
}

export const UrgePersonRow = ({ data, hasChecked = false, checked, searchValue, onPress }: UrgePersonRowProps) => (
  <TouchableOpacity
    style={styles.row}
    onPress={() => onPress(data)}
    accessibilityRole="radio"
    accessibilityState={{ checked }}
    accessibilityLabel={data.orgName ?? ''}
  >
    <Avatar circular isAvatar src={data.avatar} style={styles.avatar} />
    <View style={styles.texts}>
      <HighlightText name={data.orgName} search={searchValue} isLower={false} numberOfLines={1} style={styles.name} />
      {data.positionName ? (
        <HighlightText
          name={data.positionName}
          search={searchValue}
          isLower={false}
          numberOfLines={1}
          style={styles.post}
        />
      ) : null}
    </View>
    {hasChecked && <CheckBox checked={checked} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    paddingHorizontal: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  avatar: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: fontSizes.body },
  post: { fontSize: fontSizes.note, color: grayTextColor },
});
