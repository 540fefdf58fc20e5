import { joinOwned } from '~/utils/owners';
import { approval } from './Approval/approval';
import { businessWarning } from './Approval/businessWarning';
import { attendance } from './ClockIn/attendance';
import { location } from './ClockIn/location';
import { visit } from './ClockIn/visit';
import { contactSheet } from './Contract/contactSheet';
import { contract } from './Contract/contract';
import { companyBoard } from './DataCenter/companyBoard';
import { dashboard } from './DataCenter/dashboard';
import { dataCenterRecords } from './DataCenter/dataCenterRecords';
import { projectData } from './DataCenter/projectData';
import { projectHealth } from './DataCenter/projectHealth';
import { report } from './DataCenter/report';
import { constructionLog } from './Diary/constructionLog';
import { diary } from './Diary/diary';
import { diarySummary } from './Diary/diarySummary';
import { headcount } from './Diary/headcount';
import { projectDaily } from './Diary/projectDaily';
import { company } from './data/company';
import { draftBox } from './draftBox';
import { invoice } from './Expense/invoice';
import { invoiceManage } from './Expense/invoiceManage';
import { pettyCash } from './Expense/pettyCash';
import { reimbursement } from './Expense/reimbursement';
import { categoryInquiry } from './Inquiry/categoryInquiry';
import { enquirySheet } from './Inquiry/enquirySheet';
import { materialCart } from './Inquiry/materialCart';
import { orderEnquiry } from './Inquiry/orderEnquiry';
import { quotation } from './Inquiry/quotation';
import { lease } from './Machinery/lease';
import { leaseStatistics } from './Machinery/leaseStatistics';
import { machinery } from './Machinery/machinery';
import { material } from './Material/material';
import { materialBoard } from './Material/materialBoard';
import { withNulls } from './nulls';
import { withNumbers, withoutNumbers } from './numbers';
import { postPermissions } from './Organization/authority';
import { organization } from './Organization/organization';
import { permission } from './Organization/permission';
import { project } from './Organization/project';
import { projectAdmin } from './Organization/projectAdmin';
import { regions } from './Organization/region';
import { payment } from './Payment/payment';
import { paymentPlan } from './Payment/paymentPlan';
import { paymentRequest } from './Payment/paymentRequest';
import { payRequest } from './Payment/payRequest';
import { settlement } from './Payment/settlement';
import { callMaterial } from './Procurement/callMaterial';
import { cashPurchase } from './Procurement/cashPurchase';
import { materialApply } from './Procurement/materialApply';
import { piecemeal } from './Procurement/piecemeal';
import { procurementWait } from './Procurement/procurementWait';
import { purchaseOrder } from './Procurement/purchaseOrder';
import { purchasePlan } from './Procurement/purchasePlan';
import { supplier } from './Procurement/supplier';
import { supplierOrder } from './Procurement/supplierOrder';
import { tenderPlan } from './Procurement/tenderPlan';
import { receiving } from './Receiving/receiving';
import { inspection } from './Safety/inspection';
import { rectify } from './Safety/rectify';
import { safety } from './Safety/safety';
import { schedule } from './Schedule/schedule';
import { album } from './SiteCircle/album';
import { countdown } from './SiteCircle/countdown';
import { notepad } from './SiteCircle/notepad';
import { qrcodeUpload } from './SiteCircle/qrcodeUpload';
import { siteCircle } from './SiteCircle/siteCircle';
import { stock } from './Stock/stock';
import { businessFlow } from './Supervision/businessFlow';
import { exception } from './Supervision/exception';
import { management } from './Supervision/managerSuggest';
import { supervise } from './Supervision/supervise';
import { task } from './Supervision/task';
import { urge } from './Supervision/urge';
import { tailing } from './Tailings/tailing';
import type { Endpoints, Fault } from './types';
import { addressBook } from './Workbench/addressBook';
import { documents } from './Workbench/document';
import { help } from './Workbench/help';
import { home } from './Workbench/home';
import { messages } from './Workbench/message';
import { notice } from './Workbench/notice';
import { todos } from './Workbench/todo';
import { workbench } from './Workbench/workbench';
import { bank } from './Workforce/bank';
import { labour } from './Workforce/labour';
import { roster } from './Workforce/roster';
import { team } from './Workforce/team';
import { worker } from './Workforce/worker';
import { siteAttendance } from './WorkingHours/attendance';
import { subitem } from './WorkingHours/subitem';
import { wage } from './WorkingHours/wage';
import { workingHours } from './WorkingHours/workingHours';
import { workload } from './WorkingHours/workload';

