import type { UrgeRecord } from '~/services/Supervision/exception';
import type { RootStore } from '~/stores/RootStore';
import * as urgeKinds from './urgeKinds';
import { rulesOf, type UrgeKind } from './urgeKinds';

const kinds = { ...urgeKinds };

const screen = { projectId: 'p1', projectName: '滨江' };
const person = { userId: 'u2', userName: '林晓燕', userMobile: '138' };
const earlier: UrgeRecord = { ...person, outId: 'old', gmtCreated: 1, detailName: '钢材合同', affiliatedInfo: '恒固' };
const material = { supplierMaterial: 'sm1', specification: 'Φ20', materialName: '螺纹钢', unitName: '吨' };
const payment = {
  id: 'r1',
  supplierName: '恒固',
  contractName: null,
  operatorId: 'u4',
  operator: '赵敏',
  phone: '139',
};
const ofPayment = { outId: 'r1', detailName: '恒固', affiliatedInfo: '', status: 1, ...screen };

type Name = Exclude<keyof typeof kinds, 'rulesOf'>;
interface Case {
  row: object;
  /** By what an earlier urge is looked up. */
  lookup: object;
  /** What is sent of the row. */
  first: object;
  /** What is sent after an earlier urge, where it differs. */
  again?: object;
  action: string;
}

const cases: Record<Name, Case> = {
  contractTimeOut: {
    row: { id: 'r1', contractName: '钢材', partyBUnit: '建达', gmtModified: '2026-01-01' },
    lookup: { outId: 'r1', exceptionType: '05' },
    first: { projectId: 'p1', id: 'r1', ...person, contractName: '钢材', partyBUnit: '建达' },
    again: { projectId: 'p1', id: 'old', ...person, contractName: '钢材合同', partyBUnit: '恒固' },
    action: 'fetchContractTimeOutUrge',
  },
  materialsOutOfPlan: {
    row: { id: 'r1', supplierMaterial: 'sm1', name: '安全帽', unit: '顶', specificationType: null },
    lookup: { outId: 'sm1', exceptionType: '14', projectId: 'p1' },
    first: { projectId: 'p1', id: 'r1', ...person, supplierMaterial: 'sm1', name: '安全帽', unit: '顶' },
    again: { projectId: 'p1', ...person, supplierMaterial: 'old' },
    action: 'fetchMaterialsOutOfPlanUrge',
  },
  certificateTimeOut: {
    row: { id: 'r1', name: '周大海' },
    lookup: { outId: 'r1', exceptionType: '01' },
    first: { projectId: 'p1', id: 'r1', ...person },
    again: { projectId: 'p1', id: 'old', ...person },
    action: 'fetchCertificateUrge',
  },
  insuranceTimeOut: {
    row: { id: 'r1', name: '意外险' },
    lookup: { outId: 'r1', exceptionType: '03' },
    first: { projectId: 'p1', outId: 'r1', ...person },
    again: { projectId: 'p1', outId: 'old', ...person },
    action: 'fetchInsuranceUrge',
  },
  warrantyTimeOut: {
    row: { id: 'r1', warrantyName: '屋面', ...material, supplierMaterial: null },
    lookup: { outId: 'r1', exceptionType: '02', projectId: 'p1' },
    first: { projectId: 'p1', id: 'r1', ...person, specification: 'Φ20', materialName: '螺纹钢', unitName: '吨' },
    action: 'fetchWarrantyUrge',
  },
  materialPurchaseOverdue: {
    row: { id: 'r1', ...material, intervalDate: 3 },
    lookup: { outId: 'sm1', exceptionType: '01', projectId: 'p1' },
    first: { projectId: 'p1', ...person, ...material },
    action: 'fetchAbnormalUrge',
  },
  noDocumentsReceipt: {
    row: { id: 'r1', ...material, signer: '吴思远' },
    lookup: { outId: 'sm1', exceptionType: '03', projectId: 'p1' },
    first: { projectId: 'p1', ...person, ...material },
    action: 'fetchAbnormalUrge',
  },
  paymentNoContract: {
    row: payment,
    lookup: { outId: 'r1', exceptionType: '09', projectId: 'p1' },
    first: { ...ofPayment, exceptionType: '09', exceptionName: '无合同付款', ...person },
    action: 'fetchAddUrge',
  },
  paymentNoOvertime: {
    row: { id: 'r1', supplierName: '恒固', planPaymentDate: '2026-01-01', specification: 'Φ20' },
    lookup: { outId: 'r1', exceptionType: '16', projectId: 'p1' },
    first: { projectId: 'p1', ...person, id: 'r1', specification: 'Φ20', supplierName: '恒固' },
    action: 'fetchPaymentUrge',
  },
  abarbeitungTimeOut: {
    row: { id: 'r1', requiredProcessorName: '王建军', phone: '137' },
    lookup: { outId: 'r1', exceptionType: '11', projectId: 'p1' },
    first: { projectId: 'p1', id: 'r1' },
    again: { projectId: 'p1', id: 'old' },
    action: 'fetchAbarbeitungTimeOutUrge',
  },
  safeCheckTimeOut: {
    row: { id: 'r1', name: '配电箱', examiner: '周大海', examinerId: 'u5', examinerPhone: '136' },
    lookup: { outId: 'r1', exceptionType: '15', projectId: 'p1' },
    first: {
      projectId: 'p1',
      id: 'r1',
      checkUserName: '周大海',
      checkUserId: 'u5',
      checkUserPhone: '136',
      name: '配电箱',
    },
    again: {
      projectId: 'p1',
      id: 'old',
      checkUserName: '周大海',
      checkUserId: 'u5',
      checkUserPhone: '136',
      name: '配电箱',
    },
    action: 'fetchSafeCheckTimeOutUrge',
  },
  constructionLogNoWrite: {
    row: { id: 'r1', userName: '王建军', phone: '137' },
    lookup: { outId: 'r1', exceptionType: '12', projectId: 'p1' },
    first: { projectId: 'p1', id: 'r1' },
    again: { projectId: 'p1', id: 'old' },
    action: 'fetchConstructionLogNoWriteUrge',
  },
  approvalTimeOut: {
    row: { id: 'x', processId: 'r1', nextApproverId: 'u12', nextApproverName: '何志勇' },
    lookup: { outId: 'r1', exceptionType: '13', projectId: 'p1' },
    first: { processId: 'r1', nextApproverId: 'u12' },
    again: { processId: 'old', nextApproverId: 'u2' },
    action: 'fetchApprovalTimeOutUrge',
  },
  tenderTimeOut: {
    row: { id: 'x', taskId: 'r1', assigneeName: '蒋文博' },
    lookup: { outId: 'r1', exceptionType: '04' },
    first: { taskId: 'r1' },
    again: { taskId: 'old' },
    action: 'fetchTenderTimeOutUrge',
  },
  paymentNoInvoice: {
    row: payment,
    lookup: { outId: 'r1', exceptionType: '08' },
    first: {
      ...ofPayment,
      exceptionType: '08',
      exceptionName: '无发票付款',
      userId: 'u4',
      userName: '赵敏',
      userMobile: '139',
    },
    action: 'fetchAddUrge',
  },
};

