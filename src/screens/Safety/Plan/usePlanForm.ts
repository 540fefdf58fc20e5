/*
 * Keeps the working copy of a plan and turns it into one save request. Each edit, including the
 * choice of a project, is first reported as unsaved work and then stored. Submit checks the copy,
 * and sends it if nothing is missing. The start value is read into state once, so a later one
 * doesn't replace what has been entered.
 */
import { useState } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import type { SelectedProject } from '~/screens/Organization/Project/routes';
import type { SafetyCheckPlan } from '~/services/Safety/safety';
import { useStores } from '~/stores/useStores';
import type { PlanChange } from './PlanFields';

/**
 * Gives a truthy or falsy value, not a boolean. A name of blanks and an empty list of items both
 * count as missing.
 */
const isComplete = ({ name, startTime, examinerId, items }: SafetyCheckPlan) =>
  name?.trim() && startTime && examinerId && items?.length;

/** A plan while it is written, until it is saved. */
export function usePlanForm(start: SafetyCheckPlan, onSaved?: () => unknown) {
  const { safetyStore } = useStores();
  const current = useFormProject(start);
  const [plan, setPlan] = useState(start);
  const [project, setProject] = useState<SelectedProject>();
  const [isChanged, setChanged] = useState(false);
  const noteChange = useUnsavedWork();
  const save = useSaving();

  const change: PlanChange = (fields) => {
    noteChange();
    setChanged(true);
    // Builds on the latest state, so two changes in a row don't overwrite each other.
    setPlan((before) => ({ ...before, ...fields(before) }));
  };
  const choose = (chosen?: SelectedProject | null) => {
    noteChange();
    setProject(chosen ?? undefined);
  };
  const submit = () => {
    // The current project wins over one chosen in the row.
    const projectId = current.projectId ?? project?.id;
    const { id, name, startTime, examiner, examinerId, status, items } = plan;
    return save({
      check: () => {
        // Only a new plan needs a project; one with an id passes without.
        if (!id && !projectId) return '请选择项目';
        return isComplete(plan) ? undefined : '请完善信息';
      },
      send: () =>
        safetyStore.fetchAddSecurityCheck({ id, projectId, name, startTime, examiner, examinerId, status, items }),
      onSaved,
    });
  };
  return {
    plan,
    change,
    isChanged,
    /** For a plan that has no project yet. */
    projectRow: current.projectId ? undefined : { value: project, onChange: choose },
    submit,
  };
}
