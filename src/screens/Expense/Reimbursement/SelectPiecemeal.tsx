import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { useLoaded } from '~/components/hooks/useLoaded';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchInput } from '~/components/search/SearchInput';
import { EmptyView } from '~/components/states/EmptyView';
import { NoNetworkView } from '~/components/states/NoNetworkView';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { failureOf } from '~/framework/loading';
import type { PagedListStore } from '~/framework/PagedListStore';
import { closeScreen, navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PurchaseDocument } from '~/services/Expense/reimbursement';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { checkColumn, renderDate } from './columns';
import type { ReimbursementRouteParams } from './routes';
import { TotalFooter } from './TotalFooter';
import { useSelection } from './useSelection';

const getColumns = (projectId?: string): TableColumn<PurchaseDocument>[] => [
  {
    title: '采购日期',
    dataIndex: 'calledDate',
    flex: 0.8,
    render: renderDate(({ id, type }) => {
      if (type === 1) navigate('ProcDetail', { orderId: id });
      else navigate('PiecemealDetail', { id, projectId });
    }),
  },
  { title: '采购金额', dataIndex: 'purchaseAmount', flex: 0.8, format: 'number', formatConfig: { format: '0,0.00' } },
  { title: '供应商', dataIndex: 'supplierName', flex: 1 },
  { title: '材料概述', dataIndex: 'materialNameJoin', flex: 1 },
];

/** Lets the person choose the small purchases that a reimbursement writes off, or shows those chosen. */
export default function SelectPiecemeal({ route }: ScreenProps<'SelectPiecemeal'>) {
  const { detailList, projectId } = route.params;
  return (
    <View style={styles.page}>
      {detailList ? (
        <DataTable bordered={false} hasEmpty scrollY columns={getColumns(projectId)} dataSource={detailList} />
      ) : (
        <Choice routeKey={route.key} {...route.params} />
      )}
    </View>
  );
}

type ChoiceProps = ReimbursementRouteParams['SelectPiecemeal'] & { routeKey: string };

const Choice = observer(function Choice({ routeKey, callBack, projectId, initValue }: ChoiceProps) {
  const { approvalStore } = useStores();
  const { permission, piecemealListPageStore, purchaseListPageStore } = approvalStore;
  const [name, setName] = useState('');
  const searched = useAfterPause(name);
  const { selected, isSelected, toggle } = useSelection(initValue);
  const { loading, reload } = useLoaded(() => approvalStore.getTenantHasPermission());

  const page = (heading: string, store: PagedListStore<PurchaseDocument>) => ({
    heading,
    content: (
      <PagedListView
        bordered={false}
        store={store}
        params={{ projectId, name: searched }}
        columns={[{ ...checkColumn(isSelected), fixed: undefined }, ...getColumns(projectId)]}
        onRow={(row) => ({ onPress: () => toggle(row) })}
      />
    ),
  });
  const pages = [
    ...(permission.piecemeal_create === true ? [page('零星登记', piecemealListPageStore)] : []),
    ...(permission.inquiry_cashProcurement === true ? [page('零星采购单', purchaseListPageStore)] : []),
  ];

  const finish = () => {
    if (!callBack) return;
    callBack([...selected]);
    closeScreen(routeKey);
  };

  return (
    <>
      {pages.length > 0 && (
        <>
          <SearchInput height={40} placeholder="搜索材料" value={name} onChangeText={setName} style={styles.search} />
          <TabView pages={pages} renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={35} />} />
        </>
      )}
      {!pages.length &&
        (loading ? (
          <NoNetworkView title={failureOf(loading)?.message} isLoading={loading === 1} onRefresh={reload} />
        ) : (
          <EmptyView code="content" title="公司未开通零星采购，没有可选单据" />
        ))}
      <TotalFooter amounts={selected.map(({ purchaseAmount }) => purchaseAmount)} onConfirm={finish} />
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  search: { marginVertical: spaces.s },
});
