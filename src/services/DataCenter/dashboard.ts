import { get, post } from '~/utils/ApiClient';

type Text = string | null;

type Count = number | null;

type Figure = number | string | null;

/** One figure of a row. Amounts come in ten thousands of yuan. */
export interface FundsItem {
  title?: Text;
  funds?: Figure;
  unit?: Text;
  color?: Text;
  /** A sign that joins it to the figure before. */
  operator?: Text;
  /** What it is of the figure before, in percent. */
  ratio?: Figure;
  backgroundColor?: Text;
}

export interface DashboardBar {
  title?: string;
  count?: Figure;
  children?: { label?: string; value?: Figure; color?: string; desc?: string }[];
}

/** What a part of a card shows; which fields it has depends on the part. */
export interface SliceData {
  num?: Figure;
  /** Links behind a count and behind a report. */
  scheme?: Text;
  schema?: Text;
  detail?: readonly { name?: Text; caption?: Text }[] | null;

  total?: { totalName?: Text; totalUnit?: Text; totalNum?: Figure } | null;
  list?: readonly FundsItem[] | null;
  bars?: readonly DashboardBar[] | null;
  leftNum?: Figure;
  rightNum?: Figure;
  leftText?: Text;
  rightText?: Text;
  unit?: Text;
  hintText?: Text;

  surplusDays?: Figure;
  totalDays?: Figure;
  theoreticalCost?: Figure;
  actualCost?: Figure;
  costSaving?: Figure;
  dateExplainInt?: Count;
  capitalStatusInt?: Count;
}

export interface DashboardSlice {
  id?: string;
  code?: Text;
  title?: Text;
  data?: SliceData | null;
  children?: readonly DashboardSlice[] | null;
}

/** A card of figures that the service computes for a company or a project; `code` tells its kind. */
export interface DashboardCard {
  code: string;
  title?: Text;
  slices?: readonly DashboardSlice[] | null;
}

/** A part of a card that was chosen for the home page. */
export interface HomeModulePart {
  title?: Text;
  code?: Text;
  children?: readonly HomeModulePart[] | null;
}

/** A card that was chosen for the home page; of some cards single parts are chosen. */
export interface HomeModuleEntry {
  title?: Text;
  code: string;
  slices?: readonly HomeModulePart[] | null;
}

export interface Dashboard {
  cards?: readonly DashboardCard[] | null;
  /** The modules chosen for the home page, in their order. */
  common?: readonly HomeModuleEntry[] | null;
}

/** The company's cards, or a project's. */
export const getDataCenter = (params: { projectId?: string }) =>
  get<Dashboard | null>('/auth/mobile/dashboard/cards', params);
export const editCommonList = (body: { common: readonly HomeModuleEntry[]; projectId?: string }) =>
  post('/auth/mobile/dashboard/set', body);
