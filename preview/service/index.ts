import { joinOwned } from '~/utils/owners';
import { addressBook } from './addressBook';
import { album } from './album';
import { approval } from './approval';
import { attendance } from './attendance';
import { businessApprovals } from './businessApprovals';
import { businessFlow } from './businessFlow';
import { businessWarning } from './businessWarning';
import { callMaterial } from './callMaterial';
import { cashPurchase } from './cashPurchase';
import { companyBoard } from './companyBoard';
import { constructionLog } from './constructionLog';
import { contactSheet } from './contactSheet';
import { contract } from './contract';
import { countdown } from './countdown';
import { dashboard } from './dashboard';
import { company } from './data/company';
import { dataCenterRecords } from './dataCenterRecords';
import { diary } from './diary';
import { diarySummary } from './diarySummary';
import { documents } from './documents';
import { draftBox } from './draftBox';
import { enquiry } from './enquiry';
import { exception } from './exception';
import { filters } from './filters';
import { headcount } from './headcount';
import { help } from './help';
import { home } from './home';
import { inquiry } from './inquiry';
import { inspection } from './inspection';
import { invoice } from './invoice';
import { invoiceManage } from './invoiceManage';
import { labour } from './labour';
import { lease } from './lease';
import { leaseStatistics } from './leaseStatistics';
import { machinery } from './machinery';
import { management } from './management';
import { material } from './material';
import { materialApply } from './materialApply';
import { materialBoard } from './materialBoard';
import { messages } from './messages';
import { notepad } from './notepad';
import { withNulls } from './nulls';
import { orderEnquiry } from './orderEnquiry';
import { organization } from './organization';
import { payment } from './payment';
import { paymentPlan } from './paymentPlan';
import { paymentRequest } from './paymentRequest';
import { payRequest } from './payRequest';
import { pettyCash } from './pettyCash';
import { piecemeal } from './piecemeal';
import { postPermissions } from './posts';
import { procurement } from './procurement';
import { procurementWait } from './procurementWait';
import { project } from './project';
import { projectAdmin } from './projectAdmin';
import { projectDaily } from './projectDaily';
import { projectData } from './projectData';
import { projectHealth } from './projectHealth';
import { purchaseOrder } from './purchaseOrder';
import { qrcodeUpload } from './qrcodeUpload';
import { receiving } from './receiving';
import { rectify } from './rectify';
import { report } from './report';
import { roster } from './roster';
import { safety } from './safety';
import { schedule } from './schedule';
import { settlement } from './settlement';
import { siteCircle } from './siteCircle';
import { stock } from './stock';
import { subitem } from './subitem';
import { supervise } from './supervise';
import { supplier } from './supplier';
import { supplierOrder } from './supplierOrder';
import { tailing } from './tailing';
import { task } from './task';
import { team } from './team';
import { tenderPlan } from './tenderPlan';
import { todos } from './todos';
import type { Endpoints, Fault } from './types';
import { urge } from './urge';
import { visit } from './visit';
import { wage } from './wage';
import { workbench } from './workbench';
import { worker } from './worker';
import { workingHours } from './workingHours';
import { workload } from './workload';

/** One line an area, sorted by name. */
const endpoints: Record<string, Endpoints[keyof Endpoints]> = joinOwned('endpoint', {
  addressBook,
  album,
  approval,
  attendance,
  businessApprovals,
  businessFlow,
  businessWarning,
  callMaterial,
  cashPurchase,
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
  enquiry,
  exception,
  filters,
  headcount,
  help,
  home,
  inquiry,
  inspection,
  invoice,
  invoiceManage,
  labour,
  lease,
  leaseStatistics,
  machinery,
  management,
  material,
  materialBoard,
  materialApply,
  messages,
  notepad,
  orderEnquiry,
  organization,
  payment,
  paymentPlan,
  paymentRequest,
  payRequest,
  pettyCash,
  piecemeal,
  postPermissions,
  procurement,
  procurementWait,
  project,
  projectAdmin,
  projectDaily,
  projectData,
  projectHealth,
  purchaseOrder,
  qrcodeUpload,
  receiving,
  rectify,
  roster,
  schedule,
  safety,
  report,
  settlement,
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
    const params =
      request.method === 'POST' ? JSON.parse((await request.text()) || '{}') : Object.fromEntries(url.searchParams);
    const data =
      (await endpoints[endpoint](params, { companyId: request.headers.get('x-company-id') ?? company.id })) ?? null;
    return answer({ success: true, data: fault === 'nulls' ? withNulls(data) : data });
  } catch (error) {
    const { message, code = 500 } = error as { message: string; code?: number };
    return answer({ success: false, code, message });
  }
}

const answer = (body: object, status = 200) =>
  new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json; charset=utf-8' } });
