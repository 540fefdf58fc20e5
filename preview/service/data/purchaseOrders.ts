import type { MaterialRow } from '~/services/Material/material';
import { decimal, sumOf } from '~/utils/amounts';
import { collection, containing } from '../collection';
import { Refusal } from '../types';
import type { Decision, NewApproval } from '../workflow';
import { factsOf } from './applications';
import { daysAgo, daysSince, now, timeAgo } from './dates';
import { file } from './files';
import { findMaterial } from './materials';
import { me } from './people';
import { projects } from './projects';
import { suppliers } from './suppliers';

interface SampleDocument {
  id: string;
  projectId: string;
  projectName?: string;
  arrivalDate: string;
  infoList: MaterialRow[];
  remarks?: string;
  status: number;
  processId?: string;
  creatorName: string;
  gmtCreate: string;
}

export interface SamplePlan extends SampleDocument {
  subjectName: string;
}

export interface SampleOrder extends SampleDocument {
  name: string;
  /** 1 piecemeal, 2 bulk. */
  type: number;
  supplierId: string;
  supplierName: string;
  contactName: string;
  contactPhone: string;
  invoiceType: number;
  invoiceTaxRate?: string;
  otherFees: { sumSymbol: number; name: string; amount: string }[];
  totalPrice: number;
  materialTotal: number;
  purchasePlanId?: string;
  inquiryId?: string;
  reimburseProcessId?: string;
  applyPaymentId?: string;
}

const made = (id: string, days: number, inDays: number, status: number) => ({
  id,
  projectId: 'p1',
  projectName: projects[0].name,
  arrivalDate: daysAgo(-inDays),
  status,
  creatorName: me.userName,
  gmtCreate: timeAgo(days),
});

const needed = (material: number, consumption: number, more?: MaterialRow): MaterialRow => ({
  ...factsOf(material),
  consumption,
  ...more,
});

export const purchasePlans = collection<SamplePlan>(
  [
    { ...made('plan1', 0, 14, 0), subjectName: '外架搭设', infoList: [needed(4, 400), needed(7, 30)] },
    {
      ...made('plan2', 2, 3, 3),
      subjectName: '二号楼二次结构',
      remarks: '砌块分两批进场，卸在二号楼东侧堆场',
      infoList: [
        needed(3, 3000, { needDate: daysAgo(-3), images: [file('砌块样品.jpg')] }),
        needed(5, 15, { remarks: '袋装' }),
        needed(6, 50),
        needed(7, 20),
      ],
    },
    { ...made('plan3', 3, 8, 1), subjectName: '地下室排水', infoList: [needed(8, 105)] },
    { ...made('plan4', 9, -2, 3), subjectName: '主体五层', infoList: [needed(1, 30), needed(2, 120)] },
    { ...made('plan5', 30, -20, 7), subjectName: '临时设施', infoList: [needed(5, 10), needed(6, 25)] },
    { ...made('plan6', 40, -30, 6), subjectName: '围挡加固', infoList: [needed(4, 150)] },
  ],
  { name: '采购计划单', prefix: 'plan' },
);

function order(
  document: ReturnType<typeof made>,
  type: number,
  supplier: number,
  lines: [material: number, consumption: number, price: number][],
  more: Partial<SampleOrder> = {},
): SampleOrder {
  const { supplierId, supplierName, contacts, phone } = suppliers[supplier];
  const { otherFees = [], purchasePlanId } = more;
  const infoList = lines.map(([material, consumption, price]) =>
    needed(material, consumption, { price, totalPrice: decimal(consumption).times(price).toNumber(), purchasePlanId }),
  );
  const materialTotal = sumOf(infoList, 'totalPrice');
  return {
    ...document,
    name: infoList[0].materialName as string,
    type,
    supplierId,
    supplierName,
    contactName: contacts,
    contactPhone: phone,
    invoiceType: 1,
    invoiceTaxRate: '13',
    infoList,
    otherFees,
    materialTotal,
    totalPrice: sumOf([materialTotal, ...otherFees.map(({ sumSymbol, amount }) => sumSymbol * Number(amount))]),
    ...more,
  };
}

