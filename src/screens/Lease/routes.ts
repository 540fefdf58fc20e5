import { route } from '../../navigation/route';
import type { Routes } from '../../navigation/types';
import { lightOptions } from '../../theme/headers';

export interface LeaseRouteParams {
  SelectRepairContent: {
    callBack: (name: string) => void;
    /** The rows that have a repair already, as JSON: none is chosen twice. */
    selectedList?: string;
  };
}

export const leaseRoutes: Routes<LeaseRouteParams> = {
  SelectRepairContent: route(() => import('./SelectRepairContent'), { options: lightOptions('选择维修项') }),
};
