import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChipFilterPanel } from '~/components/filter/ChipFilterPanel';
import { mayAskFor } from '~/components/filter/dayRange';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DateRangeField, type DateRangeFieldRef } from '~/components/pickers/DateRangeField';
import { RetryLine } from '~/components/states/RetryLine';
import { useStores } from '~/stores/useStores';
import { spaces } from '~/theme/sizes';
import { settlementTypes } from './settlementColumns';

export interface SettlementFilter {
  type?: number;
  settlementPerson?: string;
  startDate?: string;
  endDate?: string;
}

const NO_FILTER: SettlementFilter = {};

interface SettlementFilterPanelProps {
  projectId?: string;
  value: SettlementFilter;
  onConfirm: (filter: SettlementFilter) => void;
}

export function SettlementFilterPanel({ projectId, value, onConfirm }: SettlementFilterPanelProps) {
  const { settlementManageStore } = useStores();
  const people = useLoaded(() => settlementManageStore.fetchSettlementPersonList({ projectId }));
  const names = people.data?.flatMap(({ settlementPerson }) => settlementPerson || []) ?? [];
  const dates = useRef<DateRangeFieldRef>(null);
  // The wheel can't be turned while the panel scrolls.
  const [isOnDates, setOnDates] = useState(false);

  const confirm = (chosen: SettlementFilter) => {
    const startDate = dates.current?.getStartDate() || undefined;
    const endDate = dates.current?.getEndDate() || undefined;
    if (mayAskFor(startDate, endDate)) onConfirm({ ...chosen, startDate, endDate });
  };

  return (
    <ChipFilterPanel
      groups={[
        { key: 'type', title: '结算类型', options: settlementTypes },
        { key: 'settlementPerson', title: '对账人', options: names.map((name) => ({ label: name, value: name })) },
      ]}
      value={value}
      empty={NO_FILTER}
      resetWaits
      scrollEnabled={!isOnDates}
      onReset={() => dates.current?.clearDate()}
      onConfirm={confirm}
    >
      {() => (
        <View
          style={styles.dates}
          onTouchStart={() => setOnDates(true)}
          onTouchEnd={() => setOnDates(false)}
          onTouchCancel={() => setOnDates(false)}
        >
          <RetryLine loading={people.loading} onRetry={people.reload} />
          <DateRangeField ref={dates} type="day" title="结算日期" startDate={value.startDate} endDate={value.endDate} />
        </View>
      )}
    </ChipFilterPanel>
  );
}

const styles = StyleSheet.create({ dates: { paddingHorizontal: spaces.xs } });
