import { addressBookRoutes } from '../../screens/AddressBook/routes';
import { approvalRoutes } from '../../screens/Approval/routes';
import { approvalCentreRoutes } from '../../screens/ApprovalCentre/routes';
import { authorityRoutes } from '../../screens/Authority/routes';
import { callMaterialRoutes } from '../../screens/CallMaterial/routes';
import { cashPurchaseRoutes } from '../../screens/CashPurchase/routes';
import { contactSheetRoutes } from '../../screens/ContactSheet/routes';
import { contractRoutes } from '../../screens/Contract/routes';
import { contractPickerRoutes } from '../../screens/ContractPicker/routes';
import { contractRequestRoutes } from '../../screens/ContractRequest/routes';
import { contractTemplateRoutes } from '../../screens/ContractTemplate/routes';
import { costCategoryRoutes } from '../../screens/CostCategory/routes';
import { daySheetRoutes } from '../../screens/DaySheets/routes';
import { diaryRoutes } from '../../screens/Diary/routes';
import { documentRoutes } from '../../screens/Document/routes';
import { enquirySheetRoutes } from '../../screens/EnquirySheet/routes';
import { homeRoutes } from '../../screens/Home/routes';
import { inquiryRoutes } from '../../screens/Inquiry/routes';
import { inviteRoutes } from '../../screens/Invite/routes';
import { invoiceRoutes } from '../../screens/Invoice/routes';
import { invoiceConfirmRoutes } from '../../screens/InvoiceConfirm/routes';
import { invoiceManageRoutes } from '../../screens/InvoiceManage/routes';
import { leaseRoutes } from '../../screens/Lease/routes';
import { leaseStatisticsRoutes } from '../../screens/LeaseStatistics/routes';
import { machineryRoutes } from '../../screens/Machinery/routes';
import { materialRoutes } from '../../screens/Material/routes';
import { materialApplyRoutes } from '../../screens/MaterialApply/routes';
import { materialBoardRoutes } from '../../screens/MaterialBoard/routes';
import { materialCartRoutes } from '../../screens/MaterialCart/routes';
import { materialReceiveRoutes } from '../../screens/MaterialReceive/routes';
import { messageRoutes } from '../../screens/Message/routes';
import { mineRoutes } from '../../screens/Mine/routes';
import { orderEnquiryRoutes } from '../../screens/OrderEnquiry/routes';
import { organizationRoutes } from '../../screens/Organization/routes';
import { paymentRoutes } from '../../screens/Payment/routes';
import { paymentPlanRoutes } from '../../screens/PaymentPlan/routes';
import { paymentRequestRoutes } from '../../screens/PaymentRequest/routes';
import { payRequestRoutes } from '../../screens/PayRequest/routes';
import { pettyCashRoutes } from '../../screens/PettyCash/routes';
import { piecemealRoutes } from '../../screens/Piecemeal/routes';
import { previewRoutes } from '../../screens/Preview/routes';
import { procurementRoutes } from '../../screens/Procurement/routes';
import { procurementWaitRoutes } from '../../screens/ProcurementWait/routes';
import { projectRoutes } from '../../screens/Project/routes';
import { projectAdminRoutes } from '../../screens/ProjectAdmin/routes';
import { purchaseOrderRoutes } from '../../screens/PurchaseOrder/routes';
import { purchasePlanRoutes } from '../../screens/PurchasePlan/routes';
import { quotationRoutes } from '../../screens/Quotation/routes';
import { receivedMaterialRoutes } from '../../screens/ReceivedMaterial/routes';
import { receiveSheetRoutes } from '../../screens/ReceiveSheet/routes';
import { receivingRoutes } from '../../screens/Receiving/routes';
import { receivingOrderRoutes } from '../../screens/ReceivingOrder/routes';
import { reimbursementRoutes } from '../../screens/Reimbursement/routes';
import { resultRoutes } from '../../screens/Result/routes';
import { scannerRoutes } from '../../screens/Scanner/routes';
import { settlementRoutes } from '../../screens/Settlement/routes';
import { stockBookingRoutes } from '../../screens/StockBooking/routes';
import { stockQueryRoutes } from '../../screens/StockQuery/routes';
import { stockRecordsRoutes } from '../../screens/StockRecords/routes';
import { supplierRoutes } from '../../screens/Supplier/routes';
import { supplierMaterialRoutes } from '../../screens/SupplierMaterial/routes';
import { supplierOrderRoutes } from '../../screens/SupplierOrder/routes';
import { todoRoutes } from '../../screens/Todo/routes';
import { warehouseRoutes } from '../../screens/Warehouse/routes';
import { workbenchRoutes } from '../../screens/Workbench/routes';
import { joinRoutes } from '../lookup';

/** Every screen of the main stack, one line a feature, sorted by name. */
export const routeTable = joinRoutes({
  addressBookRoutes,
  approvalCentreRoutes,
  approvalRoutes,
  authorityRoutes,
  callMaterialRoutes,
  cashPurchaseRoutes,
  contactSheetRoutes,
  contractRoutes,
  contractPickerRoutes,
  contractRequestRoutes,
  contractTemplateRoutes,
  costCategoryRoutes,
  diaryRoutes,
  daySheetRoutes,
  documentRoutes,
  enquirySheetRoutes,
  homeRoutes,
  inquiryRoutes,
  inviteRoutes,
  invoiceConfirmRoutes,
  invoiceManageRoutes,
  invoiceRoutes,
  leaseRoutes,
  machineryRoutes,
  leaseStatisticsRoutes,
  materialBoardRoutes,
  materialApplyRoutes,
  materialReceiveRoutes,
  materialCartRoutes,
  materialRoutes,
  messageRoutes,
  mineRoutes,
  orderEnquiryRoutes,
  organizationRoutes,
  paymentRoutes,
  payRequestRoutes,
  paymentPlanRoutes,
  paymentRequestRoutes,
  pettyCashRoutes,
  piecemealRoutes,
  previewRoutes,
  procurementWaitRoutes,
  procurementRoutes,
  projectAdminRoutes,
  projectRoutes,
  purchaseOrderRoutes,
  purchasePlanRoutes,
  quotationRoutes,
  receivedMaterialRoutes,
  receiveSheetRoutes,
  receivingOrderRoutes,
  receivingRoutes,
  reimbursementRoutes,
  resultRoutes,
  scannerRoutes,
  settlementRoutes,
  stockBookingRoutes,
  stockQueryRoutes,
  stockRecordsRoutes,
  supplierMaterialRoutes,
  supplierOrderRoutes,
  supplierRoutes,
  todoRoutes,
  warehouseRoutes,
  workbenchRoutes,
});
