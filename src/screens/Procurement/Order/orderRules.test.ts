import { footerActions, moreActions } from './orderActions';
import { buildOrder, faultOfOrder } from './orderRules';

const texts = (actions: { text: string }[]) => actions.map(({ text }) => text).join(' ');

test.each([
  [0, 1, undefined, '分享 修改 发起审批', undefined],
  [1, 1, undefined, '分享', undefined],
  [2, 2, undefined, '分享 重新发起审批 修改', undefined],
  [3, 1, undefined, '分享 去报销 发起付款申请', undefined],
  [3, 2, undefined, '分享', undefined],
  [4, 1, undefined, '分享', undefined],
  [5, 1, undefined, '分享 查看报销单', undefined],
  [7, 1, undefined, '更多 查看报销单', '去报销 分享'],
  [8, 1, undefined, '分享 查看付款申请单', undefined],
  [10, 1, undefined, '更多 查看付款申请单', '发起付款申请 分享'],
  [11, 1, undefined, '更多 去报销 发起付款申请', '分享 修改'],
  [11, 2, undefined, '更多', '分享 修改'],
  [0, 1, 'e1', '更多 修改 发起审批', '分享 查看比价'],
  [1, 1, 'e1', '分享 查看比价', undefined],
  [3, 2, 'e1', '分享 查看比价 更多', '分享 查看比价'],
  [3, 1, 'e1', '更多 去报销 发起付款申请', '分享 查看比价'],
  [7, 1, 'e1', '更多 查看报销单', '去报销 分享 查看比价'],
  [11, 2, 'e1', '更多', '修改 分享 查看比价'],
  [null, null, undefined, '分享', undefined],
])('status %s, type %s, enquiry %s offers %s', (status, type, inquiryId, footer, more) => {
  const order = { status, type, inquiryId };
  expect(texts(footerActions(order))).toBe(footer);
  if (more) expect(texts(moreActions(order))).toBe(more);
});

const line = { materialName: '水泥', consumption: '2', price: '10' };
const filled = {
  name: '水泥',
  arrivalDate: '2026-05-01',
  supplierInfo: { supplierId: 's1', supplierName: '恒固', type: 4, id: 'row9', projectId: 'p9', name: '恒固钢材' },
  contactInfo: { contactName: '沈', contactPhone: '139' },
  invoiceType: 0,
  infoList: [
    { ...line, index: 1 },
    { consumption: '', index: 0 },
  ],
  totalPrice: 0,
};

test.each([
  [{}, undefined],
  [{ name: '', arrivalDate: '' }, '请先完善单据名称'],
  [{ supplierInfo: { supplierName: '恒固' } }, '请先完善供应商信息'],
  [{ contactInfo: { contactName: '沈' } }, '请输入电话'],
  [{ invoiceType: undefined }, '请选择发票类型'],
  [{ invoiceType: 2 }, '请输入发票税率'],
  [{ invoiceType: 2, invoiceTaxRate: '0' }, undefined],
  [{ infoList: [{ consumption: 1 }] }, '请选择材料'],
  [{ infoList: [{ ...line, price: '0.0' }] }, '请填写完整数量和单价'],
  [{ totalPrice: -0.01 }, '当前单据总金额为负，不可提交。'],
])('the form with %j is answered with %s', (change, message) => {
  expect(faultOfOrder({ ...filled, ...change }, 1)?.[1]).toBe(message);
});

test("a supplier's own name, id, type and project don't become the order's, and no tax rate is left over", () => {
  const known = { id: undefined, type: 1, projectId: 'p1' };
  expect(buildOrder({ invoiceTaxRate: '13', address: '工地' }, filled, known)).toEqual({
    address: '工地',
    name: '水泥',
    arrivalDate: '2026-05-01',
    supplierId: 's1',
    supplierName: '恒固',
    contactName: '沈',
    contactPhone: '139',
    invoiceType: 0,
    infoList: [line],
    totalPrice: 0,
    type: 1,
    projectId: 'p1',
  });
});
