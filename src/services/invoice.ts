import { post } from '../utils/ApiClient';

/** A cost category; only one without `children` can be booked to. */
export interface CostSubject {
  id: string;
  name: string;
  children?: readonly CostSubject[] | null;
}

/** A part of an amount with the category that it is booked to. */
export interface CostCategoryLine {
  subjectId?: string | null;
  subjectName?: string | null;
  amount?: number | string | null;
  /** The category's path, as it was when it was chosen. */
  showName?: string | null;
}

/** A line printed on an invoice. What was typed is a text. */
export type InvoiceItem = {
  name?: string | null;
  specification?: string | null;
  unitName?: string | null;
  quantity?: string | number | null;
  unitPrice?: string | number | null;
  /** Without tax. */
  billingAmount?: string | number | null;
  /** In percent. */
  taxRate?: string | number | null;
  taxAmount?: string | number | null;
  /** With tax. */
  totalAmount?: string | number | null;
};

export interface CostSubjectQuery {
  projectId?: string;
  /** 1 what is spent, 2 what is earned. */
  type?: number;
}

/** Answers with the root, whose `children` are the top categories. */
export const invoiceCatagerySubject = (params: CostSubjectQuery) =>
  post<CostSubject | null>('/contract/app/cost/subject/getByProjectId/v1', params);
