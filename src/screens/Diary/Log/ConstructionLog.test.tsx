import dayjs from 'dayjs';
import { NativeModules } from 'react-native';
import { closeScreen, push } from '~/navigation/navigate';
import { daysAgo } from '~/preview/service/data/dates';
import { choose, write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import { dayLook } from './logDays';
import { dayOf, startOf } from './logForm';

const project = { projectId: 'p1', projectName: '滨江花园三期' };
const offline = new Error('没有网络');

test.each([
  [0, true, undefined],
  [1, false, undefined],
  [2, false, true],
  [3, false, undefined],
  [undefined, true, true],
  [undefined, false, undefined],
])('a day of status %s, today: %s', (status, isToday, mayWrite) => {
  expect(dayLook(status, isToday).mayWrite).toBe(mayWrite);
});

test('a log begins with its own day and what is known of the weather', () => {
  const day = dayOf({ date: '2026-03-02', weekDay: '星期一' }, '2026-03-05');
  expect(day).toEqual({ date: '2026-03-02', weekDay: '星期一' });
  expect(startOf({ temperature: '3℃~12℃' }, day, '陈国强')).toMatchObject({
    date: '2026-03-02 星期一',
    temperature: '3~12',
    recorderName: '陈国强',
    constructionEvaluation: 1,
  });
  expect(startOf({ temperature: '12℃', recorderName: '王建军' }, day, '陈国强')).toMatchObject({
    temperature: '12℃',
    recorderName: '王建军',
  });
});

describe('the form', () => {
  test('sends a log once, and keeps what was typed when the service refuses it', async () => {
    const answers: Record<string, unknown> = { 'constructionLog/add': offline };
    const sent = watchRequests(answers);
    const callback = jest.fn();
    await openAbove('DiaryCreateOrEditOld', { ...project, date: daysAgo(2), callback });
    await write('情况记录：', '外架搭设至四层');
    await tap('提交');
    await screen.findByText('请完善表单信息');
    await choose('天气', '小雨');
    await choose('风力', '3级');
    await write('最低温度', '-2');
    await tap('提交');
    expect(sent('constructionLog/add')).toEqual([]);
    await write('最高温度', '7');
    await tap('提交');
    await screen.findByText('没有网络');
    expect(callback).not.toHaveBeenCalled();
    delete answers['constructionLog/add'];
    await tapTwice('提交');
    await screen.findByText('提交成功');
    expect(routeNames()).toEqual(['UpdatePage']);
    expect(callback).toHaveBeenCalledTimes(1);
    expect(sent('constructionLog/add')).toHaveLength(2);
    expect(sent('constructionLog/add')[1]).toMatchObject({
      projectId: 'p1',
      date: daysAgo(2),
      weather: '小雨',
      temperature: '-2~7',
      windPower: '3级',
      constructionEvaluation: 1,
      caseRecord: '外架搭设至四层',
      recorderId: 'u1',
      recorderName: '陈国强',
      avatar: 'avatar',
    });
  });

  test('changes a log only once it has come, and from what it says itself', async () => {
    const sent = watchRequests();
    const release = holdAnswers('constructionLog/get');
    const id = `log-p1-u1-${daysAgo(1)}`;
    await openAbove('DiaryCreateOrEditOld', { projectId: 'p2', date: daysAgo(5), isEdit: true, id });
    expect(screen.queryByText('提交')).toBeNull();
    release();
    await write('尚待解决问题：', '等待监理复验');
    await tap('取消');
    await screen.findByText(/当前所填数据将丢失/);
    await fireEventAsync.press(screen.getAllByText('取消').at(-1) as never);
    await tap('提交');
    await screen.findByText('修改成功');
    expect(sent('constructionLog/edit')).toMatchObject([
      {
        id,
        projectId: 'p1',
        date: daysAgo(1),
        toSolveProblems: '等待监理复验',
        caseRecord: expect.stringMatching(/./),
      },
    ]);
  });

  test('waits for who writes, who may be known by the account alone', async () => {
    const told = new Promise((resolve) =>
      setTimeout(resolve, 50, { identity: 'PROJECT', userId: 'u7', username: '沈佳怡' }),
    );
    jest.spyOn(NativeModules.StorageModule, 'getAppInfo').mockReturnValue(told);
    const sent = watchRequests({ 'constructionLog/add': null });
    await openAbove('DiaryCreateOrEditOld', { ...project, isToday: true });
    await screen.findByText('沈佳怡');
    await tap('提交');
    await screen.findByText('提交成功');
    expect(sent('constructionLog/add')).toMatchObject([
      { recorderId: 'u7', recorderName: '沈佳怡', temperature: '3~12' },
    ]);
  });

  test('writes for the project that was current as it opened, whichever became so meanwhile', async () => {
    const sent = watchRequests({ 'constructionLog/add': null });
    const release = holdAnswers('weather/get');
    await openAbove('DiaryCreateOrEditOld', { isToday: true });
    await act(async () => getRootStore().setProjectInfo({ id: 'p2', name: '城西实验小学' }));
    release();
    await tap('提交');
    await screen.findByText('提交成功');
    expect(sent('constructionLog/add')).toMatchObject([{ projectId: 'p1' }]);
    // The host keeps it for the tests below.
    await act(async () => getRootStore().setProjectInfo({ id: 'p1', name: project.projectName }));
  });

  test('without today’s weather one can go on', async () => {
    watchRequests({ 'weather/get': offline });
    await openAbove('DiaryCreateOrEditOld', { ...project, date: daysAgo(0), isToday: true });
    await tap('自己填写天气');
    await screen.findByLabelText('最低温度');
  });
});

test('today may be written once the month is known, and then shows its log', async () => {
  const answers: Record<string, unknown> = { 'recorder/calendar': offline };
  watchRequests(answers);
  await openAbove('ConstructionLogCalendar');
  await screen.findAllByText('加载失败，点击重试');
  expect(screen.queryByText('写日志')).toBeNull();
  delete answers['recorder/calendar'];
  await tap('加载失败，点击重试');
  await tap('写日志');
  await write('情况记录：', '五层楼板浇筑完成');
  await tap('提交');
  await screen.findByText('五层楼板浇筑完成');
  expect(screen.queryByText('写日志')).toBeNull();
  await tap('去修改');
  await screen.findByDisplayValue('五层楼板浇筑完成');
});

test('a log that is being written stays below one that is begun from a calendar above it', async () => {
  await openAbove('DiaryCreateOrEditOld', { ...project, date: daysAgo(2) });
  await write('情况记录：', '外架搭设至四层');
  await act(async () => push('ConstructionLogCalendar', { projectId: 'p2' }));
  await tap('写日志');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('DiaryCreateOrEditOld'));
  await act(async () => closeScreen(null));
  await act(async () => closeScreen(null));
  await screen.findByDisplayValue('外架搭设至四层');
});

