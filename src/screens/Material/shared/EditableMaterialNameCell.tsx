import type { MaterialRow } from '~/services/Material/material';
import { MaterialNameView, type MaterialNameViewProps } from './MaterialNameView';

interface EditableMaterialNameCellProps
  extends Pick<
    MaterialNameViewProps,
    'hasTag' | 'hasUnplannedTag' | 'isSpecification' | 'isShort' | 'onPress' | 'tags'
  > {
  data: MaterialRow;
  /** Keeps taps from the row around it, also without `onPress`. */
  isEdit?: boolean;
  placeholder?: string;
  onDelete?: () => void;
}

/** The material of a row in a table that is filled in. There, whatever no plan has brought is beyond the plan. */
export function EditableMaterialNameCell({
  data,
  isEdit,
  placeholder,
  onPress,
  onDelete,
  ...view
}: EditableMaterialNameCellProps) {
  const isNamed = Boolean(data.materialName || data.name);
  return (
    <MaterialNameView
      {...view}
      data={isNamed && !data.purchasePlanId ? { ...data, planSource: 2 } : data}
      materialPlaceholder={placeholder}
      onPress={onPress ?? (isEdit ? ignore : undefined)}
      onClose={isNamed ? onDelete : undefined}
    />
  );
}

const ignore = () => {};
