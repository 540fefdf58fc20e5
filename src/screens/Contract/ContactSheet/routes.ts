import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface ContactSheetRouteParams {
  /** With an `id` it changes that sheet's signing status. */
  ContactCreate: { id?: string; onRefresh?: () => unknown };
  ContactSheetDetail: { id: string; onRefresh?: () => unknown };
  ContactSheetList: undefined;
}

export const contactSheetRoutes: Routes<ContactSheetRouteParams> = {
  ContactCreate: route(() => import('./ContactCreate'), {
    path: 'contactSheet/create',
    options: lightOptions('上传联系单'),
  }),
  ContactSheetDetail: route(() => import('./ContactSheetDetail'), { options: lightOptions('联系单详情') }),
  ContactSheetList: route(() => import('./ContactSheetList'), {
    path: 'contactSheet/list',
    options: lightOptions('联系单列表'),
  }),
};
