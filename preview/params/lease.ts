import type { LeaseRouteParams } from '../../src/screens/Lease/routes';

export const lease: Record<keyof LeaseRouteParams, object> = {
  SelectRepairContent: { selectedList: JSON.stringify([{ repairName: '除锈刷漆' }]) },
};
