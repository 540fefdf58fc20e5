import { action, observable, runInAction } from 'mobx';
import type { FormObject } from '~/components/form/FormObject';
import type { FormValues } from '~/components/form/types';
import type { ContractTerms } from '~/services/contract';
import type { SupplierRecord } from '~/services/supplier';
import type { ContractStore } from '~/stores/ContractStore';
import { unlessExpected } from '~/utils/ApiClient';
import { taxesOf } from './record';

/** What one contract form knows besides its values, and what its fields do to each other. */
export class ContractDraft {
  @observable accessor category: number | undefined;
  @observable accessor nature: number | undefined;
  @observable accessor materialType: number | undefined;
  /** Not once a contract with the supplier has settled it. */
  @observable accessor canChangeType: boolean;

  form?: FormObject;
  /** The newest lookup of each topic, until it has ended. */
  private readonly lookups = new Map<string, Promise<unknown>>();
  private supplierId: string | null | undefined;

  constructor(
    private readonly store: ContractStore,
    readonly projectId: string | undefined,
    private readonly contract: ContractTerms,
    readonly update: boolean,
  ) {
    this.category = contract.category ?? undefined;
    this.nature = contract.nature ?? undefined;
    this.materialType = contract.materialType ?? undefined;
    this.canChangeType = !contract.materialType;
    this.supplierId = contract.partyBId;
  }

  /** A change of a contract leaves the lines that were agreed as they are. */
  isFixed(list: 'budgetMaterialList' | 'budgetLeaseList' | 'budgetWorkContentList') {
    return this.update && Boolean(this.contract[list]?.length);
  }

  @action changeCategory(category: number) {
    if (category === this.category) return;
    this.category = category;
    this.nature = undefined;
    this.set({ nature: '' });
    const subject = this.store.fetchByNameSubject({ projectId: this.projectId, type: category });
    this.follow(
      'subject',
      subject,
      (found) => found?.id && this.set({ costCategoryInfo: [{ subjectId: found.id }], costCategory: 1 }),
    );
    this.renumber();
  }

  @action changeNature(nature: number) {
    this.nature = nature;
  }

  renumber() {
    this.lookups.delete('number');
    if (!this.category || !this.form?.getFieldValue('isAutoNumber')) return;
    const number = this.store.fetchAutoNumber({ category: this.category });
    this.follow('number', number, (contractNumber) => contractNumber && this.set({ contractNumber }));
  }

  /** A number that was typed isn't replaced. */
  keepNumber() {
    this.lookups.delete('number');
    this.set({ isAutoNumber: false });
  }

  reckonTaxes() {
    this.set(taxesOf(this.values()));
  }

  changeCostCategory(costCategory: number) {
    const [first] = this.form?.getFieldValue('costCategoryInfo') ?? [];
    if (costCategory === 1 && first) this.set({ costCategoryInfo: [{ ...first, amount: undefined }] });
  }

  changeSupplier(supplier: SupplierRecord | null | undefined) {
    if (!supplier) return;
    const { projectId } = this;
    const { supplierId } = supplier;
    // The new supplier isn't paid into the former one's account.
    if (this.supplierId) this.set({ socialCreditCode: undefined, openBank: undefined, bankCardNo: undefined });
    this.supplierId = supplierId;
    if (this.isFixed('budgetMaterialList')) return;

    const earlier = this.store.fetchMaterialType({
      projectId,
      partyBId: supplierId,
      inVoided: [-1],
      auditStatusList: [1, 3],
    });

    this.follow('supplier', earlier, (contracts) => {
      const type = contracts?.[0]?.materialType ?? undefined;
      if (type !== this.materialType) this.set({ budgetMaterialList: [] });
      this.materialType = type;
      this.canChangeType = !type;
      if (type !== 1) return;
      this.follow('supplier', this.store.fetchMaterialList({ projectId, supplierId }), (found) => {
        const lines = found?.list?.map((line) => ({
          ...line,
          materialName: line.name,
          specification: line.specificationType,
        }));
        this.set({ budgetMaterialList: lines ?? [] });
      });
    });
  }

  @action changeMaterialType(type: number | undefined) {
    this.materialType = type;
  }

  /** Until then the form may still hold the former category's number or the former supplier's materials. */
  async settled() {
    while (this.lookups.size) {
      const running = Promise.all(this.lookups.values());
      this.store.root.loading.setFullLoading(running);
      await running;
    }
  }

  values(): FormValues {
    return this.form?.getFieldsValue() ?? {};
  }

  private set(values: FormValues) {
    this.form?.setFieldsValue(values);
  }

  /** Takes an answer unless the same thing has been asked anew. A failure has been told, and changes nothing. */
  private follow<Answer>(topic: string, request: Promise<Answer>, take: (answer: Answer) => unknown) {
    const isNewest = () => this.lookups.get(topic) === lookup;
    const lookup: Promise<unknown> = request
      .then((answer) => isNewest() && runInAction(() => take(answer)), unlessExpected)
      .finally(() => isNewest() && this.lookups.delete(topic));
    this.lookups.set(topic, lookup);
  }
}
