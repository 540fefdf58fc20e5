import equal from 'fast-deep-equal';
import { useMemo } from 'react';
import { firstReports } from '~/components/form/firstReports';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useStable } from '~/components/hooks/useStable';
import { navigate } from '~/navigation/navigate';
import { getExactMaterial, type MaterialRow } from '~/services/Material/material';
import { Cancelled, confirm, Toast } from '~/utils/feedback';
import type { CompareItem } from '../compare';
import type { MaterialTableSettings } from '../MaterialTableConfig';
import type { MaterialCommonSelectParams, PurchasePlanChoice } from '../pickerParams';
import {
  asTheyAreNow,
  getTypedKeys,
  isSameMaterial,
  pickMembers,
  placeOf,
  tidied,
  withAnswer,
  withLibrary,
} from '../rows';
import { EditableRowList } from './EditableRowList';
import { useMaterialFigures } from './useMaterialFigures';

export interface MaterialRowsProps
  extends Pick<
    MaterialCommonSelectParams,
    'businessType' | 'businessId' | 'projectId' | 'supplierId' | 'extraData' | 'selectedOrderId'
  > {
  value?: readonly MaterialRow[] | null;
  onChange?: (rows: readonly MaterialRow[]) => void;
  isEdit?: boolean;
  /** Hears which purchase plan the picked rows belong to. */
  onSelectOrder?: (plan?: PurchasePlanChoice) => void;
  /** Whether a row has to stay. */
  checkDisabled?: (row: MaterialRow) => boolean;
  deleteDisabledTips?: string;
  /** Leaves the figures as they are. */
  disabledBusinessType?: boolean;
}

/** The rows of a purchase document's material table, and what can be done with them. */
export function useMaterialRows(
  {
    value,
    onChange,
    isEdit = true,
    onSelectOrder,
    checkDisabled,
    deleteDisabledTips = '当前材料不能删除',
    disabledBusinessType,
    businessType,
    businessId,
    supplierId,
    projectId: givenProjectId,
    extraData,
    selectedOrderId,
  }: MaterialRowsProps,
  settings: MaterialTableSettings,
) {
  const { projectId } = useFormProject({ projectId: givenProjectId });
  const business = { businessType, businessId, supplierId, projectId };
  const write = useStable((rows: readonly MaterialRow[]) => onChange?.(rows));
  const table = useMemo(() => {
    const { priceKey, amountKey: countKey, totalKey, options } = settings;
    return new EditableRowList(value, { ...options, priceKey, countKey, totalKey, isEdit }, write);
  }, [value, settings, isEdit, write]);
  // Answers and pickers come back to the rows as they are then.
  const getTable = useStable(() => table) as () => EditableRowList;
  const { rows, list } = table;

  const typedKeys = useMemo(() => getTypedKeys(settings.columns), [settings]);
  const isFact = (key: string) => !typedKeys.has(key) && key !== 'index';
  const isCompared = (key: string) =>
    Boolean(
      settings.columns?.some(({ comConfig }) => comConfig?.compareList?.some((one: CompareItem) => one.key === key)),
    );

  useMaterialFigures(rows, { ...business, isOn: isEdit && !disabledBusinessType }, (figures) => {
    // Only of a figure to compare with does an empty one say something: for this supplier or project there is none.
    const next = rows.map((row, at) => ({
      ...withAnswer(row, pickMembers(figures[at], isFact)),
      ...pickMembers(figures[at], isCompared),
    }));
    // The service has changed them, not the person.
    if (!equal(next, value)) firstReports.run(() => write(next));
  });

  const mayLose = (row: MaterialRow) => {
    if (!checkDisabled?.(row)) return true;
    Toast.show(deleteDisabledTips);
    return false;
  };

  /** The row stands at once; what the library knows of its material is added when it comes. */
  const replace = async (typed: MaterialRow, earlier: MaterialRow, place: number) => {
    // What the library said of the old material no longer holds.
    const facts = earlier.supplierMaterial ? Object.keys(earlier).filter(isFact) : [];
    table.onChange({ ...Object.fromEntries(facts.map((key) => [key, undefined])), ...typed }, place);

    const { budgetType: type, remainType } = settings;
    const exact = await getExactMaterial({ ...typed, projectId, type, remainType }, { isSilent: true }).catch(
      () => null,
    );
    // Rows may have moved, changed or gone meanwhile.
    const now = getTable();
    const row = exact && now.rows.find((one) => isSameMaterial(one, typed));
    if (row) now.onChange(withLibrary(row, exact, typedKeys), row.index as number);
  };

  return {
    table,
    getTable,

    /** Takes a row as it was edited; false when it is refused. */
    save(edited: MaterialRow, index: number) {
      const earlier = list[index];
      const typed = tidied(pickMembers(edited, (key) => typedKeys.has(key)));
      if (isSameMaterial(earlier, typed)) return table.onChange(typed, index);
      if (!mayLose(earlier)) return false;
      const places = rows.flatMap((row, at) => (isSameMaterial(row, typed) ? `第${at + 1}行` : []));
      if (places.length) {
        Toast.show(`${places.join()}已添加相同材料，请重新输入`);
        return false;
      }
      replace(typed, earlier, index);
    },

    /** Completes once the row is gone; fails when it stays. */
    async remove(row: MaterialRow) {
      if (!mayLose(row)) throw new Cancelled();
      await confirm('确认删除当前行么？', undefined, { isDanger: true });
      const now = getTable();
      const place = now.rows[placeOf(now.rows, row)]?.index;
      if (place !== undefined) now.onDelete(row, place as number);
    },

    select() {
      navigate('SelectMaterialCommon', {
        ...business,
        extraData,
        selectedOrderId,
        value: rows,
        onConfirm(picked, plan) {
          const isPicked = (row: MaterialRow) => picked.some((one) => one.supplierMaterial === row.supplierMaterial);
          if (!getTable().rows.every((row) => isPicked(row) || mayLose(row))) return;
          // Of a plan that it left untouched the picker knows the id alone, and the form more.
          if (!equal(plan, { orderId: selectedOrderId })) onSelectOrder?.(plan);
          getTable().onSelect(asTheyAreNow(picked, rows, getTable().rows));
        },
      });
    },
  };
}
