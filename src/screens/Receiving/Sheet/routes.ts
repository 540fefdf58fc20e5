import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

/** Without them the current project holds. */
export interface InProject {
  projectId?: string;
  projectName?: string;
}

export interface ReceiveSheetRouteParams {
  ReceiptRecordList: InProject;
  ReceiveMaterial: InProject & {
    /** An order to receive, a recorded sheet to work on, or one to read; without it a sheet is filled by hand. */
    fromType?: 'waitingReceive' | 'alreadyReceive' | 'detail';
    /** That order or sheet. */
    detailId?: string;
    onRefresh?: () => unknown;
  };
  WaitingReceiveList: InProject;
}

export const receiveSheetRoutes: Routes<ReceiveSheetRouteParams> = {
  ReceiptRecordList: route(() => import('./ReceiptRecordList'), {
    path: 'receiving/sheets',
    options: lightOptions('收料记录'),
  }),
  ReceiveMaterial: route(() => import('./ReceiveMaterial'), { options: lightOptions('收料') }),
  WaitingReceiveList: route(() => import('./WaitingReceiveList'), {
    path: 'receiving/waiting',
    options: lightOptions('收料'),
  }),
};
