import { useState } from 'react';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import { Text } from '~/components/text/Text';
import { choose, write } from '~/test/fill';
import { openForm } from '~/test/openForm';
import { act, openAlone, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { expenseOf } from './reimbursements';
import SporadicMaterialRows from './SporadicMaterialRows';

const ofProject = { attribute: 2, projectId: 'p1', projectName: '滨江花园三期' };
const deducted = {
  ...ofProject,
  project: '滨江花园三期',
  title: '三月开支',
  amount: 60,
  content: '扎丝',
  isDeduction: 1,
  summaryId: 'pc1',
  cashPurpose: '差旅',
  cashBalance: 1200,
  subjectId: 'cs-1-1-1',
  detailsList: [
    { reimbursementItem: '扎丝', amount: '20' },
    { reimbursementItem: '铁钉', amount: '40' },
  ],
};

test('a reimbursement of the company is filled and sent below "expense"', async () => {
  const { submit } = await openForm([{ dataKey: 'reimburse', type: 'EXPENSE' }]);
  await screen.findByText('申请标题');
  expect(await submit()).toMatchObject({ message: '请输入申请标题' });

  await write('申请标题', '三月开支');
  await choose('报销类型', '公司');
  await write('报销金额', '50');
  await write('报销内容', '扎丝');
  await tap('添加明细');
  await tap('保存');
  await write('报销事项', '扎丝');
  await write('单据数量', '2张');
  await write('金额', '12.3.4');
  await tap('保存');
  expect(await screen.findByText('报销金额中还有37.66元未列入明细')).toBeTruthy();
  await tap('发票核销');
  await tap('杭州恒固钢材有限公司');
  await tap('确定');

  expect(screen.queryByText('零星采购核销')).toBeNull();
  expect(await submit()).toMatchObject({
    expense: {
      title: '三月开支',
      attribute: 1,
      amount: 50,
      detailsList: [{ reimbursementItem: '扎丝', documentQuantity: '2', amount: '12.34' }],
      invoiceList: [{ counterPartyName: '杭州恒固钢材有限公司' }],
    },
  });
});

test('a stored reimbursement keeps everything until another project is charged', async () => {
  const template = [
    { dataKey: 'type', type: 'select', label: '类型', comConfig: { options: [{ label: '项目', value: 2 }] } },
    { dataKey: 'project', type: 'selectProject', label: '所属项目' },
    { dataKey: 'reimburse', type: 'EXPENSE' },
  ];
  const project = { id: 'p1', projectId: 'p1', projectName: '滨江花园三期' };
  const { form, submit } = await openForm(template, {
    data: { type: '2', project, reimburse: { ...deducted, invoiceList: [{ id: 'iv2', billingAmountTax: 23.5 }] } },
  });
  expect(await screen.findByText('差旅 余额: 1,200.00')).toBeTruthy();
  expect(screen.queryByText('报销类型')).toBeNull();
  const stored = { isDeduction: 1, summaryId: 'pc1', subjectId: 'cs-1-1-1', invoiceList: [{ id: 'iv2' }] };
  expect(await submit()).toMatchObject({ expense: { ...stored, detailsList: deducted.detailsList } });

  await act(async () => form.setFieldsValue({ project: { id: 'p3', projectId: 'p3', projectName: '管廊' } }));
  expect(await screen.findByText('请选择是否用备用金')).toBeTruthy();
  await choose('是否备用金抵扣', '否');
  const { expense } = await submit();
  expect(expense).toMatchObject({ attribute: 2, projectId: 'p3', projectName: '管廊', isDeduction: 2 });
  for (const member of ['summaryId', 'subjectId', 'invoiceList', 'detailsList'])
    expect(expense[member]).toBeUndefined();
});

test('a rejected claim whose codes come as texts can be sent as it is', async () => {
  const subjectObj = [{ subjectId: 'cs-1-1-1', subjectName: '辅材', amount: 60 }];
  const expense = {
    ...deducted,
    attribute: '2',
    isDeduction: '1',
    costCategory: '2',
    subjectId: undefined,
    subjectObj,
  };
  const { submit } = await openForm([{ dataKey: 'reimburse', type: 'EXPENSE' }], { data: { expense } });
  await screen.findByText('分类明细');
  expect(await submit()).toMatchObject({ expense: { costCategory: 2, subjectObj } });
});

test("a stored reimbursement of the company stays one beside the template's project", async () => {
  const template = [
    { dataKey: 'project', type: 'selectProject', label: '所属项目' },
    { dataKey: 'expense', type: 'EXPENSE' },
  ];
  const { detailsList } = deducted;
  const expense = {
    title: '年会',
    attribute: 1,
    amount: 60,
    content: '场地',
    invoiceList: [{ id: 'iv1' }],
    detailsList,
  };
  const { submit } = await openForm(template, { data: { project: ofProject, expense } });
  await screen.findByText('铁钉');
  expect(await submit()).toMatchObject({ expense });
});

test.each([
  ['more than a reserve holds that it takes nothing from', { amount: 1201, isDeduction: 2 }, undefined],
  ['a project that it knows by name alone', { amount: 60, project: undefined }, undefined],
  ['more than is left by now', { amount: 1201, cashBalance: 9999, detailsList: [] }, /^备用金余额少于报销金额/],
  ['more than the reserve holds', { amount: 1201, detailsList: [] }, /^备用金余额少于报销金额/],
  ['all that it holds', { amount: 1200, detailsList: [] }, undefined],
  ['another amount than the details', { amount: 61 }, /^报销金额不等于报销明细金额之和/],
  ['that without a deduction', { amount: 61, isDeduction: 2, summaryId: undefined, cashBalance: undefined }, undefined],
])('a small purchase asks for %s', async (_, changes, message) => {
  const { submit } = await openForm([{ dataKey: 'expense', type: 'SPORADIC_EXPENSE' }], {
    data: { expense: { ...deducted, ...changes } },
  });
  await screen.findByText('是否备用金抵扣');
  const answer = await submit();
  if (message) expect(answer.message).toMatch(message);
  else expect(answer.expense.amount).toBe(changes.amount);
});

test('a small purchase whose cost categories could not be loaded waits for one', async () => {
  const answers: Record<string, unknown> = { 'cost/subject/getByProjectId': new Error('系统繁忙') };
  watchRequests(answers);
  const { submit } = await openForm([{ dataKey: 'expense', type: 'SPORADIC_EXPENSE' }], {
    data: { expense: { ...deducted, subjectId: undefined } },
  });
  await screen.findByText('加载失败，点击重试');
  expect(await submit()).toMatchObject({ message: '请选择成本分类' });
  delete answers['cost/subject/getByProjectId'];
  await tap('加载失败，点击重试');
  await tap('成本分类');
  await tap('税金');
  expect(await submit()).toMatchObject({ expense: { subjectId: 'cs-3' } });
});

test('an approved purchase fills the form that is opened for it, and no other', async () => {
  const items = [
    { supplierMaterial: 'sm1', materialName: '扣件', count: 5, price: 6, procurementPrice: 30 },
    { supplierMaterial: 'sm2', materialName: '扎丝', count: 7, price: 6.5, procurementPrice: 45.5 },
  ];
  const ref: { current: SchemaFormHandle | null } = { current: null };
  function Applications() {
    const [count, setCount] = useState(0);
    const order = { ...ofProject, supplierId: 's1', supplierName: '恒固', items };
    const data = count ? undefined : { expense: expenseOf(order) };
    return (
      <>
        <SchemaForm key={count} ref={ref} data={data} formItems={[{ dataKey: 'x', type: 'SPORADIC_EXPENSE' }]} />
        <Text onPress={() => setCount(1)}>下一份</Text>
      </>
    );
  }
  await openAlone(<Applications />);
  expect(await screen.findByText('扎丝')).toBeTruthy();
  expect(ref.current?.form.getFieldsValue()).toMatchObject({
    expense: {
      ...ofProject,
      amount: 75.5,
      materialDetails: items,
      detailsList: [
        {
          reimbursementItem: '零星费用报销',
          supplierId: 's1',
          supplierName: '恒固',
          documentQuantity: 1,
          amount: 75.5,
        },
      ],
    },
  });
  await tap('下一份');
  expect(await screen.findByText('请选择项目')).toBeTruthy();
  expect(screen.queryByText('扎丝')).toBeNull();
});

test('materials take numbers above 0, and their costs add up', async () => {
  const rows = [
    { supplierMaterial: 'sm1', materialName: '螺纹钢', unit: '吨', count: '12', applyCount: 10, price: '5' },
  ];
  const onChange = jest.fn();
  await openAlone(<SporadicMaterialRows label="材料明细" value={rows} onChange={onChange} />);
  expect(await screen.findByText('超出预算2')).toBeTruthy();
  await write('螺纹钢数量', '0');
  expect(onChange).not.toHaveBeenCalled();
  await write('螺纹钢数量', '0.5');
  expect(onChange).toHaveBeenLastCalledWith([{ ...rows[0], count: '0.5', procurementPrice: 2.5, isApply: 1 }]);
  await write('螺纹钢数量', '');
  expect(onChange).toHaveBeenLastCalledWith([{ ...rows[0], count: '', procurementPrice: 0, isApply: 1 }]);
});
