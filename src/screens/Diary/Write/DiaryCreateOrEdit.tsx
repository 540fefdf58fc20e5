import { useLoaded } from '~/components/hooks/useLoaded';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { DiaryForm } from './DiaryForm';

/** Writes the diary of a day, or changes one, which can be done once. */
export default function DiaryCreateOrEdit({ route }: ScreenProps<'DiaryCreateOrEdit'>) {
  const { id, projectId, date } = route.params;
  const { diaryStore } = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(
    async () => (id ? diaryStore.fetchDiaryPersonalDetail({ id, projectId, date }) : undefined),
    id,
  );
  if (!id) return <DiaryForm screen={route} />;
  // The diary replaces the old one: it can't start from anything else.
  if (!isLoaded || isEmptyRecord(data)) return <LoadState loading={loading} onRefresh={reload} isGone />;
  return <DiaryForm screen={route} record={data} />;
}