test.each(Object.entries(cases))('%s asks and sends what its service expects', async (name, expected) => {
  const { row, lookup, first, again = first, action } = expected;
  const sent: unknown[] = [];
  const store = { [action]: async (urge: unknown) => sent.push(urge) };
  const stores = { exceptionStore: store, exceptionListStore: store } as unknown as RootStore;
  const rules = rulesOf(kinds[name as Name] as UrgeKind<object>, screen, stores);

  expect(rules.lookup(row)).toEqual(lookup);
  await rules.send({ row, person, flag: { whetherUrge: 1 } });
  await rules.send({ row, person, earlier, flag: { whetherUrge: 1 } });
  expect(sent).toEqual([
    { ...first, whetherUrge: 1 },
    { ...again, whetherUrge: 1 },
  ]);
});

test.each<[string, object]>([
  ['approvalTimeOut', { processId: 'r1', nextApproverId: 'u4,u2', nextApproverName: '赵敏、林晓燕' }],
  ['abarbeitungTimeOut', { id: 'r1', requiredProcessorName: '林晓燕', phone: '138' }],
  ['tenderTimeOut', { taskId: 'r1', assigneeName: '林晓燕' }],
  ['safeCheckTimeOut', { id: 'r1', examiner: '林晓燕', examinerId: 'u2' }],
  ['paymentNoInvoice', { id: 'r1', operator: '林晓燕', operatorId: 'u2' }],
])('%s: an earlier urge counts only for the one whose task it still is', (name, row) => {
  const { isEarlier } = kinds[name as Name] as UrgeKind<object>;
  expect(isEarlier?.(earlier, row)).toBe(true);
  expect(isEarlier?.({ ...earlier, userId: 'u9', userName: '何志勇' }, row)).toBe(false);
});

test('an approval of the company is looked up under its own code; a call about insurance names it twice', async () => {
  const sent: unknown[] = [];
  const stores = { exceptionStore: { fetchInsuranceUrge: async (urge: unknown) => sent.push(urge) } };
  const approval = rulesOf(kinds.approvalTimeOut, {}, stores as never);
  expect(approval.lookup({ processId: 'wf1' })).toEqual({ outId: 'wf1', exceptionType: '05', projectId: undefined });

  await rulesOf(kinds.insuranceTimeOut, {}, stores as never).send({
    row: { id: 'r1' },
    person,
    flag: { whetherCall: 1 },
  });
  expect(sent).toEqual([{ id: 'r1', outId: 'r1', ...person, whetherCall: 1 }]);
});
