import { useMemo } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import { backTo, closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { SubmissionForm } from './SubmissionForm';
import { buildQualified, qualifiedFields } from './submissions';

/** A check, or the check after a rectification, has passed. */
export default function SafetyCheckQualified({ route }: ScreenProps<'SafetyCheckQualified'>) {
  const { topInfo, onRefresh } = route.params;
  const { safetyStore } = useStores();
  const { projectId } = useFormProject(route.params);
  const fields = useMemo(qualifiedFields, []);
  return (
    <SubmissionForm
      topInfo={topInfo}
      fields={fields}
      button="检查合格"
      send={(values) => safetyStore.fetchAddQualified({ projectId, ...buildQualified(topInfo, values) })}
      onRefresh={onRefresh}
      next={() => backTo('SafetyCheckList') || closeScreen(route.key)}
    />
  );
}
