import Building2 from 'lucide-react-native/icons/building-2';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { PaymentPlanItem, PlanAmountLog } from '~/services/Payment/paymentPlan';
import { dividerColor, grayColor, grayTextColor, linkColor, warningColor } from '~/theme/colors';
import { DINProMediumFont, fontSizes, spaces, touchSize } from '~/theme/sizes';
import type { PlanEdits } from './PlanEdits';
import { isOn, typedAmount } from './rules';
import { exceeds, money } from './shared/figures';

interface PaymentPlanItemCardProps {
  data: PaymentPlanItem;
  edits: PlanEdits;
  canEdit: boolean;
  /** Of the plan. */
  isEditable: boolean;
  showDialog: (changes: readonly PlanAmountLog[]) => void;
  onPress: () => void;
}

export const PaymentPlanItemCard = observer(function PaymentPlanItemCard({
  data,
  edits,
  canEdit,
  isEditable,
  showDialog,
  onPress,
}: PaymentPlanItemCardProps) {
  const [isTouched, setTouched] = useState(false);
  const text = edits.textOf(data);
  const look = [styles.amount, exceeds(text, data.contractBalanceAmount) && styles.excess];
  const change = (typed: string | 0) => {
    edits.type(data, typed);
    setTouched(true);
  };
  const type = (next: string) => {
    const typed = typedAmount(next);
    if (typed !== undefined) change(typed);
  };

  return (
    <Pressable style={styles.card} onPress={canEdit ? undefined : onPress} accessible={false}>
      <Row style={styles.row}>
        <Building2 size={16} color={linkColor} />
        <Text bold numberOfLines={1} style={styles.fill}>
          {data.supplierName}
        </Text>
        {isTouched && <View style={styles.mark} accessibilityLabel="已修改" />}
        {!canEdit && <ChevronRight size={18} color={grayColor} />}
      </Row>
      <Row style={styles.row}>
        <Text style={styles.label}>结算应付余额</Text>
        <Text style={styles.amount}>{money(data.contractBalanceAmount)}</Text>
      </Row>
      <Row style={styles.row}>
        <Text style={styles.label}>排款金额</Text>
        {canEdit ? (
          <>
            <AppTextInput
              style={[look, styles.input]}
              value={text}
              onChangeText={type}
              keyboardType="decimal-pad"
              maxLength={15}
              accessibilityLabel={`${data.supplierName ?? ''}排款金额`}
            />
            <TouchableOpacity hitSlop={12} onPress={() => change(0)} accessibilityRole="button">
              <Text style={styles.link}>清空</Text>
            </TouchableOpacity>
          </>
        ) : (
          <>
            {isEditable && isOn(data.isUpdate) && (
              <TouchableOpacity
                style={styles.update}
                hitSlop={12}
                onPress={() => showDialog(data.updateList ?? [])}
                accessibilityRole="button"
              >
                <Text style={styles.link}>有更新</Text>
                <CircleAlert size={13} color={linkColor} />
              </TouchableOpacity>
            )}
            <Text style={look}>{money(text)}</Text>
          </>
        )}
      </Row>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: { paddingHorizontal: spaces.m, paddingVertical: spaces.s, borderBottomWidth: 1, borderColor: dividerColor },
  row: { minHeight: 36, alignItems: 'center', gap: spaces.s },
  fill: { flex: 1 },
  mark: { width: 8, height: 8, borderRadius: 4, backgroundColor: warningColor },
  label: { flex: 1, fontSize: fontSizes.body, color: grayTextColor },
  amount: { fontSize: 16, fontFamily: DINProMediumFont, textAlign: 'right', color: '#272C45' },
  excess: { color: '#F8604D' },
  input: {
    width: 150,
    minHeight: touchSize,
    paddingHorizontal: spaces.s,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: dividerColor,
  },
  update: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  link: { fontSize: fontSizes.note, color: linkColor },
});
