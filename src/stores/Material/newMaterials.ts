import { addMaterialTrilateral, addMaterialTrilateralList, type MaterialRow } from '~/services/Material/material';
import { RequestError } from '~/utils/ApiClient';
import { Toast } from '~/utils/feedback';
import { overlaid } from '~/utils/objects';
import type { RootStore } from '../RootStore';

const NOTICE = { position: 'center', duration: 5000, delay: 100 } as const;
const NOT_ADDED = '材料没有添加成功，请稍后重试';

export const NEW_MATERIAL: MaterialRow = { addSource: 2, origin: 1 };

let lastKey = 0;

/** A material to be typed. Its id comes from the clock, and differs also within one millisecond. */
export function newDraft(fields?: MaterialRow): MaterialRow {
  lastKey = Math.max(Date.now(), lastKey + 1);
  return { ...NEW_MATERIAL, ...fields, id: lastKey.toString(32) };
}

/** Adds typed materials to a project's library and says so. */
export async function addToLibrary(root: RootStore, drafts: readonly MaterialRow[], projectId: string | undefined) {
  const origin = await root.procurement.originField(projectId);
  const materialList = drafts.map((draft) => ({ budgetType: '20', projectId, ...draft, ...origin }));
  const created: readonly MaterialRow[] = (await addMaterialTrilateralList({ materialList })) ?? [];
  if (drafts.length && !created.length) {
    Toast.show(NOT_ADDED);
    throw Object.assign(new RequestError(NOT_ADDED), { shown: true });
  }
  Toast.show('材料已新增成功', NOTICE);
  return created;
}

export async function addOneToLibrary(draft: MaterialRow, projectId: string | undefined) {
  const created: MaterialRow | null = await addMaterialTrilateral({ budgetType: '20', ...draft, projectId });
  if (created) Toast.show(`"${created.materialName ?? draft.materialName}"已加入购物车`, NOTICE);
  return created;
}

/** A material that the library has just taken, as a line of a cart. */
export function toCartLine(created: MaterialRow, draft?: MaterialRow): MaterialRow {
  const known = {
    ...draft,
    materialId: created.supplierMaterialId as string,
    unitName: created.unitName || created.unit,
    surplusCount: created.surplusAvailableQuantity as number,
  };
  const { id: _, ...line } = overlaid(known, created);
  return line;
}
