import { emptyForm, faultOfForm, type RegisterForm } from './registerRules';

const row = { key: 1, content: '钢筋绑扎', unit: '吨', completeCount: '12.5' };
const full: RegisterForm = {
  ...emptyForm,
  supplierId: 's1',
  periodStart: '2026-03-01',
  periodEnd: '2026-03-01',
  items: [row],
};

test.each<[Partial<RegisterForm>, string | undefined]>([
  [{}, undefined],
  [{ supplierId: undefined, periodStart: undefined }, '请选择供应商'],
  [{ periodStart: undefined, periodEnd: undefined }, '请选择起始时间'],
  [{ periodEnd: undefined }, '请选择截止时间'],
  [{ periodEnd: '2026-02-28' }, '截止时间早于开始时间'],
  [{ items: [] }, '请选择工作内容'],
  [{ items: [{ ...row, unit: '' }] }, undefined],
  [{ items: [{ ...row, unit: null }] }, '请输入工作内容单位'],
  [{ items: [row, { ...row, key: 2, completeCount: undefined }] }, '本期完成工作量错误'],
])('%j is told %s', (fields, fault) => {
  expect(faultOfForm({ ...full, ...fields })).toBe(fault);
});

test.each([
  ['0', true],
  ['12.', true],
  ['', false],
  ['.5', false],
  ['-1', false],
  ['1,000', false],
  ['1e3', false],
  [' 12', false],
])('a quantity of "%s" passes: %s', (completeCount, passes) => {
  expect(faultOfForm({ ...full, items: [{ ...row, completeCount }] })).toBe(passes ? undefined : '本期完成工作量错误');
});
