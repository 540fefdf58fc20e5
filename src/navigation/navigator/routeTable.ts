import { approvalCentreRoutes } from '~/screens/Approval/Centre/routes';
import { approvalRoutes } from '~/screens/Approval/Process/routes';
import { punchRoutes } from '~/screens/ClockIn/Punch/routes';
import { attendanceRecordsRoutes } from '~/screens/ClockIn/Records/routes';
import { visitRoutes } from '~/screens/ClockIn/Visit/routes';
import { previewRoutes } from '~/screens/Common/Preview/routes';
import { resultRoutes } from '~/screens/Common/Result/routes';
import { scannerRoutes } from '~/screens/Common/Scanner/routes';
import { contactSheetRoutes } from '~/screens/Contract/ContactSheet/routes';
import { contractRoutes } from '~/screens/Contract/Ledger/routes';
import { contractPickerRoutes } from '~/screens/Contract/Picker/routes';
import { contractRequestRoutes } from '~/screens/Contract/Request/routes';
import { contractTemplateRoutes } from '~/screens/Contract/Template/routes';
import { boardRoutes } from '~/screens/DataCenter/Board/routes';
import { projectHealthRoutes } from '~/screens/DataCenter/Health/routes';
import { homeModulesRoutes } from '~/screens/DataCenter/HomeModules/routes';
import { projectDataRoutes } from '~/screens/DataCenter/Overview/routes';
import { dataCenterRecordRoutes } from '~/screens/DataCenter/Records/routes';
import { reportRoutes } from '~/screens/DataCenter/Report/routes';
import { projectDailyRoutes } from '~/screens/Diary/Daily/routes';
import { headcountRoutes } from '~/screens/Diary/Headcount/routes';
import { constructionLogRoutes } from '~/screens/Diary/Log/routes';
import { diaryRoutes } from '~/screens/Diary/Part/routes';
import { diarySummaryRoutes } from '~/screens/Diary/Summary/routes';
import { diaryWriteRoutes } from '~/screens/Diary/Write/routes';
import { invoiceRoutes } from '~/screens/Expense/Invoice/routes';
import { invoiceConfirmRoutes } from '~/screens/Expense/InvoiceConfirm/routes';
import { invoiceManageRoutes } from '~/screens/Expense/InvoiceManage/routes';
import { pettyCashRoutes } from '~/screens/Expense/PettyCash/routes';
import { reimbursementRoutes } from '~/screens/Expense/Reimbursement/routes';
import { inquiryRoutes } from '~/screens/Inquiry/ByCategory/routes';
import { orderEnquiryRoutes } from '~/screens/Inquiry/ByOrder/routes';
import { materialCartRoutes } from '~/screens/Inquiry/Cart/routes';
import { quotationRoutes } from '~/screens/Inquiry/Quotation/routes';
import { enquirySheetRoutes } from '~/screens/Inquiry/Sheet/routes';
import { daySheetRoutes } from '~/screens/Machinery/DaySheets/routes';
import { leaseStatisticsRoutes } from '~/screens/Machinery/LeaseStatistics/routes';
import { machineryRoutes } from '~/screens/Machinery/Machine/routes';
import { leaseRoutes } from '~/screens/Machinery/ScaffoldLease/routes';
import { materialBoardRoutes } from '~/screens/Material/Board/routes';
import { materialRoutes } from '~/screens/Material/Picker/routes';
import { authorityRoutes } from '~/screens/Organization/Authority/routes';
import { inviteRoutes } from '~/screens/Organization/Invite/routes';
import { organizationRoutes } from '~/screens/Organization/PersonPicker/routes';
import { projectRoutes } from '~/screens/Organization/Project/routes';
import { projectAdminRoutes } from '~/screens/Organization/ProjectAdmin/routes';
import { costCategoryRoutes } from '~/screens/Payment/CostCategory/routes';
import { paymentPlanRoutes } from '~/screens/Payment/Plan/routes';
import { paymentRequestRoutes } from '~/screens/Payment/PlannedRequest/routes';
import { paymentRoutes } from '~/screens/Payment/Records/routes';
import { payRequestRoutes } from '~/screens/Payment/Request/routes';
import { settlementRoutes } from '~/screens/Payment/Settlement/routes';
import { materialApplyRoutes } from '~/screens/Procurement/Application/routes';
import { callMaterialRoutes } from '~/screens/Procurement/CallMaterial/routes';
import { cashPurchaseRoutes } from '~/screens/Procurement/CashPurchase/routes';
import { purchaseOrderRoutes } from '~/screens/Procurement/Order/routes';
import { piecemealRoutes } from '~/screens/Procurement/Piecemeal/routes';
import { purchasePlanRoutes } from '~/screens/Procurement/Plan/routes';
import { supplierRoutes } from '~/screens/Procurement/Supplier/routes';
import { supplierOrderRoutes } from '~/screens/Procurement/SupplierOrder/routes';
import { procurementRoutes } from '~/screens/Procurement/TenderPlan/routes';
import { procurementWaitRoutes } from '~/screens/Procurement/Waiting/routes';
import { receivingOrderRoutes } from '~/screens/Receiving/ByMaterial/routes';
import { materialReceiveRoutes } from '~/screens/Receiving/ByOrder/routes';
import { supplierMaterialRoutes } from '~/screens/Receiving/BySupplier/routes';
import { receivingRoutes } from '~/screens/Receiving/Delivery/routes';
import { receivedMaterialRoutes } from '~/screens/Receiving/Received/routes';
import { receiveSheetRoutes } from '~/screens/Receiving/Sheet/routes';
import { safetyCheckRoutes } from '~/screens/Safety/Check/routes';
import { inspectionRoutes } from '~/screens/Safety/Inspection/routes';
import { safetyPlanRoutes } from '~/screens/Safety/Plan/routes';
import { rectifyRoutes } from '~/screens/Safety/Rectify/routes';
import { safetyRiskRoutes } from '~/screens/Safety/Risk/routes';
import { scheduleChartRoutes } from '~/screens/Schedule/Chart/routes';
import { scheduleCreateRoutes } from '~/screens/Schedule/Create/routes';
import { scheduleRecordsRoutes } from '~/screens/Schedule/Records/routes';
import { scheduleReportRoutes } from '~/screens/Schedule/Report/routes';
import { scheduleTableRoutes } from '~/screens/Schedule/Table/routes';
import { albumRoutes } from '~/screens/SiteCircle/Album/routes';
import { cameraRoutes } from '~/screens/SiteCircle/Camera/routes';
import { circleRoutes } from '~/screens/SiteCircle/Circle/routes';
import { countdownRoutes } from '~/screens/SiteCircle/Countdown/routes';
import { notesRoutes } from '~/screens/SiteCircle/Notes/routes';
import { qrcodeUploadRoutes } from '~/screens/SiteCircle/QrcodeUpload/routes';
import { stockBookingRoutes } from '~/screens/Stock/Booking/routes';
import { stockQueryRoutes } from '~/screens/Stock/Query/routes';
import { stockRecordsRoutes } from '~/screens/Stock/Records/routes';
import { warehouseRoutes } from '~/screens/Stock/Warehouse/routes';
import { exceptionRoutes } from '~/screens/Supervision/Exception/routes';
import { flowSupervisionRoutes } from '~/screens/Supervision/Flow/routes';
import { myUrgesRoutes } from '~/screens/Supervision/MyUrges/routes';
import { projectSupervisionRoutes } from '~/screens/Supervision/Project/routes';
import { superviseSettingRoutes } from '~/screens/Supervision/Setting/routes';
import { suggestionRoutes } from '~/screens/Supervision/Suggestion/routes';
import { taskRoutes } from '~/screens/Supervision/Task/routes';
import { todoSupervisionRoutes } from '~/screens/Supervision/Todo/routes';
import { urgePickerRoutes } from '~/screens/Supervision/Urge/routes';
import { tailingBuyRoutes } from '~/screens/Tailings/Buy/routes';
import { tailingRecordRoutes } from '~/screens/Tailings/Record/routes';
import { tailingRegisterRoutes } from '~/screens/Tailings/Register/routes';
import { tailingSellRoutes } from '~/screens/Tailings/Sell/routes';
import { addressBookRoutes } from '~/screens/Workbench/AddressBook/routes';
import { documentRoutes } from '~/screens/Workbench/Document/routes';
import { workbenchRoutes } from '~/screens/Workbench/Entries/routes';
import { homeRoutes } from '~/screens/Workbench/Home/routes';
import { messageRoutes } from '~/screens/Workbench/Message/routes';
import { mineRoutes } from '~/screens/Workbench/Mine/routes';
import { todoRoutes } from '~/screens/Workbench/Todo/routes';
import { workerEntryRoutes } from '~/screens/Workforce/Entry/routes';
import { labourRoutes } from '~/screens/Workforce/Labour/routes';
import { workRegisterRoutes } from '~/screens/Workforce/Register/routes';
import { rosterRoutes } from '~/screens/Workforce/Roster/routes';
import { teamRoutes } from '~/screens/Workforce/Team/routes';
import { workerRoutes } from '~/screens/Workforce/Worker/routes';
import { workerAttendanceRoutes } from '~/screens/WorkingHours/Attendance/routes';
import { workingHoursRoutes } from '~/screens/WorkingHours/Hours/routes';
import { subitemRoutes } from '~/screens/WorkingHours/Subitem/routes';
import { wageRoutes } from '~/screens/WorkingHours/Wage/routes';
import { workloadRoutes } from '~/screens/WorkingHours/Workload/routes';
import { joinRoutes } from '../lookup';

