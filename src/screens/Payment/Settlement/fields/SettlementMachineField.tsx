import { Fragment, type ReactNode } from 'react';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import type { SettledOrder, SettlementLine } from '~/services/Payment/settlement';
import { sumOf } from '~/utils/amounts';
import { NoRows, OrderTitle, SheetTable } from './frames';
import { materialColumn, priceColumns } from './sheetColumns';

type Lines = readonly SettlementLine[];

/** The rows that share the cells of the one at that position; none when the row above covers them. */
export function runAt(rows: Lines, index: number, key: string) {
  const value = rows[index][key];
  if (!value) return [rows[index]];
  if (rows[index - 1]?.[key] === value) return [];
  const end = rows.findIndex((row, at) => at > index && row[key] !== value);
  return rows.slice(index, end < 0 ? undefined : end);
}

/** Every line of a register sheet carries the sheet's machines: each of them counts once, whatever its amount. */
export const costOf = (run: Lines) =>
  sumOf([...new Set(run.flatMap((row) => (row.materials as SettledOrder['materials']) ?? []))], 'subjectAmount');

function columnsOf(rows: Lines, isSingle: boolean): TableColumn[] {
  const key = isSingle ? 'subjectAmountKey' : 'supplierMaterial';
  const merged = (content: (run: Lines) => unknown) => (_: unknown, __: unknown, index: number) => {
    const run = runAt(rows, index, key);
    return { children: run.length ? (content(run) as ReactNode) : null, props: { rowSpan: run.length } };
  };
  const [price, subtotal] = priceColumns(80);
  return [
    materialColumn('租赁物名称', { render: merged(([row]) => <MaterialNameCell data={row} />) }),
    { title: '登记方式', dataIndex: 'periodTypeText', width: 80, render: merged(([row]) => row.periodTypeText) },
    price,
    { title: '时长', dataIndex: 'workingHours', width: 80, align: 'flex-end' },
    subtotal,
    { title: '成本分类', dataIndex: 'subjectName', width: 90, render: merged(([row]) => row.subjectName || '/') },
    {
      title: '成本金额(元)',
      dataIndex: 'subjectAmount',
      width: 90,
      render: merged((run) => (isSingle ? costOf(run) : run[0].subjectAmount)),
    },
  ];
}

interface MachineFieldProps {
  /** Register sheets; for "single" their merged lines. */
  value?: readonly SettledOrder[] | Lines | null;
  showType?: 'multi' | 'single';
  hasSideBorder?: boolean;
}

/** Machinery register sheets, with one cell for what the lines of a machine share. */
export function SettlementMachineField({ value, showType = 'multi', hasSideBorder = false }: MachineFieldProps) {
  if (!value?.length) return <NoRows />;
  const isSingle = showType === 'single';
  const table = (rows: Lines) => (
    <SheetTable columns={columnsOf(rows, isSingle)} dataSource={rows} rowHeight={80} hasSideBorder={hasSideBorder} />
  );
  if (isSingle) return table(value as Lines);
  return (value as readonly SettledOrder[]).map(({ id, name, jobDate, itemList }, index) => (
    <Fragment key={index}>
      <OrderTitle
        position={`${index + 1}.`}
        name={name}
        date={jobDate}
        onPress={() => navigate('MachineDetail', { id })}
      />
      {table(itemList ?? [])}
    </Fragment>
  ));
}
