import { useFormProject } from '~/components/hooks/useFormProject';
import { useRunning } from '~/components/hooks/useRunning';
import { ResultPage } from '~/components/states/ResultPage';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { takeUpAgain } from '~/screens/Tailings/shared/takeUpAgain';
import { useStores } from '~/stores/useStores';
import { resultOf } from './results';

/** Tells what has been done, and leads on. */
export default function TailingSellAddResult({ route: { key, params } }: ScreenProps<'TailingSellAddResult'>) {
  const { type, id = '' } = params;
  const root = useStores();
  const { projectId } = useFormProject();
  const [, run] = useRunning();
  const { title, first, second } = resultOf(type);

  const registerAgain = async () => {
    const loading = root.tailingStore.tailingOrderDetail({ id, projectId });
    root.loading.setFullLoading(loading);
    takeUpAgain(root, await loading, projectId);
    replaceScreen(key, 'TailingSellRegisterCreate', {});
  };
  const go = (way: typeof first) => void run(() => (way.go ? way.go({ key, id }) : registerAgain()));

  return (
    <ResultPage
      title={title}
      cancelText={first.text}
      onCancel={() => go(first)}
      okText={second.text}
      onOk={() => go(second)}
    />
  );
}
