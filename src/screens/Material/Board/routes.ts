import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { OutBudgetMaterialRow } from '~/services/Material/materialBoard';
import { darkOptions } from '~/theme/headers';

interface ListParams {
  /** The summary above the list. */
  pointText?: string;
}

/** Without one, the current project. */
interface InProject {
  projectId?: string;
}

export interface MaterialBoardRouteParams {
  MaterialBoard: undefined;
  MaterialBudget: ListParams;
  MaterialBudgetSearch: undefined;
  /** `exceptionType`: 2 over its quantity, 3 over its price, 4 either. */
  MaterialPurchased: ListParams & InProject & { exceptionType?: number };
  MaterialPurchasedSearch: InProject;
  MaterialBudgetOuter: ListParams & InProject;
  /** `tabPage`: 0 waiting, 1 decided. */
  MaterialBudgetOuterSearch: InProject & { tabPage?: number };
  ConnectBudgetMaterial: InProject & { materialInfo: OutBudgetMaterialRow; onRefresh?: () => void };
  MaterialBoardDetail: InProject & { supplierMaterial?: string | null };
}

const flat = (title: string) => darkOptions(title, { headerShadowVisible: false });
const ownHeader = { options: { headerShown: false } };

export const materialBoardRoutes: Routes<MaterialBoardRouteParams> = {
  MaterialBoard: route(() => import('./MaterialBoard'), { path: 'material/board', options: flat('材料看板') }),
  MaterialBudget: route(() => import('./MaterialBudget'), { options: flat('预算材料列表') }),
  MaterialBudgetSearch: route(() => import('./MaterialBudgetSearch'), ownHeader),
  MaterialPurchased: route(() => import('./MaterialPurchased'), { options: flat('已采购材料列表') }),
  MaterialPurchasedSearch: route(() => import('./MaterialPurchasedSearch'), ownHeader),
  MaterialBudgetOuter: route(() => import('./MaterialBudgetOuter'), { options: flat('预算外材料列表') }),
  MaterialBudgetOuterSearch: route(() => import('./MaterialBudgetOuterSearch'), ownHeader),
  ConnectBudgetMaterial: route(() => import('./ConnectBudgetMaterial'), { options: flat('关联预算材料') }),
  MaterialBoardDetail: route(() => import('./MaterialBoardDetail'), { options: flat('材料详情') }),
};
