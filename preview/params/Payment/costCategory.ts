import type { CostCategoryRouteParams } from '~/screens/Payment/CostCategory/routes';
import { handBack, type Samples } from '../types';

export const costCategory: Samples<CostCategoryRouteParams> = {
  CostTypeSelect: {
    callBack: handBack,
    hasAmount: 1,
    costTotal: 1000,
    amountName: '付款金额',
    categoryList: [{ id: 'cs-3', name: '税金' }],
    selectCategoryList: [
      { subjectId: 'cs-1-2-1', subjectName: '钢材', amount: '600' },
      { subjectId: 'cs-1-2-3', subjectName: '周转材料（脚手架、模板及配套扣件）摊销', amount: 399.99 },
      { amount: '' },
    ],
  },
};