test('a month keeps its list while the count of missing logs fails; a log without a print is read as it was written', async () => {
  const answers: Record<string, unknown> = { 'vacant/summary': offline };
  const sent = watchRequests(answers);
  await openModule('ConstructionLogList', project);
  await tap('上个月');
  const month = dayjs().subtract(1, 'month');
  await screen.findByText(month.format('YYYY年MM月'));
  await screen.findByText('加载失败，点击重试');
  answers['constructionLog/page'] = { records: [{ id: 'log-p1-u1-x', date: '2026-01-02', recorderName: '王建军' }] };
  answers['constructionLog/get'] = { id: 'log-p1-u1-x', caseRecord: '砌体施工' };
  await tap('下个月');
  await tap('王建军');
  await screen.findByText('砌体施工');
  expect(routeNames()?.at(-1)).toBe('ConstructionLogDetail');
  expect(sent('constructionLog/page')[1]).toMatchObject({ month: month.format('YYYY-MM'), projectId: 'p1' });
});

test('choosing another recorder never piles screens up', async () => {
  const sent = watchRequests();
  await openAbove('ConstructionLogOverview');
  await tap(project.projectName);
  await tap('按人查询');
  await tap('王建军');
  await screen.findByText('王建军的日志');
  await waitFor(() => expect(sent('constructionLog/page').at(-1)).toMatchObject({ recorderId: 'u3', projectId: 'p1' }));
  await tap('按人查询');
  await tap('陈国强');
  await screen.findByText('陈国强的日志');
  expect(routeNames()?.slice(1)).toEqual([
    'ConstructionLogOverview',
    'ConstructionLogList',
    'ConstructionLogPersonList',
  ]);
});

test('a project that was searched for leads to its logs', async () => {
  const sent = watchRequests();
  await openAbove('ConstructionLogOverview');
  await tap('输入关键字或词搜索');
  const input = await screen.findByPlaceholderText('输入关键字或词搜索');
  await fireEventAsync.changeText(input, '云栖');
  await fireEventAsync(input, 'submitEditing', { nativeEvent: { text: '云栖' } });
  await screen.findByText('已结档');
  expect(sent('overview/page').at(-1)).toMatchObject({ projectName: '云栖' });
  await tap('云栖数据中心');
  await screen.findByText('按人查询');
  expect(routeNames()?.at(-1)).toBe('ConstructionLogList');
});
