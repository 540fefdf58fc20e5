import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SideDrawer } from '~/components/dialogs/SideDrawer';
import { ChipFilterPanel, type ChipGroup } from '~/components/filter/ChipFilterPanel';
import { mayAskFor } from '~/components/filter/dayRange';
import { DateRangeField, type DateRangeFieldRef } from '~/components/pickers/DateRangeField';
import type { FilterGroup } from '~/services/Approval/approval';
import { spaces } from '~/theme/sizes';

/** The key of "全部". */
export const ANY = '-1';

export const NO_FILTER = { status: ANY, type: ANY, project: ANY, startTime: '', endTime: '' };
export type ApprovalFilter = typeof NO_FILTER;

interface ApprovalFilterDrawerProps {
  visible: boolean;
  tabItems: readonly FilterGroup[];
  /** The filter in force, at which every opening starts. */
  value: ApprovalFilter;
  onConfirm: (filter: ApprovalFilter) => void;
  onClose: () => void;
  /** Below the chips. */
  children?: ReactNode;
}

const toChips = ({ title, type, data }: FilterGroup): ChipGroup<ApprovalFilter> => ({
  key: type === 'status' || type === 'type' ? type : 'project',
  title: title ?? '',
  options: (data ?? []).map((option) => ({ label: option.title ?? '-', value: option.key })),
  noAll: data?.some(({ key }) => key === ANY),
});

/** Chips for status, type and project, and a range of days; nothing counts before "确定". */
export function ApprovalFilterDrawer({
  visible,
  tabItems,
  value,
  onConfirm,
  onClose,
  children,
}: ApprovalFilterDrawerProps) {
  const dates = useRef<DateRangeFieldRef>(null);
  // The wheel can't be turned while the panel scrolls.
  const [isOnDates, setOnDates] = useState(false);
  const time = tabItems.find(({ type }) => type === 'time');

  const confirm = (chosen: ApprovalFilter) => {
    const startTime = dates.current?.getStartDate() ?? '';
    const endTime = dates.current?.getEndDate() ?? '';
    if (!mayAskFor(startTime, endTime)) return;
    onConfirm({ ...chosen, startTime, endTime });
    onClose();
  };

  return (
    <SideDrawer visible={visible} onClose={onClose}>
      <ChipFilterPanel
        groups={tabItems.filter((group) => group !== time).map(toChips)}
        value={value}
        empty={NO_FILTER}
        resetWaits
        scrollEnabled={!isOnDates}
        onReset={() => dates.current?.clearDate()}
        onConfirm={confirm}
      >
        {() => (
          <>
            {children}
            {time && (
              <View
                style={styles.dates}
                onTouchStart={() => setOnDates(true)}
                onTouchEnd={() => setOnDates(false)}
                onTouchCancel={() => setOnDates(false)}
              >
                <DateRangeField
                  ref={dates}
                  type="day"
                  title={time.title ?? undefined}
                  startDate={value.startTime}
                  endDate={value.endTime}
                />
              </View>
            )}
          </>
        )}
      </ChipFilterPanel>
    </SideDrawer>
  );
}

const styles = StyleSheet.create({ dates: { marginBottom: 40, paddingHorizontal: spaces.xs } });
