import { type ContractDetailRecord, ContractStatus, contractCategories } from '~/services/Contract/contract';
import type { ContractStore } from '~/stores/Contract/ContractStore';
import { sumOf } from '~/utils/amounts';
import { confirm, refuse } from '~/utils/feedback';
import { ContractApply, ContractSettle, ContractUpdate } from '~/utils/permissions';

export type Closing = '送审' | '结算';

/** How the viewer may move a contract on, and whether they may change it. */
export function actionsOf({ status, effectiveStatus }: ContractDetailRecord, may: (code: string) => boolean) {
  const isSigned = (effectiveStatus ?? 1) === 1;
  const isRunning = isSigned && status === ContractStatus.RUNNING;
  const canSettle = (isRunning || (isSigned && status === ContractStatus.SUBMITTED)) && may(ContractSettle);
  const closing: Closing | undefined = isRunning && may(ContractApply) ? '送审' : canSettle ? '结算' : undefined;
  return { closing, canEdit: isRunning && may(ContractUpdate) };
}

const warn = (text: string) => confirm(text, '提示', { confirm: '继续' });

/** The checks answer "true", "false" or what has gone wrong. */
function verdictOf(answer: unknown) {
  const text = String(answer ?? '暂时无法结算，请稍后再试');
  return text === 'true' || (text !== 'false' && refuse(text));
}

/**
 * Ends when a contract may be settled; fails once the person has been told why not, or has declined to go on. `here` waits
 * for an answer as `useHere` does.
 */
export async function checkSettling(
  store: ContractStore,
  id: string,
  contract: ContractDetailRecord,
  here: <Answer>(answer: Promise<Answer>) => Promise<Answer>,
) {
  if (contract.category !== contractCategories.CONTRACT_MATERIAL) return;
  if (!verdictOf(await here(store.settleRemindContract({ id })))) refuse('该合同存在未对账送货单，无法进行结算');

  const lines = contract.budgetMaterialList;
  if (sumOf(lines, 'receivedCount') < sumOf(lines, (line) => line?.contractCount ?? line?.quantity)) {
    await warn('该合同收货量未达到合同量，结算后无法再收货，请确认是否继续？');
  }
  if (!verdictOf(await here(store.contractIsPaymentCompleted({ contractId: id })))) {
    await warn('该合同存在末付款，结算后无法再支付，请确认是否继续?');
  }
}
