import { useState } from 'react';
import type { FormRowProps } from '~/components/form/FormRow';
import type { FieldComponentProps } from '~/components/form/types';
import { useLateChange } from '~/components/hooks/useLateChange';
import type { TableColumn } from '~/components/table/tableProps';
import { ColumnTitle } from '~/screens/Material/shared/ColumnTitle';
import { EditableMaterialNameCell } from '~/screens/Material/shared/EditableMaterialNameCell';
import { MaterialTable } from '~/screens/Material/shared/MaterialTable';
import { withRow } from '~/screens/Material/shared/rows';
import type { InvoiceItem } from '~/services/Expense/invoice';
import { sumOf } from '~/utils/amounts';
import { confirm } from '~/utils/feedback';
import { InvoiceGoodsLineSheet } from './InvoiceGoodsLineSheet';
import { type InvoiceColumn, withUnit } from './itemColumns';

interface InvoiceFormFieldProps
  extends FieldComponentProps<readonly InvoiceItem[] | null>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  /** What a line tells besides name, specification and unit. */
  columns?: readonly InvoiceColumn[] | null;
  hasSideBorder?: boolean;
  hasTotal?: boolean;
  /** Keeps the names in place while the table scrolls sideways. */
  fixed?: boolean;
}

/** The lines of an invoice. */
export default function InvoiceFormField({
  value,
  onChange,
  columns,
  hasSideBorder,
  hasTotal,
  fixed,
  extraStyle,
  ...row
}: InvoiceFormFieldProps) {
  const lines = value ?? [];
  const [edited, setEdited] = useState({ isOpen: false, index: 0 });
  const open = (index: number) => setEdited({ isOpen: true, index });
  const close = () => setEdited((last) => ({ ...last, isOpen: false }));
  const change = useLateChange(lines, (next) => onChange?.(next));
  const remove = (index: number) => {
    const removed = lines[index];
    confirm('确认删除当前行么？', undefined, { isDanger: true }).then(
      () => {
        close();
        change((now) => now.filter((line) => line !== removed));
      },
      () => {},
    );
  };

  return (
    <MaterialTable
      row={row}
      rows={[...lines, {}]}
      style={extraStyle}
      hasSideBorder={hasSideBorder}
      columns={[
        {
          title: '名称/规格',
          width: 130,
          fixed,
          render: (_, { unitName, ...line }, index) => (
            <EditableMaterialNameCell
              data={{ ...line, unit: unitName }}
              hasTag={false}
              placeholder="添加明细"
              onPress={() => open(index)}
            />
          ),
        },
        ...(columns ?? []).map(toTableColumn),
      ]}
      onRow={(_, index) => ({ onPress: () => open(index) })}
      total={hasTotal ? { title: '明细合计(元)', value: sumOf(lines, 'totalAmount') } : undefined}
    >
      <InvoiceGoodsLineSheet
        visible={edited.isOpen}
        onClose={close}
        info={lines[edited.index] ?? {}}
        index={edited.index}
        columns={columns}
        materialNameKey="发票"
        showDelete={edited.index < lines.length}
        onDelete={remove}
        onSave={(line) => onChange?.(withRow(lines, edited.index, line))}
      />
    </MaterialTable>
  );
}

const toTableColumn = ({ label, required, dataIndex, width = 80, align, comConfig }: InvoiceColumn): TableColumn => ({
  title: () => <ColumnTitle title={label} required={required} />,
  dataIndex,
  width,
  align,
  render: (value) => (value || value === 0 ? withUnit(value, comConfig?.unit) : ''),
});
