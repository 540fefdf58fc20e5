/*
 * Puts a filter for record lists into a side drawer that a header button opens. The chips come
 * from the caller, and a range of months can be added below them. The panel hands its choice to
 * confirm, which joins the months to it, checks them, closes the drawer and passes the result on.
 * The confirmed filter lives with the caller and comes back in as value.
 */
import FunnelIcon from 'lucide-react-native/icons/funnel';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { SideDrawer } from '~/components/dialogs/SideDrawer';
import { ChipFilterPanel, type ChipGroup } from '~/components/filter/ChipFilterPanel';
import { mayAskFor } from '~/components/filter/dayRange';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { DateRangeField, type DateRangeFieldRef } from '~/components/pickers/DateRangeField';
import { whiteColor } from '~/theme/colors';

/**
 * The least a caller's filter type has to fit, so that the months can be read from it.
 */
interface Months {
  startDate?: string;
  endDate?: string;
}

interface RecordFilterProps<Filter> {
  groups: readonly ChipGroup<Filter>[];
  value: Filter;
  /** What "重置" confirms. */
  empty: Filter;
  onConfirm: (filter: Filter) => void;
  /** Lets a range of months be chosen, too. */
  hasMonths?: boolean;
  /** Where the choice of months begins, and the range unless another is chosen. */
  earliestDate?: string;
}

/** The filter of a list of records, behind a button in the header. */
export function RecordFilter<Filter extends Months>({
  groups,
  value,
  empty,
  onConfirm,
  hasMonths,
  earliestDate,
}: RecordFilterProps<Filter>) {
  const [isOpen, setOpen] = useState(false);
  const months = useRef<DateRangeFieldRef>(null);
  // The wheel can't be turned while the panel scrolls.
  const [isOnMonths, setOnMonths] = useState(false);
  useHeaderButton('筛选', () => setOpen(true), { icon: FunnelIcon, color: whiteColor });

  const confirm = (filter: Filter) => {
    // Months are added unless the choice is the very object given as empty, so a reset drops them
    // as well. A date that isn't set becomes an empty string: type 2 with a range from "2019-03"
    // gives startDate "2019-03" and endDate "".
    const range = hasMonths &&
      filter !== empty && {
        startDate: months.current?.getStartDate() ?? '',
        endDate: months.current?.getEndDate() ?? '',
      };
    // A range that is turned down ends here with the drawer still open, so the choice can be
    // corrected and the caller hears nothing.
    if (range && !mayAskFor(range.startDate, range.endDate)) return;
    setOpen(false);
    // The range is spread last, so it replaces older dates that the filter may still carry.
    onConfirm(range ? { ...filter, ...range } : filter);
  };

  // A cancelled touch must give scrolling back just as a finished one does, or the panel would
  // stay stuck. The earliest date stands in for a start that is undefined; one confirmed as an
  // empty string is kept.
  return (
    <SideDrawer visible={isOpen} onClose={() => setOpen(false)}>
      <ChipFilterPanel groups={groups} value={value} empty={empty} onConfirm={confirm} scrollEnabled={!isOnMonths}>
        {hasMonths
          ? () => (
              <View
                onTouchStart={() => setOnMonths(true)}
                onTouchEnd={() => setOnMonths(false)}
                onTouchCancel={() => setOnMonths(false)}
              >
                <DateRangeField
                  ref={months}
                  title="时间范围"
                  earliestDate={earliestDate}
                  startDate={value.startDate ?? earliestDate}
                  endDate={value.endDate}
                />
              </View>
            )
          : undefined}
      </ChipFilterPanel>
    </SideDrawer>
  );
}
