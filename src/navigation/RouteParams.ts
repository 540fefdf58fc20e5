import type { LocalFile } from '../components/media/picking';
import type { AddressBookRouteParams } from '../screens/AddressBook/routes';
import type { ApprovalRouteParams } from '../screens/Approval/routes';
import type { ApprovalCentreRouteParams } from '../screens/ApprovalCentre/routes';
import type { AuthorityRouteParams } from '../screens/Authority/routes';
import type { CallMaterialRouteParams } from '../screens/CallMaterial/routes';
import type { CashPurchaseRouteParams } from '../screens/CashPurchase/routes';
import type { ContactSheetRouteParams } from '../screens/ContactSheet/routes';
import type { ContractRouteParams } from '../screens/Contract/routes';
import type { ContractPickerRouteParams } from '../screens/ContractPicker/routes';
import type { ContractRequestRouteParams } from '../screens/ContractRequest/routes';
import type { ContractTemplateRouteParams } from '../screens/ContractTemplate/routes';
import type { CostCategoryRouteParams } from '../screens/CostCategory/routes';
import type { DaySheetRouteParams } from '../screens/DaySheets/routes';
import type { DiaryRouteParams } from '../screens/Diary/routes';
import type { DocumentRouteParams } from '../screens/Document/routes';
import type { EnquirySheetRouteParams } from '../screens/EnquirySheet/routes';
import type { HomeRouteParams } from '../screens/Home/routes';
import type { InquiryRouteParams } from '../screens/Inquiry/routes';
import type { InviteRouteParams } from '../screens/Invite/routes';
import type { InvoiceRouteParams } from '../screens/Invoice/routes';
import type { InvoiceConfirmRouteParams } from '../screens/InvoiceConfirm/routes';
import type { InvoiceManageRouteParams } from '../screens/InvoiceManage/routes';
import type { LeaseRouteParams } from '../screens/Lease/routes';
import type { LeaseStatisticsRouteParams } from '../screens/LeaseStatistics/routes';
import type { MachineryRouteParams } from '../screens/Machinery/routes';
import type { MaterialRouteParams } from '../screens/Material/routes';
import type { MaterialApplyRouteParams } from '../screens/MaterialApply/routes';
import type { MaterialBoardRouteParams } from '../screens/MaterialBoard/routes';
import type { MaterialCartRouteParams } from '../screens/MaterialCart/routes';
import type { MaterialReceiveRouteParams } from '../screens/MaterialReceive/routes';
import type { MessageRouteParams } from '../screens/Message/routes';
import type { MineRouteParams } from '../screens/Mine/routes';
import type { OrderEnquiryRouteParams } from '../screens/OrderEnquiry/routes';
import type { OrganizationRouteParams } from '../screens/Organization/routes';
import type { PaymentRouteParams } from '../screens/Payment/routes';
import type { PaymentPlanRouteParams, PlanSearchRouteParams } from '../screens/PaymentPlan/routes';
import type { PaymentRequestRouteParams } from '../screens/PaymentRequest/routes';
import type { PayRequestRouteParams } from '../screens/PayRequest/routes';
import type { PettyCashRouteParams } from '../screens/PettyCash/routes';
import type { PiecemealRouteParams } from '../screens/Piecemeal/routes';
import type { PreviewRouteParams } from '../screens/Preview/routes';
import type { ProcurementRouteParams } from '../screens/Procurement/routes';
import type { ProcurementWaitRouteParams } from '../screens/ProcurementWait/routes';
import type { ProjectRouteParams } from '../screens/Project/routes';
import type { ProjectAdminRouteParams } from '../screens/ProjectAdmin/routes';
import type { PurchaseOrderRouteParams } from '../screens/PurchaseOrder/routes';
import type { PurchasePlanRouteParams } from '../screens/PurchasePlan/routes';
import type { QuotationRouteParams } from '../screens/Quotation/routes';
import type { ReceivedMaterialRouteParams } from '../screens/ReceivedMaterial/routes';
import type { ReceiveSheetRouteParams } from '../screens/ReceiveSheet/routes';
import type { ReceivingRouteParams } from '../screens/Receiving/routes';
import type { ReceivingOrderRouteParams } from '../screens/ReceivingOrder/routes';
import type { ReimbursementRouteParams } from '../screens/Reimbursement/routes';
import type { ResultRouteParams } from '../screens/Result/routes';
import type { ScannerRouteParams } from '../screens/Scanner/routes';
import type { SearchRouteParams } from '../screens/Search/routes';
import type { SettlementRouteParams } from '../screens/Settlement/routes';
import type { StockBookingRouteParams } from '../screens/StockBooking/routes';
import type { StockQueryRouteParams } from '../screens/StockQuery/routes';
import type { StockRecordsRouteParams } from '../screens/StockRecords/routes';
import type { SupplierRouteParams } from '../screens/Supplier/routes';
import type {
  SupplierMaterialRouteParams,
  SupplierMaterialSearchRouteParams,
} from '../screens/SupplierMaterial/routes';
import type { SupplierOrderRouteParams } from '../screens/SupplierOrder/routes';
import type { TodoRouteParams } from '../screens/Todo/routes';
import type { WarehouseRouteParams } from '../screens/Warehouse/routes';
import type { WorkbenchRouteParams } from '../screens/Workbench/routes';
import type { TodoUser } from '../services/supervise';

