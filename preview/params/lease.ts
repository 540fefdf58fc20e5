import type { LeaseRouteParams } from '../../src/screens/Lease/routes';
import { handBack, type Samples } from './types';

export const lease: Samples<LeaseRouteParams> = {
  SelectRepairContent: { selectedList: JSON.stringify([{ repairName: '除锈刷漆' }]), callBack: handBack },
};
