import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { CostCategoryLine, CostSubject } from '~/services/Expense/invoice';
import { lightOptions } from '~/theme/headers';

export interface CostCategoryRouteParams {
  CostTypeSelect: {
    /** The lines to start with; the last is where the next one is entered. */
    selectCategoryList: readonly CostCategoryLine[];
    /** The top categories. */
    categoryList?: readonly CostSubject[];
    /** What is split. */
    costTotal?: number | string;
    /** 1 when the lines carry amounts. */
    hasAmount?: number;
    amountName?: string;
    callBack: (lines: CostCategoryLine[]) => void;
  };
}

export const costCategoryRoutes: Routes<CostCategoryRouteParams> = {
  CostTypeSelect: route(() => import('./CostTypeSelect'), { options: lightOptions('填写成本分类明细') }),
};
