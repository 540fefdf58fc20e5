import { useMemo, useState } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { projectField } from '~/screens/Safety/shared/problemFields';
import { useStores } from '~/stores/useStores';
import { isSameId } from '~/utils/ids';
import { SubmissionForm } from './SubmissionForm';
import { buildProblem, otherProblemFields } from './submissions';

/** Reports a problem that no plan has asked about. */
export default function OtherQuestion({ route }: ScreenProps<'OtherQuestion'>) {
  const { syncData, onRefresh } = route.params;
  const { safetyStore } = useStores();
  const current = useFormProject(route.params);
  const [projectId, setProjectId] = useState(current.projectId);
  const fields = useMemo(
    () => [...(current.projectId ? [] : [projectField()]), ...otherProblemFields(projectId)],
    [current, projectId],
  );
  return (
    <SubmissionForm
      fields={fields}
      data={syncData}
      button="发起整改"
      send={(values) => safetyStore.fetchAddOther({ projectId, ...buildProblem(values) })}
      onChange={({ project }, form) => {
        if (!project || isSameId(project.id, projectId)) return;
        setProjectId(project.id);
        // Another project has other people.
        form.setFieldsValue({ rectifyUserInfo: undefined });
      }}
      onRefresh={onRefresh}
    />
  );
}
