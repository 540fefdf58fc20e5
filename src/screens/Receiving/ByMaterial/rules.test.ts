import type { ReceivingOrderItem, ReceivingSetting } from '~/services/Receiving/receiving';
import { faultOfOrder, quantityNote } from './rules';

const bands = [
  { startScope: 0, endScope: 10 },
  { startScope: 10, endScope: 60, approveId: 'flow' },
];
const approving = { needApprove: true, approveSettingList: bands };
const front = { receiptImageType: 1, imageUrl: 'front' };
const free = (count: number) => ({ receiptImageType: 5, imageUrls: Array<string>(count).fill('free') });
const UNAPPROVED = '超收材料审批通过后才可提交';

test.each<[ReceivingOrderItem, ReceivingSetting, string | undefined]>([
  [{ receiptCount: '' }, { receiptImageSettingList: [1] }, '请先填写收料数量'],
  [{ imageList: [free(3)] }, { receiptImageSettingList: [1] }, '请先上传规定照片'],
  [{ imageList: [front, free(10)] }, { receiptImageSettingList: [1] }, '单个材料最多上传10张照片'],
  [{ imageList: [front, free(9)] }, { receiptImageSettingList: [1] }, undefined],
  [{ receiptCount: '1.1' }, approving, undefined],
  [{ receiptCount: '1.5' }, approving, UNAPPROVED],
  [{ receiptCount: '1.5', approvalStatus: 1 }, approving, UNAPPROVED],
  [{ receiptCount: '1.5', approvalStatus: 3 }, approving, undefined],
  [{ receiptCount: '1', approvalStatus: 2 }, approving, UNAPPROVED],
  [{ receiptCount: '1.7', approvalStatus: 3 }, approving, '超出最大可收数量'],
  [{ receiptCount: '1.7' }, { approveSettingList: bands }, undefined],
  [{}, { needReceiptImage: true }, '请先上传单据照片'],
])('a material %j under %j is refused with %s', (item, setting, fault) => {
  const itemInfoList = [{ receiptCount: '1', residueCount: 1, ...item }];
  expect(faultOfOrder({ supplierName: '恒固', itemInfoList }, setting)).toBe(fault);
});

test('the supplier is asked for before the materials', () => {
  expect(faultOfOrder({}, {})).toBe('请先选择供应商');
  expect(faultOfOrder({ supplierName: '恒固', itemInfoList: [] }, {})).toBe('请先选择签收材料');
});

test.each([
  ['2.5', 2, '超出可收料数量0.50吨'],
  ['1', 0, '超出最大可收数量'],
  ['', 0, '最大可签收数量0吨'],
  ['9', undefined, undefined],
])('%j of %j due is noted as %s', (receiptCount, residueCount, note) => {
  expect(quantityNote({ receiptCount, residueCount, unit: '吨' }, { approveSettingList: bands })).toBe(note);
});
