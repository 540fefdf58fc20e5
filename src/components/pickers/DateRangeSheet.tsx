import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { Button } from '../controls/Button';
import { SheetPopWindow } from '../dialogs/SheetPopWindow';
import { mayAskFor } from '../filter/dayRange';
import { Row } from '../layout/Row';
import { Text } from '../text/Text';
import { DateRangeWheel } from './DateRangeWheel';
import { type DateRangeOptions, useDateRange } from './useDateRange';

export interface DateRangeSheetProps extends DateRangeOptions {
  visible?: boolean;
  title?: string;
  /** Stands at the right of the title. */
  action?: ReactNode;
  startDateText?: string;
  endDateText?: string;
  defaultStartPlaceholder?: string;
  defaultEndPlaceholder?: string;
  /** Each date can be cleared by itself. */
  allowClear?: boolean;
  /** Both can be cleared at once, which is an answer too: that there is no range. */
  isClean?: boolean;
  /** Dates may be missing. */
  isEmpty?: boolean;
  /** The owner has words of its own for a range that ends before it begins. */
  hasOwnCheck?: boolean;
  /** Given the two dates as texts; one that is missing is an empty text. */
  onSubmit?: (start: string, end: string) => void;
  onClose?: () => void;
}

/** Asks for a start and an end date. It keeps what was chosen while it is hidden: another record needs another `key`. */
export function DateRangeSheet({
  visible,
  title = '日期',
  action,
  type = 'month',
  earliestDate,
  startDateText = '实际开始',
  endDateText = '完成时间',
  defaultStartPlaceholder = '请选择',
  defaultEndPlaceholder = '请选择',
  allowClear,
  isClean,
  isEmpty,
  hasOwnCheck,
  onSubmit,
  onClose,
  ...dates
}: DateRangeSheetProps) {
  const range = useDateRange({ type, ...dates });
  const [missing, setMissing] = useState([false, false]);
  const [wasCleared, setCleared] = useState(false);
  const thisYear = dayjs().year();

  const clear = (index: 0 | 1) => {
    range.clear(index);
    setMissing(missing.map((was, i) => was && i !== index));
  };
  const clearAll = () => {
    range.clearAll();
    setCleared(true);
    setMissing([false, false]);
  };
  const submit = () => {
    const isNone = wasCleared && !range.texts.some(Boolean);
    const lacking = isEmpty || isNone ? -1 : range.isComplete.indexOf(false);
    if (lacking >= 0) {
      setMissing(missing.map((was, i) => was || i === lacking));
      if (type === 'day') Toast.show(lacking ? '请完善结束时间' : '请完善开始时间');
    } else if (onSubmit && (hasOwnCheck || mayAskFor(range.texts[0], range.texts[1]))) {
      onSubmit(range.texts[0], range.texts[1]);
      onClose?.();
    }
  };

  return (
    <SheetPopWindow isVisible={visible} dismissCallBack={onClose} appendViewStyles={styles.sheet}>
      <Row style={styles.header}>
        <Text style={styles.title}>{title}</Text>
        {action}
      </Row>
      <DateRangeWheel
        range={range}
        type={type}
        titles={[startDateText, endDateText]}
        placeholders={[defaultStartPlaceholder, defaultEndPlaceholder]}
        isMissing={missing}
        onClear={allowClear ? clear : undefined}
        minYear={earliestDate ? dayjs(earliestDate).year() : thisYear - 20}
        maxYear={thisYear + 20}
      />
      <Row style={styles.footer}>
        {isClean && (
          <Button bordered large onPress={clearAll}>
            清空条件
          </Button>
        )}
        <Button large style={styles.confirm} onPress={submit}>
          确定
        </Button>
      </Row>
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  header: { minHeight: 52, alignItems: 'center', paddingHorizontal: spaces.edge, justifyContent: 'space-between' },
  title: { flexShrink: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  footer: { padding: spaces.edge, gap: spaces.edge },
  confirm: { flex: 1 },
});
