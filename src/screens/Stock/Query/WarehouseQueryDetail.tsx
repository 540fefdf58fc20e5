import Funnel from 'lucide-react-native/icons/funnel';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SideDrawer } from '~/components/dialogs/SideDrawer';
import { ChipFilterPanel, type ChipGroup } from '~/components/filter/ChipFilterPanel';
import { mayAskFor } from '~/components/filter/dayRange';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStable } from '~/components/hooks/useStable';
import { DateRangeField, type DateRangeFieldRef } from '~/components/pickers/DateRangeField';
import { RetryLine } from '~/components/states/RetryLine';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { plainColumn, quantityColumn } from '~/screens/Stock/shared/stockLists';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { StockItemPage } from './StockItemPage';

const columns = [
  { ...plainColumn('出库类型', 'type', 110), fixed: true },
  quantityColumn('数量', 'count', 117),
  plainColumn('领用人', 'recipient', 90),
  plainColumn('经办人', 'operator', 90),
  plainColumn('日期', 'date', 120),
];
const everything = { type: '' as number | string, recipient: '', operator: '', beginDate: '', endDate: '' };
const ways = [
  { label: '入库', value: 1 },
  { label: '出库', value: 2 },
];

/** A material in stock, and every movement of it. */
export default function WarehouseQueryDetail({ route: { params } }: ScreenProps<'WarehouseQueryDetail'>) {
  const { warehouseStore: store } = useStores();
  const [filter, setFilter] = useState<typeof everything>();
  const [isOpen, setOpen] = useState(false);
  const [isOnDates, setOnDates] = useState(false);
  const dates = useRef<DateRangeFieldRef>(null);
  const query = { ...filter, id: params.id };
  const load = useLoaded(() => store.fetchWarehouseQueryDetail(query), query);
  const people = useLoaded(() => Promise.all([store.fetchRecipientOptions(), store.fetchOperatorOptions()]));
  const onClosed = useStable(() => params.onRefresh?.());
  useEffect(() => () => void onClosed(), [onClosed]);
  useHeaderButton('筛选', () => setOpen(true), { color: whiteColor, icon: Funnel });

  const groups: ChipGroup<typeof everything>[] = [{ key: 'type', title: '出入库类型', options: ways }];
  if (people.data)
    groups.push(
      { key: 'recipient', title: '领用人', options: people.data[0] },
      { key: 'operator', title: '经办人', options: people.data[1] },
    );
  const apply = (chosen: typeof everything) => {
    setFilter(chosen);
    setOpen(false);
  };

  return (
    <>
      <StockItemPage
        load={load}
        title="材料明细"
        columns={columns}
        quantity={(count) => (Number(count) ? String(count) : '')}
      />
      <SideDrawer visible={isOpen} onClose={() => setOpen(false)}>
        <ChipFilterPanel
          resetWaits
          groups={groups}
          value={filter ?? everything}
          empty={everything}
          style={styles.panel}
          scrollEnabled={!isOnDates}
          onReset={() => apply(everything)}
          onConfirm={(chosen) => {
            const [beginDate = '', endDate = ''] = [dates.current?.getStartDate(), dates.current?.getEndDate()];
            if (mayAskFor(beginDate, endDate)) apply({ ...chosen, beginDate, endDate });
          }}
        >
          {() => (
            <View
              onTouchStart={() => setOnDates(true)}
              onTouchEnd={() => setOnDates(false)}
              onTouchCancel={() => setOnDates(false)}
            >
              <DateRangeField
                ref={dates}
                type="day"
                title="日期"
                startDate={filter?.beginDate}
                endDate={filter?.endDate}
              />
              {!people.data && <RetryLine loading={people.loading} onRetry={people.reload} />}
            </View>
          )}
        </ChipFilterPanel>
      </SideDrawer>
    </>
  );
}

const styles = StyleSheet.create({ panel: { flex: 1 } });
