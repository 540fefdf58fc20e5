import { action, observable, observableRef, toJS } from 'mobx';
import { toFile } from '~/screens/Expense/Invoice/shared/accessories';
import {
  changeInvoiceFormAmount,
  changeInvoiceFormItemInfo,
  sentAmount,
  withTotal,
} from '~/screens/Expense/Invoice/shared/invoiceItems';
import type {
  CostCategoryLine,
  InvoiceAccessory,
  InvoiceContract,
  InvoiceItem,
  InvoiceRecord,
  RecognisedInvoice,
} from '~/services/Expense/invoice';
import { decimal } from '~/utils/amounts';
import { getFileSuffix, PIC_SUFFIX } from '~/utils/files';
import { balanced } from './split';

/** What is typed or chosen in the cells. `sellerName` is the seller, `counterPartyName` the purchaser. */
const formKeys = [
  'nature',
  'type',
  'isElectronic',
  'isDebits',
  'isPayment',
  'sellerName',
  'counterPartyName',
  'invoiceDate',
  'number',
  'code',
  'billingAmount',
  'taxAmount',
  'billingAmountTax',
  'remarks',
] as const;

export type FormKey = (typeof formKeys)[number];

/** What the next photo starts with as the last one had it. */
export type KeptChoices = Pick<InvoiceRecord, 'isPayment' | 'isElectronic' | 'costCategory'>;

const NOT_CHOSEN = -1;

/** One invoice while it is confirmed or corrected. It belongs to its screen, so no other invoice's answer reaches it. */
export class InvoiceDraft {
  /** Observed deeply: typing redraws only what shows that value. */
  @observable accessor invoiceInfo: InvoiceRecord;
  /** The address of the invoice's photo. */
  readonly currentImage: string;
  /** 1 books all of it to `category`, 2 splits it over `selectCategoryList`. */
  @observable accessor tagsType: number;
  @observableRef accessor category: CostCategoryLine | undefined;
  @observableRef accessor selectCategoryList: readonly CostCategoryLine[];
  @observableRef accessor photoList: readonly string[];
  /** The attachments that are no pictures, which go back as they came. */
  readonly otherFiles: readonly InvoiceAccessory[];

  private constructor(
    readonly stored: InvoiceRecord,
    /** None until it has been saved. */
    readonly id?: string,
    photo?: string,
  ) {
    const { costCategory, costCategoryInfo, salesList, accessoryList } = stored;
    this.invoiceInfo = { ...stored, isPayment: stored.isPayment ?? NOT_CHOSEN };
    this.currentImage = photo ?? toFile(accessoryList?.[0] ?? {}).url;
    this.tagsType = costCategory === 2 ? 2 : 1;
    this.category = costCategory === 1 ? costCategoryInfo?.[0] : undefined;
    this.selectCategoryList = this.category ? [] : (costCategoryInfo ?? []);
    this.photoList = (salesList ?? []).filter(isPicture).map((picture) => toFile(picture).url);
    this.otherFiles = (salesList ?? []).filter((file) => !isPicture(file));
  }

  /** Without a recognition everything is left to be typed. */
  static ofPhoto(photo: string, read: RecognisedInvoice | undefined, companyName?: string, kept?: KeptChoices) {
    const isSpecial = Boolean(read?.type?.includes?.('专用'));
    const recognised = read && {
      ...read,
      nature: read.sellerName && read.sellerName === companyName ? 2 : 1,
      type: isSpecial ? 1 : 2,
      invoiceDate: read.invoiceDate?.replace(/(\d+)年(\d+)月(\d+)日?/, (_, y, m, d) => `${y}-${pad(m)}-${pad(d)}`),
    };
    const choices = { isDebits: isSpecial ? 1 : 0, isElectronic: 0, isPayment: NOT_CHOSEN, costCategory: 1, ...kept };
    return new InvoiceDraft({ ...recognised, ...choices, costCategoryInfo: [], salesList: [] }, undefined, photo);
  }

  /** What no photo tells stays as it was entered while this one couldn't be read. */
  @action keepEntered({ invoiceInfo: entered, tagsType, category, selectCategoryList, photoList }: InvoiceDraft) {
    const { nature, remarks, billingAmountTax } = this.invoiceInfo;
    this.invoiceInfo.remarks = entered.remarks || remarks;
    this.photoList = photoList;
    if (entered.nature !== nature) return;
    this.set({ tagsType, category, selectCategoryList: balanced(selectCategoryList, billingAmountTax) });
  }

  /** A saved invoice knows only its counterparty, which stands for either side. */
  static ofSaved(id: string, invoice: InvoiceRecord) {
    return new InvoiceDraft({ ...invoice, sellerName: invoice.counterPartyName }, id);
  }

  /** Where the counterparty's name is: we buy from the seller, and sell to the purchaser. */
  get partyKey() {
    return this.invoiceInfo.nature === 2 ? 'counterPartyName' : 'sellerName';
  }

