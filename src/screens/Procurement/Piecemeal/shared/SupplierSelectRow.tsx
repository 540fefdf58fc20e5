import type { FormRowProps } from '~/components/form/FormRow';
import { FormRow } from '~/components/form/FormRow';
import { navigate } from '~/navigation/navigate';
import type { SupplierRecord } from '~/services/Procurement/supplier';

interface SupplierSelectRowProps extends Omit<FormRowProps, 'value' | 'children' | 'onPress'> {
  value?: SupplierRecord | null;
  onChange?: (supplier: SupplierRecord) => void;
  projectId?: string;
  supplierType?: number;
  /** Names the contact before the supplier. */
  isContactUser?: boolean;
}

/** A supplier from the plain chooser. */
export default function SupplierSelectRow({
  value,
  onChange,
  projectId,
  supplierType,
  isContactUser,
  ...row
}: SupplierSelectRowProps) {
  const text = [isContactUser && value?.contactUser, value?.supplierName].filter(Boolean).join('-');
  const choose = () =>
    navigate('SelectSupplierList', {
      projectId,
      supplierType,
      supplierId: value?.supplierId,
      onSelect: (chosen) => onChange?.(chosen),
    });
  return <FormRow isLabelCenter {...row} hasArrow value={text || undefined} onPress={choose} />;
}
