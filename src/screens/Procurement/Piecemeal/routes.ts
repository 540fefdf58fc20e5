import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { PiecemealOrder } from '~/services/Expense/reimbursement';
import type { MaterialRow } from '~/services/Material/material';
import { lightOptions } from '~/theme/headers';

/** The current project unless given. */
interface OfProject {
  projectId?: string;
  projectName?: string;
}

interface DetailParams extends OfProject {
  id: string;
  /** After the purchase was changed or deleted. */
  onRefresh?: () => unknown;
  /** With "result" a deletion leads to the records instead of back. */
  type?: string;
}

export interface PiecemealRouteParams {
  PiecemealCreate: OfProject & {
    /** The purchase to edit. */
    id?: string;
    initSelectList?: readonly MaterialRow[];
    onRefresh?: () => unknown;
    /** The purchase of an approval that is started again, and that approval. */
    approveData?: PiecemealOrder;
    processId?: string;
  };
  PiecemealDetail: DetailParams;
  CashProcurementDetail: DetailParams;
  PiecemealShowList: OfProject;
}

const detail = () => import('./PiecemealDetail');

export const piecemealRoutes: Routes<PiecemealRouteParams> = {
  PiecemealCreate: route(() => import('./PiecemealCreate'), {
    path: 'piecemeal/create',
    options: lightOptions('零星采购'),
  }),
  PiecemealDetail: route(detail, { options: lightOptions('零星采购详情') }),
  CashProcurementDetail: route(detail, { options: lightOptions('零星采购详情') }),
  PiecemealShowList: route(() => import('./PiecemealShowList'), {
    path: 'piecemeal/records',
    options: lightOptions('零星采购记录'),
  }),
};