export const purchaseOrders = collection<SampleOrder>(
  [
    order(made('order1', 0, 2, 0), 1, 2, [[7, 50, 22]], { invoiceType: 0, invoiceTaxRate: undefined }),
    order(made('order2', 1, 6, 1), 2, 0, [[1, 30, 3820]], { purchasePlanId: 'plan4' }),
    order(made('order3', 4, -1, 2), 1, 2, [[4, 200, 19.5]]),
    order(made('order4', 8, -3, 3), 1, 2, [[8, 80, 15.9]], { invoiceType: 2, invoiceTaxRate: '3' }),
    order(made('order5', 15, -8, 3), 2, 1, [[2, 2600, 458.5]], { remarks: '按月对账结算' }),
    order(
      made('order6', 28, -20, 3),
      1,
      2,
      [
        [5, 10, 420],
        [6, 25, 125],
      ],
      {
        purchasePlanId: 'plan5',
        otherFees: [
          { sumSymbol: 1, name: '运费', amount: '300' },
          { sumSymbol: -1, name: '抹零', amount: '25' },
        ],
      },
    ),
  ],
  { name: '采购单', prefix: 'order' },
);

export const ordersOf = (purchasePlanId: string) => purchaseOrders.filter({ purchasePlanId });

/** The materials of a plan that no order or enquiry has taken. Those of a finished or voided plan wait no more. */
export function waitingIn(plan: SamplePlan, exceptOrderId?: string) {
  if (plan.status === 6 || plan.status === 7) return [];
  const ordered = ordersOf(plan.id).flatMap(({ id, infoList }) => (id === exceptOrderId ? [] : infoList));
  return plan.infoList.filter(
    (row) => !row.inquiryId && !ordered.some((one) => one.supplierMaterial === row.supplierMaterial),
  );
}

/** The approved plans as the material pickers offer them; an order being edited may keep what it has taken. */
export const plansToPickFrom = (projectId?: string, orderId?: string) =>
  purchasePlans
    .filter({ projectId, status: 3 })
    .map((plan) => ({
      orderId: plan.id,
      name: plan.subjectName,
      arrivalDate: plan.arrivalDate,
      materials: waitingIn(plan, orderId).map((row) => ({
        ...row,
        orderId: plan.id,
        purchasePlanId: plan.id,
        count: row.consumption,
      })),
    }))
    .filter(({ materials }) => materials.length);

// Plans and orders are listed, submitted and decided alike.

export interface DocumentQuery {
  projectId?: string;
  name?: string;
  totalStatus?: number;
  ascs?: string[];
  current?: number;
}

/** What a line's own plan asks for of its material, or else all approved ones do. */
export const plannedOf = ({ supplierMaterial, purchasePlanId: id }: MaterialRow) =>
  sumOf(
    purchasePlans.filter(id ? { id } : { status: 3 }).flatMap(({ infoList }) => infoList),
    (row) => (row.supplierMaterial === supplierMaterial ? row.consumption : 0),
  ) || undefined;

export const withFigures = (line: MaterialRow) => ({
  ...findMaterial(line),
  remainingPlanCount: plannedOf(line),
  ...line,
});

interface Listed {
  name?: string;
  subjectName?: string;
  totalStatus: number;
  arrivalDate: string;
  gmtCreate: string;
  infoList: MaterialRow[];
}

export function found<Row extends Listed>(rows: Row[], { name, totalStatus, ascs }: DocumentQuery) {
  const namesOf = (row: Listed) => [
    row.name ?? row.subjectName,
    ...row.infoList.map(({ materialName }) => materialName),
  ];
  return rows
    .filter((row) => (!totalStatus || row.totalStatus === totalStatus) && namesOf(row).some(containing(name)))
    .sort((a, b) => (ascs ? a.arrivalDate.localeCompare(b.arrivalDate) : b.gmtCreate.localeCompare(a.gmtCreate)));
}

export const fresh = () => ({ status: 0, creatorName: me.userName, gmtCreate: now() });

export const asItStands = ({ id, status, gmtCreate }: SamplePlan | SampleOrder): Partial<NewApproval> => ({
  processId: `wf-${id}`,
  state: status === 1 ? 'waiting' : status === 2 ? 'rejected' : 'approved',
  daysAgo: daysSince(gmtCreate),
});

export function submit<Row extends { status: number }>(document: Row) {
  if (document.status !== 0 && document.status !== 2) throw new Refusal('该单据已发起审批');
  return Object.assign(document, { status: 1 });
}

export const statusAfter = (decision: Decision) => ({ 1: 3, 2: 2, 3: 0 })[decision];
