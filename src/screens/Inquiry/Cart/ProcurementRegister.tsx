import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { Text } from '~/components/text/Text';
import { navigate, push } from '~/navigation/navigate';
import type { Press } from '~/screens/Common/Search/routes';
import { pickMembers } from '~/screens/Material/shared/rows';
import type { MaterialRow } from '~/services/Material/material';
import type { MaterialsInquiryStore } from '~/stores/Inquiry/MaterialsInquiryStore';
import { useStores } from '~/stores/useStores';
import { noteColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { CartBar, CartSheet } from './cart';
import { MaterialsAddEnum } from './newMaterial';
import { RegisterMaterialRow } from './RegisterMaterialRow';

const addMaterial = () => push('MaterialsAdd', { source: MaterialsAddEnum.Register });

/** Picks from the library what has been bought for cash. */
export default observer(function ProcurementRegister() {
  const { materialsInquiryStore: store } = useStores();
  const list = store.materialListStore;
  const params = { projectId: store.project?.projectId, materialName: '', budgetType: '20' };
  // The search works on the same list.
  useShownAgain(() => quietly(list.initList(params)));

  const search = () =>
    navigate('SearchList', {
      remote: true,
      store: list,
      rowKey: 'supplierMaterial',
      searchKey: 'materialName',
      placeholder: '请输入材料名称',
      initParams: params,
      renderItem: ({ item }, _, press) => <LibraryRow data={item} press={press} />,
      renderBottom: () => <RegisterCart />,
      listProps: {
        emptyTitle: '抱歉！没有搜索到您想要的材料可以点击下方按钮进行新增',
        emptyProps: { action: <Button onPress={addMaterial}>新增材料</Button> },
      },
    });

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <SearchEntryBar dark text="请输入您想采购的材料名称" onPress={search} />
      <Row style={styles.heading}>
        <Text style={styles.title}>材料库</Text>
        <Text style={styles.hint}>（若无导入预算，则为标准库）</Text>
        <Button transparent onPress={addMaterial} style={styles.add}>
          新增材料
        </Button>
      </Row>
      <View style={styles.page}>
        <PagedListView store={list} params={params} rowKey="supplierMaterial" renderRow={renderRow} />
      </View>
      <RegisterCart />
    </View>
  );
});

const renderRow = ({ item }: { item: MaterialRow }) => <LibraryRow data={item} />;

const cartKeys = new Set([
  'addSource',
  'addSourceText',
  'appliedCount',
  'category',
  'categoryName',
  'cumulativeContractColume',
  'materialName',
  'origin',
  'signContract',
  'specification',
  'supplierMaterial',
  'unit',
  'unitName',
]);

const LibraryRow = observer(function LibraryRow({ data, press }: { data: MaterialRow; press?: Press }) {
  const { materialsInquiryStore: store } = useStores();
  const toggle = () =>
    store.setRegisterSelectedList({ ...pickMembers(data, (key) => cartKeys.has(key)), materialId: data.id });
  return (
    <RegisterMaterialRow
      data={data}
      isSelected={store.checkRegisterSelected(data)}
      onPress={press?.(toggle) ?? toggle}
    />
  );
});

function proceed(store: MaterialsInquiryStore) {
  if (store.getProjectInfo().projectId) push('ProcurementRegisterCreate');
  else push('SelectProject', { routeName: 'ProcurementRegisterCreate' });
}

const RegisterCart = observer(function RegisterCart() {
  const { materialsInquiryStore: store } = useStores();
  const rows = store.registerSelectedList;
  const [isOpen, setOpen] = useState(false);
  const onDone = () => {
    setOpen(false);
    proceed(store);
  };
  const bar = { count: rows.length, onDone };
  return (
    <>
      <CartBar {...bar} onToggle={() => setOpen(true)} />
      <CartSheet {...bar} visible={isOpen} onClose={() => setOpen(false)} onClear={() => store.clearRegisterSelected()}>
        {rows.map((row) => (
          <RegisterMaterialRow
            isInCart
            key={row.supplierMaterial}
            data={row}
            onPress={() => store.setRegisterSelectedList(row)}
          />
        ))}
      </CartSheet>
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  heading: { alignItems: 'center', paddingLeft: spaces.m },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  hint: { flex: 1, fontSize: fontSizes.small, color: noteColor },
  add: { paddingHorizontal: spaces.m },
});