export { modalRoutes } from './modalRoutes';

/** Every screen of the main stack, one line a feature, sorted by name. */
export const routeTable = joinRoutes({
  addressBookRoutes,
  albumRoutes,
  approvalCentreRoutes,
  approvalRoutes,
  attendanceRecordsRoutes,
  authorityRoutes,
  boardRoutes,
  callMaterialRoutes,
  cameraRoutes,
  circleRoutes,
  cashPurchaseRoutes,
  constructionLogRoutes,
  contactSheetRoutes,
  contractRoutes,
  contractPickerRoutes,
  contractRequestRoutes,
  contractTemplateRoutes,
  costCategoryRoutes,
  countdownRoutes,
  diaryRoutes,
  diarySummaryRoutes,
  diaryWriteRoutes,
  dataCenterRecordRoutes,
  daySheetRoutes,
  documentRoutes,
  enquirySheetRoutes,
  flowSupervisionRoutes,
  headcountRoutes,
  exceptionRoutes,
  homeModulesRoutes,
  homeRoutes,
  inquiryRoutes,
  inspectionRoutes,
  inviteRoutes,
  invoiceConfirmRoutes,
  invoiceManageRoutes,
  invoiceRoutes,
  labourRoutes,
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
  myUrgesRoutes,
  notesRoutes,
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
  projectDailyRoutes,
  projectDataRoutes,
  projectHealthRoutes,
  projectRoutes,
  projectSupervisionRoutes,
  punchRoutes,
  purchaseOrderRoutes,
  purchasePlanRoutes,
  qrcodeUploadRoutes,
  quotationRoutes,
  receivedMaterialRoutes,
  receiveSheetRoutes,
  receivingOrderRoutes,
  receivingRoutes,
  rectifyRoutes,
  reimbursementRoutes,
  reportRoutes,
  resultRoutes,
  rosterRoutes,
  safetyCheckRoutes,
  safetyPlanRoutes,
  safetyRiskRoutes,
  scannerRoutes,
  scheduleChartRoutes,
  scheduleCreateRoutes,
  scheduleRecordsRoutes,
  scheduleReportRoutes,
  scheduleTableRoutes,
  settlementRoutes,
  stockBookingRoutes,
  stockQueryRoutes,
  stockRecordsRoutes,
  subitemRoutes,
  suggestionRoutes,
  superviseSettingRoutes,
  supplierMaterialRoutes,
  supplierOrderRoutes,
  supplierRoutes,
  tailingBuyRoutes,
  tailingRecordRoutes,
  tailingRegisterRoutes,
  tailingSellRoutes,
  taskRoutes,
  teamRoutes,
  todoRoutes,
  todoSupervisionRoutes,
  urgePickerRoutes,
  wageRoutes,
  visitRoutes,
  warehouseRoutes,
  workbenchRoutes,
  workerAttendanceRoutes,
  workerEntryRoutes,
  workerRoutes,
  workingHoursRoutes,
  workloadRoutes,
  workRegisterRoutes,
});
