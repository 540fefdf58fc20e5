import { RefreshControl } from 'react-native';
import { currentNavigator } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { daysAgo } from '~/preview/service/data/dates';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';

const [ADD, MESSAGE, PAGE, MONTHS] = ['Form/add/v1', 'Form/message/v1', 'Form/page/v1', 'month/summary'];

test('a rejection that fails keeps its words for the next try, then shows and tells the list', async () => {
  const answers: Record<string, unknown> = { [MESSAGE]: new Error('服务器开小差了') };
  const sent = watchRequests(answers);
  const onRefresh = jest.fn();
  await openAbove('RectifyDetails', { id: 'rectify-2', onRefresh });
  await tap('更多');
  await tap('整改驳回');
  await tap('确定');
  await screen.findByText('请输入理由');
  expect(sent(MESSAGE)).toEqual([]);
  await tap('不达标');
  await tap('确定');
  await screen.findAllByText('服务器开小差了');
  expect(screen.getByDisplayValue('不达标')).toBeTruthy();
  expect(onRefresh).not.toHaveBeenCalled();
  await act(async () => currentNavigator()?.goBack());
  await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?');
  await tap('取消');

  delete answers[MESSAGE];
  getRootStore().homeStore.setRefresh(false);
  await tapTwice('确定');
  await screen.findByText(/整改驳回$/);
  expect(sent(MESSAGE)).toEqual(
    Array(2).fill({ id: 'rectify-2', messageType: 'reject', message: '不达标', photos: [] }),
  );
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(getRootStore().homeStore.needRefresh).toBe(true);

  await tap('分享');
  expect(JSON.stringify(phone.asked)).toContain('/rectificationDetail.html?id=rectify-2');
});

test('a reply half written outlasts a reload that fails', async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openAbove('RectifyDetails', { id: 'rectify-1' });
  await tap('整改回复');
  await tap('整改已完成');
  await fireEventAsync.press(screen.getAllByLabelText('关闭')[0]);
  answers['Form/get'] = new Error('没有网络');
  await fireEventAsync(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await tap('立即刷新');
  await screen.findByText('没有网络');
  delete answers['Form/get'];
  await tap('立即刷新');
  await tap('整改回复');
  await screen.findByDisplayValue('整改已完成');
});

test('a reply half written is asked about before a rejection takes its place', async () => {
  watchRequests({ 'Form/get': { id: 'rectify-1', status: 0, buttonTypes: ['reply', 'reject'] } });
  await openAbove('RectifyDetails', { id: 'rectify-1' });
  await tap('整改回复');
  await tap('整改已完成');
  await fireEventAsync.press(screen.getAllByLabelText('关闭')[0]);
  await tap('整改驳回');
  await screen.findByText('填写的内容尚未保存，确定放弃吗？');
  await tap('取消');
  await tap('整改回复');
  await screen.findByDisplayValue('整改已完成');
  await fireEventAsync.press(screen.getAllByLabelText('关闭')[0]);
  await tap('整改驳回');
  await tap('确定');
  await screen.findByText('重新整改');
  expect(screen.queryByDisplayValue('整改已完成')).toBeNull();
});

test('the first reply is what is rewritten', async () => {
  const sent = watchRequests();
  await openAbove('RectifyDetails', { id: 'rectify-1' });
  await tap('整改回复');
  await tap('整改已完成');
  await tap('确定');
  await tap('修改回复');
  await screen.findByDisplayValue('整改已完成');
  await tap('我知道了，下次会注意');
  await tap('确定');
  await screen.findByText('整改已完成 我知道了，下次会注意');
  expect(sent('message/edit')).toMatchObject([{ id: 'rectify-1', messageType: 'reply' }]);
  await tap('修改回复');
  await screen.findByDisplayValue('整改已完成 我知道了，下次会注意');
});

test('an order goes to the approvers looked up for it, and its approval shows in the order', async () => {
  const answers: Record<string, unknown> = { getApprovalUser: new Error('没有网络') };
  const sent = watchRequests(answers);
  await openAbove('RectifyDetails', { id: 'rectify-8' });
  await tap('申请审批');
  await tap('提交申请');
  await screen.findByText('未能获取审批人，请稍后重新提交');
  expect(sent('process/start')).toEqual([]);

  delete answers.getApprovalUser;
  await tap('提交申请');
  await screen.findByText('查看审批进度');
  expect(sent('process/start')).toMatchObject([
    { id: 'rectify-8', approver: [{ nodeId: 'manager' }, { nodeId: 'boss' }] },
  ]);
  expect(sent('getApprovalUser').at(-1)).toMatchObject({
    suitType: 'RECTIFICATION',
    inputData: { materialApprove: { projectId: 'p1' } },
  });
  await tap('查看审批进度');
  await screen.findByText('问题整改单');
  await tap('通过');
  await tap('确定');
  await screen.findAllByText('已同意');
  await act(async () => currentNavigator()?.goBack());
  await screen.findByText(/^\d.*审批通过$/);
});

