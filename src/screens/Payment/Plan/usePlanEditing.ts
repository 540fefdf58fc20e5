import { reaction, runInAction } from 'mobx';
import { useEffect, useState } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import type { PagedListStore } from '~/framework/PagedListStore';
import type { PaymentPlanItem, PlanItemChange } from '~/services/Payment/paymentPlan';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';
import { PlanEdits } from './PlanEdits';

type Lines = PagedListStore<PaymentPlanItem>;

/** One plan's header, and the adjusting of its amounts in a list of its lines. */
export function usePlanEditing(planId: string | undefined, lines: Lines | undefined) {
  const { paymentPlanStore: store } = useStores();
  const [edits] = useState(() => new PlanEdits());
  const [isEditing, setEditing] = useState(false);
  const header = useLoaded(async () => (planId ? store.paymentPlanHeaderInfo({ planId }) : null), planId);

  useEffect(() => edits.takeTotal(header.data?.accumulatePlanAmount), [edits, header.data]);
  useEffect(
    () =>
      reaction(
        () => lines?.list ?? [],
        (list) => edits.takeLines(list),
      ),
    [edits, lines],
  );
  useEffect(
    () =>
      reaction(
        () => store.savedAmounts,
        (saved) =>
          runInAction(() => {
            edits.takeSaved(saved);
            if (lines) showSaved(lines, saved);
          }),
      ),
    [store, edits, lines],
  );

  /** The editing lasts until the service has the amounts: before, the plan can't be sent for approval. */
  const commit = async (typed: () => readonly PlanItemChange[]) => {
    if (!planId) return;
    const known = header.loading === 0 ? header.data : await store.paymentPlanHeaderInfo({ planId });
    // Read last: the person may have typed on while the header loaded.
    await store.fetchPaymentPlanChange({ planId, planSummaryAmount: known?.planSummaryAmount, itemList: typed() });
    setEditing(false);
    Toast.show('修改成功');
    header.reload();
  };

  const hasTyped = () => isEditing && !edits.isEmpty;
  /** For somebody who is about to leave. */
  const askForTyped = () => hasTyped() && confirmLoss('修改的金额尚未保存，确定离开吗？');

  return { edits, header, isEditing, setEditing, commit, hasTyped, askForTyped };
}

/** In place, since a reload would take the person back to the first page. */
function showSaved(lines: Lines, saved: readonly PlanItemChange[]) {
  const amounts = new Map(saved.map(({ id, planAmount }) => [id, Number(planAmount)]));
  const show = (line: PaymentPlanItem) => (amounts.has(line.id) ? { ...line, planAmount: amounts.get(line.id) } : line);
  lines.listPage = Object.fromEntries(Object.entries(lines.listPage).map(([page, rows]) => [page, rows.map(show)]));
}
