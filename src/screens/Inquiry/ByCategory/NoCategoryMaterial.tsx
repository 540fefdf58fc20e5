import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStable } from '~/components/hooks/useStable';
import { SectionGap } from '~/components/layout/Dividers';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { CellLink } from '~/screens/Inquiry/shared/tableParts';
import type { InquiryMaterial } from '~/services/Inquiry/categoryInquiry';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { nameColumn, quantityColumn, remarkColumn } from './materialColumns';

/** The materials that lie in no category yet. */
export default function NoCategoryMaterial({ route: { params } }: ScreenProps<'NoCategoryMaterial'>) {
  const { inquiryStore } = useStores();
  const project = useFormProject(params);
  const { projectId } = project;
  const { data: materials, loading, reload } = useLoaded(() => inquiryStore.fetchNoCategoryMaterials({ projectId }));
  const isLast = materials?.length === 1;
  const refresh = useStable(() => {
    reload();
    params.onRefresh?.();
  });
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
          <CellLink
            text="去分类"
            onPress={() => push('CategorySelect', { ...project, material, isLast, onRefresh: refresh })}
          />
        ),
      },
    ],
    [project, isLast, refresh],
  );

  // A row that has been moved is not to be moved again.
  if (!materials || loading !== 0) return <LoadState loading={loading} onRefresh={reload} />;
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
        dataSource={materials}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
