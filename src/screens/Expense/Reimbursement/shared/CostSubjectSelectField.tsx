import { useState } from 'react';
import { CostCategoryPicker } from '~/components/form/business/CostCategoryPicker';
import { namesOf, unknownCategory } from '~/components/form/business/costCategories';
import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import type { CostSubject } from '~/services/Expense/invoice';
import { getParentTree } from '~/utils/tree';

interface CostSubjectSelectFieldProps
  extends FieldComponentProps<string | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  /** The top categories. */
  options?: readonly CostSubject[] | null;
}

/** A cost category, shown by the way to it from the top. */
export default function CostSubjectSelectField({ value, onChange, options, ...row }: CostSubjectSelectFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const name = value ? namesOf(getParentTree(value, options ?? []), ',') || unknownCategory : undefined;
  return (
    <>
      <FieldRow {...row} hasArrow value={name} onPress={() => setOpen(true)} />
      <CostCategoryPicker
        visible={isOpen}
        categoryList={options}
        onClose={() => setOpen(false)}
        onChange={({ id }) => onChange?.(id)}
      />
    </>
  );
}
