import { action, observable, observableRef, runInAction } from 'mobx';
import type { FormObject } from '~/components/form/FormObject';
import type { FormValues } from '~/components/form/types';
import type { LoadingFlag } from '~/framework/loading';
import type { ContactPersonLine, ContractMaterialLine, ContractTerms } from '~/services/Contract/contract';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import type { ContractStore } from '~/stores/Contract/ContractStore';
import { unlessExpected } from '~/utils/ApiClient';
import { confirm, Toast } from '~/utils/feedback';
import { toFailure } from '~/utils/mistakes';
import { chooseAgain, DETAILED } from './fields/lines';
import { taxesOf } from './record';

const TYPING_PAUSE = 600;

const identityOf = ({ id, supplierMaterial, materialName }: ContractMaterialLine) =>
  id ?? supplierMaterial ?? materialName;

/** What one contract form knows besides its values, and what its fields do to each other. */
export class ContractDraft {
  @observable accessor category: number | undefined;
  @observable accessor nature: number | undefined;
  @observable accessor materialType: number | undefined;
  /** Not once a contract with the supplier has settled it. */
  @observable accessor canChangeType: boolean;

  @observableRef accessor materialsLoading: LoadingFlag;

  /** Follows the amount once typing pauses: it may choose who approves. */
  @observable accessor amountForApproval: string;
  private amountPause?: ReturnType<typeof setTimeout>;

  form?: FormObject;
  /** The newest lookup of each topic, until it has ended. */
  private readonly lookups = new Map<string, Promise<unknown>>();
  private supplierId: string | null | undefined;
  /** What the supplier has brought goes with him; the rest was chosen by hand. */
  private broughtMaterials: ReadonlySet<unknown> = new Set();
  private broughtContacts: ReadonlySet<unknown>;
  /** Those that the contract was opened with, perhaps with quantities and prices. */
  private readonly agreedMaterials: ReadonlySet<unknown>;
  /** What the category proposed. */
  private proposedSubject: string | null | undefined;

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
    this.amountForApproval = String(contract.amountTaxIncluded || '');
    this.supplierId = contract.partyBId;
    this.agreedMaterials = new Set(contract.budgetMaterialList?.map(identityOf));
    this.broughtContacts = new Set(contract.partyBContactPersonList?.flatMap(({ name }) => name || []));
    this.proposedSubject = contract.costCategoryInfo?.[0]?.subjectId;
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
    this.follow('subject', subject, (found) => {
      const [first, ...more] = this.values().costCategoryInfo ?? [];
      const isByHand = more.length > 0 || (first?.subjectId && first.subjectId !== this.proposedSubject);
      if (!found?.id || isByHand) return;
      this.proposedSubject = found.id;
      this.set({ costCategoryInfo: [{ subjectId: found.id }], costCategory: 1 });
    });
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

  changeAmount() {
    this.reckonTaxes();
    clearTimeout(this.amountPause);
    this.amountPause = setTimeout(() => this.takeAmount(), TYPING_PAUSE);
  }

  @action private takeAmount() {
    clearTimeout(this.amountPause);
    this.amountForApproval = this.form?.getFieldValue('amountTaxIncluded') ?? this.amountForApproval;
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
    const { supplierId } = supplier;
    if (supplierId === this.supplierId) return;
    const hasFormer = Boolean(this.supplierId);
    this.leaveSupplier();
    this.supplierId = supplierId;
    this.takeAccount(supplier);
    if (this.isFixed('budgetMaterialList')) return;
    if (hasFormer && this.agreed().length) this.askForAgreed().then(() => this.lookUpMaterials());
    else this.lookUpMaterials();
  }

  private agreed() {
    return this.materials().filter((line) => this.agreedMaterials.has(identityOf(line)));
  }

  private askForAgreed() {
    return confirm('合同中还有原供应商的材料，是否清空？', '供应商已更换', {
      cancel: '保留',
      confirm: '清空',
      isDanger: true,
    }).then(
      () => this.keepMaterials(this.materials().filter((line) => !this.agreedMaterials.has(identityOf(line)))),
      () => {},
    );
  }

  @action private keepMaterials(lines: readonly ContractMaterialLine[]) {
    if (lines.length < this.materials().length) this.set({ budgetMaterialList: lines });
    if (!lines.length) this.materialType = undefined;
  }

