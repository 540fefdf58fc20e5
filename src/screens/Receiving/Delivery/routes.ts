import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { InProject } from '~/screens/Receiving/Sheet/routes';
import { darkOptions, lightOptions } from '~/theme/headers';

export interface DeliveryParams extends InProject {
  supplierId: string;
  supplierName?: string | null;
}

export interface ReceivingRouteParams {
  PrepareShoot: DeliveryParams;
  /** Samples of the photos to take. */
  Preview: DeliveryParams;
  FastFeeding: InProject;
  /** The box holds all drafts of the project, whatever `receiptType` says. */
  ReceivingDraftList: { receiptType?: number };
}

export const receivingRoutes: Routes<ReceivingRouteParams> = {
  PrepareShoot: route(() => import('./PrepareShoot'), { options: darkOptions('收料') }),
  Preview: route(() => import('./Preview'), { options: lightOptions('') }),
  FastFeeding: route(() => import('./FastFeeding'), { options: lightOptions('手动收料单') }),
  ReceivingDraftList: route(() => import('./ReceivingDraftList'), { options: { title: '草稿箱' } }),
};
