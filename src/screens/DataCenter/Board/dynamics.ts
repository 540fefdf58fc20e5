/*
 * Maps the type of a business record to the list screen where such records are shown, and opens
 * that screen for one project. A row whose type has no entry gets a toast instead of a navigation.
 */
import { push } from '~/navigation/navigate';
import type { DynamicRow } from '~/services/DataCenter/companyBoard';
import { Toast } from '~/utils/feedback';

/** The list behind each kind of business record, of that project. */
const lists: Record<string, (projectId: string) => void> = {
  PROCUREMENT: (projectId) => push('MaterialApplyRecord', { page: 1, projectId }),
  CONTRACT_PARTY_A: (projectId) => push('ContractList', { type: 1, projectId }),
  CONTRACT_OUTLAY: (projectId) => push('ContractManage', { type: 2, projectId }),
  piecemealPurchase: (projectId) => push('PiecemealShowList', { projectId }),
  PROJECT_SETTLEMENT: (projectId) => push('SettlementManage', { projectId }),
  Receipt: (projectId) => push('RecevieMaterialRecord', { projectId }),
  payment: (projectId) => push('BalanceRecord', { projectId }),
  income: (projectId) => push('BalanceRecord', { projectId }),
};

export function openDynamic({ businessType }: DynamicRow, projectId: string) {
  // The own-key check keeps a businessType such as "toString" from finding an inherited function.
  // An empty or missing type falls through to the toast.
  if (businessType && Object.hasOwn(lists, businessType)) lists[businessType](projectId);
  else Toast.show('去web查看落地页');
}
