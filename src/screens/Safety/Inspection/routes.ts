import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';
import type { InspectionStart } from './inspectionRules';

export interface InspectionRouteParams {
  InspectionCreate: {
    /** What the form begins with, such as the photo that was just taken. */
    syncData?: InspectionStart;
    /** The project is chosen on the form. */
    isSelectProject?: boolean;
    onRefresh?: () => unknown;
  };
  InspectionDetail: {
    id: string;
    /** What is wrong: known to the lists alone. */
    problemDesc?: string | null;
    onRefresh?: () => unknown;
  };
  /** Of the current project unless it says otherwise. */
  InspectionRecord: { projectId?: string };
  InspectionSubmittedPage: undefined;
}

export const inspectionRoutes: Routes<InspectionRouteParams> = {
  InspectionCreate: route(() => import('./InspectionCreate'), {
    path: 'inspection/create',
    options: lightOptions('巡检单'),
  }),
  InspectionDetail: route(() => import('./InspectionDetail'), { options: lightOptions('巡检详情') }),
  InspectionRecord: route(() => import('./InspectionRecord'), {
    path: 'inspection/index',
    options: lightOptions('巡检记录'),
  }),
  InspectionSubmittedPage: route(() => import('./InspectionSubmittedPage'), {
    path: 'inspection/submitted',
    options: { headerShown: false },
  }),
};
