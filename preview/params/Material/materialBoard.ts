import type { MaterialBoardRouteParams } from '~/screens/Material/Board/routes';
import { getPointTexts } from '~/screens/Material/Board/shared/figures';
import { materialFigures } from '../../service/Material/materialBoard';
import { handBack, type Samples } from '../types';

const materialInfo = { supplierMaterial: 'sm7', name: '安全帽', specificationType: '', unit: '顶' };

export const materialBoard: Samples<MaterialBoardRouteParams> = {
  MaterialBoard: undefined,
  MaterialBudget: { pointText: '此项目共有预算材料1989种，其中已采购45种。' },
  MaterialBudgetSearch: undefined,
  MaterialPurchased: [{}, { pointText: '此项目已采购材料56种。', exceptionType: 4 }],
  MaterialPurchasedSearch: {},
  MaterialBudgetOuter: { pointText: getPointTexts(materialFigures('p1')).outer, projectId: 'p1' },
  MaterialBudgetOuterSearch: [{ tabPage: 0 }, { tabPage: 1 }],
  ConnectBudgetMaterial: { materialInfo, onRefresh: handBack },
  MaterialBoardDetail: [{ supplierMaterial: 'sm3' }, { supplierMaterial: 'sm7' }],
};
