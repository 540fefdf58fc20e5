import { navigate } from '~/navigation/navigate';
import type { RouteName, RouteParams } from '~/navigation/RouteParams';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import { maySwitch } from '../fields/options';
import type { FieldComponentProps } from '../types';

type Offer = 'type' | 'projectId' | 'allType' | 'supplierType' | 'supplierTypes' | 'supplierId';

interface SupplierSelectFieldProps
  extends FieldComponentProps<SupplierRecord | null>,
    Pick<RouteParams['SupplierList'], Offer>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children' | 'onPress'> {
  /** The screen that holds the form; the list of suppliers returns to it. */
  route?: RouteName;
  /** What the list calls a supplier. */
  title?: string;
  /** Only shows the supplier. */
  noChange?: boolean;
  /** Asks first whether the materials listed so far may go. */
  isRule?: boolean;
  /** Decides whether another supplier may be taken. */
  beforeOnChange?: () => unknown;
  /** Called before the list opens, so that a sheet around the field can close. */
  onClose?: () => void;
}

/** A supplier from the list of the company or of a project. */
export default function SupplierSelectField({
  value,
  onChange,
  route = 'ApprovalApply' as RouteName,
  title = '供应商',
  type,
  projectId,
  allType = true,
  supplierType,
  supplierTypes,
  supplierId,
  noChange = false,
  isRule,
  beforeOnChange,
  onClose,
  ...row
}: SupplierSelectFieldProps) {
  const take = async (supplier: SupplierRecord) => {
    if (value?.supplierId === supplier.supplierId) return;
    if (!beforeOnChange || (await beforeOnChange())) onChange?.(supplier);
  };
  const choose = async () => {
    onClose?.();
    if (!(await maySwitch({ isRule, ruleText: '您正在切换供应商，是否清空已添加的材料信息?' }))) return;
    const offer = { type, projectId, allType, supplierType, supplierTypes, supplierId };
    navigate('SupplierList', { ...offer, name: title, route, onSelect: take });
  };

  return (
    <FieldRow
      {...row}
      hasArrow={!noChange}
      value={value?.supplierName || undefined}
      onPress={noChange ? undefined : choose}
    />
  );
}
