import type { ApprovalCentreRouteParams } from '~/screens/Approval/Centre/routes';
import type { ApprovalRouteParams } from '~/screens/Approval/Process/routes';
import type { PunchRouteParams } from '~/screens/ClockIn/Punch/routes';
import type { AttendanceRecordsRouteParams } from '~/screens/ClockIn/Records/routes';
import type { VisitRouteParams } from '~/screens/ClockIn/Visit/routes';
import type { PreviewRouteParams } from '~/screens/Common/Preview/routes';
import type { ResultRouteParams } from '~/screens/Common/Result/routes';
import type { ScannerRouteParams } from '~/screens/Common/Scanner/routes';
import type { SearchRouteParams } from '~/screens/Common/Search/routes';
import type { ContactSheetRouteParams } from '~/screens/Contract/ContactSheet/routes';
import type { ContractRouteParams } from '~/screens/Contract/Ledger/routes';
import type { ContractPickerRouteParams } from '~/screens/Contract/Picker/routes';
import type { ContractRequestRouteParams } from '~/screens/Contract/Request/routes';
import type { ContractTemplateRouteParams } from '~/screens/Contract/Template/routes';
import type { BoardRouteParams } from '~/screens/DataCenter/Board/routes';
import type { ProjectHealthRouteParams } from '~/screens/DataCenter/Health/routes';
import type { HomeModulesRouteParams } from '~/screens/DataCenter/HomeModules/routes';
import type { ProjectDataRouteParams } from '~/screens/DataCenter/Overview/routes';
import type { DataCenterRecordRouteParams } from '~/screens/DataCenter/Records/routes';
import type { ReportRouteParams } from '~/screens/DataCenter/Report/routes';
import type { ProjectDailyRouteParams } from '~/screens/Diary/Daily/routes';
import type { HeadcountRouteParams } from '~/screens/Diary/Headcount/routes';
import type { ConstructionLogRouteParams } from '~/screens/Diary/Log/routes';
import type { DiaryRouteParams } from '~/screens/Diary/Part/routes';
import type { DiarySummaryRouteParams } from '~/screens/Diary/Summary/routes';
import type { DiaryWriteRouteParams } from '~/screens/Diary/Write/routes';
import type { InvoiceRouteParams } from '~/screens/Expense/Invoice/routes';
import type { InvoiceConfirmRouteParams } from '~/screens/Expense/InvoiceConfirm/routes';
import type { InvoiceManageRouteParams } from '~/screens/Expense/InvoiceManage/routes';
import type { PettyCashRouteParams } from '~/screens/Expense/PettyCash/routes';
import type { ReimbursementRouteParams } from '~/screens/Expense/Reimbursement/routes';
import type { InquiryRouteParams } from '~/screens/Inquiry/ByCategory/routes';
import type { OrderEnquiryRouteParams } from '~/screens/Inquiry/ByOrder/routes';
import type { MaterialCartRouteParams } from '~/screens/Inquiry/Cart/routes';
import type { QuotationRouteParams } from '~/screens/Inquiry/Quotation/routes';
import type { EnquirySheetRouteParams } from '~/screens/Inquiry/Sheet/routes';
import type { DaySheetRouteParams } from '~/screens/Machinery/DaySheets/routes';
import type { LeaseStatisticsRouteParams } from '~/screens/Machinery/LeaseStatistics/routes';
import type { MachineryRouteParams } from '~/screens/Machinery/Machine/routes';
import type { LeaseRouteParams } from '~/screens/Machinery/ScaffoldLease/routes';
import type { MaterialBoardRouteParams } from '~/screens/Material/Board/routes';
import type { MaterialRouteParams } from '~/screens/Material/Picker/routes';
import type { AuthorityRouteParams } from '~/screens/Organization/Authority/routes';
import type { InviteRouteParams } from '~/screens/Organization/Invite/routes';
import type { OrganizationRouteParams } from '~/screens/Organization/PersonPicker/routes';
import type { ProjectRouteParams } from '~/screens/Organization/Project/routes';
import type { ProjectAdminRouteParams } from '~/screens/Organization/ProjectAdmin/routes';
import type { CostCategoryRouteParams } from '~/screens/Payment/CostCategory/routes';
import type { PaymentPlanRouteParams, PlanSearchRouteParams } from '~/screens/Payment/Plan/routes';
import type { PaymentRequestRouteParams } from '~/screens/Payment/PlannedRequest/routes';
import type { PaymentRouteParams } from '~/screens/Payment/Records/routes';
import type { PayRequestRouteParams } from '~/screens/Payment/Request/routes';
import type { SettlementRouteParams } from '~/screens/Payment/Settlement/routes';
import type { MaterialApplyRouteParams } from '~/screens/Procurement/Application/routes';
import type { CallMaterialRouteParams } from '~/screens/Procurement/CallMaterial/routes';
import type { CashPurchaseRouteParams } from '~/screens/Procurement/CashPurchase/routes';
import type { PurchaseOrderRouteParams } from '~/screens/Procurement/Order/routes';
import type { PiecemealRouteParams } from '~/screens/Procurement/Piecemeal/routes';
import type { PurchasePlanRouteParams } from '~/screens/Procurement/Plan/routes';
import type { SupplierRouteParams } from '~/screens/Procurement/Supplier/routes';
import type { SupplierOrderRouteParams } from '~/screens/Procurement/SupplierOrder/routes';
import type { ProcurementRouteParams } from '~/screens/Procurement/TenderPlan/routes';
import type { ProcurementWaitRouteParams } from '~/screens/Procurement/Waiting/routes';
import type { ReceivingOrderRouteParams } from '~/screens/Receiving/ByMaterial/routes';
import type { MaterialReceiveRouteParams } from '~/screens/Receiving/ByOrder/routes';
import type {
  SupplierMaterialRouteParams,
  SupplierMaterialSearchRouteParams,
} from '~/screens/Receiving/BySupplier/routes';
import type { ReceivingRouteParams } from '~/screens/Receiving/Delivery/routes';
import type { ReceivedMaterialRouteParams } from '~/screens/Receiving/Received/routes';
import type { ReceiveSheetRouteParams } from '~/screens/Receiving/Sheet/routes';
import type { SafetyCheckRouteParams } from '~/screens/Safety/Check/routes';
import type { InspectionRouteParams } from '~/screens/Safety/Inspection/routes';
import type { SafetyPlanRouteParams } from '~/screens/Safety/Plan/routes';
import type { RectifyRouteParams } from '~/screens/Safety/Rectify/routes';
import type { SafetyRiskRouteParams } from '~/screens/Safety/Risk/routes';
import type { ScheduleChartRouteParams } from '~/screens/Schedule/Chart/routes';
import type { ScheduleCreateRouteParams } from '~/screens/Schedule/Create/routes';
import type { ScheduleRecordsRouteParams } from '~/screens/Schedule/Records/routes';
import type { ScheduleReportRouteParams } from '~/screens/Schedule/Report/routes';
import type { ScheduleTableRouteParams } from '~/screens/Schedule/Table/routes';
import type { AlbumRouteParams } from '~/screens/SiteCircle/Album/routes';
import type { CameraRouteParams } from '~/screens/SiteCircle/Camera/routes';
import type { CircleRouteParams } from '~/screens/SiteCircle/Circle/routes';
import type { CountdownRouteParams } from '~/screens/SiteCircle/Countdown/routes';
import type { NotesRouteParams } from '~/screens/SiteCircle/Notes/routes';
import type { QrcodeUploadRouteParams } from '~/screens/SiteCircle/QrcodeUpload/routes';
import type { StockBookingRouteParams } from '~/screens/Stock/Booking/routes';
import type { StockQueryRouteParams } from '~/screens/Stock/Query/routes';
import type { StockRecordsRouteParams } from '~/screens/Stock/Records/routes';
import type { WarehouseRouteParams } from '~/screens/Stock/Warehouse/routes';
import type { ExceptionRouteParams } from '~/screens/Supervision/Exception/routes';
import type { FlowSupervisionRouteParams } from '~/screens/Supervision/Flow/routes';
import type { MyUrgesRouteParams } from '~/screens/Supervision/MyUrges/routes';
import type { ProjectSupervisionRouteParams } from '~/screens/Supervision/Project/routes';
import type { SuperviseSettingRouteParams } from '~/screens/Supervision/Setting/routes';
import type { SuggestionRouteParams } from '~/screens/Supervision/Suggestion/routes';
import type { TaskRouteParams } from '~/screens/Supervision/Task/routes';
import type { TodoSupervisionRouteParams } from '~/screens/Supervision/Todo/routes';
import type { UrgePickerRouteParams } from '~/screens/Supervision/Urge/routes';
import type { TailingBuyRouteParams } from '~/screens/Tailings/Buy/routes';
import type { TailingRecordRouteParams } from '~/screens/Tailings/Record/routes';
import type { TailingRegisterRouteParams } from '~/screens/Tailings/Register/routes';
import type { TailingSellRouteParams } from '~/screens/Tailings/Sell/routes';
import type { AddressBookRouteParams } from '~/screens/Workbench/AddressBook/routes';
import type { DocumentRouteParams } from '~/screens/Workbench/Document/routes';
import type { WorkbenchRouteParams } from '~/screens/Workbench/Entries/routes';
import type { HomeRouteParams } from '~/screens/Workbench/Home/routes';
import type { MessageRouteParams } from '~/screens/Workbench/Message/routes';
import type { MineRouteParams } from '~/screens/Workbench/Mine/routes';
import type { TodoRouteParams } from '~/screens/Workbench/Todo/routes';
import type { WorkerEntryRouteParams } from '~/screens/Workforce/Entry/routes';
import type { LabourRouteParams } from '~/screens/Workforce/Labour/routes';
import type { WorkRegisterRouteParams } from '~/screens/Workforce/Register/routes';
import type { RosterRouteParams } from '~/screens/Workforce/Roster/routes';
import type { TeamRouteParams } from '~/screens/Workforce/Team/routes';
import type { WorkerRouteParams } from '~/screens/Workforce/Worker/routes';
import type { WorkerAttendanceRouteParams } from '~/screens/WorkingHours/Attendance/routes';
import type { WorkingHoursRouteParams } from '~/screens/WorkingHours/Hours/routes';
import type { SubitemRouteParams } from '~/screens/WorkingHours/Subitem/routes';
import type { WageRouteParams } from '~/screens/WorkingHours/Wage/routes';
import type { WorkloadRouteParams } from '~/screens/WorkingHours/Workload/routes';

