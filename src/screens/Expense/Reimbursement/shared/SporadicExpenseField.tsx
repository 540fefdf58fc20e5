import { useEffect, useState } from 'react';
import type { FormObject } from '~/components/form/FormObject';
import type { FieldComponentProps, FormValues } from '~/components/form/types';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionCard } from '~/components/layout/SectionCard';
import type { PiecemealOrder } from '~/services/approval';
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
  const [order] = useState(approvalStore.initPiecemealData);
  const stored = initialValue ?? approvalStore.inputData.expense;
  const { attribute, projectId, isDeducted, head, content, row, forgetErrors } = useExpense({
    form,
    showError,
    initial: { attribute: 2, ...stored, ...fromOrder(order) },
  });

  // Taken: the next application starts without it.
  useEffect(() => approvalStore.cleanPiecemealData(), [approvalStore]);

  const { data: root } = useLoaded(
    async () => (isDeducted ? approvalStore.invoiceCatagerySubject({ projectId, type: 1 }) : null),
    isDeducted && projectId,
  );
  const subjects = root?.children ?? [];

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
        isDeducted && subjects.length > 0,
      )}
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

/** What the purchase already tells; nothing without one. */
function fromOrder({ projectId, projectName, supplierId, supplierName, items }: PiecemealOrder): FormValues {
  const amount = items?.length ? sumOf(items, 'procurementPrice') : undefined;
  const told = {
    attribute: projectId && 2,
    project: projectName && { projectId, projectName, id: projectId },
    projectId,
    projectName,
    amount,
    materialDetails: items,
    detailsList: supplierName && [
      { reimbursementItem: '零星费用报销', supplierName, supplierId, documentQuantity: 1, amount },
    ],
  };
  return Object.fromEntries(Object.entries(told).filter(([, value]) => value));
}
