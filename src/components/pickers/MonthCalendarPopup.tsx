import dayjs from 'dayjs';
import { memo, type ReactNode, useCallback, useMemo, useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View, type ViewToken } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { getToday } from '~/utils/date';
import type { DayEntry } from '~/utils/dayStrip';
import { HeaderWithCancelTitle } from '../dialogs/HeaderWithCancelTitle';
import { SlideModal } from '../dialogs/SlideModal';
import { useStable } from '../hooks/useStable';
import { Text } from '../text/Text';
import { MonthGrid, WeekDayNames } from './MonthGrid';

export interface DayFlags {
  isSelected: boolean;
  /** Whether the day stands in the calendar and not in the strip. */
  modal: boolean;
  /** The day in the strip. */
  item?: DayEntry;
  /** The day in the calendar, 2024-05-10. */
  date?: string;
}

interface MonthCalendarPopupProps<T> {
  visible?: boolean;
  /** The chosen day, 2024-05-10. */
  current?: string;
  /** Records by their day. */
  dateStatuses: { readonly [dateString: string]: T };
  /** Of a month with its header. */
  cardHeight?: number;
  onConfirm: (dateString: string) => void;
  onCancel: () => void;
  /** Told the months in sight, each by its first day. */
  onChangeMonth?: (months: { dateString: string }[]) => void;
  /** Draws what stands under a day with a record, and under one without. */
  renderItemStatus?: (record: T, flags: DayFlags) => ReactNode;
  renderDefaultStatus?: (flags: DayFlags) => ReactNode;
}

const headerHeight = 40;

/** A calendar of the last 50 months over the whole screen; a tapped day is the answer. */
export function MonthCalendarPopup<T>({ visible, onCancel, ...calendar }: MonthCalendarPopupProps<T>) {
  return (
    <SlideModal visible={visible} animationType="slide" onRequestClose={onCancel}>
      <SafeAreaView style={styles.page}>
        <HeaderWithCancelTitle title="选择日期" dismissCallBack={onCancel} />
        <WeekDayNames />
        <Months {...calendar} />
      </SafeAreaView>
    </SlideModal>
  );
}

type MonthsProps<T> = Omit<MonthCalendarPopupProps<T>, 'visible' | 'onCancel'>;

function Months<T>({
  current,
  dateStatuses,
  cardHeight = 500,
  onConfirm,
  onChangeMonth,
  renderItemStatus,
  renderDefaultStatus,
}: MonthsProps<T>) {
  const [today] = useState(getToday);
  // Headers are rows of their own, so that the list can pin the one whose month is at the top.
  const rows = useMemo(
    () =>
      Array.from({ length: 51 }, (_, i) => dayjs(today).subtract(i, 'month').format('YYYY-MM')).flatMap((month) => [
        { month, isHeader: true },
        { month, isHeader: false },
      ]),
    [today],
  );
  const confirm = useStable(onConfirm);
  const showMonths = useStable(({ viewableItems }: { viewableItems: ViewToken<(typeof rows)[0]>[] }) => {
    const months = new Set(viewableItems.map(({ item }) => item.month));
    onChangeMonth?.([...months].map((month) => ({ dateString: `${month}-01` })));
  });
  const renderDay = useCallback(
    (date: string) => (
      <Day
        date={date}
        isSelected={date === current}
        disabled={date > today}
        record={dateStatuses[date]}
        renderItemStatus={renderItemStatus as DayProps['renderItemStatus']}
        renderDefaultStatus={renderDefaultStatus}
        onPress={confirm}
      />
    ),
    [current, today, dateStatuses, renderItemStatus, renderDefaultStatus, confirm],
  );

  return (
    <FlatList
      data={rows}
      keyExtractor={({ month, isHeader }) => (isHeader ? month : `${month} 的日期`)}
      renderItem={({ item: { month, isHeader } }) =>
        isHeader ? (
          <Text style={styles.header}>{dayjs(`${month}-01`).format('YYYY年MM月')}</Text>
        ) : (
          <View style={{ height: cardHeight - headerHeight }}>
            <MonthGrid month={month} rowHeight={(cardHeight - headerHeight) / 6} renderDay={renderDay} />
          </View>
        )
      }
      getItemLayout={(_, index) => ({
        index,
        length: index % 2 ? cardHeight - headerHeight : headerHeight,
        offset: Math.floor(index / 2) * cardHeight + (index % 2 ? headerHeight : 0),
      })}
      stickyHeaderIndices={rows.flatMap(({ isHeader }, i) => (isHeader ? [i] : []))}
      initialScrollIndex={Math.max(
        rows.findIndex(({ month }) => current?.startsWith(month)),
        0,
      )}
      initialNumToRender={6}
      windowSize={5}
      onViewableItemsChanged={showMonths}
    />
  );
}

interface DayProps {
  date: string;
  isSelected: boolean;
  disabled: boolean;
  record: unknown;
  renderItemStatus?: (record: unknown, flags: DayFlags) => ReactNode;
  renderDefaultStatus?: (flags: DayFlags) => ReactNode;
  onPress: (date: string) => void;
}

const Day = memo(function Day({
  date,
  isSelected,
  disabled,
  record,
  renderItemStatus,
  renderDefaultStatus,
  onPress,
}: DayProps) {
  const flags = { isSelected, modal: true, date };
  return (
    <TouchableOpacity
      style={[styles.day, isSelected && styles.selected]}
      disabled={disabled}
      onPress={() => onPress(date)}
      accessibilityRole="button"
      accessibilityLabel={date}
      accessibilityState={{ selected: isSelected, disabled }}
    >
      <Text style={[styles.number, disabled && styles.later, isSelected && styles.selectedNumber]}>
        {Number(date.slice(-2))}
      </Text>
      {record ? renderItemStatus?.(record, flags) : renderDefaultStatus?.(flags)}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  header: {
    height: headerHeight,
    lineHeight: headerHeight,
    paddingHorizontal: spaces.edge,
    backgroundColor: '#ededed',
    fontSize: 24,
    fontWeight: '600',
  },
  day: { flex: 1, margin: 2, borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: primaryColor },
  number: { fontSize: 20, color: normalColor },
  later: { color: '#c5c5c5' },
  selectedNumber: { color: whiteColor },
});
