import { useState } from 'react';
import InputRow from '~/components/form/fields/InputRow';
import type { FieldComponentProps } from '~/components/form/types';
import type { WorkContentLine } from '~/services/Contract/contract';
import { type LineEditorProps, LineSheet, NamingRow, numeric, TotalRow, useLineCopy } from './LineSheet';
import { LineTable, ListFrame, positionColumn, textColumn } from './LineTable';
import { newId, placeOfNew, productOf, removedAt, replacedAt } from './lines';

const columns = [
  positionColumn,
  textColumn('事项名称', 'content', 125),
  textColumn('单位', 'unit', 60),
  textColumn('合同工程量', 'workload', 100),
  textColumn('单价', 'unitPriceTax', 90),
  textColumn('合计', 'totalPriceTax', 90),
  textColumn('备注', 'remark', 125),
];

export function WorkContentListField({
  value,
  onChange,
  update,
  ...frame
}: FieldComponentProps<readonly WorkContentLine[]> & { update?: boolean }) {
  const lines: readonly WorkContentLine[] = value?.length ? value : [{}];
  const [canEdit] = useState(!(update && lines[0].content));
  // The sheet keeps what was typed until it is for another row, or of another generation.
  const [{ generation, ...sheet }, setSheet] = useState({ index: 0, generation: 1, visible: false, isAdd: false });
  const show = (index: number, isAdd: boolean, isAfresh: boolean) =>
    setSheet({ index, isAdd, visible: true, generation: generation + Number(isAfresh) });
  const close = () => setSheet((before) => ({ ...before, visible: false }));

  const add = () => {
    const index = placeOfNew(lines, 'content');
    show(index, true, index > 0);
  };
  const save = (line: WorkContentLine, index: number) => {
    close();
    onChange?.(replacedAt(lines, index, line));
  };
  const remove = (index: number) => {
    // No row is at that index, so whichever is edited next starts from its own values.
    setSheet({ index: -1, generation: generation + 1, visible: false, isAdd: false });
    onChange?.(removedAt(lines, index, { id: newId() }));
  };

  return (
    <ListFrame {...frame}>
      <LineTable
        columns={columns}
        lines={lines}
        nameKey="content"
        onEdit={canEdit ? (index, byRow) => show(index, false, byRow) : undefined}
        addText="添加工程量清单"
        onAdd={add}
      />
      <WorkContentEditor
        key={`${sheet.index}-${generation}`}
        {...sheet}
        info={(!sheet.isAdd && lines[sheet.index]) || {}}
        onClose={close}
        onSave={save}
        onDelete={remove}
      />
    </ListFrame>
  );
}

function WorkContentEditor(props: LineEditorProps<WorkContentLine>) {
  const { line, showHint, bind, save } = useLineCopy(props, ['content', 'unit', 'workload', 'unitPriceTax']);
  const total = productOf(line.workload, line.unitPriceTax);
  return (
    <LineSheet {...props} title="工程量清单填写" onSave={() => save({ totalPriceTax: total })}>
      <NamingRow label="事项名称" isFixed={line.cantEdit} {...bind('content')} />
      <NamingRow label="单位" isFixed={line.cantEdit} {...bind('unit')} />
      <InputRow label="合同工程量" {...numeric} {...bind('workload')} />
      <InputRow label="单价" {...numeric} {...bind('unitPriceTax')} />
      <InputRow label="备注" {...bind('remark')} showHint={showHint} />
      <TotalRow total={total} />
    </LineSheet>
  );
}
