import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Chevron } from '~/components/layout/Chevron';
import type { RowInfo } from '~/components/lists/DataList';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { Press } from '~/screens/Common/Search/routes';
import type { CounterpartSummary } from '~/services/Expense/invoiceManage';
import { useStores } from '~/stores/useStores';
import { dividerColor, warningColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { unlessExpected } from '~/utils/ApiClient';

/** The counterparties whose invoices wait to be linked to a contract, or those whose invoices have been. */
export function CompanyList({ isHandled }: { isHandled: boolean }) {
  const { invoiceStore } = useStores();
  const [store] = useState(() => invoiceStore.getInvoiceConnectionPageStore());
  const [searchStore] = useState(() => invoiceStore.getInvoiceConnectionPageStore());
  const params = { partyGroup: 1, bindContract: isHandled ? 1 : 0 };
  const onRefresh = () => store.refreshList().catch(unlessExpected);
  useShownAgain(() => isHandled && onRefresh());

  const open = ({ counterParty, counterPartyName: title }: CounterpartSummary) => {
    const party = { counterParty: counterParty ?? '', onRefresh };
    if (isHandled) navigate('InvoiceCompany', { ...party, title });
    else navigate('InvoiceConnectionList', party);
  };
  const renderRow = ({ item }: RowInfo<CounterpartSummary>, _?: string, press?: Press) => (
    <TouchableOpacity
      style={styles.row}
      onPress={press ? press(() => open(item)) : () => open(item)}
      accessibilityRole="button"
    >
      <Text numberOfLines={1} style={styles.name}>
        {item.counterPartyName || '-'}
      </Text>
      {!isHandled && <Text style={styles.badge}>{item.id ?? '-'}张</Text>}
      <Chevron />
    </TouchableOpacity>
  );

  return (
    <View style={styles.page}>
      <SearchEntryBar
        dark
        remote
        text={isHandled ? '请输入公司名称' : '输入公司名称'}
        store={searchStore}
        initParams={params}
        searchKey="counterPartyName"
        rowKey="counterParty"
        renderItem={renderRow}
      />
      <PagedListView store={store} params={params} rowKey="counterParty" emptyTitle="没有数据" renderRow={renderRow} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    minHeight: 54,
    marginHorizontal: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  name: { flex: 1, fontSize: fontSizes.body },
  badge: {
    paddingHorizontal: spaces.s,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: 10,
    fontSize: fontSizes.small,
    color: whiteColor,
    backgroundColor: warningColor,
  },
});
