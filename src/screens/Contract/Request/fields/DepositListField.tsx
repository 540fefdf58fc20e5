import { useState } from 'react';
import type { FieldComponentProps } from '~/components/form/types';
import type { TableColumn } from '~/components/table/tableProps';
import type { DepositLine } from '~/services/Contract/contract';
import { DepositLineEditor } from './DepositLineEditor';
import { LineTable, ListFrame, positionColumn, textColumn } from './LineTable';
import { placeOfNew, removedAt, replacedAt } from './lines';

const columns: TableColumn<DepositLine>[] = [
  positionColumn,
  textColumn('保证金类型', 'marginType', 125),
  {
    ...textColumn('支付节点', 'paymentNode', 125),
    render: (node, { dateText, dateType }) => (node ? `${node} 起 ${dateText ?? ''}${dateType ?? ''}` : ''),
  },
  { ...textColumn('保证金比例', 'marginRatio', 125), render: (ratio) => (ratio ? `${ratio}%` : '/') },
  { ...textColumn('保证金金额(元)', 'marginAmount', 135), render: (amount) => amount || '/' },
];

export function DepositListField({ value, onChange, ...frame }: FieldComponentProps<readonly DepositLine[]>) {
  const lines: readonly DepositLine[] = value?.length ? value : [{}];
  const [edited, setEdited] = useState<{ index: number; isAdd?: boolean }>();
  const report = (list: DepositLine[]) => {
    setEdited(undefined);
    onChange?.(list);
  };
  return (
    <ListFrame {...frame}>
      <LineTable
        columns={columns}
        lines={lines}
        nameKey="marginType"
        onEdit={(index) => setEdited({ index })}
        addText="添加保证金信息"
        onAdd={() => setEdited({ index: placeOfNew(lines, 'marginType'), isAdd: true })}
      />
      {edited && (
        <DepositLineEditor
          {...edited}
          info={edited.isAdd ? {} : lines[edited.index]}
          onClose={() => setEdited(undefined)}
          onSave={(line, index) => report(replacedAt(lines, index, line))}
          onDelete={(index) => report(removedAt(lines, index, {}))}
        />
      )}
    </ListFrame>
  );
}