/** One line an area, sorted by name. */
const endpoints: Record<string, Endpoints[keyof Endpoints]> = joinOwned('endpoint', {
  addressBook,
  album,
  approval,
  attendance,
  bank,
  businessFlow,
  businessWarning,
  callMaterial,
  cashPurchase,
  categoryInquiry,
  companyBoard,
  constructionLog,
  contactSheet,
  contract,
  countdown,
  dashboard,
  dataCenterRecords,
  diary,
  diarySummary,
  documents,
  draftBox,
  enquirySheet,
  exception,
  headcount,
  help,
  home,
  inspection,
  invoice,
  invoiceManage,
  labour,
  lease,
  leaseStatistics,
  location,
  machinery,
  management,
  material,
  materialApply,
  materialBoard,
  materialCart,
  messages,
  notepad,
  notice,
  orderEnquiry,
  organization,
  payment,
  paymentPlan,
  paymentRequest,
  payRequest,
  permission,
  pettyCash,
  piecemeal,
  postPermissions,
  procurementWait,
  project,
  projectAdmin,
  projectDaily,
  projectData,
  projectHealth,
  purchaseOrder,
  purchasePlan,
  qrcodeUpload,
  quotation,
  receiving,
  rectify,
  regions,
  reimbursement,
  report,
  roster,
  safety,
  schedule,
  settlement,
  siteAttendance,
  siteCircle,
  stock,
  subitem,
  supervise,
  supplier,
  supplierOrder,
  tailing,
  task,
  team,
  tenderPlan,
  todos,
  urge,
  visit,
  wage,
  workbench,
  worker,
  workingHours,
  workload,
});

/** Answers a request as the service would, from records in memory. */
export async function serve(request: Request): Promise<Response> {
  const url = new URL(request.url);
  const path = `/${url.pathname.replace(/^\/(api\/)?/, '')}`;
  const fault = request.headers.get('x-service') as Fault | null;
  if (fault === 'slow') await new Promise((resolve) => setTimeout(resolve, 3000));
  if (fault === 'error') return answer({ success: false, code: 500, message: '服务器开小差了，请稍后再试' });
  if (fault === 'garbled') return new Response('<html><body>502 Bad Gateway');

  const endpoint = `${request.method} ${path}`;
  if (!Object.hasOwn(endpoints, endpoint)) {
    return answer({ success: false, code: 404, message: `没有这个接口：${endpoint}` }, 404);
  }
  if (fault === 'empty') return answer({ success: true, data: null });
  try {
    const sent = {
      params:
        request.method === 'POST' ? JSON.parse((await request.text()) || '{}') : Object.fromEntries(url.searchParams),
      companyId: request.headers.get('x-company-id') ?? company.id,
    };
    const { params, companyId } = JSON.parse(withoutNumbers(JSON.stringify(sent)));
    const data = (await endpoints[endpoint](params, { companyId })) ?? null;
    return answer({ success: true, data: ways[fault ?? '']?.(data) ?? data });
  } catch (error) {
    const { message, code = 500 } = error as { message: string; code?: number };
    return answer({ success: false, code, message });
  }
}

const ways: Record<string, (data: unknown) => unknown> = { nulls: withNulls, numbers: withNumbers };

const answer = (body: object, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json; charset=utf-8' } });
