import dayjs from 'dayjs';
import { openRoute } from '~/navigation/navigate';
import { approvals } from '~/preview/service/workflow';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';

test('work that was entered before any contract is chosen stays', async () => {
  watchRequests({ 'contract/budget/list': [{ id: 'ct5', contractName: '钢筋劳务合同' }] });
  await openAbove('LabourServiceRegister', { projectId: 'p1' });
  await fireEventAsync.press(await screen.findByLabelText('供应商'));
  await tap(/劳务/);
  await tap('请选择工作内容');
  await write('工作内容', '洞口加固');
  await fireEventAsync.press(screen.getAllByText('提交')[0]);
  await write('洞口加固本期完成工作量', '12');
  await fireEventAsync.press(screen.getByLabelText('合同名称'));
  await tap('确定');
  await screen.findByText('钢筋劳务合同');
  expect(screen.getByLabelText('洞口加固本期完成工作量').props.value).toBe('12');
});

test('completed work is registered once, under the contract that was tapped, and goes to be approved', async () => {
  const sent = watchRequests({
    'contract/budget/list': [
      { id: 'ct5', contractName: '钢筋劳务合同' },
      { id: 'ct5b', contractName: '钢筋劳务合同' },
    ],
  });
  await openAbove('LabourServiceRegister', { projectId: 'p1' });
  // The contract and the record belong to the project the page was opened for, whichever is chosen since.
  await act(async () => getRootStore().setProjectId('p2'));
  await tap('提交');
  await screen.findByText('请选择供应商');
  await fireEventAsync.press(screen.getByLabelText('合同名称'));
  const release = holdAnswers('contract/budget/list');
  await fireEventAsync.press(screen.getByLabelText('供应商'));
  await tap(/劳务/);
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'LabourServiceRegister']));
  await fireEventAsync.press(screen.getByLabelText('合同名称'));
  release();
  const options = await screen.findAllByText('钢筋劳务合同');
  await fireEventAsync.press(options[1]);
  await tap('确定');

  for (const end of ['起始时间', '截止时间']) {
    await fireEventAsync.press(screen.getByLabelText(end));
    await tap('确定');
  }
  for (let i = 0; i < 2; i++) {
    await tap('请选择工作内容');
    await screen.findByText('找不到要填写的工作内容？');
    await write('工作内容', '洞口加固');
    await fireEventAsync.press(screen.getAllByText('提交')[0]);
    await waitFor(() => expect(screen.queryByText('找不到要填写的工作内容？')).toBeNull());
  }
  const quantities = screen.getAllByLabelText('洞口加固本期完成工作量');
  await fireEventAsync.changeText(quantities[0], '12.5');
  await fireEventAsync.changeText(quantities[1], '3');
  await fireEventAsync.press(screen.getByLabelText('合同名称'));
  await screen.findByText('请选择');
  await tap('确定');
  // The second tap meets the other row.
  const [other, row] = screen.getAllByLabelText('移除洞口加固');
  await act(async () => {
    fireEvent.press(row);
    fireEvent.press(other);
  });
  const before = approvals.rows.length;
  const answer = holdAnswers('engineeringQuantity');
  await tapTwice('提交');
  // What a notice opens before the answer comes stays.
  await act(async () => openRoute('LaborTeam'));
  answer();
  await screen.findByText('保存成功');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'LaborTeam']));
  const today = dayjs().format('YYYY-MM-DD');
  expect(sent('engineeringQuantity')).toMatchObject([
    {
      projectId: 'p1',
      type: 2,
      contractId: 'ct5b',
      periodStart: today,
      periodEnd: today,
      items: [{ content: '洞口加固', unit: '', completeCount: '12.5' }],
    },
  ]);
  expect(approvals.rows).toHaveLength(before + 1);
});
