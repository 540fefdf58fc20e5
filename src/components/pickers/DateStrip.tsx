import dayjs from 'dayjs';
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { noteColor, primaryColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes } from '~/theme/sizes';
import { type DayEntry, getDayWindow } from '~/utils/dayStrip';
import { useScreenSize } from '../hooks/useScreenSize';
import { useStable } from '../hooks/useStable';
import { useToday } from '../hooks/useToday';
import { Row } from '../layout/Row';
import { Text } from '../text/Text';
import { type DayFlags, MonthCalendarPopup } from './MonthCalendarPopup';
import { useDayStatuses } from './useDayStatuses';

export interface DateStripProps<T extends object> {
  /** The chosen day, 2024-05-10. */
  value?: string;
  /** A tapped day, with its entry when it was tapped in the strip. */
  onChange?: (dateString: string, item?: DayEntry) => void;
  /** Loads the records of some months, 2024-05. */
  api?: (months: string[]) => Promise<readonly T[] | null | undefined>;
  /** The field of a record that holds its day. */
  dateKey?: keyof T;
  /** Draws the mark of a day with a record, and of one without. */
  renderItemStatus?: (record: T, flags: DayFlags) => ReactNode;
  renderDefaultStatus?: (flags: DayFlags) => ReactNode;
  /** When it changes, the month of the chosen day is loaded again, and that of the day before it was set. */
  refreshData?: unknown;
  /** On white instead of blue. */
  light?: boolean;
  /** Of a month in the calendar. */
  cardHeight?: number;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  style?: StyleProp<ViewStyle>;
}

const monthWidth = 80;
const labelHeight = 30;

/** The days around the chosen one, each with a mark of what it holds; the month opens a calendar of earlier days. */
export function DateStrip<T extends object>({
  value,
  onChange,
  api,
  dateKey = 'date' as keyof T,
  renderItemStatus,
  renderDefaultStatus,
  refreshData,
  light,
  cardHeight,
  onScroll,
  style,
}: DateStripProps<T>) {
  // Days are shown around this one. A tapped day doesn't move them, one from the calendar or the owner does.
  const [anchor, setAnchor] = useState({ day: value });
  const [tapped, setTapped] = useState<string>();
  const [shown, setShown] = useState(value);
  if (shown !== value) {
    setShown(value);
    if (value !== tapped) setAnchor({ day: value });
    // The owner may come back to that day from one far away.
    setTapped(undefined);
  }
  const [isOpen, setOpen] = useState(false);
  const today = useToday();
  const { days, months } = useMemo(() => getDayWindow(anchor.day, today), [anchor, today]);
  const { statuses, loadAround, reload } = useDayStatuses(api, dateKey);
  const cellWidth = (useScreenSize().width - monthWidth) / 6;

  // biome-ignore lint/correctness/useExhaustiveDependencies: when other months are shown
  useEffect(() => loadAround(months.map(({ dateString }) => dateString)), [months]);
  // A record may have moved from one day to another.
  const before = useRef(value);
  // biome-ignore lint/correctness/useExhaustiveDependencies: when the owner asks for it
  useEffect(() => {
    const months = [before.current, value].flatMap((day) => (day ? dayjs(day).format('YYYY-MM') : []));
    reload([...new Set(months)]);
  }, [refreshData]);
  useEffect(() => {
    before.current = value;
  }, [value]);

  const list = useRef<ScrollView>(null);
  useEffect(() => {
    const place = days.findIndex(({ dateString }) => dateString === anchor.day);
    const x = (place < 0 ? days.length : place - 3) * cellWidth;
    const timer = setTimeout(() => list.current?.scrollTo({ x, animated: false }), 10);
    return () => clearTimeout(timer);
  }, [anchor, days, cellWidth]);

  const [offset] = useState(() => new Animated.Value(0));
  const tellScroll = useStable(onScroll);
  const follow = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: true,
        listener: tellScroll,
      }),
    [offset, tellScroll],
  );
  const look = light ? lightLook : blueLook;
  return (
    <Row style={[look.strip, style]}>
      <Animated.ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
      >
        {days.map((item) => {
          const isSelected = item.dateString === value;
          const record = statuses[item.dateString];
          return (
            <TouchableOpacity
              key={item.dateString}
              style={[styles.cell, { width: cellWidth }, isSelected && look.selected]}
              onPress={() => {
                setTapped(item.dateString);
                onChange?.(item.dateString, item);
              }}
              accessibilityRole="button"
              accessibilityLabel={item.dateString}
              accessibilityState={{ selected: isSelected }}
            >
              <Text style={[styles.weekDay, look.weekDay, isSelected && look.selectedText]}>{item.weekDay}</Text>
              <Text style={[styles.day, look.text, isSelected && look.selectedText]}>{item.date.getDate()}</Text>
              {record
                ? renderItemStatus?.(record, { isSelected, modal: false })
                : renderDefaultStatus?.({ isSelected, modal: false, item })}
            </TouchableOpacity>
          );
        })}
      </Animated.ScrollView>
      <MonthButton color={look.text.color} onPress={() => setOpen(true)}>
        <Animated.View style={{ transform: [{ translateY: labelShift(offset, months, cellWidth) }] }}>
          {months.map(({ label }) => (
            <Text key={label} style={[styles.labelText, look.text]}>
              {label}
            </Text>
          ))}
        </Animated.View>
      </MonthButton>
      <MonthCalendarPopup
        visible={isOpen}
        current={value}
        dateStatuses={statuses}
        cardHeight={cardHeight}
        renderItemStatus={renderItemStatus}
        renderDefaultStatus={renderDefaultStatus}
        onChangeMonth={(shown) => loadAround(shown.map(({ dateString }) => dateString))}
        onConfirm={(day) => {
          setOpen(false);
          setAnchor({ day });
          onChange?.(day);
        }}
        onCancel={() => setOpen(false)}
      />
    </Row>
  );
}

