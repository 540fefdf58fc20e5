import { useLoaded } from '~/components/hooks/useLoaded';
import { SearchableList } from '~/components/search/SearchableList';
import { LoadState } from '~/components/states/LoadState';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { TailingName } from '~/services/Tailings/tailing';
import { useStores } from '~/stores/useStores';

/** Finds what a tailing is called, and what it is counted in. */
export default function TailingSellMaterialsSelected({
  route: { key, params },
}: ScreenProps<'TailingSellMaterialsSelected'>) {
  const { tailingStore } = useStores();
  const { data = [], loading, reload } = useLoaded(() => tailingStore.fetchTailingNameList());

  const pick = ({ name, unit }: TailingName) => {
    params.onSelect?.({ name, unit });
    closeScreen(key);
  };

  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => (
        <SearchableList
          data={data.filter(({ name }) => name).map((entry) => ({ ...entry, searchStr: entry.name }))}
          placeholder="请输入尾料名称"
          emptyText="暂无尾料名称"
          onPress={pick}
        />
      )}
    </LoadState>
  );
}
