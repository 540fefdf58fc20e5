import { ActionBar } from '~/components/controls/ActionBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { TaskHistory } from './TaskHistory';

/** Something was put right: it passes now, or goes back. */
export default function SafetyCheckAgain({ route }: ScreenProps<'SafetyCheckAgain'>) {
  const { projectId } = useFormProject(route.params);
  const check = { ...route.params, projectId };
  return (
    <TaskHistory
      topInfo={check.topInfo}
      projectId={projectId}
      renderActions={() => (
        <ActionBar
          actions={[
            { text: '重新整改', onPress: () => navigate('SafetyCheckUnQualified', check) },
            { text: '复检合格', onPress: () => navigate('SafetyCheckQualified', check) },
          ]}
        />
      )}
    />
  );
}
