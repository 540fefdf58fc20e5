import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { PureDetailRow } from '~/components/form/fields/DetailRow';
import InputRow from '~/components/form/fields/InputRow';
import { Divider, SectionGap } from '~/components/layout/Dividers';
import { formatNumber } from '~/utils/number';

interface ContractAmountSheetProps {
  title: string;
  /** The signed amount. */
  leftValue: unknown;
  /** The label of the input. */
  rightText: string;
  affirmCallBack: (amount: string) => void;
  cancelCallBack: () => void;
}

/** Asks for the final amount. It is drawn while it is open, and so begins empty. */
export function ContractAmountSheet({
  title,
  leftValue,
  rightText,
  affirmCallBack,
  cancelCallBack,
}: ContractAmountSheetProps) {
  const [amount, setAmount] = useState('');
  return (
    <SheetPopWindow isVisible avoidKeyboard dismissCallBack={cancelCallBack}>
      <HeaderWithCancelTitle title={title} />
      <SectionGap />
      <View style={styles.rows}>
        <PureDetailRow label="签约合同金额" value={formatNumber(leftValue || 0)} />
        <Divider />
        <InputRow
          required
          isNumDot
          label={rightText}
          value={amount}
          onChange={(text) => setAmount(String(text))}
          placeholder="请输入"
          keyboardType="numeric"
          maxLength={15}
        />
      </View>
      <SectionGap />
      <TwoButtonBar
        rightText="保存"
        onLeft={cancelCallBack}
        onRight={() => affirmCallBack(amount.replace(/\.$/, ''))}
      />
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16 } });
