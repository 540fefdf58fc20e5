import { post } from '~/utils/ApiClient';

type Text = string | null;

export interface ReportCell {
  data?: string | number | null;
  /** Shown in place of `data`. */
  formatData?: Text;
  /** "title" on a header cell keeps its column at the left. */
  type?: Text;
  colSpan?: number | null;
  rowSpan?: number | null;
  width?: number | null;
  /** A route's name and its query. */
  linkUrl?: Text;
}

export interface ReportRow {
  /** "title" marks a header row, "summary" one that stays in view. */
  band?: Text;
  cells?: readonly ReportCell[] | null;
}

export interface ReportSearchComponent {
  key?: Text;
  /** "datetimeRange", "monthPicker", or anything else for a text. */
  componentType?: Text;
  format?: Text;
  label?: Text;
  /** The two fields that a range is sent as. */
  dataKeys?: readonly string[] | null;
}

/** A report as the service lays it out. */
export interface ReportDefinition {
  name?: Text;
  searchComponent?: readonly ReportSearchComponent[] | null;
  data?: readonly ReportRow[] | null;
}

export const getBaseData = (body: { type: string; params: object }) =>
  post<ReportDefinition | null>('/report/base/get', body);
