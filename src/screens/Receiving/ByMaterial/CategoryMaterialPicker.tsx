import { useLoaded } from '~/components/hooks/useLoaded';
import { SearchableList } from '~/components/search/SearchableList';
import { LoadState } from '~/components/states/LoadState';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { newOrderWith } from './pickedMaterial';

/** The materials of a small category, loaded at once and searched on the phone. */
export default function CategoryMaterialPicker({ route: { params } }: ScreenProps<'CategoryMaterialPicker'>) {
  const { receivingMaterialStore } = useStores();
  const { data, loading, reload } = useLoaded(() => receivingMaterialStore.fetchMaterialList(params.id), params.id);
  const rows = (data ?? []).map((material) => ({
    id: material.id,
    // Many materials differ in nothing but their specification.
    searchStr: `${material.materialName ?? '-'} ${material.specification ?? ''}`.trim(),
    material,
  }));
  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => (
        <SearchableList
          hasArrow
          data={rows}
          emptyText="Date is Empty"
          onPress={({ material }) => push('ReceivingOrder', newOrderWith(material))}
        />
      )}
    </LoadState>
  );
}
