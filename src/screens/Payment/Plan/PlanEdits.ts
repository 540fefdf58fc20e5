import { action, computed, observable } from 'mobx';
import type { PaymentPlanItem, PlanItemChange } from '~/services/Payment/paymentPlan';
import { decimal, sumOf } from '~/utils/amounts';

interface Edit {
  /** As typed; 0 for an amount that was cleared with its button. */
  typed: string | 0;
  /** What the line had then. */
  stored: number;
}

const changeOf = ({ typed, stored }: Edit) => decimal(typed).minus(stored).toNumber();

/** The amounts typed into a plan and not yet saved. A row reads only its own, so typing redraws that row and the total. */
export class PlanEdits {
  private readonly edits = observable.map<string, Edit>({}, { deep: false });
  @observable private accessor savedTotal = 0;

  @computed get total() {
    return sumOf([this.savedTotal, ...[...this.edits.values()].map(changeOf)]);
  }

  get isEmpty() {
    return !this.edits.size;
  }

  /** What the line's input holds. */
  textOf({ id, planAmount }: PaymentPlanItem) {
    return String((this.edits.get(id)?.typed ?? planAmount) || '');
  }

  @action type({ id, planAmount }: PaymentPlanItem, typed: Edit['typed']) {
    this.edits.set(id, { typed, stored: decimal(planAmount).toNumber() });
  }

  asNumbers(): PlanItemChange[] {
    return [...this.edits].map(([id, edit]) => ({ id, planAmount: Number(edit.typed), changeAmount: changeOf(edit) }));
  }

  asTyped(): PlanItemChange[] {
    return [...this.edits].map(([id, { typed }]) => ({ id, planAmount: typed === 0 ? 0 : decimal(typed).toFixed() }));
  }

  @action takeTotal(total: unknown) {
    this.savedTotal = decimal(total).toNumber();
  }

  /** These lines were saved, here or on another screen: what was typed for them would undo that. */
  @action takeSaved(changes: readonly PlanItemChange[]) {
    for (const { id, planAmount } of changes) {
      const edit = this.edits.get(id);
      if (!edit) continue;
      this.savedTotal = sumOf([this.savedTotal, planAmount, -edit.stored]);
      this.edits.delete(id);
    }
  }

  /** The same for lines that come back with an amount that somebody else has set. */
  @action takeLines(lines: readonly PaymentPlanItem[]) {
    for (const { id, planAmount } of lines) {
      const edit = this.edits.get(id);
      if (edit && !decimal(planAmount).eq(edit.stored)) this.edits.delete(id);
    }
  }
}
