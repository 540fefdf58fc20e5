import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useRunning } from '~/components/hooks/useRunning';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { Row } from '~/components/layout/Row';
import { DateRangeSheet } from '~/components/pickers/DateRangeSheet';
import { useSaidHere } from '~/components/states/useSaidHere';
import { Text } from '~/components/text/Text';
import { dayText, durationOf, isReversed } from '~/screens/Schedule/shared/days';
import { containerBackgroundColor, dangerColor, normalColor, noteColor, placeholderTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import { DelayPhotoPicker } from './DelayPhotoPicker';

const REASON_LENGTH = 15;

export interface PeriodChangeForm {
  reasonsValues: string;
  startDate?: string;
  finishDate?: string;
  images: readonly string[];
}

interface PeriodChangeSheetProps {
  visible: boolean;
  /** Sends the change. While it fails, the sheet stays as it is and says why. */
  affirmCallBack: (form: PeriodChangeForm) => Promise<unknown>;
  cancelCallBack: () => void;
}

/** Extends the construction period. It begins empty wherever it has another `key`. */
export function PeriodChangeSheet({ visible, affirmCallBack, cancelCallBack }: PeriodChangeSheetProps) {
  const [form, setForm] = useState<PeriodChangeForm>({ reasonsValues: '', images: [] });
  const [isRefused, setRefused] = useState(false);
  const [isChoosing, setChoosing] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');
  const [, run] = useRunning((error) => setErrorMessage(error.message));
  const change = (fields: Partial<PeriodChangeForm>) => setForm((before) => ({ ...before, ...fields }));

  const { reasonsValues, startDate, finishDate, images } = form;
  const hasReason = Boolean(reasonsValues.trim());
  const isWrongWay = isReversed({ startDate, finishDate });
  const hasDays = Boolean(startDate && finishDate) && !isWrongWay;
  const total = countedDays(form);
  const confirm = () => {
    setRefused(true);
    if (!hasReason || !hasDays) return;
    void run(() => {
      setErrorMessage('');
      return affirmCallBack(form);
    });
  };
  const leave = async () => {
    if (reasonsValues || startDate || images.length) await confirmLoss('填写的内容尚未提交，确定放弃吗？');
    cancelCallBack();
  };
  const today = getToday();

  return (
    <SheetPopWindow isVisible={visible} avoidKeyboard notSetOnDismiss dismissCallBack={() => void run(leave)}>
      <View style={styles.body}>
        <Text style={styles.title}>变更工期</Text>
        <Label text="延期事由" isRequired />
        <View style={styles.reason}>
          <AppTextInput
            multiline
            submitBehavior="blurAndSubmit"
            returnKeyType="done"
            style={styles.input}
            maxLength={REASON_LENGTH}
            placeholder="请输入延期事由"
            placeholderTextColor={isRefused && !hasReason ? dangerColor : placeholderTextColor}
            accessibilityLabel="延期事由"
            value={reasonsValues}
            onChangeText={(text) => change({ reasonsValues: text })}
          />
          <Text style={styles.count}>{`${reasonsValues.length}/${REASON_LENGTH}`}</Text>
        </View>
        <Label text="延期时间" isRequired note={total ? `(合计${total}天)` : ''} />
        <Row style={styles.days}>
          {[startDate, finishDate].map((date, index) => (
            <TouchableOpacity
              key={index}
              style={styles.day}
              onPress={() => setChoosing(true)}
              accessibilityRole="button"
              accessibilityLabel={index ? '延期截止时间' : '延期开始时间'}
            >
              <Text style={[styles.dayText, (isWrongWay || (isRefused && !hasDays)) && styles.wrong]}>
                {dayText(date, 'YYYY/MM/DD') || '请选择'}
              </Text>
            </TouchableOpacity>
          ))}
        </Row>
        {isWrongWay && <Text style={styles.hint}>截止时间早于开始时间</Text>}
        <Label text="上传工程延期联系单" />
        <DelayPhotoPicker value={images} onChange={(urls) => change({ images: urls })} />
        {errorMessage ? <ErrorLine message={errorMessage} /> : null}
      </View>
      <TwoButtonBar rightText="确定" onLeft={() => void run(leave)} onRight={confirm} />
      <DateRangeSheet
        visible={isChoosing}
        title="选择延期时间"
        type="day"
        hasOwnCheck
        startDateText="开始时间"
        endDateText="截止时间"
        startDate={startDate ?? today}
        endDate={finishDate ?? today}
        onSubmit={(start, finish) => change({ startDate: start, finishDate: finish })}
        onClose={() => setChoosing(false)}
      />
    </SheetPopWindow>
  );
}

/** From the earlier to the later day, both counted. */
export function countedDays({ startDate, finishDate }: Pick<PeriodChangeForm, 'startDate' | 'finishDate'>) {
  const days = durationOf({ startDate, finishDate });
  return days === null ? undefined : Math.abs(days - 1) + 1;
}

const Label = ({ text, isRequired, note }: { text: string; isRequired?: boolean; note?: string }) => (
  <Text style={styles.label}>
    {isRequired && <Text style={styles.wrong}>∗ </Text>}
    {text}
    {note ? <Text style={styles.wrong}>{note}</Text> : null}
  </Text>
);

function ErrorLine({ message }: { message: string }) {
  useSaidHere(message);
  return <Text style={styles.error}>{`错误提示：${message}`}</Text>;
}

const styles = StyleSheet.create({
  body: { padding: spaces.m },
  title: { fontSize: fontSizes.title, fontWeight: 'bold', textAlign: 'center' },
  label: { marginTop: spaces.m, marginBottom: spaces.s, fontSize: fontSizes.body, color: normalColor },
  reason: { borderRadius: 6, padding: spaces.s, backgroundColor: containerBackgroundColor },
  input: { minHeight: touchSize, textAlignVertical: 'top' },
  count: { fontSize: fontSizes.small, color: noteColor, textAlign: 'right' },
  days: { gap: spaces.edge },
  day: {
    flex: 1,
    height: touchSize,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: containerBackgroundColor,
  },
  dayText: { fontSize: fontSizes.body },
  hint: { marginTop: spaces.xs, fontSize: fontSizes.note, color: dangerColor },
  wrong: { color: dangerColor },
  error: { marginTop: spaces.s, fontWeight: 'bold', textAlign: 'center', color: dangerColor },
});