/** Every route with its parameters; each feature adds its own. */
export interface RouteParams
  extends AddressBookRouteParams,
    AlbumRouteParams,
    ApprovalRouteParams,
    ApprovalCentreRouteParams,
    AttendanceRecordsRouteParams,
    AuthorityRouteParams,
    BoardRouteParams,
    CallMaterialRouteParams,
    CameraRouteParams,
    CircleRouteParams,
    CashPurchaseRouteParams,
    ConstructionLogRouteParams,
    ContactSheetRouteParams,
    ContractRouteParams,
    ContractPickerRouteParams,
    ContractRequestRouteParams,
    ContractTemplateRouteParams,
    CostCategoryRouteParams,
    CountdownRouteParams,
    DiaryRouteParams,
    DiarySummaryRouteParams,
    DiaryWriteRouteParams,
    DataCenterRecordRouteParams,
    DaySheetRouteParams,
    DocumentRouteParams,
    EnquirySheetRouteParams,
    FlowSupervisionRouteParams,
    HeadcountRouteParams,
    ExceptionRouteParams,
    HomeModulesRouteParams,
    HomeRouteParams,
    InquiryRouteParams,
    InspectionRouteParams,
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
    MyUrgesRouteParams,
    NotesRouteParams,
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
    ProjectDailyRouteParams,
    ProjectDataRouteParams,
    ProjectHealthRouteParams,
    ProjectSupervisionRouteParams,
    PunchRouteParams,
    PurchaseOrderRouteParams,
    PurchasePlanRouteParams,
    QrcodeUploadRouteParams,
    QuotationRouteParams,
    ReceivedMaterialRouteParams,
    ReceiveSheetRouteParams,
    ReceivingRouteParams,
    ReceivingOrderRouteParams,
    RectifyRouteParams,
    ReimbursementRouteParams,
    ReportRouteParams,
    ResultRouteParams,
    SafetyCheckRouteParams,
    SafetyPlanRouteParams,
    SafetyRiskRouteParams,
    ScannerRouteParams,
    ScheduleChartRouteParams,
    ScheduleCreateRouteParams,
    ScheduleRecordsRouteParams,
    ScheduleReportRouteParams,
    ScheduleTableRouteParams,
    SearchRouteParams,
    SettlementRouteParams,
    StockBookingRouteParams,
    StockQueryRouteParams,
    StockRecordsRouteParams,
    SuggestionRouteParams,
    SuperviseSettingRouteParams,
    SupplierMaterialRouteParams,
    SupplierMaterialSearchRouteParams,
    SupplierOrderRouteParams,
    SupplierRouteParams,
    TodoRouteParams,
    TodoSupervisionRouteParams,
    UrgePickerRouteParams,
    VisitRouteParams,
    WarehouseRouteParams,
    WorkbenchRouteParams,
    TailingBuyRouteParams,
    TailingRecordRouteParams,
    TailingRegisterRouteParams,
    TailingSellRouteParams,
    TaskRouteParams,
    TeamRouteParams,
    WorkerRouteParams,
    SubitemRouteParams,
    WorkerEntryRouteParams,
    RosterRouteParams,
    LabourRouteParams,
    WorkerAttendanceRouteParams,
    WorkingHoursRouteParams,
    WorkloadRouteParams,
    WorkRegisterRouteParams,
    WageRouteParams {
  MainTab: undefined;
  PersonalProject: undefined;
}

export type RouteName = keyof RouteParams;

/** The parameters may be left out where none is needed. */
export type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : Record<string, never> extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]];
