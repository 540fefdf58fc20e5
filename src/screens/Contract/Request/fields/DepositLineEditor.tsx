import { StyleSheet } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FieldRow } from '~/components/form/FieldRow';
import InputRow from '~/components/form/fields/InputRow';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { DepositLine } from '~/services/Contract/contract';
import { touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { Chooser, hintColor } from './Chooser';
import { type LineEditorProps, LineSheet, numeric, useLineCopy } from './LineSheet';

const numbered = (...labels: string[]) => labels.map((label, index) => ({ id: index + 1, label }));
const paymentNodes = numbered('收货日期', '竣工日期');
const dateTypes = numbered('年', '月', '日');

export function DepositLineEditor(props: LineEditorProps<DepositLine>) {
  const { line, change, showHint, bind, save } = useLineCopy(props, [
    'marginType',
    'paymentNode',
    'dateText',
    'dateType',
  ]);
  return (
    <LineSheet {...props} title="保证金信息" onSave={() => save()}>
      <InputRow label="保证金类型" {...bind('marginType')} />
      <PaymentNodeInput line={line} showHint={showHint} onChange={change} />
      <InputRow label="保证金比例" unit="%" {...numeric} {...bind('marginRatio')} />
      <InputRow label="保证金金额" unit="元" {...numeric} {...bind('marginAmount')} />
    </LineSheet>
  );
}

interface PaymentNodeInputProps {
  line: DepositLine;
  showHint: boolean;
  onChange: (fields: DepositLine) => void;
}

/** On a narrower phone the label stands above. */
const ROOM_FOR_LABEL = 360;

const PaymentNodeInput = ({ line, showHint, onChange }: PaymentNodeInputProps) => (
  <FieldRow required label="支付节点" inline={useScreenSize().width >= ROOM_FOR_LABEL}>
    <Row style={styles.term}>
      <Chooser
        options={paymentNodes}
        chosen={line.paymentNode}
        placeholder="请选择"
        showHint={showHint}
        style={[styles.box, styles.node]}
        onChange={({ label }) => onChange({ paymentNode: label })}
      />
      <Text>起</Text>
      <AppTextInput
        style={[styles.box, styles.input]}
        value={String(line.dateText ?? '')}
        onChangeText={(text) => onChange({ dateText: clearNoNumDot(text) })}
        placeholder="期限"
        placeholderTextColor={hintColor(showHint)}
        keyboardType="numeric"
        accessibilityLabel="期限"
      />
      <Chooser
        options={dateTypes}
        chosen={line.dateType}
        placeholder="年月日"
        showHint={showHint}
        style={[styles.box, styles.unit]}
        onChange={({ label }) => onChange({ dateType: label })}
      />
    </Row>
  </FieldRow>
);

const styles = StyleSheet.create({
  term: { alignItems: 'center', gap: 4 },
  box: { height: touchSize, borderWidth: 1, borderRadius: 4, borderColor: '#DDE1E8' },
  node: { width: 90 },
  unit: { width: 76 },
  input: { width: 43, fontSize: 14, textAlign: 'center' },
});
