import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { LabelValueModal } from '~/components/dialogs/LabelValueModal';
import type { Loaded } from '~/components/hooks/useLoaded';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { TitleContentRow } from '~/components/layout/TitleContentRow';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { idOrPlace } from '~/screens/Stock/shared/stockLists';
import type { StockItem, StockItemDetail } from '~/services/Stock/stock';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface StockItemPageProps {
  load: Loaded<StockItemDetail | null>;
  /** Of the movements. */
  title: string;
  columns: readonly TableColumn[];
  /** Words a quantity of the basic information; an empty text leaves it out. */
  quantity: (count: StockItem['count'], unit: string) => string;
}

/** One material of a warehouse, with its movements. */
export function StockItemPage({ load: { data, loading, reload }, title, columns, quantity }: StockItemPageProps) {
  const [isOpen, setOpen] = useState(false);
  const unit = data?.unit ?? '';
  const facts = [
    { label: '材料名称', value: data?.materialName },
    { label: '规格', value: data?.specification },
    { label: '库存数量', value: quantity(data?.count, unit), color: '#6F00C7' },
    { label: '待归还数量', value: quantity(data?.toReturnCount, unit), color: '#6F00C7' },
    { label: '所在仓库', value: data?.stockName },
  ];
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => (
        <ScrollView>
          <View style={styles.block}>
            <AccentSectionHeader
              label="基本信息"
              right={
                <Button transparent onPress={() => setOpen(true)}>
                  查看更多
                </Button>
              }
            />
            <TitleContentRow style={styles.row} title="材料名称" content={data?.materialName || '-'} />
            <TitleContentRow style={styles.row} title="规格" content={data?.specification || '-'} />
          </View>
          <View style={styles.block}>
            <AccentSectionHeader label={title} />
            {data?.inOutList?.length ? (
              <DataTable columns={columns} dataSource={data.inOutList} rowKey={idOrPlace} />
            ) : null}
          </View>
          <LabelValueModal
            visible={isOpen}
            title="基本信息"
            data={facts.flatMap((fact) => (fact.value ? { ...fact, type: 1 } : []))}
            onClose={() => setOpen(false)}
          />
        </ScrollView>
      )}
    </LoadState>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: spaces.edge },
  block: { marginBottom: spaces.s, backgroundColor: whiteColor },
});
