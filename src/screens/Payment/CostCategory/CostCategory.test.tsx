import { useState } from 'react';
import CostCategoryField, { type CostCategoryFieldProps } from '~/components/form/business/CostCategoryField';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import { act, fireEvent, fireEventAsync, getRootStore, openAlone, screen, waitFor } from '~/test/openModule';
import { tap } from '~/test/tap';

let value: CostCategoryFieldProps['value'];

/** Shows the field as a form would; its categories have been loaded. */
async function openField(props: CostCategoryFieldProps) {
  function Field() {
    const [lines, setLines] = useState(props.value);
    value = lines;
    return <CostCategoryField label="成本分类" {...props} value={lines} onChange={setLines} />;
  }
  await openAlone(<Field />);
  await waitFor(() => expect(getRootStore().invoiceStore.categoryList).toHaveLength(3));
}

const split: CostCategoryLine[] = [
  { subjectId: 'cs-1-2-1', subjectName: '钢材', amount: '600' },
  { subjectId: 'cs-1-2-2', subjectName: '商品混凝土', amount: '400' },
];

test('one category is found by going down the tree, or by a search of the paths', async () => {
  await openField({ value: [{ subjectId: 'cs-1-2-1' }] });
  await tap('直接费,材料费,钢材');
  await tap('间接费');
  await tap('临时设施');
  await tap('临时设施');
  await tap('管理费');
  await tap('差旅费');
  expect(value).toEqual([
    expect.objectContaining({ subjectId: 'cs-2-1-2', subjectName: '差旅费', showName: '间接费,管理费,差旅费' }),
  ]);

  await tap('间接费,管理费,差旅费');
  await fireEventAsync.press(screen.getByLabelText('搜索'));
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入'), '机械费');
  expect(screen.getAllByText(/^直接费/)).toHaveLength(2);
  await tap('直接费/机械费/挖掘机台班');
  expect(await screen.findByText('直接费,机械费,挖掘机台班')).toBeTruthy();
  expect(screen.queryByText('请选择成本分类')).toBeNull();
});

test('an amount is split over several categories until nothing is left', async () => {
  await openField({ costCategory: 2, costTotal: 1000, value: split });
  await tap('修改');
  expect(await screen.findByText('未分配金额(0元)')).toBeTruthy();
  expect(screen.getAllByLabelText('删除')).toHaveLength(2);

  await fireEventAsync.changeText(screen.getByLabelText('第2行金额'), '300');
  await tap('确认');
  expect(await screen.findByText('请分配完付款金额')).toBeTruthy();

  await tap('请选择');
  await tap('税金');
  await fireEventAsync.changeText(screen.getByLabelText('第3行金额'), '100');
  expect(screen.getByLabelText('第4行金额')).toBeTruthy();
  await tap('确认');
  expect(value).toEqual([
    split[0],
    { ...split[1], amount: '300' },
    { subjectId: 'cs-3', subjectName: '税金', amount: '100' },
  ]);
  expect(screen.queryByText('未分配金额(0元)')).toBeNull();
});

const removeFirst = () =>
  act(async () => {
    fireEvent.press(screen.getAllByLabelText('删除')[0]);
  });

test('lines go only after a question, and leaving changes nothing', async () => {
  await openField({ costCategory: 2, costTotal: 1000, value: split });
  await tap('修改');
  await screen.findByLabelText('第3行金额');
  await removeFirst();
  await tap('取消');
  expect(screen.getByLabelText('第3行金额')).toBeTruthy();
  await removeFirst();
  await tap('确定');
  expect(screen.getByLabelText('第1行金额').props.value).toBe('400');
  await tap('清空');
  await tap('确定');
  expect(screen.queryByLabelText('第2行金额')).toBeNull();
  await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
  expect(value).toBe(split);
});

test('an amount is needed before it can be split', async () => {
  await openField({ costCategory: 2 });
  await tap('成本分类');
  expect(await screen.findByText('请先填写付款金额')).toBeTruthy();
});

test('the categories of one project are not offered for another', async () => {
  function Field() {
    const [projectId, setProjectId] = useState('p1');
    const value = [{ subjectId: 'cs-gone' }];
    return (
      <CostCategoryField label="成本分类" value={value} projectId={projectId} onChange={() => setProjectId('p2')} />
    );
  }
  await openAlone(<Field />);
  await waitFor(() => expect(getRootStore().invoiceStore.categoryList).toHaveLength(3));
  const fetch = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('断网'));
  await tap('未知分类');
  await tap('税金');
  await tap('成本分类');
  expect(await screen.findByText('正在加载成本分类，请稍候')).toBeTruthy();
  fetch.mockRestore();
});