function MonthButton({ color, onPress, children }: { color: string; onPress: () => void; children: ReactNode }) {
  return (
    <TouchableOpacity style={styles.month} onPress={onPress} accessibilityRole="button" accessibilityLabel="选择日期">
      <View style={styles.shade} />
      <View style={styles.label}>{children}</View>
      <View style={[styles.triangle, { borderTopColor: color }]} />
    </TouchableOpacity>
  );
}

/** Shows the month of the leftmost day: the next one as soon as its first day reaches the edge. */
function labelShift(offset: Animated.Value, months: readonly { index: number }[], cellWidth: number) {
  if (months.length < 2) return 0;
  const edges = months.slice(1).map(({ index }) => index * cellWidth - 0.5);
  return offset.interpolate({
    inputRange: edges.flatMap((edge) => [edge - 0.1, edge]),
    outputRange: edges.flatMap((_, i) => [-i * labelHeight, -(i + 1) * labelHeight]),
    extrapolate: 'clamp',
  });
}

const lightLook = StyleSheet.create({
  strip: { backgroundColor: whiteColor },
  weekDay: { color: noteColor },
  text: { color: '#121212' },
  selected: { backgroundColor: primaryColor },
  selectedText: { color: whiteColor },
});

const blueLook = StyleSheet.create({
  strip: { backgroundColor: '#3A79EF', marginBottom: 6 },
  weekDay: { color: whiteColor },
  text: { color: whiteColor },
  selected: { backgroundColor: whiteColor },
  selectedText: { color: primaryColor },
});

const shade = 'linear-gradient(to right, rgba(0,0,0,0.05), rgba(0,0,0,0))';

const styles = StyleSheet.create({
  cell: { minHeight: 64, paddingVertical: 8, gap: 2, borderRadius: 6, alignItems: 'center' },
  weekDay: { fontSize: fontSizes.small },
  day: { fontSize: 20, fontFamily: DINProBoldFont },
  month: { width: monthWidth, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  shade: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: 20,
    ...{ experimental_backgroundImage: shade, backgroundImage: shade },
  },
  label: { height: labelHeight, overflow: 'hidden' },
  labelText: { height: labelHeight, lineHeight: labelHeight },
  triangle: {
    borderTopWidth: 5,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
