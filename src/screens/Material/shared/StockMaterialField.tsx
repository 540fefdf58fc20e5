import { useEffect, useMemo, useRef, useState } from 'react';
import type { FormRowProps } from '~/components/form/FormRow';
import type { FieldComponentProps, FormValues } from '~/components/form/types';
import { useStable } from '~/components/hooks/useStable';
import type { TableColumn } from '~/components/table/tableProps';
import type { MaterialRow } from '~/services/Material/material';
import { calcListTotal, priceFixed } from '~/utils/amounts';
import { confirm } from '~/utils/feedback';
import { isEmpty } from '~/utils/objects';
import { tableCells } from './cells/tableCells';
import { YesNoSwitch, yesNo } from './cells/YesNoSwitch';
import { getTableColumns, type MaterialCellProps, type MaterialTableColumn } from './columns';
import { MaterialCountTitle } from './MaterialCountTitle';
import { MaterialNameCell } from './MaterialNameCell';
import { MaterialTable } from './MaterialTable';
import { getProduct, keyOfRow, placeOf, withRow } from './rows';
import { MaterialDetailSheet } from './sheets/MaterialDetailSheet';

type Rows = readonly MaterialRow[];

interface StockMaterialFieldProps
  extends FieldComponentProps<Rows | null>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  columns?: readonly MaterialTableColumn[] | null;
  /** Opens the selection of materials. Going back to one that lies below would close the form. */
  onSelect: () => void;
  /** Hears what the whole document comes to. */
  onChangeTotal?: (total?: number) => void;
  projectId?: string;
  /** Offers to look at what is budgeted, contracted and received of a material. */
  isShowData?: boolean;
}

/** The materials of a document that moves stock, with their amounts. */
export default function StockMaterialField({
  value,
  onChange,
  columns,
  onSelect,
  onChangeTotal,
  projectId,
  isShowData = true,
  ...row
}: StockMaterialFieldProps) {
  const rows = useMemo(() => value ?? [], [value]);
  const [edited, setEdited] = useState({ isOpen: false, index: 0 });
  const close = () => setEdited((last) => ({ ...last, isOpen: false }));

  const isOut = columns?.some(({ dataIndex }) => dataIndex === 'outCount');
  const countKey = isOut ? 'outCount' : 'inCount';
  const getAmount = (one: MaterialRow) => priceFixed(getProduct(one, [countKey, 'price']));
  const report = useStable((next: Rows) => onChange?.(next));
  const reportTotal = useStable((all: Rows) => onChangeTotal?.(totalOf(all)));

  useEffect(() => {
    reportTotal(rows);
  }, [rows, reportTotal]);
  const fill = useStable((all: Rows) => {
    // Rows come from the selection with quantity and price alone.
    const isOpen = (one: MaterialRow) => isEmpty(one.amount) && getAmount(one) !== undefined;
    if (all.some(isOpen)) report(all.map((one) => (isOpen(one) ? { ...one, amount: getAmount(one) } : one)));
  });
  useEffect(() => fill(rows), [rows, fill]);

  const change = useStable((key: string, next: unknown, index: number) => {
    const changed = { ...rows[index], [key]: next };
    const isPriced = key === countKey || key === 'price';
    report(withRow(rows, index, isPriced ? { ...changed, amount: getAmount(changed) } : changed));
  });
  const derive = (changed: FormValues, all: FormValues) =>
    countKey in changed || 'price' in changed ? { amount: getAmount(all) } : undefined;
  const open = useStable((index: number) => setEdited({ isOpen: true, index }));
  const latest = useRef(rows);
  latest.current = rows;
  const remove = useStable((index: number) => {
    const removed = rows[index];
    confirm('确认删除当前行么？', undefined, { isDanger: true }).then(
      () => {
        close();
        const place = removed ? placeOf(latest.current, removed) : -1;
        report(latest.current.filter((_, at) => at !== place));
      },
      () => {},
    );
  });

  const count = rows.length;
  const tableColumns = useMemo(
    (): TableColumn<MaterialRow>[] => [
      {
        title: () => <MaterialCountTitle count={count} />,
        width: 130,
        fixed: true,
        render: (_, data, index) => (
          <MaterialNameCell
            data={data}
            hasTag={false}
            // What is taken out names the warehouse that it is taken from.
            note={isOut && data.stockName ? `仓库：${data.stockName}` : undefined}
            onPress={() => open(index)}
            onClose={() => remove(index)}
          />
        ),
      },
      ...getTableColumns(columns, { cells, isFilled: () => true, onChange: change }),
    ],
    [columns, count, isOut, open, remove, change],
  );
  const fields = useMemo(() => (columns ?? []).map(toSheetColumn), [columns]);

  return (
    <MaterialTable
      row={row}
      rows={rows}
      columns={tableColumns}
      rowKey={(one, index) => {
        const key = keyOfRow(one, index);
        // A document can hold several lines of one material that have no ids.
        return rows.slice(0, index).some((other, at) => keyOfRow(other, at) === key) ? `${key}-${index}` : key;
      }}
      hasSideBorder={false}
      total={{ title: '合计金额', value: totalOf(rows) }}
      onSelect={onSelect}
    >
      <MaterialDetailSheet
        visible={edited.isOpen}
        onClose={close}
        info={rows[edited.index] ?? noMaterial}
        index={edited.index}
        columns={fields}
        derive={derive}
        onDelete={remove}
        onSave={(saved) => report(withRow(rows, edited.index, saved))}
        projectId={projectId}
        isShowData={isShowData}
      />
    </MaterialTable>
  );
}

const noMaterial = {};

const totalOf = (rows: Rows) =>
  calcListTotal(
    rows.map(({ amount }) => ({ amount: amount || 0 })),
    ['amount'],
  );

const ReturnCell = ({ data, onChange }: MaterialCellProps) => <YesNoSwitch record={data} onChange={onChange} />;

const cells = { ...tableCells, radioButton: ReturnCell };

const toSheetColumn = (column: MaterialTableColumn): MaterialTableColumn => {
  const { type, dataIndex, comConfig } = column;
  if (type === 'radioButton') return { ...column, comConfig: { options: yesNo, ...comConfig } };
  if (dataIndex === 'amount') return { ...column, comConfig: { editable: false, ...comConfig } };
  return column;
};
