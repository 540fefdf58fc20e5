import { useFormProject } from '~/components/hooks/useFormProject';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { TaskHistory } from './TaskHistory';

/** A check that needs nothing more. */
export default function SafetyCheckDetail({ route }: ScreenProps<'SafetyCheckDetail'>) {
  const { projectId } = useFormProject(route.params);
  return <TaskHistory topInfo={route.params.topInfo} projectId={projectId} />;
}
