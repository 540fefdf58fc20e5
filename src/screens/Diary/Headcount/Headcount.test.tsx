import * as inputs from '~/components/controls/AppTextInput';
import * as texts from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { daysAgo } from '~/preview/service/data/dates';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { pressBack, tap, tapTwice } from '~/test/tap';
import { feedback } from '~/utils/feedback';
import * as storage from '~/utils/storage';

const today = daysAgo(0);
const toasts = () => feedback.toasts.map(({ text }) => text);
const amountOf = (label: string) => screen.getAllByLabelText(label).at(-1)?.props.value;
const choosePart = async (row: string, part: string) => {
  await tap(row);
  await tap(part);
};

beforeEach(() => storage.removeItem(storage.COUNT_WORKER_MACHINE_DRAFT));

test('a figure typed among 60 work types redraws its row and the totals', async () => {
  const workTypeUserVOS = Array.from({ length: 60 }, (_, i) => ({ id: `${i}`, originalId: `w${i}`, name: `工种${i}` }));
  watchRequests({ 'type/listByUser': { workTypeUserVOS } });
  await openAbove('CountWorkerMachine');
  await screen.findByLabelText('工种59计划');
  await write('工种30计划', '12');
  const drawnInputs = jest.spyOn(inputs, 'AppTextInput');
  const drawnTexts = jest.spyOn(texts.Text as never as { render: () => unknown }, 'render');
  await write('工种30实际', '10');
  expect(screen.getByText('缺2')).toBeTruthy();
  // Its two inputs, its name and difference, and the line of totals with its two figures.
  expect(drawnInputs.mock.calls.length).toBeLessThanOrEqual(2);
  expect(drawnTexts.mock.calls.length).toBeLessThanOrEqual(5);
});

test('figures typed while the work types load again survive, as do several rows of one', async () => {
  const at = (planAmount: number) => ({ id: 'r', originalId: 'wt1', name: '钢筋工', planAmount, actualAmount: 1 });
  const release = holdAnswers('type/listByUser');
  await openAbove('CountDetailEdit', { id: 'count1', countPosition: '一层', countAddList: [at(5), at(3)] });
  await fireEventAsync.changeText(screen.getAllByLabelText('钢筋工计划')[0], '7');
  await act(async () => release());
  await screen.findByLabelText('木工计划');
  expect(screen.getAllByLabelText('钢筋工计划').map(({ props }) => props.value)).toEqual(['7', '3']);
});

test('what was renamed in the picker keeps its figures under the new name', async () => {
  const workType = { id: 'a', originalId: 'wt11', name: '塔吊司机' };
  const answers = { 'type/listByUser': { workTypeUserVOS: [workType] }, 'type/addUser': null };
  watchRequests(answers);
  await openAbove('CountWorkerMachine');
  await screen.findByLabelText('塔吊司机计划');
  await write('塔吊司机计划', '5');
  await tap('增减工种');
  answers['type/listByUser'] = { workTypeUserVOS: [{ ...workType, name: '塔吊指挥' }] };
  await tap('选好了');
  await screen.findByLabelText('塔吊指挥计划');
  expect(amountOf('塔吊指挥计划')).toBe('5');
});

test('choosing before the own work types are here drops none of them', async () => {
  const sent = watchRequests();
  const release = holdAnswers('type/listByUser');
  await openAbove('CountWorkerMachine');
  await tap('增减工种');
  await act(async () => release());
  await tap('塔吊司机');
  await tap('选好了');
  await waitFor(() => expect(sent('type/addUser')).toHaveLength(1));
  const names = sent('type/addUser')[0].idNameAddBOS.map(({ name }: { name: string }) => name);
  expect([names.length, names[0], names.at(-1)]).toEqual([11, '钢筋工', '塔吊司机']);
});

