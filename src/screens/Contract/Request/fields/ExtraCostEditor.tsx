import { useState } from 'react';
import { View } from 'react-native';
import { ButtonListBar } from '~/components/controls/ButtonListBar';
import DateSelectField from '~/components/form/fields/DateSelectField';
import InputRow from '~/components/form/fields/InputRow';
import SelectField from '~/components/form/fields/SelectField';
import type { ExtraCostLine } from '~/services/Contract/contract';
import { EntryHeader } from './EntryHeader';
import { type LineEditorProps, LineSheet, numeric, TotalRow } from './LineSheet';
import { costTotalOf } from './leaseLines';
import { isGiven, removedAt, replacedAt } from './lines';

const Types = [
  { value: 1, label: '增加' },
  { value: -1, label: '减扣' },
];

/** How many of its four values an entry has. */
const filledIn = ({ date, type, remark, amount }: ExtraCostLine) => [date, type, remark, amount].filter(isGiven).length;

export function ExtraCostEditor({ info, onSave, ...sheet }: LineEditorProps<readonly ExtraCostLine[]>) {
  const [costs, setCosts] = useState(info.length ? info : [{}]);
  const [showHint, setShowHint] = useState(false);
  const edit = (index: number, fields: ExtraCostLine) =>
    setCosts((now) => replacedAt(now, index, { ...now[index], ...fields }));
  const save = () => {
    const begun = costs.map(filledIn).filter(Boolean);
    if (begun.length && begun.every((count) => count === 4)) onSave(costs, sheet.index);
    else setShowHint(true);
  };
  const row = { required: true, showHint };

  return (
    <LineSheet {...sheet} title="额外费用填写" onSave={save}>
      {costs.map((cost, index) => (
        <View key={index}>
          <EntryHeader
            title={`额外费用${index + 1}`}
            onDelete={index ? () => setCosts((now) => removedAt(now, index)) : undefined}
          />
          <DateSelectField {...row} label="日期" value={cost.date} onChange={(date) => edit(index, { date })} />
          <SelectField
            {...row}
            label="类型"
            options={Types}
            value={cost.type}
            onChange={(type) => edit(index, { type })}
          />
          <InputRow
            {...row}
            label="费用说明"
            placeholder="请输入"
            value={cost.remark ?? ''}
            onChange={(text) => edit(index, { remark: String(text) })}
          />
          <InputRow
            {...row}
            {...numeric}
            label="金额"
            placeholder="请输入"
            value={cost.amount ?? ''}
            onChange={(amount) => edit(index, { amount })}
          />
        </View>
      ))}
      <ButtonListBar buttonList={[{ buttonName: '继续添加', onPress: () => setCosts([...costs, {}]) }]} />
      <TotalRow total={costTotalOf(costs)} />
    </LineSheet>
  );
}
