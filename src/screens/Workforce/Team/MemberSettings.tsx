import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FieldRow } from '~/components/form/FieldRow';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useRunning } from '~/components/hooks/useRunning';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { pickerType } from '~/components/pickers/picker';
import { Text } from '~/components/text/Text';
import type { TeamMemberDetail } from '~/services/Workforce/team';
import { placeholderTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { clearNoNumDot, isPositive } from '~/utils/amounts';
import { refuse } from '~/utils/feedback';
import { paidForTypes, workerTypes } from '~/utils/labels';
import { formatNumber } from '~/utils/number';

const PIECE_WORK = 2;

interface SettingsProps {
  info: TeamMemberDetail;
  /** Sends the changes; the page then shows the second record. */
  onEdit: (
    changes: { workerType?: number; salaryType?: number; salaryPrice?: string },
    shown: Partial<TeamMemberDetail>,
  ) => Promise<void>;
}

/** How a member is paid, for who may change it. Each change is sent by itself. */
export function MemberSettings({ info, onEdit }: SettingsProps) {
  const [, run] = useRunning();

  const chooseWorkerType = async () => {
    const type = await pickerType({ pickerData: workerTypes, selectedValue: info.workerTypeText ?? '' });
    if (type) await onEdit({ workerType: type.value }, { workerType: type.value, workerTypeText: type.label });
  };
  const chooseSalaryType = async () => {
    const type = await pickerType({ pickerData: paidForTypes, selectedValue: info.salaryTypeText ?? '' });
    if (type) await onEdit({ salaryType: type.value }, { salaryType: type.value, salaryTypeText: type.label });
  };

  return (
    <View style={styles.rows}>
      <FieldRow
        label="工人类型"
        value={info.workerTypeText}
        hasArrow
        noBorder={false}
        onPress={() => void run(chooseWorkerType)}
      />
      <FieldRow
        label="计薪类型"
        value={info.salaryTypeText}
        hasArrow
        noBorder={false}
        onPress={() => void run(chooseSalaryType)}
      />
      {info.salaryType !== PIECE_WORK && (
        <RateRow rate={info.salaryPrice} onSave={(salaryPrice) => onEdit({ salaryPrice }, { salaryPrice })} />
      )}
    </View>
  );
}

interface RateRowProps {
  rate: TeamMemberDetail['salaryPrice'];
  onSave: (rate: string) => Promise<void>;
}

/** A typed rate isn't sent before the person says so, and until then the row says that it waits. */
function RateRow({ rate, onSave }: RateRowProps) {
  const saved = rate === null || rate === undefined ? '' : String(rate);
  const [typed, setTyped] = useState<string>();
  const isWaiting = Boolean(typed) && typed !== saved;
  useLeaveGuard(() => isWaiting && confirmLoss('计薪单价还没有保存，确定返回吗?'), {
    mayHoldWork: () => isWaiting,
  });

  const [, run] = useRunning();
  const save = () =>
    run(async () => {
      if (!typed || !isWaiting) return setTyped(undefined);
      if (!isPositive(typed)) refuse('请输入正确的计薪单价');
      await onSave(typed);
      // Whoever has typed on meanwhile keeps that.
      setTyped((now) => (now === typed ? undefined : now));
    });

  return (
    <FieldRow label="计薪单价" isSpace>
      <AppTextInput
        style={styles.input}
        value={typed ?? saved}
        onChangeText={(text) => setTyped(clearNoNumDot(text))}
        // An iPhone empties the field at the first touch.
        onBlur={() => typed === '' && setTyped(undefined)}
        onSubmitEditing={() => void save()}
        placeholder="必填"
        placeholderTextColor={placeholderTextColor}
        keyboardType="decimal-pad"
        returnKeyType="done"
        clearTextOnFocus
        accessibilityLabel="计薪单价"
      />
      <Text style={styles.unit}>元/工</Text>
      {isWaiting && (
        <TouchableOpacity onPress={() => void save()} hitSlop={12} style={styles.save} accessibilityRole="button">
          <Text style={styles.saveText}>保存</Text>
        </TouchableOpacity>
      )}
    </FieldRow>
  );
}

/** The same for who may only read it. */
export const PlainSettings = ({ info }: { info: TeamMemberDetail }) => (
  <View style={styles.rows}>
    <FieldRow label="工人类型" value={info.workerTypeText ?? '-'} noBorder={false} />
    <FieldRow label="计薪类型" value={info.salaryTypeText ?? '-'} noBorder={false} />
    {info.salaryType !== PIECE_WORK && (
      <FieldRow label="计薪单价" value={`${formatNumber(info.salaryPrice, '0,0.[0000]', '-')}元/工`} isSpace />
    )}
  </View>
);

const styles = StyleSheet.create({
  rows: { backgroundColor: whiteColor },
  input: { flex: 1, minWidth: 0, minHeight: touchSize, marginVertical: -10, fontSize: 16, textAlign: 'right' },
  unit: { flexShrink: 0, marginLeft: spaces.xs, fontSize: 16 },
  save: { marginLeft: spaces.edge },
  saveText: { fontSize: 16, color: primaryColor },
});
