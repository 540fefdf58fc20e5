import { joinOwned } from '~/utils/owners';
import { addressBook } from './addressBook';
import { approval } from './approval';
import { approvalCentre } from './approvalCentre';
import { attendance } from './attendance';
import { authority } from './authority';
import { callMaterial } from './callMaterial';
import { cashPurchase } from './cashPurchase';
import { constructionLog } from './constructionLog';
import { contract } from './contract';
import { costCategory } from './costCategory';
import { dataCenter } from './dataCenter';
import { diary } from './diary';
import { diarySummary } from './diarySummary';
import { documents } from './documents';
import { enquiry } from './enquiry';
import { exception } from './exception';
import { gallery } from './gallery';
import { headcount } from './headcount';
import { home } from './home';
import { inquiry } from './inquiry';
import { inspection } from './inspection';
import { invoice } from './invoice';
import { labour } from './labour';
import { lease } from './lease';
import { leaseStatistics } from './leaseStatistics';
import { machinery } from './machinery';
import { material } from './material';
import { materialApply } from './materialApply';
import { materialBoard } from './materialBoard';
import { materialCart } from './materialCart';
import { message } from './message';
import { mine } from './mine';
import { organization } from './organization';
import { payment } from './payment';
import { paymentPlan } from './paymentPlan';
import { paymentRequest } from './paymentRequest';
import { payRequest } from './payRequest';
import { pettyCash } from './pettyCash';
import { piecemeal } from './piecemeal';
import { preview } from './preview';
import { procurement } from './procurement';
import { procurementWait } from './procurementWait';
import { project } from './project';
import { projectAdmin } from './projectAdmin';
import { projectDaily } from './projectDaily';
import { purchaseOrder } from './purchaseOrder';
import { purchasePlan } from './purchasePlan';
import { quotation } from './quotation';
import { receivedMaterial } from './receivedMaterial';
import { receiveSheet } from './receiveSheet';
import { receiving } from './receiving';
import { rectify } from './rectify';
import { reimbursement } from './reimbursement';
import { result } from './result';
import { roster } from './roster';
import { safetyCheck } from './safetyCheck';
import { safetyPlan } from './safetyPlan';
import { safetyRisk } from './safetyRisk';
import { schedule } from './schedule';
import { search } from './search';
import { settlement } from './settlement';
import { siteCircle } from './siteCircle';
import { stock } from './stock';
import { subitem } from './subitem';
import { supervision } from './supervision';
import { supplier } from './supplier';
import { supplierMaterial } from './supplierMaterial';
import { supplierOrder } from './supplierOrder';
import { tailing } from './tailing';
import { team } from './team';
import { todo } from './todo';
import { urgePicker } from './urgePicker';
import { visit } from './visit';
import { wage } from './wage';
import { workbench } from './workbench';
import { worker } from './worker';
import { workerEntry } from './workerEntry';
import { workingHours } from './workingHours';
import { workload } from './workload';
import { workRegister } from './workRegister';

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
  constructionLog,
  contract,
  costCategory,
  dataCenter,
  diary,
  diarySummary,
  documents,
  enquiry,
  exception,
  gallery,
  headcount,
  home,
  inspection,
  invoice,
  inquiry,
  labour,
  lease,
  leaseStatistics,
  machinery,
  material,
  materialBoard,
  materialApply,
  materialCart,
  message,
  mine,
  organization,
  paymentPlan,
  paymentRequest,
  payment,
  payRequest,
  pettyCash,
  piecemeal,
  preview,
  procurementWait,
  procurement,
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
  schedule,
  safetyCheck,
  safetyPlan,
  safetyRisk,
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
