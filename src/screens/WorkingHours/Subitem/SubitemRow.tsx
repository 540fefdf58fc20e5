import { StyleSheet, TouchableOpacity } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { HighlightText } from '~/components/text/HighlightText';
import { Text } from '~/components/text/Text';
import type { SubitemRecord } from '~/services/WorkingHours/subitem';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface SubitemRowProps {
  item: SubitemRecord;
  searchValue?: string;
  hasCheck?: boolean;
  checked?: boolean;
  onPress: (item: SubitemRecord) => void;
}

export const rateOf = ({ salaryRule, salaryUnit }: Pick<SubitemRecord, 'salaryRule' | 'salaryUnit'>) =>
  `${salaryRule ?? '-'}元/${salaryUnit ?? '-'}`;

export const SubitemRow = ({ item, searchValue, hasCheck, checked, onPress }: SubitemRowProps) => (
  <TouchableOpacity
    style={styles.row}
    onPress={() => onPress(item)}
    activeOpacity={0.7}
    accessibilityRole={hasCheck ? 'checkbox' : 'button'}
    accessibilityState={hasCheck ? { checked } : undefined}
  >
    {hasCheck && <CheckBox checked={checked} style={styles.box} />}
    <HighlightText name={item.name || '-'} search={searchValue} numberOfLines={2} style={styles.name} />
    <Text style={styles.count}>{`${item.workerCount ?? 0}人`}</Text>
    <Text numberOfLines={1} style={styles.rate}>
      {rateOf(item)}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  box: { marginRight: spaces.edge },
  name: { flex: 1 },
  count: { width: 44, marginHorizontal: spaces.s, fontSize: fontSizes.note, color: grayTextColor, textAlign: 'right' },
  rate: { minWidth: 88, textAlign: 'right' },
});
