import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { useDeviceEvent } from '~/components/hooks/useDeviceEvent';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useInFront } from '~/components/hooks/useInFront';
import { useRunning } from '~/components/hooks/useRunning';
import { TabView } from '~/components/layout/TabView';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { clearNoNumDot } from '~/utils/amounts';
import { Toast } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';
import { CartBar, CartSheet } from './cart';
import { MATERIAL_ADDED, MaterialsAddEnum } from './newMaterial';
import { RegisterMaterialRow } from './RegisterMaterialRow';
import { RunningInquiries } from './RunningInquiries';

const RUNNING_TAB = 1;

/** Asks for the prices of materials that wait for their purchase, and shows the inquiries that run. */
export default function MaterialsInquiry() {
  const [page, setPage] = useState(0);
  const [isCartOpen, setCartOpen] = useState(false);
  const isInFront = useInFront();
  useHeaderButton('新增材料', () => push('MaterialsAdd', { source: MaterialsAddEnum.Inquiry }));
  // The new material lies in the cart, where it still needs its quantity.
  useDeviceEvent(MATERIAL_ADDED, () => {
    if (!isInFront()) return;
    setPage(0);
    setCartOpen(true);
  });

  return (
    <TabView
      page={page}
      onChangeTab={({ i }) => setPage(i)}
      pages={[
        {
          heading: '待询价',
          content: (
            <WaitingMaterials isCartOpen={isCartOpen} onCart={setCartOpen} onSubmitted={() => setPage(RUNNING_TAB)} />
          ),
        },
        { heading: '询价中', content: <RunningInquiries /> },
      ]}
    />
  );
}

interface WaitingMaterialsProps {
  isCartOpen: boolean;
  onCart: (isOpen: boolean) => void;
  onSubmitted: () => void;
}

const WaitingMaterials = observer(function WaitingMaterials({
  isCartOpen,
  onCart,
  onSubmitted,
}: WaitingMaterialsProps) {
  const { materialsInquiryStore: store } = useStores();
  const rows = store.selectedList;
  const [, run] = useRunning();
  const open = () => onCart(true);
  const close = () => onCart(false);

  const submit = async () => {
    const unfilled = rows.find(({ applyCount }) => !(Number(applyCount) > 0));
    if (unfilled) return Toast.show(`请输入${unfilled.materialName ?? '材料'}的询价数量`);
    await store.submitMaterial();
    Toast.show('询价已发起');
    close();
    store.clearSelected();
    onSubmitted();
    quietly(store.inquiryIngStore.refreshList(), store.todoInquiryStore.refreshList());
  };

  return (
    <>
      <View style={styles.fill}>
        <PagedListView store={store.todoInquiryStore} rowKey="id" emptyTitle="暂无待采购的材料" renderRow={renderRow} />
      </View>
      <CartBar count={rows.length} onToggle={open} onDone={open} />
      <CartSheet
        visible={isCartOpen}
        count={rows.length}
        doneText="发起询价"
        onDone={() => run(submit)}
        onClose={close}
        onClear={() => store.clearSelected()}
      >
        {rows.map((row, index) => (
          <RegisterMaterialRow
            isInCart
            key={row.supplierMaterial}
            data={row}
            onPress={() => store.setSelectedList(row)}
          >
            <AppTextInput
              style={styles.quantity}
              placeholder="数量"
              keyboardType="numeric"
              maxLength={12}
              value={String(row.applyCount ?? '')}
              onChangeText={(text) => store.editSelectedItem(index, { ...row, applyCount: clearNoNumDot(text) })}
              accessibilityLabel={`${row.materialName ?? ''}询价数量`}
            />
          </RegisterMaterialRow>
        ))}
      </CartSheet>
    </>
  );
});

const renderRow = ({ item }: { item: MaterialRow }) => <WaitingRow data={item} />;

const WaitingRow = observer(function WaitingRow({ data }: { data: MaterialRow }) {
  const { materialsInquiryStore: store } = useStores();
  return (
    <RegisterMaterialRow data={data} isSelected={store.checkSelected(data)} onPress={() => store.setSelectedList(data)}>
      <Text style={styles.waiting}>{`待采购 ${data.applyCount ?? '-'}`}</Text>
    </RegisterMaterialRow>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  waiting: { fontSize: fontSizes.note, color: grayTextColor },
  quantity: {
    width: 84,
    height: touchSize,
    paddingHorizontal: spaces.s,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 4,
    fontSize: fontSizes.body,
    textAlign: 'right',
  },
});
