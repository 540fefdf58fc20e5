import { ContractStatus } from '~/services/Contract/contract';
import { ContractElse, ContractLabor, ContractMaterial, ContractRent, ContractSubcontract } from '~/utils/permissions';

export const ALL = -1;

/** `right` lets a person filter the ledger by that category. */
export const categoryChoices = [
  { id: ALL, title: '全部' },
  { id: 4, title: '材料合同', right: ContractMaterial },
  { id: 1, title: '租赁合同', right: ContractRent },
  { id: 3, title: '劳务合同', right: ContractLabor },
  { id: 2, title: '分包合同', right: ContractSubcontract },
  { id: 6, title: '甲方合同' },
  { id: 5, title: '其他合同', right: ContractElse },
];

const statusChoices = [
  { id: ALL, title: '全部' },
  { id: 1, title: '履约中' },
  { id: 5, title: '已终止' },
  { id: 4, title: '已结算' },
  { id: 3, title: '已送审' },
  { id: 6, title: '已作废' },
];

/** What the panels show as chosen, whether or not it has been confirmed. */
export interface LedgerChoice {
  category: number;
  statuses: readonly number[];
  showsVoided: boolean;
}

export interface LedgerQuery {
  category: number;
  /** [-1] leaves out the voided; an empty list leaves out nothing. */
  inVoided: readonly number[];
  startDate?: string;
  endDate?: string;
}

export const statusesOffered = ({ showsVoided }: LedgerChoice) =>
  statusChoices.filter(({ id }) => showsVoided || id !== ContractStatus.VOIDED);

export function toggleStatus(choice: LedgerChoice, tapped: number): LedgerChoice {
  const isChosen = choice.statuses.includes(tapped);
  if (tapped === ALL) return { ...choice, statuses: isChosen ? [] : statusesOffered(choice).map(({ id }) => id) };
  return {
    ...choice,
    statuses: isChosen ? without(choice.statuses, tapped) : [...without(choice.statuses, ALL), tapped],
  };
}

export const showVoided = (choice: LedgerChoice, showsVoided: boolean): LedgerChoice => ({
  ...choice,
  showsVoided,
  statuses: showsVoided ? choice.statuses : without(choice.statuses, ContractStatus.VOIDED),
});

export const queryOf = ({ category, statuses }: LedgerChoice): LedgerQuery => ({
  category,
  inVoided: without(statuses, ALL),
});

export function openingWith(category = ALL, status: readonly number[] = [ALL]) {
  // From a link they come as texts.
  const statuses = [status].flat().map(Number);
  const choice: LedgerChoice = {
    category: Number(category),
    statuses,
    showsVoided: statuses.includes(ContractStatus.VOIDED),
  };
  const query = queryOf(choice);
  return { choice, query: query.inVoided.length ? query : { ...query, inVoided: [ALL] } };
}

export const resetChoice: LedgerChoice = { category: ALL, statuses: [ALL], showsVoided: true };

export const isNarrowed = ({ category, inVoided, startDate }: LedgerQuery) =>
  category !== ALL || without(inVoided, ALL).length > 0 || Boolean(startDate);

const without = (ids: readonly number[], id: number) => ids.filter((one) => one !== id);