  /** The supplier's earlier contracts settle how materials are listed, and bring those that were agreed. */
  @action lookUpMaterials() {
    const { projectId } = this;
    const supplierId = this.supplierId ?? '';
    const earlier = { projectId, partyBId: supplierId, inVoided: [-1], auditStatusList: [1, 3] };
    const find = async () => {
      const [first] = (await this.store.fetchMaterialType(earlier)) ?? [];
      const type = first?.materialType ?? undefined;
      const found = type === 1 ? await this.store.fetchMaterialList({ projectId, supplierId }) : undefined;
      return { type, lines: found?.list ?? [] };
    };
    this.materialsLoading = 1;
    this.follow(
      'supplier',
      find(),
      ({ type, lines }) => {
        this.materialsLoading = 0;
        this.settleType(type);
        const kept = this.materials();
        // Agreed materials of the other type stay alone until the person changes the type.
        if (kept.length && type !== (this.materialType ?? DETAILED)) return;
        const known = new Set(kept.map(identityOf));
        const added = lines
          .map((line) => ({ ...line, materialName: line.name, specification: line.specificationType }))
          .filter((line) => !known.has(identityOf(line)));
        this.broughtMaterials = new Set(added.map(identityOf));
        if (added.length) this.set({ budgetMaterialList: [...kept, ...added] });
      },
      (failure) => {
        this.materialsLoading = failure;
      },
    );
  }

  private settleType(type: number | undefined) {
    this.canChangeType = !type;
    if (!this.materials().length) this.materialType = type;
    else if (type && type !== (this.materialType ?? DETAILED)) {
      Toast.show(chooseAgain(type));
      if (this.agreed().length) {
        this.canChangeType = true;
        return;
      }
      this.materialType = type;
      this.set({ budgetMaterialList: [] });
    }
  }

  /** The former supplier's account, contact and materials go with him at once. */
  @action private leaveSupplier() {
    // The new supplier isn't paid into the former one's account.
    if (this.supplierId) this.set({ socialCreditCode: undefined, openBank: undefined, bankCardNo: undefined });
    const isBrought = ({ name }: ContactPersonLine) => this.broughtContacts.has(name);
    const [former] = this.contacts().filter(isBrought);
    const others = this.contacts().filter((contact) => !isBrought(contact));
    if (former) this.set({ partyBContactPersonList: [{ ...former, name: '', phone: '' }, ...others] });
    this.broughtContacts = new Set();
    if (this.isFixed('budgetMaterialList')) return;

    this.keepMaterials(this.materials().filter((line) => !this.broughtMaterials.has(identityOf(line))));
    this.canChangeType = true;
    this.broughtMaterials = new Set();
  }

  /** Fills in what is empty. */
  private takeAccount({ openBank, bankCardNo, contactsInfo, ...supplier }: SupplierRecord) {
    const now = this.values();
    if (!now.openBank && !now.bankCardNo) this.set({ openBank, bankCardNo });
    const { contactUser: name, contactPhone: phone } = contactsInfo?.[0] ?? supplier;
    const [first, ...others] = this.contacts();
    if (!name || first?.name || first?.phone) return;
    this.broughtContacts = new Set([name]);
    this.set({ partyBContactPersonList: [{ ...first, name, phone }, ...others] });
  }

  private contacts(): readonly ContactPersonLine[] {
    return this.values().partyBContactPersonList ?? [];
  }

  /** Also while their table isn't drawn. */
  private materials(): readonly ContractMaterialLine[] {
    return this.form?.getFieldValue('budgetMaterialList') ?? [];
  }

  @action changeMaterialType(type: number | undefined) {
    this.materialType = type;
  }

  /** Until then the form may still hold the former category's number or the former supplier's materials. */
  async settled() {
    this.takeAmount();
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
  private follow<Answer>(
    topic: string,
    request: Promise<Answer>,
    take: (answer: Answer) => unknown,
    onFailure?: (failure: LoadingFlag) => void,
  ) {
    const isNewest = () => this.lookups.get(topic) === lookup;
    const lookup: Promise<unknown> = request
      .then((answer) => isNewest() && runInAction(() => take(answer)))
      .catch((error) => {
        if (isNewest()) runInAction(() => onFailure?.(toFailure(error)));
        unlessExpected(error);
      })
      .finally(() => isNewest() && this.lookups.delete(topic));
    this.lookups.set(topic, lookup);
  }
}
