import { useContext, useEffect, useRef } from 'react';
import { InitialValues } from '~/components/form/contexts';
import type { FormObject } from '~/components/form/FormObject';
import type { FormValues } from '~/components/form/types';
import { useFormValue } from '~/components/form/useFormValue';
import { useStable } from '~/components/hooks/useStable';
import { isSameId } from '~/utils/ids';
import type { ChargedProject } from './useExpense';

/** The form around a reimbursement can ask whom it charges. What that form opened with clears nothing. */
export function useChargedByForm(form: FormObject, charge: (type: number, project?: ChargedProject) => void) {
  const opened: FormValues = useContext(InitialValues) ?? {};
  const chosenType = useFormValue(form, 'type');
  const project: ChargedProject | undefined = useFormValue(form, 'project');
  const type = Number(chosenType) || (project?.projectId ? 2 : undefined);
  const isChanged = useRef(false);

  const follow = useStable((attribute: number, named?: ChargedProject) => {
    const charged = form.getFieldValue('expense') ?? {};
    const isOtherType = chosenType && String(chosenType) !== String(opened.type);
    isChanged.current ||= Boolean(isOtherType || (named && !isSameId(named.projectId, opened.project?.projectId)));
    const ofProject = attribute === 2 ? named : undefined;
    if (isChanged.current) {
      const isOtherProject = ofProject && !isSameId(ofProject.projectId, charged.projectId);
      if (attribute !== Number(charged.attribute) || isOtherProject) charge(attribute, ofProject);
      return;
    }
    const expense: FormValues = { attribute: Number(charged.attribute) || attribute };
    if (expense.attribute === 2 && ofProject && !charged.projectId) {
      Object.assign(expense, {
        project: ofProject,
        projectId: ofProject.projectId,
        projectName: ofProject.projectName,
      });
    }
    form.setFieldsValue({ expense });
  });

  useEffect(() => {
    if (type) follow(type, project);
  }, [type, project, follow]);
}
