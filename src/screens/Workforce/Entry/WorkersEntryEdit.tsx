import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { WorkerEntryForm } from './WorkerEntryForm';

export default function WorkersEntryEdit({ route: { params } }: ScreenProps<'WorkersEntryEdit'>) {
  const { preInput } = useStores();
  const { workerInfo } = params;
  return (
    <WorkerEntryForm
      key={workerInfo.workerId}
      worker={workerInfo}
      onSubmit={(worker) => preInput.editWorker({ ...worker, workerId: workerInfo.workerId })}
    />
  );
}
