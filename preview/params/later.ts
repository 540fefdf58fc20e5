import type { LaterRouteParams } from '../../src/navigation/RouteParams';
import { handBack, type Samples } from './types';

/** Pages that features still to come will bring. Sorted by name. */
export const later: Samples<LaterRouteParams> = {
  ApprovalApply: { flowId: 'flow-fee' },
  ApprovalDetail: { processId: 'wf-waiting' },
  ContractDetail: { id: 'ct1' },
  DirectInWarehouseSelectMaterial: { callBack: handBack },
  InvoiceDetailContent: { id: 'iv1' },
  MachineDetail: { id: 'ms1' },
  ManagerRoster: { projectId: 'p1' },
  ManagersAttendance: { projectId: 'p1' },
  MaterialReceipt: { projectId: 'p1' },
  MaterialReceiveDetail: { receiptOrderId: 'ro1' },
  PaymentPlanItemDetail: { itemId: 'plan-item-1', pageName: '排款详情', isEditable: false },
  PhoneInvite: undefined,
  PrepareShoot: { supplierId: 's1' },
  ProcDetail: { orderId: 'doc1-1' },
  ProcurementPlanDetail: { orderId: 'plan2' },
  PurchaseRecords: { projectId: 'p1' },
  ReceiveMaterial: { detailId: 'receipt1', fromType: 'detail' },
  RectifyDetails: { id: 'rectify-1' },
  ScenePersons: { projectId: 'p1' },
  SelectCashUse: { projectId: 'p1', initValue: [], callBack: handBack },
  SelectContract: { projectId: 'p1', onConfirm: handBack },
  SelectSubject: { projectId: 'p1', callBack: handBack },
  SupplierMaterialMain: { supplierId: 's1' },
  TaskAssignment: { processId: 'wf-approved' },
  TeamAttendance: { projectId: 'p1' },
  TeamSummary: { projectId: 'p1' },
  WaterCamera: { onConfirm: handBack },
  WorkerDirectory: { projectId: 'p1' },
};
