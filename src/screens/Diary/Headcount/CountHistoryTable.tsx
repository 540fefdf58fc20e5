import { StyleSheet, View } from 'react-native';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { differenceOf, getDiffInfo, totalOf } from '~/screens/Diary/shared/planActualRows';
import type { PlanActualRow } from '~/services/Diary/diary';
import type { HeadcountRecord } from '~/services/Diary/headcount';
import { spaces } from '~/theme/sizes';
import { Amount, FIXED_COLOR } from './AmountCell';
import type { CountKind } from './countKinds';
import { PlanActualSummary } from './PlanActualSummary';

const isGray = ({ isEditable }: PlanActualRow) => isEditable === 0;

const columnsOf = ({ itemName }: CountKind): TableColumn<PlanActualRow>[] => [
  {
    title: itemName,
    flex: 3,
    render: (_, row) => (
      <Text numberOfLines={2} style={isGray(row) && styles.fixed}>
        {row.name || '-'}
      </Text>
    ),
  },
  {
    title: '计划',
    flex: 2,
    align: 'center',
    render: (_, row) => <Amount value={row.planAmount} isGray={isGray(row)} />,
  },
  {
    title: '实际',
    flex: 2,
    align: 'center',
    render: (_, row) => <Amount value={row.actualAmount} isGray={isGray(row)} />,
  },
  {
    title: '差异',
    flex: 2,
    align: 'center',
    render: (_, row) => {
      const { text, color } = getDiffInfo({ diffAmount: differenceOf(row) });
      return <Text style={{ color: isGray(row) ? FIXED_COLOR : color }}>{text}</Text>;
    },
  },
];

/** What was counted at one part, to read. */
export const CountHistoryTable = ({ record: { itemList }, kind }: { record: HeadcountRecord; kind: CountKind }) => (
  <View style={styles.table}>
    <PlanActualSummary
      plan={totalOf(itemList ?? [], 'planAmount')}
      actual={totalOf(itemList ?? [], 'actualAmount')}
      unit={kind.unit}
    />
    <DataTable
      columns={columnsOf(kind)}
      dataSource={itemList}
      // Ids can repeat.
      rowKey={(_, index) => index + 1}
      borderColor="#DDDDDD"
      headerStyle={styles.header}
    />
  </View>
);

const styles = StyleSheet.create({
  table: { gap: spaces.s },
  header: { backgroundColor: '#F4F8FF' },
  fixed: { color: FIXED_COLOR },
});
