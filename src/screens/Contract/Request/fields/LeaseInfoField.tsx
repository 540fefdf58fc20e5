import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { FieldComponentProps } from '~/components/form/types';
import { Row } from '~/components/layout/Row';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ExtraCostLine, LeaseLine } from '~/services/Contract/contract';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';
import { ExtraCostEditor } from './ExtraCostEditor';
import { LeaseLineEditor } from './LeaseLineEditor';
import { CellButton, LineTable, ListFrame, NameCell, positionColumn, textColumn } from './LineTable';
import { costTotalOf, leaseLineOf, newLeaseLine, periodOf, priceUnitOf, withLibraryItem } from './leaseLines';
import { isGiven, removedAt, replacedAt } from './lines';

const columnsOf = (editCosts?: (index: number) => void): TableColumn<LeaseLine>[] => [
  positionColumn,
  { ...textColumn('名称', 'materialName', 125), render: (_, line) => <NameCell line={line} /> },
  textColumn('规格型号', 'specification', 93),
  textColumn('单位', 'unit', 93),
  textColumn('数量', 'quantity', 93),
  {
    ...textColumn('租金单价(元)', 'unitPriceTax', 160),
    render: (price, line) => (isGiven(price) ? `${price} ${priceUnitOf(line)}` : ''),
  },
  {
    ...textColumn('租赁时长', 'periodBilling', 120),
    render: (count, line) => (isGiven(count) ? `${count} ${periodOf(line.periodType)}` : ''),
  },
  textColumn('合计金额(元)', 'totalPriceTax', 125),
  {
    ...textColumn('额外费用(元)', 'allCostsAmount', 125),
    render: (_, line, index) => {
      const total = costTotalOf(line.additionalCostsList);
      return (
        <Row style={styles.costs}>
          {total ? <Text>{total}</Text> : null}
          {editCosts && (
            <CellButton text={total ? '修改' : '新增'} bordered={!total} onPress={() => editCosts(index)} />
          )}
        </Row>
      );
    },
  },
  textColumn('备注', 'remark', 125),
];

interface LeaseInfoFieldProps extends FieldComponentProps<readonly LeaseLine[]> {
  update?: boolean;
  projectId?: string;
}

export function LeaseInfoField({ value, onChange, update, projectId, ...frame }: LeaseInfoFieldProps) {
  const { contractStore } = useStores();
  const lines = value?.length ? value : [newLeaseLine()];
  const [canEdit] = useState(!(update && lines[0].materialName));
  const [edited, setEdited] = useState<{ index: number; isCosts?: boolean }>();
  const close = () => setEdited(undefined);
  const report = (list: readonly LeaseLine[]) => {
    close();
    onChange?.(list.length ? list : [newLeaseLine()]);
  };

  const pick = () =>
    navigate('ContractMaterialSelectList', {
      projectId,
      selectList: lines.filter(({ materialName }) => materialName),
      onSelectList: (items) => report(items.map(leaseLineOf)),
      titleName: '从工程预算计划添加',
      descTitle: '请添加租赁信息',
    });
  const save = async (line: LeaseLine, index: number) => {
    const created = await contractStore.fetchAddTrilateralList(line, projectId);
    report(replacedAt(lines, index, withLibraryItem(line, lines[index], created ?? undefined)));
  };
  // Without a name a line isn't sent, and its costs would be lost.
  const editCosts = (index: number) =>
    lines[index].materialName ? setEdited({ index, isCosts: true }) : Toast.show('请先填写租赁信息');
  const setCosts = (costs: readonly ExtraCostLine[], index: number) => {
    const allCostsAmount = costs.length ? costTotalOf(costs) : undefined;
    report(replacedAt(lines, index, { ...lines[index], additionalCostsList: costs, allCostsAmount }));
  };

  return (
    <ListFrame {...frame}>
      <LineTable
        columns={columnsOf(canEdit ? editCosts : undefined)}
        lines={lines}
        nameKey="materialName"
        onEdit={canEdit ? (index) => setEdited({ index }) : undefined}
        addText="从工程预算计划添加"
        onAdd={pick}
      />
      {edited?.isCosts && (
        <ExtraCostEditor
          index={edited.index}
          info={lines[edited.index].additionalCostsList ?? []}
          onClose={close}
          onSave={setCosts}
          onDelete={(index) => setCosts([], index)}
        />
      )}
      {edited && !edited.isCosts && (
        <LeaseLineEditor
          index={edited.index}
          info={lines[edited.index]}
          onClose={close}
          onSave={save}
          onDelete={(index) => report(removedAt(lines, index))}
        />
      )}
    </ListFrame>
  );
}

const styles = StyleSheet.create({ costs: { alignItems: 'center', justifyContent: 'center' } });
