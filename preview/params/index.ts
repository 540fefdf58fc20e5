import { joinOwned } from '~/utils/owners';
import { approval } from './Approval/approval';
import { approvalCentre } from './Approval/approvalCentre';
import { attendance } from './ClockIn/attendance';
import { visit } from './ClockIn/visit';
import { contract } from './Contract/contract';
import { dataCenter } from './DataCenter/dataCenter';
import { constructionLog } from './Diary/constructionLog';
import { diary } from './Diary/diary';
import { diarySummary } from './Diary/diarySummary';
import { headcount } from './Diary/headcount';
import { projectDaily } from './Diary/projectDaily';
import { invoice } from './Expense/invoice';
import { invoiceManage } from './Expense/invoiceManage';
import { pettyCash } from './Expense/pettyCash';
import { reimbursement } from './Expense/reimbursement';
import { gallery } from './gallery';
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
import { authority } from './Organization/authority';
import { organization } from './Organization/organization';
import { project } from './Organization/project';
import { projectAdmin } from './Organization/projectAdmin';
import { costCategory } from './Payment/costCategory';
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
import { preview } from './preview';
import { receivedMaterial } from './Receiving/receivedMaterial';
import { receiveSheet } from './Receiving/receiveSheet';
import { receiving } from './Receiving/receiving';
import { supplierMaterial } from './Receiving/supplierMaterial';
import { result } from './result';
import { inspection } from './Safety/inspection';
import { rectify } from './Safety/rectify';
import { safetyCheck } from './Safety/safetyCheck';
import { safetyPlan } from './Safety/safetyPlan';
import { safetyRisk } from './Safety/safetyRisk';
import { schedule } from './Schedule/schedule';
import { siteCircle } from './SiteCircle/siteCircle';
import { stock } from './Stock/stock';
import { exception } from './Supervision/exception';
import { supervision } from './Supervision/supervision';
import { urgePicker } from './Supervision/urgePicker';
import { search } from './search';
import { tailing } from './Tailings/tailing';
import { addressBook } from './Workbench/addressBook';
import { documents } from './Workbench/document';
import { home } from './Workbench/home';
import { message } from './Workbench/message';
import { mine } from './Workbench/mine';
import { todo } from './Workbench/todo';
import { workbench } from './Workbench/workbench';
import { labour } from './Workforce/labour';
import { roster } from './Workforce/roster';
import { team } from './Workforce/team';
import { worker } from './Workforce/worker';
import { workerEntry } from './Workforce/workerEntry';
import { workRegister } from './Workforce/workRegister';
import { subitem } from './WorkingHours/subitem';
import { wage } from './WorkingHours/wage';
import { workingHours } from './WorkingHours/workingHours';
import { workload } from './WorkingHours/workload';

type Sample = object | undefined;

/** Sample parameters with which each route can be opened; one line a feature, sorted by name. */
export const sampleParams = joinOwned<Sample | readonly Sample[]>('sample', {
  addressBook,
  approval,
  approvalCentre,
  attendance,
  authority,
  callMaterial,
  cashPurchase,
  categoryInquiry,
  constructionLog,
  contract,
  costCategory,
  dataCenter,
  diary,
  diarySummary,
  documents,
  enquirySheet,
  exception,
  gallery,
  headcount,
  home,
  inspection,
  invoice,
  invoiceManage,
  labour,
  lease,
  leaseStatistics,
  machinery,
  material,
  materialApply,
  materialBoard,
  materialCart,
  message,
  mine,
  orderEnquiry,
  organization,
  payment,
  paymentPlan,
  paymentRequest,
  payRequest,
  pettyCash,
  piecemeal,
  preview,
  procurementWait,
  project,
  projectAdmin,
  projectDaily,
  purchaseOrder,
  purchasePlan,
  quotation,
  receivedMaterial,
  receiveSheet,
  receiving,
  rectify,
  reimbursement,
  result,
  roster,
  safetyCheck,
  safetyPlan,
  safetyRisk,
  schedule,
  search,
  settlement,
  siteCircle,
  stock,
  subitem,
  supervision,
  supplier,
  supplierMaterial,
  supplierOrder,
  tailing,
  team,
  tenderPlan,
  todo,
  urgePicker,
  visit,
  wage,
  workbench,
  worker,
  workerEntry,
  workingHours,
  workload,
  workRegister,
});

/** An address can't carry functions: parameters that read like a sample's stand for that sample. */
export const sampleLike = (route: string, json: string): Sample =>
  [sampleParams[route]].flat().find((sample) => JSON.stringify(sample) === json);