/** Every route with its parameters; each feature adds its own. */
export interface RouteParams
  extends AddressBookRouteParams,
    ApprovalRouteParams,
    ApprovalCentreRouteParams,
    AuthorityRouteParams,
    CallMaterialRouteParams,
    CashPurchaseRouteParams,
    ContactSheetRouteParams,
    ContractRouteParams,
    ContractPickerRouteParams,
    ContractRequestRouteParams,
    ContractTemplateRouteParams,
    CostCategoryRouteParams,
    DiaryRouteParams,
    DaySheetRouteParams,
    DocumentRouteParams,
    EnquirySheetRouteParams,
    HomeRouteParams,
    InquiryRouteParams,
    InviteRouteParams,
    InvoiceConfirmRouteParams,
    InvoiceManageRouteParams,
    InvoiceRouteParams,
    LeaseRouteParams,
    MachineryRouteParams,
    LeaseStatisticsRouteParams,
    MaterialBoardRouteParams,
    MaterialApplyRouteParams,
    MaterialReceiveRouteParams,
    MaterialCartRouteParams,
    MaterialRouteParams,
    MessageRouteParams,
    MineRouteParams,
    OrderEnquiryRouteParams,
    OrganizationRouteParams,
    PaymentRouteParams,
    PayRequestRouteParams,
    PaymentPlanRouteParams,
    PaymentRequestRouteParams,
    PettyCashRouteParams,
    PiecemealRouteParams,
    PlanSearchRouteParams,
    PreviewRouteParams,
    ProcurementWaitRouteParams,
    ProcurementRouteParams,
    ProjectRouteParams,
    ProjectAdminRouteParams,
    PurchaseOrderRouteParams,
    PurchasePlanRouteParams,
    QuotationRouteParams,
    ReceivedMaterialRouteParams,
    ReceiveSheetRouteParams,
    ReceivingRouteParams,
    ReceivingOrderRouteParams,
    ReimbursementRouteParams,
    ResultRouteParams,
    ScannerRouteParams,
    SearchRouteParams,
    SettlementRouteParams,
    StockBookingRouteParams,
    StockQueryRouteParams,
    StockRecordsRouteParams,
    SupplierMaterialRouteParams,
    SupplierMaterialSearchRouteParams,
    SupplierOrderRouteParams,
    SupplierRouteParams,
    TodoRouteParams,
    WarehouseRouteParams,
    WorkbenchRouteParams,
    LaterRouteParams {
  MainTab: undefined;
  PersonalProject: undefined;
}

/** Routes that features still to come will bring; each then moves to its feature. */
export interface LaterRouteParams {
  ProjectSuperviseDetail: { projectId: string; projectName?: string };
  RectifyList: { isCompany?: boolean };
  SuperviseAllRiskProject: undefined;
  UnFinishedTodoList: undefined;
  UnfinishedTodoDetail: { data: TodoUser };
  TaskAssignment: { processId: string; onRefresh?: () => unknown };
  TeamSummary: { projectId?: string };
  WorkerDirectory: { projectId?: string };
  ManagerRoster: { projectId?: string };
  ScenePersons: { projectId?: string };
  TeamAttendance: { projectId?: string };
  ManagersAttendance: { projectId?: string };
  RectifyDetails: { id: string };
  WaterCamera: { onConfirm: (shot: { data: LocalFile; watermarkData: object }) => void };
}

export type RouteName = keyof RouteParams;

/** The parameters may be left out where none is needed. */
export type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : Record<string, never> extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]];
