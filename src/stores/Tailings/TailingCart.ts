import { action, computed, observable, observableRef } from 'mobx';
import type { TailingItem, TailingProject, TransferLine } from '~/services/Tailings/tailing';
import { exceeds, sumOf } from '~/utils/amounts';

const NOBODY: Partial<TailingProject> = {};

/** What one project is about to hand over, and to whom. Whoever asks for a single tailing observes that one alone. */
export class TailingCart {
  private readonly lines = observable.map<string, TailingItem>([], { deep: false });
  @observableRef accessor buyerProjectInfo = NOBODY;

  /** In the order in which they were picked. It stays the same while quantities are typed. */
  @computed get ids(): readonly string[] {
    return [...this.lines.keys()];
  }

  @computed get selectedList(): readonly TailingItem[] {
    return [...this.lines.values()];
  }

  getItem(id: string) {
    return this.lines.get(id);
  }

  checkSelected({ id }: TailingItem) {
    return this.lines.has(id);
  }

  /** Puts the tailing in, or takes it out. */
  @action setSelectedList(item: TailingItem) {
    if (!this.lines.delete(item.id)) this.lines.set(item.id, item);
  }

  @action editMaterialItem(id: string, fields: Partial<TailingItem>) {
    const line = this.lines.get(id);
    if (line) this.lines.set(id, { ...line, ...fields, id: line.id });
  }

  @action removeItem(id: string) {
    this.lines.delete(id);
  }

  /**
   * What is to leave starts as the whole stock, where the person hasn't said otherwise. Some of that may have left
   * since it was filled in.
   */
  @action fillQuantities() {
    for (const { id, number, changeNumber } of this.selectedList)
      if (!changeNumber || exceeds(changeNumber, number))
        this.editMaterialItem(id, { changeNumber: String(number ?? '') });
  }

  /** Begins anew with the lines of an order; two of one tailing become one. How much is in stock, no order tells. */
  @action takeOver(order: readonly TransferLine[], buyer: Partial<TailingProject>) {
    this.clearSelected();
    for (const { tailingsId: id, ...line } of order) {
      const changeNumber = String(sumOf([this.lines.get(id)?.changeNumber, line.number]));
      this.lines.set(id, { ...line, id, number: undefined, changeNumber });
    }
    this.setBuyerProjectInfo(buyer);
  }

  @action clearSelected() {
    this.lines.clear();
  }

  @action setBuyerProjectInfo(project: Partial<TailingProject>) {
    this.buyerProjectInfo = project;
  }

  clearBuyerProjectInfo() {
    this.setBuyerProjectInfo(NOBODY);
  }
}
