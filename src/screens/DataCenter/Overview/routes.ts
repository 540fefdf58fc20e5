/*
 * Ties four screen names to their parameters and to the modules that draw them. The parameter
 * interface types the route table, so a name added to one must be added to the other.
 */
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { OverviewContractRow } from '~/services/DataCenter/projectData';
import { lightOptions } from '~/theme/headers';
import type { MaterialCategory, MaterialStatus } from './materialCategories';

/** Without one, the current project. */
interface InProject {
  projectId?: string;
}

/** The whole lists behind the cards of a project. */
export interface ProjectDataRouteParams {
  /**
   * Holds starting values for the filter fields as a record, not a bare status number.
   */
  DataCenterLaborList: InProject & { status?: Readonly<Record<string, unknown>> };
  DataCenterMaterialList: InProject & { categoryItem?: MaterialCategory; status?: MaterialStatus };
  /**
   * The rows themselves travel in the parameters, since that screen loads nothing.
   */
  ExceptionContract: InProject & { exceptionList?: readonly OverviewContractRow[] | null };
  /** `type` 2 begins with what was spent. */
  IncomeList: InProject & { type?: 1 | 2 };
}

/**
 * Each import sits inside a function, so listing a screen here does not load its module.
 */
export const projectDataRoutes: Routes<ProjectDataRouteParams> = {
  DataCenterLaborList: route(() => import('./tables/DataCenterLaborList'), { options: lightOptions('点工用工申报') }),
  DataCenterMaterialList: route(() => import('./tables/DataCenterMaterialList'), {
    options: lightOptions('材料明细表'),
  }),
  ExceptionContract: route(() => import('./tables/ExceptionContract'), { options: lightOptions('异常合同') }),
  IncomeList: route(() => import('./tables/IncomeList'), { options: lightOptions('项目收支记录') }),
};
