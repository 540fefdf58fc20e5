import { StyleSheet } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FieldRow } from '~/components/form/FieldRow';
import InputRow from '~/components/form/fields/InputRow';
import TextareaField from '~/components/form/fields/TextareaField';
import type { LeaseLine } from '~/services/Contract/contract';
import { dividerColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { Chooser, hintColor } from './Chooser';
import { type LineEditorProps, LineSheet, NamingRow, numeric, TotalRow, useLineCopy } from './LineSheet';
import { periodOf, periodTypes, priceUnitOf } from './leaseLines';
import { productOf } from './lines';

export function LeaseLineEditor(props: LineEditorProps<LeaseLine>) {
  // What can't be entered isn't asked for.
  const naming = props.info.cantEdit ? [] : ['materialName', 'unit'];
  const { line, change, showHint, bind, save } = useLineCopy(props, [
    ...naming,
    'quantity',
    'unitPriceTax',
    'periodBilling',
  ]);
  const total = productOf(line.quantity, line.periodBilling, line.unitPriceTax);
  return (
    <LineSheet {...props} title="租赁信息填写" onSave={() => save({ totalPriceTax: total })}>
      <NamingRow label="名称" isFixed={line.cantEdit} {...bind('materialName')} />
      <NamingRow label="规格型号" isFixed={line.cantEdit} {...bind('specification')} />
      <InputRow label="数量" {...numeric} {...bind('quantity')} />
      <NamingRow label="单位" isFixed={line.cantEdit} {...bind('unit')} />
      <PeriodPriceInput line={line} showHint={showHint} onChange={change} />
      <InputRow label="租赁时长" unit={periodOf(line.periodType)} {...numeric} {...bind('periodBilling')} />
      <TextareaField label="备注" maxNum={200} numberOfLines={1} {...bind('remark')} />
      <TotalRow total={total} />
    </LineSheet>
  );
}

const PeriodPriceInput = ({
  line,
  showHint,
  onChange,
}: {
  line: LeaseLine;
  showHint: boolean;
  onChange: (fields: LeaseLine) => void;
}) => (
  <FieldRow required label="租金单价">
    <AppTextInput
      style={styles.input}
      value={String(line.unitPriceTax ?? '')}
      onChangeText={(text) => onChange({ unitPriceTax: clearNoNumDot(text) })}
      placeholder="请输入"
      placeholderTextColor={hintColor(showHint)}
      keyboardType="numeric"
      accessibilityLabel="租金单价"
    />
    <Chooser
      options={periodTypes}
      chosen={periodOf(line.periodType)}
      text={priceUnitOf(line)}
      style={styles.period}
      onChange={({ id }) => onChange({ periodType: id })}
    />
  </FieldRow>
);

const styles = StyleSheet.create({
  input: { width: 100, minHeight: touchSize, marginVertical: -10, fontSize: 16, textAlign: 'right' },
  period: { height: 24, marginLeft: 8, paddingRight: 0, borderLeftWidth: 1, borderColor: dividerColor },
});
