import { closeScreen, currentNavigator, openRoute } from '~/navigation/navigate';
import { startApproval } from '~/preview/service/workflow';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';

const passed = (projectId = 'p2') =>
  startApproval({ title: '检测费', inputData: { note: '' }, projectId, summary: { 金额: 9800 }, state: 'approved' });

async function fill(text: string) {
  await fireEventAsync.changeText(await screen.findByLabelText('任务描述'), text);
  await tap('责任人');
  await tap('王建军');
}

test("a task carries its approval's lines and project, and is found there", async () => {
  const { processId, assignments } = passed();
  const onRefresh = jest.fn();
  const sent = watchRequests();
  await openAbove('TaskAssignment', { processId, onRefresh });
  await tap('确认指派');
  await screen.findByText('请完善评论信息');
  await fill('联系检测单位进场');
  await tapTwice('确认指派');
  await screen.findByText('指派成功');
  expect(sent('approve/add')).toEqual([
    {
      projectId: 'p2',
      outId: processId,
      detailName: '联系检测单位进场',
      userId: 'u3',
      userName: '王建军',
      userMobile: '13800010003',
      itemContent: [
        { key: '所属项目', value: '城西实验小学' },
        { key: '金额', value: '9,800.00元' },
      ],
    },
  ]);
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(routeNames()).toEqual(['UpdatePage']);
  expect(assignments[0]).toMatchObject({ detailName: '联系检测单位进场', urgeUserName: '王建军', status: 1 });
});

test('nothing is sent without the lines of the approval, and a refused task keeps what was typed', async () => {
  const { processId } = passed();
  const answers: Record<string, unknown> = { 'dynamic/detail': new Error('网络不稳定') };
  const sent = watchRequests(answers);
  await openAbove('TaskAssignment', { processId });
  await fill('取回报告');
  await tap('确认指派');
  await screen.findAllByText('网络不稳定');
  expect(sent('approve/add')).toHaveLength(0);

  delete answers['dynamic/detail'];
  answers['approve/add'] = new Error('该人员已离职');
  await tap('确认指派');
  await screen.findAllByText('该人员已离职');
  expect(screen.getByDisplayValue('取回报告')).toBeTruthy();
  expect(screen.getByText('王建军')).toBeTruthy();

  await act(async () => currentNavigator()?.goBack());
  await screen.findByText(/所填数据将丢失/);
  await tap('取消');
  expect(screen.getByDisplayValue('取回报告')).toBeTruthy();
  delete answers['approve/add'];
  await tap('确认指派');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
  expect(sent('approve/add')).toHaveLength(2);
});

test('the lines are those of its own approval, also when another was read meanwhile', async () => {
  const [mine, other] = [passed('p1'), passed('p2')];
  const sent = watchRequests();
  await openAbove('TaskAssignment', { processId: mine.processId });
  await fill('归档');
  await act(async () => openRoute('ApprovalDetail', { processId: other.processId }));
  await screen.findByText('审批进度');
  await act(async () => closeScreen(null));
  await tap('确认指派');
  await screen.findByText('指派成功');
  const [task] = sent('approve/add');
  expect(task).toMatchObject({ projectId: 'p1', itemContent: [{ value: '滨江花园三期' }, { value: '9,800.00元' }] });
});
