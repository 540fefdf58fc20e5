import { useMemo } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { SubmissionForm } from './SubmissionForm';
import { buildProblem, otherProblemFields } from './submissions';

/** Reports a problem that no plan has asked about. */
export default function OtherQuestion({ route }: ScreenProps<'OtherQuestion'>) {
  const { syncData, onRefresh } = route.params;
  const { safetyStore } = useStores();
  const { projectId } = useFormProject(route.params);
  const fields = useMemo(() => otherProblemFields(projectId), [projectId]);
  return (
    <SubmissionForm
      fields={fields}
      data={syncData}
      button="发起整改"
      send={(values) => safetyStore.fetchAddOther({ projectId, ...buildProblem(values) })}
      onRefresh={onRefresh}
    />
  );
}