test('an order raised again replaces the closed one, and tells who opened that', async () => {
  const sent = watchRequests();
  const onRefresh = jest.fn();
  await openAbove('RectifyDetails', { id: 'rectify-10', onRefresh });
  await tap('重新发起');
  await screen.findByDisplayValue('进度滞后两天，需要增加木工');
  await tap('提交');
  await screen.findAllByText('请选择整改截止日期');
  await tap('整改截止日期');
  await tap('确定');
  await write('问题描述', '仍然滞后');
  await tapTwice('提交');
  await screen.findByText('整改单已发起');
  expect(routeNames()).toEqual(['UpdatePage']);
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(sent(ADD)).toMatchObject([
    { problemDesc: '仍然滞后', projectId: 'p1', rectifierId: 'u3', expiryDate: daysAgo(0), type: 2 },
  ]);
  expect(sent(ADD)[0]).not.toHaveProperty('id');
});

test('another project empties the place and the person of the one before', async () => {
  const sent = watchRequests();
  const syncData = { id: 'note-1', problemDesc: '栏杆松动' };
  await openAbove('RectifyProjectCreate', { isSelectProject: true, syncData });
  expect(screen.queryByText('整改人')).toBeNull();
  await tap('提交');
  await screen.findAllByText('请选择项目');
  await tap('关联项目');
  await tap('滨江花园三期');
  await tap('整改人');
  await tap('王建军');
  await screen.findByText('王建军');
  await tap('关联项目');
  await tap('城西实验小学');
  await screen.findByText('城西实验小学');
  await waitFor(() => expect(screen.queryByText('王建军')).toBeNull());
  expect(sent(ADD)).toEqual([]);
});

test('an order of an unknown project brings nobody along into the one chosen for it', async () => {
  const syncData = { projectName: '已移交的项目', problemDesc: '栏杆松动', rectifierId: 'u3', rectifierName: '王建军' };
  await openAbove('RectifyProjectCreate', { syncData: { ...syncData, position: '3号楼' } });
  await tap('关联项目');
  await tap('滨江花园三期');
  await screen.findByText('整改人');
  expect(screen.queryByText('王建军')).toBeNull();
  expect(screen.queryByText('3号楼')).toBeNull();
});

test('a filter asks once for rows and once for months, and outlives a change to an order', async () => {
  const sent = watchRequests();
  await openAbove('RectifyList', { isCompany: true });
  await screen.findAllByText(/^未整改\d+张/);
  await tap('状态');
  // The rows below say it too.
  await fireEventAsync.press((await screen.findAllByText('未整改'))[0]);
  await waitFor(() => expect(sent(PAGE)).toHaveLength(2));
  expect(sent(MONTHS)).toHaveLength(2);
  for (const path of [PAGE, MONTHS]) {
    expect(sent(path)[1]).toMatchObject({ status: 0 });
    expect(sent(path)[1]).not.toHaveProperty('projectId');
  }

  await tap(/^\d+日 13:15$/);
  await tap('通过');
  await tap('确定');
  await waitFor(() => expect(sent(PAGE)).toHaveLength(3));
  expect(sent(PAGE)[2]).toMatchObject({ status: 0 });
  expect(sent(MONTHS).at(-1)).toMatchObject({ status: 0 });
  expect(sent(MESSAGE)).toEqual([{ id: 'rectify-5', messageType: 'approval', notShow: 0 }]);
});

test('people grouped otherwise never stand under the grouping that could not be loaded', async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openAbove('RectifyOverview');
  await screen.findAllByText(/^共计[1-9]/);
  const before = screen.getAllByRole('button', { expanded: false }).length;
  expect(before).toBeGreaterThan(0);
  answers['today/v1'] = new Error('没有网络');
  await tap('按整改人');
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryAllByRole('button', { expanded: false })).toEqual([]);
});

test('the overview follows what happens to an order of its tiles', async () => {
  const sent = watchRequests();
  await openAbove('RectifyOverview');
  await tap('按整改人');
  await tap('按整改人');
  await tap('王建军');
  await tap('检查人：陈国强');
  await tap('更多');
  await tap('关闭整改单');
  await tap('关闭');
  await screen.findByText('整改已关闭');
  await waitFor(() =>
    expect(sent('today/v1').map(({ groupBy }) => groupBy)).toEqual(['proposer', 'rectifier', 'rectifier']),
  );
});

test('an open card stays its person’s when somebody comes before him', async () => {
  const groupOf = (title: string) => ({ title, formList: [{ id: title, proposerName: title }] });
  const answers: Record<string, unknown> = { 'today/v1': { todayList: [groupOf('王建军')] } };
  watchRequests(answers);
  await openAbove('RectifyOverview');
  await tap('王建军');
  await screen.findByText('检查人：王建军');
  answers['today/v1'] = { todayList: [groupOf('周大海'), groupOf('王建军')] };
  await tap('新增整改单');
  const form = currentNavigator()?.getCurrentRoute()?.params as { onRefresh: () => void } | undefined;
  await act(async () => form?.onRefresh());
  await act(async () => currentNavigator()?.goBack());
  await screen.findByText('周大海');
  expect(screen.getByText('检查人：王建军')).toBeTruthy();
  expect(screen.queryByText('检查人：周大海')).toBeNull();
});
