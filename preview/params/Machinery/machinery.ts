import type { DaySheetRouteParams } from '~/screens/Machinery/DaySheets/routes';
import type { MachineryRouteParams } from '~/screens/Machinery/Machine/routes';
import { handBack, type Samples } from '../types';

export const machinery: Samples<DaySheetRouteParams & MachineryRouteParams> = {
  ChooseMachineryList: { projectId: 'p1', supplierId: 's5', onSelect: handBack },
  DailyLeaseCreat: {},
  DailyLeaseDetail: { id: 'dl1' },
  DailyLeaseRecordList: undefined,
  MachineAdd: { projectId: 'p1', callback: handBack },
  MachineAffectingCreat: {},
  MachineTeamDetail: { supplierId: 's5' },
  MachineTeamRecords: undefined,
  MachineTeamRegister: {},
  OtherFeeRecordList: undefined,
  OtherFeesCreat: {},
  OtherFeesDetail: { id: 'of1' },
  SelectWorkingHours: { data: { morningStart: '08:00' }, onSelect: handBack },
};
