import { action, observableRef } from 'mobx';
import type { MaterialCommonSelectParams, PurchasePlanChoice } from '~/screens/Material/shared/pickerParams';
import { pickMembers } from '~/screens/Material/shared/rows';
import type { MaterialRow, PlanToPickFrom } from '~/services/Material/material';
import { asTableRow, ticked } from '~/stores/Material/materialSelection';
import { isEmpty } from '~/utils/objects';

type Rows = readonly MaterialRow[];
type Test = (entry: MaterialRow) => boolean;

interface Settings
  extends Pick<MaterialCommonSelectParams, 'value' | 'multiple' | 'onSameMaterial' | 'selectedOrderId'> {
  /** The members that the person fills in, in the table. */
  typedKeys?: ReadonlySet<string>;
}

const isSame = (one: MaterialRow, other: MaterialRow) => one.supplierMaterial === other.supplierMaterial;
const planOf = (entry: MaterialRow) => entry.purchasePlanId || entry.orderId;
const always = () => true;

/** What is ticked in the picker of a business, each material once, and the plan that it is bound to. */
export class CommonSelection {
  @observableRef accessor list: Rows;
  @observableRef accessor selectedOrder: PurchasePlanChoice | undefined;
  /** Each material as it was ticked last: what was typed outlives a tick that was taken back by mistake. */
  private readonly earlier = new Map<MaterialRow['supplierMaterial'], MaterialRow>();

  constructor(private readonly settings: Settings) {
    this.list = [];
    this.hold(settings.value ?? []);
    this.selectedOrder = settings.selectedOrderId ? { orderId: settings.selectedOrderId } : undefined;
  }

  isCheckedItem(row: MaterialRow, belongs: Test = always) {
    return this.list.some((entry) => isSame(entry, row) && belongs(entry));
  }

  isCheckedList(rows: Rows, belongs?: Test) {
    const count = rows.filter((row) => this.isCheckedItem(row, belongs)).length;
    return { checked: count > 0 && count === rows.length, indeterminate: count > 0 && count < rows.length };
  }

  /** `keep` says which other entries stay. */
  @action onSelect(row: MaterialRow, tick: boolean, keep?: Test) {
    const { multiple = true } = this.settings;
    const others = multiple ? this.list.filter((entry) => !isSame(entry, row) && (keep ?? always)(entry)) : [];
    this.hold(tick ? [...others, this.merged(row)] : others);
  }

  @action onSelectList(rows: Rows, tick: boolean, keep?: Test) {
    const others = this.list.filter((entry) => !rows.some((row) => isSame(entry, row)) && (keep ?? always)(entry));
    const next = tick && !keep ? [...this.list] : others;
    for (const row of tick ? rows : []) {
      if (!next.some((entry) => isSame(entry, row))) next.push(this.merged(row, true));
    }
    this.hold(next);
  }

  private hold(entries: Rows) {
    for (const entry of entries) this.earlier.set(entry.supplierMaterial, entry);
    this.list = entries;
  }

  @action onOrderSelect(plan: PurchasePlanChoice, isBound: boolean) {
    this.selectedOrder = isBound ? plan : undefined;
  }

  /** An entry without a plan counts as one of the plan that is selected. */
  belongsTo(plan: PlanToPickFrom): Test {
    return (entry) => (planOf(entry) || this.selectedOrder?.orderId) === plan.orderId;
  }

  /** Whether taking from this plan gives up another one, or rows of another. */
  isOtherPlan(plan: PlanToPickFrom) {
    const plans = [this.selectedOrder?.orderId, ...this.list.map(planOf)];
    return plans.some((id) => id && id !== plan.orderId);
  }

  /** Ticks or unticks one material of a plan, or several. The entries of other plans go. */
  @action takeFromPlan(plan: PlanToPickFrom, taken: MaterialRow | Rows, tick: boolean) {
    const keep: Test = (entry) => !planOf(entry) || planOf(entry) === plan.orderId;
    const toRow = (row: MaterialRow) => ({ name: row.materialName, purchasePlanId: row.orderId, ...row });
    if (Array.isArray(taken)) this.onSelectList(taken.map(toRow), tick, keep);
    else this.onSelect(toRow(taken as MaterialRow), tick, keep);
    const isUsed = tick || (plan.materials ?? []).some((row) => this.isCheckedItem(row, this.belongsTo(plan)));
    this.onOrderSelect(plan, isUsed);
  }

  /** A line of another plan brings what that one says; what it leaves open stays as it was typed. */
  private merged(line: MaterialRow, keepsTyped = this.isOfPlan(line)) {
    const row = asTableRow(line);
    const earlier = this.earlier.get(row.supplierMaterial);
    if (!earlier) return row;
    const { onSameMaterial, typedKeys } = this.settings;
    const isTyped = (key: string) => Boolean(typedKeys?.has(key));
    // A quantity or price of 0 is none.
    const isFilled = (one: MaterialRow, key: string) => !isEmpty(one[key]) && Number(one[key]) !== 0;
    const said = pickMembers(row, (key) => !isTyped(key) || isFilled(row, key));
    return (
      onSameMaterial?.(row, earlier) ?? {
        ...ticked(said, earlier),
        ...pickMembers(earlier, (key) => keepsTyped && isTyped(key) && isFilled(earlier, key)),
        purchasePlanId: row.purchasePlanId,
        orderId: row.orderId,
      }
    );
  }

  /** Whether the material is ticked again where it was before. The budget belongs to no plan. */
  private isOfPlan(row: MaterialRow) {
    const earlier = this.earlier.get(row.supplierMaterial);
    return !planOf(row) || (earlier && (planOf(earlier) || this.settings.selectedOrderId)) === planOf(row);
  }
}
