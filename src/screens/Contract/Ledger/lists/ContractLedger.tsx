import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import type { RowInfo } from '~/components/lists/DataList';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ContractListRow } from '~/services/Contract/contract';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { ContractCard } from '../ContractCard';
import type { ContractRouteParams } from '../routes';
import { PanelTabs } from './DropPanel';
import { LedgerFilterPanel, ledgerTabs } from './LedgerFilterPanel';
import { isNarrowed, type LedgerQuery, openingWith } from './ledgerFilter';

const figure = { align: 'flex-end', format: 'number' } as const;
const columns: TableColumn<ContractListRow>[] = [
  { title: '合同名称', dataIndex: 'contractName', width: 120, fixed: true },
  { title: '交易方名称', dataIndex: 'partyBUnit', width: 120 },
  { title: '合同额', dataIndex: 'amountTaxTotal', width: 75, ...figure },
  { title: '主合同编码', dataIndex: 'contractNumber', width: 125 },
  { title: '应付款', dataIndex: 'payableAmount', width: 70, ...figure },
  { title: '发票额', dataIndex: 'contractInvoiceAmount', width: 70, ...figure },
  { title: '已付款', dataIndex: 'contractPaidAmount', width: 70, ...figure },
  { title: '合同数量', dataIndex: 'sonBudgetContractsSize', width: 80, align: 'flex-end' },
];

const nothingFound = { emptyCode: 'search', emptyTitle: '无结果', emptyProps: { note: '尝试搜索其他词试试' } };
const noContracts = { emptyCode: 'content', emptyTitle: '暂无合同数据' };

export default function ContractLedger({ route: { params } }: ScreenProps<'ContractLedger'>) {
  return <Ledger key={`${params.category} ${params.status}`} {...params} />;
}

function Ledger({ category, status, ...given }: ContractRouteParams['ContractLedger']) {
  const { contractStore } = useStores();
  const { projectId } = useFormProject(given);
  const opening = openingWith(category, status);
  const [choice, setChoice] = useState(opening.choice);
  const [query, setQuery] = useState(opening.query);
  const [tab, setTab] = useState<number>();
  const [isTable, setTable] = useState(true);
  useHeaderButton(isTable ? '卡片风格' : '表格风格', () => setTable(!isTable));

  const store = contractStore.contractPageV1Store;
  const open = ({ id }: ContractListRow) =>
    navigate('ContractDetail', { id, pageSource: 'ContractLedger', onRefresh: () => quietly(store.refreshList()) });
  const card = ({ item }: RowInfo<ContractListRow>) => (
    <ContractCard contract={item} amount={item.amountTaxTotal} onPress={() => open(item)} />
  );
  const apply = (next: LedgerQuery) => {
    setQuery(next);
    setTab(undefined);
  };
  const list = {
    store,
    params: { projectId, ...query },
    ListFooterComponent: <View style={styles.end} />,
    ...(isNarrowed(query) ? nothingFound : noContracts),
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <SearchEntryBar
        white
        remote
        text="搜索合同"
        store={contractStore.searchContractPageV1Store}
        searchKey="conditions"
        initParams={{ projectId }}
        renderItem={card}
        listProps={nothingFound}
      />
      <PanelTabs labels={ledgerTabs} open={tab} onChange={setTab} />
      <View style={styles.page}>
        {isTable ? (
          <PagedListView
            {...list}
            columns={columns}
            borderColor="#DDE1E8"
            onRow={(row) => ({ onPress: () => open(row) })}
          />
        ) : (
          <PagedListView {...list} renderRow={card} />
        )}
        {tab !== undefined && (
          <LedgerFilterPanel
            tab={tab}
            choice={choice}
            query={query}
            onChoose={setChoice}
            onApply={apply}
            onDismiss={() => setTab(undefined)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  end: { height: 100 },
});
