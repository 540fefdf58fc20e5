import type { LeaseRouteParams } from '~/screens/Machinery/ScaffoldLease/routes';
import { handBack, type Samples } from '../types';

export const lease: Samples<LeaseRouteParams> = {
  OtherLeasesDetail: [{ id: 'scaffold1' }, { id: 'scaffold4', noEditButton: true }],
  ScaffoldLeaseForm: [{}, { id: 'scaffold3' }, { id: 'scaffold4' }],
  ScaffoldLeaseRecords: undefined,
  SelectRepairContent: { selectedList: JSON.stringify([{ repairName: '除锈刷漆' }]), callBack: handBack },
};
