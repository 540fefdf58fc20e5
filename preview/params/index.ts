import { joinOwned } from '../../src/utils/owners';
import { approval } from './approval';
import { authority } from './authority';
import { cashPurchase } from './cashPurchase';
import { costCategory } from './costCategory';
import { gallery } from './gallery';
import { home } from './home';
import { later } from './later';
import { lease } from './lease';
import { material } from './material';
import { materialApply } from './materialApply';
import { materialBoard } from './materialBoard';
import { organization } from './organization';
import { piecemeal } from './piecemeal';
import { preview } from './preview';
import { procurement } from './procurement';
import { procurementWait } from './procurementWait';
import { project } from './project';
import { projectAdmin } from './projectAdmin';
import { purchaseOrder } from './purchaseOrder';
import { purchasePlan } from './purchasePlan';
import { reimbursement } from './reimbursement';
import { result } from './result';
import { search } from './search';
import { settlement } from './settlement';
import { supplier } from './supplier';
import { supplierOrder } from './supplierOrder';

type Sample = object | undefined;

/** Sample parameters with which each route can be opened; one line a feature, sorted by name. */
export const sampleParams = joinOwned<Sample | readonly Sample[]>('sample', {
  approval,
  authority,
  cashPurchase,
  costCategory,
  gallery,
  home,
  later,
  lease,
  material,
  materialBoard,
  materialApply,
  organization,
  piecemeal,
  preview,
  procurementWait,
  procurement,
  project,
  projectAdmin,
  purchaseOrder,
  purchasePlan,
  reimbursement,
  result,
  search,
  settlement,
  supplier,
  supplierOrder,
});

/** An address can't carry functions: parameters that read like a sample's stand for that sample. */
export const sampleLike = (route: string, json: string): Sample =>
  [sampleParams[route]].flat().find((sample) => JSON.stringify(sample) === json);
