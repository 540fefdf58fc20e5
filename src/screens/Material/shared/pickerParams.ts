import type { CostSubject } from '~/services/Expense/invoice';
import type { MaterialRow, MaterialSelectTabKey } from '~/services/Material/material';

/** How a form opens the picker that offers several sources of materials. */
export interface MaterialSelectParams {
  tabKeys?: readonly MaterialSelectTabKey[];
  /** The rows that the form holds, as JSON; they are ticked at first. */
  initSelectList?: string;
  supplierId?: string;
  supplierName?: string;
  projectId?: string;
  businessType?: string;
  businessId?: string;
  /** Gets everything that is ticked, and the purchase plan if one was chosen. */
  callBack?: (rows: MaterialRow[], order?: PurchasePlanChoice) => void;
  materialListTitle?: string;
  initOrderInfo?: PurchasePlanChoice;
  /** Whether materials can be added to the library. */
  isShowAdd?: boolean;
  status?: number;
}

/** A purchase plan that rows were taken from. */
export interface PurchasePlanChoice {
  orderId?: string;
  [field: string]: unknown;
}

/** How a purchase form opens the picker of its business. */
export interface MaterialCommonSelectParams {
  value?: readonly MaterialRow[] | null;
  onConfirm?: (rows: MaterialRow[], order?: PurchasePlanChoice) => void;
  /** False for one row only. */
  multiple?: boolean;
  /** Which of two rows of one material stays. */
  onSameMaterial?: (added: MaterialRow, earlier: MaterialRow) => MaterialRow;
  projectId?: string;
  supplierId?: string;
  /** The plan that the document belongs to. */
  selectedOrderId?: string;
  businessType?: string;
  businessId?: string;
  extraData?: object;
}

/** A category of materials or costs, with the one above it. */
export interface ChosenSubject extends CostSubject {
  parentItem?: ChosenSubject;
}

export interface SubjectSelectParams {
  callBack?: (subjects: ChosenSubject[]) => void;
  initSelectList?: readonly ChosenSubject[];
  projectId?: string;
  subjectType?: number;
  /** From this level on, categories are chosen rather than opened. */
  maxDepth?: number;
  pruning?: boolean;
  isSingle?: boolean;
}
