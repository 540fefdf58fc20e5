import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionGap } from '~/components/layout/Dividers';
import { NoNetworkView } from '~/components/states/NoNetworkView';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { failureOf } from '~/framework/loading';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { CellLink } from '~/screens/Inquiry/shared/tableParts';
import type { InquiryMaterial } from '~/services/enquiry';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { nameColumn, quantityColumn, remarkColumn } from './materialColumns';

/** The materials that the confirm screen below has found in no category. */
export default observer(function NoCategoryMaterial({ route: { params } }: ScreenProps<'NoCategoryMaterial'>) {
  const { noCategoryMaterials, noCategoryLoading } = useStores().inquiryStore;
  const { onRefresh } = params;
  const columns = useMemo(
    (): TableColumn<InquiryMaterial>[] => [
      nameColumn,
      quantityColumn,
      { ...remarkColumn, render: (remarks) => remarks || '/' },
      {
        title: '操作',
        width: 76,
        align: 'center',
        render: (_, material) => (
          <CellLink text="去分类" onPress={() => push('CategorySelect', { material, onRefresh })} />
        ),
      },
    ],
    [onRefresh],
  );

  if (noCategoryLoading) {
    return (
      <NoNetworkView
        title={failureOf(noCategoryLoading)?.message}
        isLoading={noCategoryLoading === 1}
        onRefresh={onRefresh}
      />
    );
  }
  return (
    <View style={styles.page}>
      <SectionGap />
      <DataTable
        hasSideBorder
        scrollY
        hasEmpty
        emptyCode="content"
        emptyTitle="暂无数据"
        rowKey="supplierMaterial"
        columns={columns}
        dataSource={noCategoryMaterials}
      />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
