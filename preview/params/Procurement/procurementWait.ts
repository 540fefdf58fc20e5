import type { ProcurementWaitRouteParams } from '~/screens/Procurement/Waiting/routes';
import { handBack, type Samples } from '../types';

export const procurementWait: Samples<ProcurementWaitRouteParams> = {
  ContractInquiryPreview: undefined,
  ProcurementAbortDetail: { id: 'sm8' },
  ProcurementedDetail: { id: 'sm5' },
  ProcurementWait: [{}, { projectId: 'p2', projectName: '城西实验小学' }],
  ProcurementWaitDetail: { id: 'sm5', onRefresh: handBack },
};
