import { useContext } from 'react';
import { InitialValues } from '~/components/form/contexts';
import type { FormObject } from '~/components/form/FormObject';
import type { FieldComponentProps, FormValues } from '~/components/form/types';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionCard } from '~/components/layout/SectionCard';
import { LoadFailure } from '~/components/states/LoadFailure';
import { useStores } from '~/stores/useStores';
import { CompareNum, sumOf } from '~/utils/amounts';
import CostSubjectSelectField from './CostSubjectSelectField';
import ReimburseDetailList from './ReimburseDetailList';
import SporadicMaterialRows from './SporadicMaterialRows';
import { useExpense } from './useExpense';

interface SporadicExpenseProps extends FieldComponentProps {
  form: FormObject;
}

/** Pays back a small purchase, usually one that was approved before. */
export default function SporadicExpenseField({ form, ...field }: FieldComponentProps) {
  return form ? <SporadicExpense {...field} form={form} /> : null;
}

function SporadicExpense({ form, showError, initialValue }: SporadicExpenseProps) {
  const { approvalStore } = useStores();
  const started: FormValues | null | undefined = useContext(InitialValues);
  const { attribute, projectId, isDeducted, head, content, row, forgetErrors } = useExpense({
    form,
    showError,
    initial: { attribute: 2, ...(initialValue ?? started?.expense) },
  });

  const categories = useLoaded(
    async () => (isDeducted ? approvalStore.invoiceCatagerySubject({ projectId, type: 1 }) : null),
    isDeducted && projectId,
  );
  const subjects = categories.data?.children ?? [];

  return (
    <SectionCard isDetail>
      {head}
      {row(
        {
          dataKey: 'subjectId',
          label: '成本分类',
          component: CostSubjectSelectField,
          required: true,
          comConfig: { placeholder: '请选择成本分类', options: subjects },
        },
        // Until the service has said that there are none, one has to be chosen.
        isDeducted && (subjects.length > 0 || !categories.isLoaded),
      )}
      {isDeducted && <LoadFailure of={categories} />}
      {content}
      {row({
        dataKey: 'detailsList',
        label: '报销明细',
        component: ReimburseDetailList,
        comConfig: { projectId, projectOrCompany: attribute, onChange: forgetErrors },
        config: {
          // Rows are added one by one; only at the end they have to add up.
          validateTrigger: [],
          rules: [
            {
              async validator(_, rows) {
                const amount = form.getFieldValue('expense.amount');
                if (!isDeducted || !rows?.length || CompareNum(amount, sumOf(rows, 'amount')) === 0) return;
                throw new Error('报销金额不等于报销明细金额之和,请修改报销金额或报销明细金额');
              },
            },
          ],
        },
      })}
      {row({
        dataKey: 'materialDetails',
        label: '材料明细',
        component: SporadicMaterialRows,
        comConfig: { noBorder: true },
      })}
    </SectionCard>
  );
}