describe('a day to count', () => {
  const fill = async () => {
    await openAbove('CountWorkerMachine');
    await screen.findByLabelText('钢筋工计划');
    await write('钢筋工计划', '5');
    await write('钢筋工实际', '0');
  };

  test('is sent once, for its project, and leaves an empty form', async () => {
    const sent = watchRequests({ 'count/add': null });
    await fill();
    await tap('提交');
    expect(toasts()).toContain('请填写点人员施工部位');
    await choosePart('部位', '一号楼地下室');
    await act(async () => getRootStore().setProjectId('p2'));
    await tapTwice('提交');
    await waitFor(() => expect(toasts()).toContain('提交成功'));
    expect(sent('count/add')).toEqual([
      {
        projectId: 'p1',
        date: today,
        workerList: {
          position: '一号楼地下室',
          itemList: [expect.objectContaining({ originalId: 'wt1', planAmount: '5', actualAmount: '0' })],
        },
        machineryList: { position: '', itemList: [] },
      },
    ]);
    await waitFor(() => expect(amountOf('钢筋工计划')).toBe(''));
    await pressBack();
    expect(routeNames()).not.toContain('CountWorkerMachine');
  });

  test('stays as it was when the service refuses, and is not left unasked', async () => {
    watchRequests({ 'count/add': new Error('该部位已提交') });
    await fill();
    await choosePart('部位', '一号楼地下室');
    await tap('提交');
    await waitFor(() => expect(toasts()).toContain('该部位已提交'));
    expect(amountOf('钢筋工计划')).toBe('5');
    await pressBack();
    await tap('取消');
    expect(routeNames()).toContain('CountWorkerMachine');
  });

  test('is kept on the phone for its project alone', async () => {
    await fill();
    await tap('保存当前数据');
    await waitFor(() => expect(routeNames()).not.toContain('CountWorkerMachine'));
    await act(async () => push('CountWorkerMachine', { projectId: 'p2', projectName: '城西实验小学' }));
    await screen.findByLabelText('钢筋工计划');
    expect(amountOf('钢筋工计划')).toBe('');
    await write('木工计划', '1');
    await tap('保存当前数据');
    await waitFor(() => expect(routeNames()).not.toContain('CountWorkerMachine'));
    await act(async () => push('CountWorkerMachine', { projectId: 'p1' }));
    await screen.findByLabelText('木工计划');
    expect([amountOf('钢筋工计划'), amountOf('钢筋工实际'), amountOf('木工计划')]).toEqual(['5', '0', '']);
  });

  test('stays on the screen when the phone could not keep it', async () => {
    await fill();
    jest.spyOn(storage, 'setItem').mockResolvedValue(false);
    await tap('保存当前数据');
    expect(toasts()).toContain('保存失败，请重试');
    expect(routeNames()).toContain('CountWorkerMachine');
    expect(amountOf('钢筋工计划')).toBe('5');
  });
});

test('a count of an earlier day is changed for that day and project, and the history shows it', async () => {
  await openModule('CountWorkerMachineHistory', { projectId: 'p1' });
  const sent = watchRequests();
  await fireEventAsync.press(screen.getByLabelText(daysAgo(1)));
  await screen.findByText('#地下车库顶板');
  await tap('修改');
  await screen.findByLabelText('木工计划');
  await write('钢筋工实际', '');
  await tap('确定');
  expect(toasts()).toContain('请完善输入信息');
  await write('钢筋工实际', '8');
  await tapTwice('确定');
  await waitFor(() => expect(routeNames()).toEqual(['CountWorkerMachineHistory']));
  expect(sent('count/edit')).toEqual([
    expect.objectContaining({ id: 'count4', projectId: 'p1', date: daysAgo(1), position: '地下车库顶板' }),
  ]);
  expect(sent('count/edit')[0].itemList).toHaveLength(2);
  expect(await screen.findAllByText('缺2')).toHaveLength(2);
});

test('a count that is being changed stays as it is below another that a link has led to', async () => {
  await openAbove('CountDetailEdit', { id: 'count1', projectId: 'p1', countPosition: '一层' });
  await act(async () => push('CountWorkerMachineHistory', { projectId: 'p1' }));
  await screen.findByText('#二号楼外架');
  await tapTwice('修改');
  expect(routeNames()).toEqual(['UpdatePage', 'CountDetailEdit', 'CountWorkerMachineHistory', 'CountDetailEdit']);
});

test('a failed history offers to try again', async () => {
  const answers: Record<string, unknown> = { 'count/history': new Error('没有网络') };
  watchRequests(answers);
  await openModule('CountWorkerMachineHistory', { projectId: 'p1' });
  await screen.findAllByText('没有网络');
  delete answers['count/history'];
  await tap('立即刷新');
  await screen.findAllByText(/提交$/);
});
