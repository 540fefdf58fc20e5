import { useState } from 'react';
import { FilterFooter } from '~/components/filter/FilterFooter';
import type { FilterOption } from '~/stores/Contract/ContractStore';
import { Chips, DropPanel } from './DropPanel';

export const ALL = '-1';
const voided = { id: '6', title: '已作废' };

/** Offered until the person has said whether voided contracts count. */
const usual = [
  { id: ALL, title: '全部' },
  { id: '1', title: '履约中' },
  { id: '5', title: '已中止' },
  { id: '4', title: '已结算' },
];

const answers = ['是', '否'].map((title) => ({ id: title, title }));

type Ids = readonly FilterOption['id'][];

interface ContractStatusDropdownProps {
  datas: readonly FilterOption[];
  enabled: boolean;
  onConfirm: (ids: Ids) => void;
  onDismiss: () => void;
}

/** Keeps its marks while it is closed. */
export function ContractStatusDropdown({ datas, enabled, onConfirm, onDismiss }: ContractStatusDropdownProps) {
  const [marked, setMarked] = useState<Ids>([ALL]);
  const [answer, setAnswer] = useState<string>();
  if (!enabled) return null;

  const loaded = datas.filter(({ id }) => String(id) !== voided.id);
  const tags = answer ? [...loaded, ...(answer === '是' ? [voided] : [])] : usual;
  const flip = (tapped: FilterOption['id']) => {
    const others = marked.filter((id) => id !== tapped);
    if (others.length < marked.length) setMarked(others);
    else setMarked(tapped === ALL ? [ALL] : [...others.filter((id) => id !== ALL), tapped]);
  };
  const chooseVoided = (next: string) => {
    setMarked(answer ? marked.filter((id) => id !== voided.id) : [ALL]);
    setAnswer(next);
  };

  return (
    <DropPanel dim="#00000033" onDismiss={onDismiss}>
      <Chips multi options={tags} chosen={marked} onPress={flip} />
      <Chips title="是否显示作废合同" options={answers} chosen={[answer ?? '否']} onPress={chooseVoided} />
      <FilterFooter
        onReset={() => setMarked([ALL])}
        onConfirm={() => onConfirm(tags.map(({ id }) => id).filter((id) => marked.includes(id)))}
      />
    </DropPanel>
  );
}
