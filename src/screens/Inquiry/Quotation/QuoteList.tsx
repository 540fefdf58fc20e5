import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionGap } from '~/components/layout/Dividers';
import { TabView } from '~/components/layout/TabView';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { CellLink } from '~/screens/Inquiry/shared/tableParts';
import type { QuoteSubjectRow } from '~/services/Inquiry/quotation';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';

/** How many suppliers have quoted on each category under inquiry. */
export default function QuoteList() {
  const { quotationStore } = useStores();

  const pages = useMemo(() => {
    const stores = {
      全部: quotationStore.getQuotePageStore('inquiry'),
      已报价: quotationStore.getQuotePageStore('quote'),
    };
    const columns = columnsFor(() => quietly(...Object.values(stores).map((store) => store.refreshList())));
    return Object.entries(stores).map(([heading, store]) => ({
      heading,
      content: (
        <View style={styles.page}>
          <SectionGap />
          <PagedListView
            hasSideBorder
            store={store}
            columns={columns}
            rowKey="inquirySubjectId"
            emptyTitle="暂无内容"
          />
        </View>
      ),
    }));
  }, [quotationStore]);

  return <TabView pages={pages} />;
}

const columnsFor = (onRefresh: () => void): TableColumn<QuoteSubjectRow>[] => [
  { title: '分类', dataIndex: 'inquirySubjectName', flex: 1, align: 'center' },
  {
    title: '报价供应商数量',
    dataIndex: 'supplierCounts',
    width: 130,
    align: 'center',
    render: (count) => <Text style={Number(count) ? styles.count : styles.none}>{Number(count) || '暂无报价'}</Text>,
  },
  {
    title: '操作',
    width: 100,
    align: 'center',
    render: (_, data) => <CellLink text="查看详情" onPress={() => navigate('SupplierQuotes', { data, onRefresh })} />,
  },
];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  count: { fontSize: 20, fontWeight: 'bold' },
  none: { fontSize: 16, color: grayTextColor },
});