  get choices(): KeptChoices {
    const { isPayment, isElectronic } = this.invoiceInfo;
    return { isPayment, isElectronic, costCategory: this.tagsType };
  }

  @action change<Key extends FormKey>(key: Key, value: InvoiceRecord[Key]) {
    this.invoiceInfo[key] = value;
    // The contract was one of another counterparty.
    if (key === this.partyKey && this.invoiceInfo.contractId) this.resetInvoiceContractItem();
    if (key === 'billingAmountTax') this.selectCategoryList = balanced(this.selectCategoryList, value);
  }

  @action set(fields: Partial<Pick<InvoiceDraft, 'tagsType' | 'category' | 'selectCategoryList' | 'photoList'>>) {
    Object.assign(this, fields);
  }

  @action editInvoiceContractItem({ id, contractName, contractNumber }: InvoiceContract) {
    Object.assign(this.invoiceInfo, { contractId: id, contractName, contractNumber });
  }

  @action resetInvoiceContractItem() {
    Object.assign(this.invoiceInfo, { contractId: undefined, contractName: undefined, contractNumber: undefined });
  }

  /** The other nature has other contracts and other categories. */
  @action reSetInvoiceNature() {
    this.resetInvoiceContractItem();
    this.set({ category: undefined, selectCategoryList: [] });
  }

  /** The line's amounts follow its figures. */
  @action editInvoiceInfoItem(index: number, key: keyof InvoiceItem, text: string) {
    const item = this.invoiceInfo.invoiceDetailsList?.[index];
    if (!item) return;
    item[key] = text;
    if ((key === 'quantity' || key === 'unitPrice') && item.quantity && item.unitPrice) {
      Object.assign(item, changeInvoiceFormItemInfo(item));
    } else if (key === 'billingAmount' || key === 'taxRate') {
      const { taxAmount, totalAmount } = changeInvoiceFormAmount(item);
      Object.assign(item, { taxAmount, totalAmount });
    } else if (key === 'taxAmount') {
      item.totalAmount = withTotal(item).totalAmount;
    }
  }

  /** The first thing that keeps it from being saved. */
  get problem() {
    const info = this.invoiceInfo;
    const hasCategory = this.tagsType === 1 ? this.category?.subjectName : this.selectCategoryList.length;
    const checks: [unknown, string][] = [
      [info.nature, '请选择发票性质'],
      [info[this.partyKey], info.nature === 2 ? '请输入购方名称' : '请输入销方名称'],
      [info.type, '请选择发票种类'],
      [info.invoiceDate, '请选择开票日期'],
      [info.number, '请输入发票号码'],
      [!decimal(info.billingAmountTax).eq(0), '请输入价税合计'],
      [info.isPayment !== NOT_CHOSEN, '请选择是否已收款'],
      [this.id || info.contractName, '请选择关联合同'],
      [info.nature !== 1 || hasCategory, '请选择成本分类'],
      [this.tagsType === 1 || !this.selectCategoryList.some(isNegative), '请完善成本分类和发票金额'],
    ];
    return checks.find(([isMet]) => !isMet)?.[1];
  }

  /** What is sent to add it, or to change it. */
  toRecord(reset?: boolean): InvoiceRecord {
    const { billingAmount, taxAmount, billingAmountTax, ...rest } = toJS(this.invoiceInfo);
    const info: InvoiceRecord = {
      ...rest,
      billingAmount: sentAmount(billingAmount),
      taxAmount: sentAmount(taxAmount),
      billingAmountTax: sentAmount(billingAmountTax),
    };
    const single = { subjectId: this.category?.subjectId ?? '', amount: info.billingAmountTax };
    const pictures = this.photoList.map((url) => ({ ...toAccessory(url), contractAccessoryRealUrl: url }));
    return {
      ...Object.fromEntries(formKeys.map((key) => [key, info[key]])),
      invoiceDetailsList: info.invoiceDetailsList ?? [],
      counterPartyName: info[this.partyKey],
      costCategory: this.tagsType,
      costCategoryInfo: this.tagsType === 1 ? [single] : this.selectCategoryList,
      salesList: [...pictures, ...this.otherFiles],
      bindContract: 1,
      auditStatus: reset ? 1 : undefined,
      contractName: info.contractName,
      contractNumber: info.contractNumber,
      contractId: (info.contractName && info.contractId) || '',
      ...(this.id
        ? { id: this.id, reset, accessoryList: info.accessoryList }
        : { addType: 2, accessoryList: [toAccessory(this.currentImage)] }),
    };
  }
}

const pad = (part: string) => part.padStart(2, '0');

/** As the last line of a split is when the total has been lowered below the others. */
const isNegative = ({ amount }: CostCategoryLine) => Number(amount) < 0;

const isPicture = ({ contractAccessoryName }: InvoiceAccessory) =>
  PIC_SUFFIX.includes(getFileSuffix(contractAccessoryName));

const toAccessory = (url: string) => ({
  contractAccessoryName: url.slice(url.lastIndexOf('/') + 1),
  contractAccessoryUrl: url,
});
