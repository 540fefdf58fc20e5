import { changeInvoiceFormItemInfo } from '~/screens/Expense/Invoice/shared/invoiceItems';
import { InvoiceStatus, type SavedInvoice } from '~/services/Expense/invoice';
import { collection } from '../collection';
import { contracts, signedContracts } from './contracts';
import { daysAgo, timeAgo } from './dates';
import { file } from './files';
import { me, people } from './people';
import { projects } from './projects';
import { accountOf, suppliers } from './suppliers';

export interface SampleInvoice extends SavedInvoice {
  projectId?: string;
  billingAmount: number;
  taxAmount: number;
  billingAmountTax: number;
  status: number;
  gmtCreate: string;
}

/** Those whom the company invoices. */
export const clients = [{ id: 'client1', name: '杭州滨江置业发展有限公司' }];

/** Suppliers and clients; one that is first named on an invoice is added. */
export const counterparties = collection(
  [...suppliers.map(({ supplierId, supplierName }) => ({ id: supplierId, name: supplierName })), ...clients],
  { name: '交易方', prefix: 'party' },
);

type Goods = [name: string, specification: string, unitName: string, quantity: number, price: number, rate: number];

/** What each of the counterparties sells, or buys. */
const goods: Goods[] = [
  ['*黑色金属冶炼压延品*热轧带肋钢筋', 'HRB400E Φ20', '吨', 5, 3400, 13],
  ['*非金属矿物制品*商品混凝土', 'C30', 'm³', 40, 450, 3],
  ['*非金属矿物制品*普通硅酸盐水泥', 'P.O 42.5', '吨', 2, 420, 1],
  ['*电线电缆*电力电缆', 'YJV 4×25', '米', 50, 86, 13],
  ['*经营租赁*挖掘机租赁费', '', '台班', 4, 1800, 13],
  ['*经营租赁*塔吊租赁费', 'QTZ80', '月', 1, 26000, 13],
  ['*建筑服务*工程进度款', '', '项', 1, 1180000, 9],
];

/** What is printed on an invoice with the counterparty at that place, for so many lots of its goods. */
export function printedFor(place: number, lots: number) {
  const [name, specification, unitName, quantity, unitPrice, taxRate] = goods[place];
  const line = { name, specification, unitName, quantity: quantity * lots, unitPrice, taxRate };
  const item = changeInvoiceFormItemInfo({ ...line, billingAmount: 0, taxAmount: 0, totalAmount: 0 });
  return {
    code: '033002400111',
    billingAmount: item.billingAmount,
    taxAmount: Number(item.taxAmount),
    billingAmountTax: Number(item.totalAmount),
    invoiceDetailsList: [item],
  };
}

const parties = [...counterparties.rows];

export const partyAt = (place: number) => ({
  counterPartyName: parties[place].name,
  counterRegisterNum: `91330110MA2H${4100 + place * 137}7K`,
  counterPartyBank: accountOf(parties[place].id).openBank,
  counterPartyBankAccount: accountOf(parties[place].id).bankCardNo,
});

export const auditStatusOf = (status: number) => ({ 3: 1, 4: 2, 5: 3, 6: 3 })[status] ?? 0;

/** What an invoice tells of the contract that it is linked to, or of none. */
export function linkTo(contractId?: string | null) {
  const contract = contracts.get(contractId);
  return { contractId: contract?.id, contractName: contract?.contractName, contractNumber: contract?.contractNumber };
}

function invoice(index: number, place: number, fields: Partial<SampleInvoice> = {}): SampleInvoice {
  const { projectId, status = InvoiceStatus.APPROVED, isOwner = index % 3 !== 2 } = fields;
  const age = 2 + Math.floor(index / 2) * 3;
  const printed = printedFor(place, 1 + (index % 5));
  const photo = file(`发票${index + 1}.jpg`);
  const isHandled = index % 5 !== 1;
  const { userName, avatar } = isOwner ? me : people[3];
  return {
    id: `iv${index + 1}`,
    version: 'V2',
    projectName: projects.find(({ id }) => id === projectId)?.name,
    nature: place < suppliers.length ? 1 : 2,
    type: place === 2 ? 2 : 1,
    isElectronic: index % 2,
    isDebits: place === 2 ? 0 : 1,
    isPayment: 0,
    counterParty: parties[place].id,
    ...partyAt(place),
    ...printed,
    number: `24332000000${184501 + index * 37}`,
    invoiceDate: daysAgo(age + 1),
    enterDate: daysAgo(age),
    gmtCreate: timeAgo(age),
    bindContract: isHandled ? 1 : 0,
    ...linkTo(isHandled && projectId ? signedContracts(projectId, parties[place].id)[0]?.id : undefined),
    costCategory: 1,
    costCategoryInfo: [{ subjectId: 'cs-1-2-1', subjectName: '钢材', amount: printed.billingAmountTax }],
    invoiceFile: photo,
    accessoryList: [
      { contractAccessoryName: photo.name, contractAccessoryUrl: photo.url, contractAccessoryRealUrl: photo.url },
    ],
    status,
    auditStatus: auditStatusOf(status),
    isOwner,
    creatorName: userName,
    avatar,
    ...fields,
  };
}

const salesList = ['销货清单.jpg', '销货清单.pdf'].map(file).map(({ name, url }) => ({
  contractAccessoryName: name,
  contractAccessoryUrl: url,
  contractAccessoryRealUrl: url,
}));

const ofMine = (index: number, place: number, days: number, fields: Partial<SampleInvoice>) =>
  invoice(index, place, {
    projectId: 'p1',
    isOwner: true,
    invoiceDate: daysAgo(days + 1),
    enterDate: daysAgo(days),
    gmtCreate: timeAgo(days),
    ...fields,
  });

/** iv1 to iv52 are approved ones received, of two projects and of the company itself; the rest show the other cases. */
export const invoices = collection<SampleInvoice>(
  [
    ofMine(52, 0, 0, { status: InvoiceStatus.DRAFT, files: [file('销货清单.jpg')], remarks: '地下室底板钢筋第三批' }),
    ofMine(53, 1, 0, { status: InvoiceStatus.RUNNING }),
    ofMine(54, 2, 1, { status: InvoiceStatus.REJECTED }),
    ofMine(55, 3, 1, { status: InvoiceStatus.VOIDED, invalidReason: '购方税号有误，已请对方重开' }),
    ofMine(56, 6, 1, {}),
    ofMine(57, 6, 2, { status: InvoiceStatus.REFUNDED }),
    ofMine(58, 0, 2, { status: InvoiceStatus.REJECTED, version: 'V1', salesList }),
    ...Array.from({ length: 52 }, (_, index) =>
      // The rounds shift, so that each supplier has invoices in each project.
      invoice(index, (index + Math.floor(index / 12)) % suppliers.length, {
        projectId: [undefined, 'p1', 'p1', 'p2'][index % 4],
      }),
    ),
  ],
  { name: '发票', prefix: 'iv' },
);
