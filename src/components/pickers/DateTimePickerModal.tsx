import dayjs from 'dayjs';
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { getFormatDate } from '~/utils/calendar';
import { Toast } from '~/utils/feedback';
import { type BottomOverlayRef, BottomOverlayTrigger } from '../dialogs/BottomOverlayTrigger';
import { useFollowing } from '../hooks/useFollowing';
import { TabView } from '../layout/TabView';
import { Text } from '../text/Text';
import { DateWheel } from './DateWheel';
import { PickerTabBar, pickerBlue } from './PickerTabBar';
import { type CalendarDay, ScrollingMonths, toCalendarDay } from './ScrollingMonths';

export interface DateTimePickerModalProps {
  /** What is tapped to open the sheet. */
  children?: ReactNode;
  /** Given 2024-05-10, 2024-05-10 下午 or 2024-05-10 18:30; it closes the sheet through `warpRef`. */
  onSelect: (text: string) => void;
  /** Asks for the day alone, which a tap on it answers. */
  hiddenHour?: boolean;
  /** 1 asks for a half day in place of a time. */
  unitType?: number;
  defaultValue?: string | null;
  /** True for a day that can't be picked. */
  checkDisabled?: (day: CalendarDay) => boolean;
  onShow?: () => void;
  warpRef?: Ref<BottomOverlayRef>;
}

/** What the sheet stands at; without a readable text that is now. */
function startOf(text: string | null | undefined, isHalfDay: boolean) {
  const [dayText, half] = isHalfDay ? (text ?? '').split(' ') : [text];
  const given = dayjs(dayText || undefined);
  const start = given.isValid() ? given : dayjs();
  return {
    day: start.format('YYYY-MM-DD'),
    time: isHalfDay ? half || (start.hour() < 12 ? '上午' : '下午') : start.format('HH:mm'),
  };
}

/** A trigger and the sheet in which a day, and then a time, is picked. */
export function DateTimePickerModal({
  children,
  onSelect,
  hiddenHour,
  unitType,
  defaultValue,
  checkDisabled,
  onShow,
  warpRef,
}: DateTimePickerModalProps) {
  const isHalfDay = unitType === 1;
  const [{ day, time }, setPicked] = useFollowing(defaultValue, (text) => startOf(text, isHalfDay));
  const [page, setPage] = useState(0);

  const confirm = (picked = day) => {
    if (checkDisabled?.(toCalendarDay(picked))) {
      setPage(0);
      Toast.show('这一天不能选，请选择其他日期');
    } else onSelect(hiddenHour ? picked : `${picked} ${time}`);
  };
  const pick = (picked: string) => {
    setPicked({ day: picked, time });
    if (hiddenHour) confirm(picked);
    else setPage(1);
  };

  const pages = [
    {
      heading: getFormatDate(day, 'yyyy年MM月dd日'),
      content: <ScrollingMonths value={day} onPick={pick} checkDisabled={checkDisabled} />,
    },
    {
      heading: time,
      content: (
        <DateWheel
          type={isHalfDay ? 'halfDay' : 'time'}
          unitType={unitType}
          value={time}
          onChange={(turned) => setPicked({ day, time: turned || time })}
          height={300}
        />
      ),
    },
  ];

  return (
    <BottomOverlayTrigger
      ref={warpRef}
      onShow={() => {
        setPage(0);
        onShow?.();
      }}
      renderOverlay={() => (
        <View style={styles.sheet}>
          <TabView
            locked
            pages={hiddenHour ? pages.slice(0, 1) : pages}
            page={page}
            onChangeTab={({ i }) => setPage(i)}
            renderTabBar={(bar) => (
              <PickerTabBar
                {...bar}
                renderRight={() => (
                  <TouchableOpacity style={styles.confirm} onPress={() => confirm()} accessibilityRole="button">
                    <Text style={styles.confirmText}>确定</Text>
                  </TouchableOpacity>
                )}
              />
            )}
          />
        </View>
      )}
    >
      {children}
    </BottomOverlayTrigger>
  );
}

const styles = StyleSheet.create({
  sheet: { height: 360 },
  confirm: { minWidth: touchSize, minHeight: touchSize, justifyContent: 'center', alignItems: 'flex-end' },
  confirmText: { paddingLeft: spaces.s, fontSize: fontSizes.title, fontWeight: 'bold', color: pickerBlue },
});
