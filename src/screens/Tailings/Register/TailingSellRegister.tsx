import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { useStable } from '~/components/hooks/useStable';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { Press } from '~/screens/Common/Search/routes';
import { TailingRow, tailingStyles } from '~/screens/Tailings/shared/TailingRow';
import { useTailingList } from '~/screens/Tailings/shared/useTailingList';
import type { TailingItem } from '~/services/Tailings/tailing';
import { TailingStoreTypeEnum } from '~/stores/Tailings/TailingStore';
import { useStores } from '~/stores/useStores';
import { CartBar } from './CartBar';

/** Picks what leaves the project. */
export default function TailingSellRegister({ route: { params } }: ScreenProps<'TailingSellRegister'>) {
  const { tailingStore } = useStores();
  const { list, searched, refresh } = useTailingList(TailingStoreTypeEnum.TailingSellRegister);

  const onRefresh = useStable(() => {
    params.onRefresh?.();
    refresh();
  });
  // From the list that "继续添加" has opened, this leads back to the confirmation below it.
  const proceed = useStable(() => {
    tailingStore.cart.fillQuantities();
    navigate('TailingSellRegisterCreate', { onRefresh, type: params.backType });
  });

  const search = () =>
    navigate('SearchList', {
      remote: true,
      rowKey: 'id',
      store: searched,
      searchKey: 'tailingsName',
      placeholder: '请输入材料名称',
      renderItem: ({ item }, _, press) => <PickRow item={item} press={press} />,
      renderBottom: () => <CartBar onNext={proceed} />,
      listProps: { ListFooterComponent: end },
    });

  return (
    <View style={styles.page}>
      <SearchButtonBar dark radius text="请输入您想出库的材料名称" onPress={search} />
      <PagedListView store={list} renderRow={renderRow} emptyTitle="暂无可出库的尾料" ListFooterComponent={end} />
      <CartBar onNext={proceed} />
    </View>
  );
}

const end = <View style={tailingStyles.end} />;

const renderRow = ({ item }: { item: TailingItem }) => <PickRow item={item} />;

/** A tailing that can be ticked. */
const PickRow = observer(function PickRow({ item, press }: { item: TailingItem; press?: Press }) {
  const { tailingStore } = useStores();
  const isPicked = tailingStore.cart.checkSelected(item);
  const toggle = () => tailingStore.cart.setSelectedList(item);
  return (
    <TailingRow
      item={item}
      mark={<CheckBox checked={isPicked} />}
      onPress={press?.(toggle) ?? toggle}
      style={[tailingStyles.gap, isPicked && styles.picked]}
    />
  );
});

const styles = StyleSheet.create({ page: { flex: 1 }, picked: { backgroundColor: '#E7F3FB' } });
