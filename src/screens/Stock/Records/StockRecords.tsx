import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { SideDrawer } from '~/components/dialogs/SideDrawer';
import { ChipFilterPanel, type ChipGroup } from '~/components/filter/ChipFilterPanel';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { RetryLine } from '~/components/states/RetryLine';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { kindsOfWay, stockDirections } from '~/screens/Stock/shared/kinds';
import { StockMethodModal } from '~/screens/Stock/shared/StockMethods';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { StockRecordTable, wayOfRecords } from './StockRecordTable';

type RecordFilter = Record<string, string | number>;

const inKinds = kindsOfWay(stockDirections.in)
  .map(({ title, type }) => ({ label: title, value: type }))
  .sort((one, other) => one.value - other.value);
const everyIn: RecordFilter = { type: '', stockId: '', operator: '' };
const everyOut: RecordFilter = { recipientTeamId: '', stockId: '', recipient: '' };
const unfiltered: RecordFilter = {};

/** The documents of one direction. */
export default function StockRecords({ route: { name } }: ScreenProps<'InWarehouseManage' | 'OutWarehouseManage'>) {
  const way = wayOfRecords(name);
  const isIn = way === stockDirections.in;
  const {
    warehouseStore: store,
    [way.store]: { records },
  } = useStores();
  const [filter, setFilter] = useState(unfiltered);
  const [shown, setShown] = useState<'filter' | 'methods'>();
  const close = () => setShown(undefined);

  const choices = useLoaded(async (): Promise<ChipGroup<RecordFilter>[]> => {
    const [options, people, teams = []] = await Promise.all([
      store.fetchStockOptions(),
      isIn ? store.fetchOperatorOptions() : store.fetchRecipientOptions(),
      isIn ? undefined : store.fetchTeamOptions(),
    ]);
    const stocks = { key: 'stockId', title: '仓库', options };
    return isIn
      ? [stocks, { key: 'operator', title: '经办人', options: people }]
      : [
          { key: 'recipientTeamId', title: '领用班组', options: teams },
          stocks,
          { key: 'recipient', title: '领用人', options: people },
        ];
  });
  const loaded = choices.data ?? [];
  useShownAgain(() => {
    // A booking may have brought new names, and a second list above may have left its filter in the store.
    choices.reload();
    if (filter === unfiltered) quietly(records.initList());
    else setFilter(unfiltered);
  });
  useHeaderButton(way.word, () => setShown('methods'));
  const empty = isIn ? everyIn : everyOut;

  return (
    <>
      <SearchButtonBar white text="请输入材料名称" onPress={() => navigate(way.search)} />
      <View style={styles.head}>
        <AccentSectionHeader
          label={`${way.word}单明细`}
          right={
            <Button transparent onPress={() => setShown('filter')}>
              {Object.values(filter).some(Boolean) ? '已筛选' : '筛选'}
            </Button>
          }
        />
      </View>
      <StockRecordTable way={way} list={records} params={filter} />
      <SideDrawer visible={shown === 'filter'} onClose={close}>
        <ChipFilterPanel
          style={styles.panel}
          groups={isIn ? [{ key: 'type', title: '入库类型', options: inKinds }, ...loaded] : loaded}
          value={filter === unfiltered ? empty : filter}
          empty={empty}
          onConfirm={(chosen) => {
            setFilter(chosen);
            close();
          }}
        >
          {() => !choices.data && <RetryLine loading={choices.loading} onRetry={choices.reload} />}
        </ChipFilterPanel>
      </SideDrawer>
      <StockMethodModal way={way} visible={shown === 'methods'} onClose={close} />
    </>
  );
}

const styles = StyleSheet.create({ head: { backgroundColor: whiteColor }, panel: { flex: 1 } });
