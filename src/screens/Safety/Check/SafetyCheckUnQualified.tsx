import { useMemo } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import { backTo, closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { SubmissionForm } from './SubmissionForm';
import { buildUnqualified, earlierRectifier, unqualifiedFields } from './submissions';

/** A check has failed: somebody has to put it right by a day. */
export default function SafetyCheckUnQualified({ route }: ScreenProps<'SafetyCheckUnQualified'>) {
  const { topInfo, onRefresh } = route.params;
  const { safetyStore } = useStores();
  const { projectId } = useFormProject(route.params);
  const fields = useMemo(() => unqualifiedFields(projectId), [projectId]);
  const data = useMemo(() => earlierRectifier(topInfo), [topInfo]);
  return (
    <SubmissionForm
      topInfo={topInfo}
      fields={fields}
      data={data}
      button="发起整改"
      send={(values) => safetyStore.fetchAddUnQualified({ projectId, ...buildUnqualified(topInfo, values) })}
      onRefresh={onRefresh}
      next={() => backTo('SafetyCheckList') || closeScreen(route.key)}
    />
  );
}
