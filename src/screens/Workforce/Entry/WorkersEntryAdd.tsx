import { useStores } from '~/stores/useStores';
import { WorkerEntryForm } from './WorkerEntryForm';

export default function WorkersEntryAdd() {
  const { preInput } = useStores();
  return <WorkerEntryForm onSubmit={(worker) => preInput.addWorker(worker)} />;
}
