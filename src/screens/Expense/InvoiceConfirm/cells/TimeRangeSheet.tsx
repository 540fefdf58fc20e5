import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { Row } from '~/components/layout/Row';
import { DateWheel } from '~/components/pickers/DateWheel';
import { Text } from '~/components/text/Text';
import { dividerColor, primaryColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';

const patterns = { year: 'YYYY', month: 'YYYY-MM', day: 'YYYY-MM-DD' };

interface TimeRangeSheetProps {
  visible: boolean;
  title?: string;
  type: keyof typeof patterns;
  /** False asks for the start alone. */
  isRange?: boolean;
  /** Where the wheels begin, in place of today. */
  value?: string;
  onClose: () => void;
  /** An end that wasn't set is an empty text. */
  onConfirm: (start: string, end: string) => void;
  onReset?: () => void;
}

/** Asks for a date in the past, or for two. */
export function TimeRangeSheet(props: TimeRangeSheetProps) {
  const { visible, title = '请选择时间范围', type, isRange = true, value, onClose, onConfirm, onReset } = props;
  const [ends, setEnds] = useState(() => [
    (value && dayjs(value).isValid() ? dayjs(value) : dayjs().subtract(isRange ? 30 : 0, 'day')).format(patterns.day),
    '',
  ]);
  const [active, setActive] = useState(0);
  const [start, end] = ends.map((date) => date && dayjs(date).format(patterns[type]));
  const set = (index: number, date: string) => setEnds(ends.map((other, at) => (at === index ? date : other)));

  const tab = (index: number, text: string) => (
    <TouchableOpacity
      style={[styles.tab, index === active && styles.active]}
      onPress={() => {
        set(index, ends[index] || ends[active]);
        setActive(index);
      }}
      accessibilityRole="tab"
      accessibilityState={{ selected: index === active }}
    >
      <Text>{text}</Text>
    </TouchableOpacity>
  );

  return (
    <SheetPopWindow isVisible={visible} dismissCallBack={onClose}>
      <HeaderWithCancelTitle title={title} dismissCallBack={onClose} />
      {isRange && (
        <Row style={styles.tabs}>
          {tab(0, start || '开始日期')}
          <Text>至</Text>
          {tab(1, end || '结束日期')}
        </Row>
      )}
      <DateWheel
        type={type}
        value={ends[active]}
        minYear={2015}
        maxYear={dayjs().year()}
        onChange={(date) => set(active, date)}
      />
      <ActionBar
        actions={[
          onReset ? { text: '重置', onPress: onReset } : false,
          { text: '确定', onPress: () => onConfirm(start, end) },
        ]}
      />
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  tabs: { alignItems: 'center', gap: spaces.m, paddingHorizontal: spaces.m },
  tab: {
    flex: 1,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: dividerColor,
  },
  active: { borderColor: primaryColor },
});
