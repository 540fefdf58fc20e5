import { useRef } from 'react';
import { useStable } from '~/components/hooks/useStable';
import { navigate } from '~/navigation/navigate';
import type { MaterialRow } from '~/services/Material/material';
import { Toast } from '~/utils/feedback';
import type { MaterialSelectParams, PurchasePlanChoice } from '../pickerParams';
import { asTheyAreNow } from '../rows';

interface PickerSettings extends Pick<MaterialSelectParams, 'businessType' | 'businessId'> {
  /** The materials come from one supplier, who has to be chosen first. */
  isSupplier?: boolean;
  materialOrigins?: MaterialSelectParams;
}

/** Opens the material picker for a table, with the rows that it has. */
export function useMaterialPicker(
  rows: readonly MaterialRow[],
  { isSupplier, materialOrigins, businessType, businessId }: PickerSettings,
  onPick: (picked: MaterialRow[]) => void,
) {
  const order = useRef<PurchasePlanChoice>(undefined);
  const report = useStable(onPick);
  const getRows = useStable(() => rows) as () => readonly MaterialRow[];

  /** Whether materials can be added yet; says what is missing. */
  const mayAdd = () => {
    const isReady = !isSupplier || Boolean(materialOrigins?.supplierId) || rows.length > 0;
    if (!isReady) Toast.show('请先选择供应商');
    return isReady;
  };

  const select = () => {
    if (!mayAdd()) return;
    navigate('SelectMaterial', {
      businessType,
      businessId,
      initOrderInfo: order.current,
      ...materialOrigins,
      initSelectList: JSON.stringify(rows),
      callBack(picked, plan) {
        if (plan) order.current = plan;
        report(asTheyAreNow(picked, rows, getRows()));
      },
    });
  };

  return { mayAdd, select };
}
