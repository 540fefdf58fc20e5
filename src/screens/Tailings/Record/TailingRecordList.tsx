import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { push } from '~/navigation/navigate';
import { useTailingList } from '~/screens/Tailings/shared/useTailingList';
import type { TransferMaterial, TransferRow } from '~/services/Tailings/tailing';
import { TailingStoreTypeEnum } from '~/stores/Tailings/TailingStore';
import { TransferMaterialRow } from './TransferMaterialRow';
import { TransferOrderRow } from './TransferOrderRow';

interface TailingRecordListProps {
  /** 1 the orders, 2 their materials. */
  recordTab: 1 | 2;
  /** Of the status. */
  type: number;
}

export function TailingRecordList({ recordTab, type }: TailingRecordListProps) {
  const params = useMemo(() => ({ type, recordTab }), [type, recordTab]);
  return recordTab === 1 ? <Orders params={params} /> : <Materials params={params} />;
}

function Orders({ params }: { params: object }) {
  const { list, refresh } = useTailingList<TransferRow>(TailingStoreTypeEnum.RecordDocuments);
  const renderRow = useCallback(
    ({ item, index }: { item: TransferRow; index: number }) => (
      <TransferOrderRow
        item={item}
        index={index}
        onPress={() => push('TailingRecordDetail', { id: item.id, onRefresh: refresh })}
      />
    ),
    [refresh],
  );
  return <PagedListView store={list} params={params} renderRow={renderRow} emptyTitle={EMPTY} />;
}

function Materials({ params }: { params: object }) {
  const { list, searched } = useTailingList<TransferMaterial>(TailingStoreTypeEnum.RecordMaterials);
  return (
    <View style={styles.page}>
      <SearchEntryBar
        white
        text="请输入尾料名称"
        remote
        store={searched}
        initParams={everyStatus}
        searchKey="tailingsName"
        renderItem={renderMaterial}
      />
      <PagedListView store={list} params={params} renderRow={renderMaterial} emptyTitle={EMPTY} />
    </View>
  );
}

const EMPTY = '没有相应记录';

const everyStatus = { type: 0 };

const renderMaterial = ({ item }: { item: TransferMaterial }) => <TransferMaterialRow item={item} />;

const styles = StyleSheet.create({ page: { flex: 1 } });
