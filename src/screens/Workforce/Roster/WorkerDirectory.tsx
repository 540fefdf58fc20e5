import { useMemo } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { PersonRow } from '~/screens/Workforce/shared/PersonRow';
import { useStores } from '~/stores/useStores';
import { byInitial } from './initials';

/** Every worker registered on a project. */
export default function WorkerDirectory({ route: { params } }: ScreenProps<'WorkerDirectory'>) {
  const { workerStore } = useStores();
  const { data, loading, reload } = useLoaded(() => workerStore.getWorkerList(params.projectId), params.projectId);
  const sections = useMemo(() => byInitial(data ?? []), [data]);
  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => (
        <DataList
          isGroup
          data={sections}
          rowKey="workerId"
          emptyCode="content"
          emptyTitle="当前没有工人"
          renderRow={({ item, last }) => (
            <PersonRow
              photo={item.headPhoto}
              tag={item.teamName}
              name={item.name}
              phone={item.phone}
              last={last}
              onPress={() => navigate('WorkerDetail', { workerId: item.workerId })}
            />
          )}
        />
      )}
    </LoadState>
  );
}
