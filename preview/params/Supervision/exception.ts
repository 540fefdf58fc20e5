import type { ExceptionRouteParams } from '~/screens/Supervision/Exception/routes';
import { excessMaterials } from '../../service/data/exceptions';
import type { Samples } from '../types';

const projectId = 'p1';
const ofProject = { projectId };
const ofNamedProject = { projectId, projectName: '滨江花园三期' };

export const exception: Samples<ExceptionRouteParams> = {
  AbarbeitungTimeOut: ofProject,
  ApprovalTimeOut: [ofProject, {}],
  CertificateTimeOut: {},
  ConstructionLogNoWrite: ofProject,
  ContractNoApproval: ofProject,
  ContractOverpay: ofProject,
  ContractTimeOut: ofProject,
  ExceptionOverview: [{}, { excType: '2' }, { excType: '4' }],
  InsuranceTimeOut: {},
  MaterialOvercharge: { projectId, title: '材料超收' },
  MaterialOverchargeDetail: { data: excessMaterials(projectId)[0].exceptionExcessItemVOList[0] },
  MaterialPurchaseOverdue: { projectId, title: '材料采购超期' },
  MaterialsOutOfPlan: ofProject,
  NoDocumentsReceipt: { projectId, title: '无单据收货' },
  OtherExceptionReminders: undefined,
  PaymentApply: ofNamedProject,
  PaymentNoApply: ofNamedProject,
  PaymentNoContract: ofNamedProject,
  PaymentNoInvoice: ofNamedProject,
  PaymentNoOvertime: ofNamedProject,
  ProjectList: [
    { projectId, title: '滨江花园三期' },
    { projectId, title: '滨江花园三期', isEliminate: 2 },
  ],
  SafeCheckTimeOut: ofProject,
  TenderTimeOut: {},
  WarrantyTimeOut: {},
};
