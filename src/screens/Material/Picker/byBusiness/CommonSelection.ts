import { action, observableRef } from 'mobx';
import type { MaterialCommonSelectParams, PurchasePlanChoice } from '~/screens/Material/shared/pickerParams';
import { isEmpty, pickMembers } from '~/screens/Material/shared/rows';
import type { MaterialRow, PlanToPickFrom } from '~/services/material';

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

  constructor(private readonly settings: Settings) {
    this.list = settings.value ?? [];
    this.selectedOrder = settings.selectedOrderId ? { orderId: settings.selectedOrderId } : undefined;
  }

  isCheckedItem(row: MaterialRow, belongs: Test = always) {
    return this.list.some((entry) => isSame(entry, row) && belongs(entry));
  }

  isCheckedList(rows: Rows, belongs?: Test) {
    const count = rows.filter((row) => this.isCheckedItem(row, belongs)).length;
    return { checked: count > 0 && count === rows.length, indeterminate: count > 0 && count < rows.length };
  }

  /** `keep` says which other entries stay; with it, an earlier entry of the material is merged into the row. */
  @action onSelect(row: MaterialRow, tick: boolean, keep?: Test) {
    const { multiple = true } = this.settings;
    const others = multiple ? this.list.filter((entry) => !isSame(entry, row) && (keep ?? always)(entry)) : [];
    this.list = tick ? [...others, keep ? this.merged(row) : row] : others;
  }

  @action onSelectList(rows: Rows, tick: boolean, keep?: Test) {
    const others = this.list.filter((entry) => !rows.some((row) => isSame(entry, row)) && (keep ?? always)(entry));
    const next = tick && !keep ? [...this.list] : others;
    for (const row of tick ? rows : []) {
      if (!next.some((entry) => isSame(entry, row))) next.push(this.merged(row, this.settings.typedKeys));
    }
    this.list = next;
  }

  @action onOrderSelect(plan: PurchasePlanChoice, isBound: boolean) {
    this.selectedOrder = isBound ? plan : undefined;
  }

  /** An entry without a plan counts as one of the plan that is selected. */
  belongsTo(plan: PlanToPickFrom): Test {
    return (entry) => (planOf(entry) || this.selectedOrder?.orderId) === plan.orderId;
  }

  isOtherPlan(plan: PlanToPickFrom) {
    return Boolean(this.selectedOrder?.orderId) && this.selectedOrder?.orderId !== plan.orderId;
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

  private merged(row: MaterialRow, keptKeys?: ReadonlySet<string>) {
    const earlier = this.list.find((entry) => isSame(entry, row));
    if (!earlier) return row;
    const kept = pickMembers(earlier, (key) => Boolean(keptKeys?.has(key)) && !isEmpty(earlier[key]));
    return this.settings.onSameMaterial?.(row, earlier) ?? { ...earlier, ...row, ...kept };
  }
}
