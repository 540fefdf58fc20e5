import { useEffect, useMemo, useState } from 'react';
import { RowEditorSheet, type RowEditorSheetProps } from '~/components/form/RowEditorSheet';
import type { FormValues } from '~/components/form/types';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { getEditorFields, getMaterialFields, type MaterialTableColumn } from '../columns';
import { getProduct, getTypedKeys, isSameMaterial, pickMembers, tidied, withLibrary } from '../rows';

interface HandMaterialPopupProps
  extends Pick<RowEditorSheetProps, 'visible' | 'onClose' | 'index' | 'onDelete' | 'showDelete'> {
  /** The row that is edited. */
  info: MaterialRow;
  /** All rows: none may name the same material. */
  list: readonly MaterialRow[];
  columns: readonly MaterialTableColumn[];
  onSave: (row: MaterialRow) => void;
  countKey: string;
  priceKey?: string;
  amountKey: string;
  /** What the table calls its items. */
  materialNameKey: string;
  isLeases?: boolean;
  /** Whose library is asked. */
  projectId?: string;
}

/** A material that is typed by hand; the library adds what it knows of it. */
export function HandMaterialPopup({
  info,
  list,
  columns,
  onSave,
  countKey,
  priceKey = 'price',
  amountKey,
  materialNameKey,
  isLeases,
  projectId,
  ...sheet
}: HandMaterialPopupProps) {
  const { materialSelectedStore } = useStores();
  const [hint, setHint] = useState('');
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening begins without one
  useEffect(() => setHint(''), [sheet.visible]);
  const fields = useMemo(
    () => [...getMaterialFields(materialNameKey, { hintText: hint }), ...getEditorFields(columns)],
    [columns, materialNameKey, hint],
  );

  const derive = (changed: FormValues, all: FormValues) => {
    if (!(countKey in changed || priceKey in changed)) return undefined;
    return { [amountKey]: getProduct(all, [countKey, priceKey]) };
  };

  const save = async (typed: MaterialRow) => {
    const row = tidied(typed);
    if (list.some((one) => one !== info && isSameMaterial(one, row))) {
      setHint(`此${materialNameKey}已添加，请勿重复添加`);
      return false;
    }
    const exact = await materialSelectedStore.fetchExactMaterial({ ...row, isLeases, projectId });
    // Of another material, the library's word on the old one no longer holds.
    const own = getTypedKeys(columns).add('tempId').add(amountKey);
    const kept = isSameMaterial(info, row) ? row : pickMembers(row, (key) => own.has(key));
    onSave(withLibrary(kept, exact, own));
  };

  return (
    <RowEditorSheet
      {...sheet}
      title={`填写${materialNameKey}明细`}
      info={info}
      columns={fields}
      derive={derive}
      onSave={save}
    />
  );
}
