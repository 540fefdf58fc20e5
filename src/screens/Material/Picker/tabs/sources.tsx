import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import type { PagedListStore } from '~/framework/PagedListStore';
import type { MaterialSelectParams } from '~/screens/Material/shared/pickerParams';
import type { MaterialRow, MaterialSelectTabKey, SourceQuery } from '~/services/Material/material';
import type { MaterialSelectedStore } from '~/stores/Material/MaterialSelectedStore';
import { sumOf } from '~/utils/amounts';
import { usePicker } from '../picker/usePicker';
import { CatalogueListTab } from './CatalogueListTab';
import { LeaseProjectTab, SubjectMaterialTab } from './categoryTabs';
import { CashOrderTab, PurchaseOrderTab, PurchasePlanTab } from './groupTabs';
import { CallContractTab, ContractMaterialTab, LeaseContractTab, LeaseOrderTab } from './lineTabs';
import type { TabProps } from './selection';

type Store = MaterialSelectedStore;
type Picker = MaterialSelectParams & TabProps;

interface Source {
  title: string;
  count: (store: Store) => number | undefined;
  /** Of a tab that doesn't load by itself; it asks about a supplier, and isn't run without one. */
  load?: (store: Store, query: SourceQuery, business: SourceQuery) => Promise<unknown>;
  render: (store: Store, picker: Picker) => ReactNode;
}

const catalogue = (
  title: string,
  listOf: (store: Store) => PagedListStore<MaterialRow>,
  isMaterialApply?: boolean,
): Source => ({
  title,
  count: (store) => (listOf(store).initLoading ? undefined : listOf(store).total),
  render: (store, { projectId, onSure }) => (
    <CatalogueListTab list={listOf(store)} projectId={projectId} isMaterialApply={isMaterialApply} onSure={onSure} />
  ),
});

const contractLines = (listOf: (store: Store) => readonly MaterialRow[], load: Source['load']): Source => ({
  title: '合同内',
  count: (store) => listOf(store).length,
  load,
  render: (store, { businessType, onSure }) => (
    <ContractMaterialTab
      list={listOf(store)}
      businessType={businessType}
      emptyProps={{ title: '该供应商暂无合同材料' }}
      onSure={onSure}
    />
  ),
});

const callLines = (listOf: (store: Store) => readonly MaterialRow[], load: Source['load']): Source => ({
  title: '合同内',
  count: (store) => listOf(store).length,
  load,
  render: (store, { supplierName, onSure }) => (
    <CallContractTab list={listOf(store)} supplierName={supplierName} onSure={onSure} />
  ),
});

const rented = (editable: boolean): Source => ({
  title: '已租物',
  count: (store) => store.leasesOrderMaterial.length,
  load: (store, query) => store.fetchLeasesOrderList(query),
  render: (store, { onSure }) => (
    <LeaseOrderTab
      list={store.leasesOrderMaterial}
      editable={editable}
      emptyProps={{ title: '该出租商暂无租货记录' }}
      onSure={onSure}
    />
  ),
});

export const sources: Record<MaterialSelectTabKey, Source> = {
  wait: catalogue('待采购', (store) => store.waitPurchaseStore, true),
  proc: catalogue('已采购', (store) => store.donePurchaseStore),
  budget: catalogue('材料库', (store) => store.budgetListStore),
  common: catalogue('常用', (store) => store.commonMaterialsPage),
  history: catalogue('历史', (store) => store.applyMaterialsPage),
  newContract: contractLines(
    (store) => store.materialSelectContracts,
    (store, query, business) => store.fetchMaterialCallContractList({ ...query, ...business }),
  ),
  receipt: contractLines(
    (store) => store.receiptContract.items ?? [],
    (store, query) => store.fetchReceiptContractMaterialList(query),
  ),
  call: callLines(
    (store) => store.callContractList,
    (store, query) => store.fetchCallContractMaterialList(query),
  ),
  contract: callLines(
    (store) => store.contractList,
    (store, query) => store.fetchContractList({ ...query, partyBId: query.supplierId }),
  ),
  leasesOrder: rented(false),
  // What has gone back can still turn out to be damaged.
  leasesRepair: rented(true),
  leasesContract: {
    title: '合同租赁物',
    count: (store) => store.contractLeaseContractMaterial.items?.length,
    load: (store, query) => store.fetchContractSelectableMaterialList(query),
    render: ({ contractLeaseContractMaterial: { items, frameworkItems } }, { onSure }) => (
      <LeaseContractTab
        list={items ?? []}
        footerList={frameworkItems ?? []}
        emptyProps={{ title: '该出租商暂无合同租赁物' }}
        onSure={onSure}
      />
    ),
  },
  leasesProject: {
    title: '项目租赁物',
    count: (store) => sumOf(store.LeaseProjectClassifyList, 'countSize'),
    render: (_, { onSure }) => <LeaseProjectTab onSure={onSure} />,
  },
  subject: {
    title: '预算内/外',
    count: (store) => sumOf(store.subjectList, 'countSize'),
    render: (_, { businessType, businessId, onSure }) => (
      <SubjectMaterialTab params={{ businessType, businessId }} onSure={onSure} />
    ),
  },
  cash: {
    title: '现金采购单',
    count: (store) => store.cashMaterial.length,
    render: (store, { onSure }) => <CashOrderTab list={store.cashMaterial} onSure={onSure} />,
  },
  order: {
    title: '采购单内',
    count: (store) => store.materialSelectCallOrders.length,
    render: (store, { supplierId, projectId, businessType, businessId, onSure }) => (
      <PurchaseOrderTab
        list={store.materialSelectCallOrders}
        params={{ supplierId, projectId, businessType, businessId }}
        onSure={onSure}
      />
    ),
  },
  purchase: {
    title: '采购计划内',
    count: (store) => store.materialSelectPurchase.length,
    render: (store, { projectId, businessType, businessId, initOrderInfo, onSure }) => (
      <PurchasePlanTab
        list={store.materialSelectPurchase}
        params={{ projectId, businessType, businessId }}
        initOrderInfo={initOrderInfo}
        onSure={onSure}
      />
    ),
  },
};

/** One source of the picker, once what it needs has come. */
export const SourceTab = observer(function SourceTab({ source, picker }: { source: Source; picker: Picker }) {
  const store = usePicker();
  const { supplierId, projectId, businessType, businessId } = picker;
  const load = supplierId ? source.load : undefined;
  const { isLoaded, loading, reload } = useLoaded(async () =>
    load?.(store, { supplierId, projectId }, { businessType, businessId }),
  );
  return load && !isLoaded ? <LoadState loading={loading} onRefresh={reload} /> : source.render(store, picker);
});
