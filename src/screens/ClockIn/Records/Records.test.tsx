import dayjs from 'dayjs';
import { daysAgo } from '~/preview/service/data/dates';
import { monthBeside } from '~/screens/ClockIn/shared/MonthBar';
import { routeNames } from '~/test/flows';
import { fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { isAbnormal, isException, isRepairable, punchTime } from './punches';

const month = daysAgo(0).slice(0, 7);
const before = monthBeside(month, -1);
const titleOf = (one: string) => dayjs(`${one}-01`).format('YYYY年MM月');

test.each([
  // In the list, in the day's details, may be made up.
  [undefined, '－:－', false, false, false],
  [{ status: 0, attendanceTimeText: '' }, '－:－', false, false, false],
  [{ status: 1, attendanceTimeText: '08:21:36' }, '08:21', false, false, false],
  [{ status: 2, attendanceTimeText: '08:52:05' }, '08:52', true, true, false],
  [{ status: 5, attendanceTimeText: '08:30' }, '08:30', true, false, false],
  [{ status: 22, attendanceTimeText: null }, '－:－', true, false, false],
  [{ status: 7, isRepair: true }, '－:－', true, true, true],
  [{ status: 7, isRepair: false }, '－:－', true, true, false],
])('the punch %j', (record, time, stands, isRed, mayRepair) => {
  expect([punchTime(record), isException(record), isAbnormal(record), isRepairable(record)]).toEqual([
    time,
    stands,
    isRed,
    mayRepair,
  ]);
});

test('the records of a month never stand under another, and a failed month can be asked for again', async () => {
  const day = { attendanceDateText: `${month}-02`, weekText: '今天' };
  const answers: Record<string, unknown> = { 'daily/list': [day] };
  const sent = watchRequests(answers);
  await openModule('AttendanceRecords');
  await screen.findByText('今天');

  const release = holdAnswers('daily/list');
  answers['daily/list'] = [{ ...day, weekText: '上月' }];
  await fireEventAsync.press(screen.getByLabelText('上个月'));
  expect(screen.queryByText('今天')).toBeNull();
  await fireEventAsync.press(screen.getByLabelText('上个月'));
  answers['daily/list'] = new Error('网络不稳定');
  release();
  await screen.findByText('立即刷新');
  expect(screen.queryByText('上月')).toBeNull();

  answers['daily/list'] = [{ ...day, weekText: '再上月' }];
  await tap('立即刷新');
  await screen.findByText('再上月');
  expect(sent('daily/list').at(-1)).toEqual({ month: monthBeside(before, -1) });
});

describe('the calendar', () => {
  const missed = { status: 7, statusText: '缺卡', isRepair: true, shouldPunchClock: '17:30', attendanceTimeText: '' };

  test('begins with the day it is opened for, and a step leads to the first of the month', async () => {
    const sent = watchRequests();
    await openModule('AttendanceCalendar', { attendanceDateText: `${before}-09` });
    await screen.findByText(titleOf(before));
    await fireEventAsync.press(screen.getByLabelText('下个月'));
    await waitFor(() =>
      expect(sent('calender/view').map(({ attendanceDate }) => attendanceDate)).toEqual([
        `${before}09`.replace('-', ''),
        `${month}01`.replace('-', ''),
      ]),
    );
  });

  test('goes back to its month when another one fails to load', async () => {
    const answers: Record<string, unknown> = {};
    watchRequests(answers);
    await openModule('AttendanceCalendar');
    const marked = new RegExp(`^${month}.*(正常|异常)$`);
    await screen.findAllByLabelText(marked);
    answers['attendance/calender/v1'] = new Error('网络不稳定');
    await fireEventAsync.press(screen.getByLabelText('上个月'));
    await screen.findByText('网络不稳定');
    screen.getByText(titleOf(month));
    expect(screen.getAllByLabelText(marked)).not.toHaveLength(0);
  });

  test('leads a missed punch to its approval once: the time arrives in the form, and the day loads anew', async () => {
    const answers: Record<string, unknown> = {
      'calender/view': { outAttendance: missed },
      'attendance/flow': new Error('网络不稳定'),
    };
    const sent = watchRequests(answers);
    await openModule('AttendanceCalendar', { attendanceDateText: daysAgo(2) });
    await tap('提交申请');
    await screen.findByText('网络不稳定');
    answers['attendance/flow'] = [];
    await tap('提交申请');
    await screen.findByText('公司还没有设置补卡的审批流程，请联系管理员');

    delete answers['attendance/flow'];
    await tap('提交申请');
    await tap('确定');
    await screen.findByText(`${daysAgo(2)} 17:30`);
    await fireEventAsync.changeText(await screen.findByLabelText('缺卡原因'), '手机没电了');
    answers['calender/view'] = new Error('网络不稳定');
    await tap('提交');
    await waitFor(() => expect(routeNames()).toEqual(['AttendanceCalendar', 'ApprovalDetail']));
    expect(sent('dynamic/start')[0].inputData).toEqual({ makeUpTime: `${daysAgo(2)} 17:30`, reason: '手机没电了' });
    await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
    await screen.findByText('加载失败，点击重试');
    expect(screen.queryByText('提交申请')).toBeNull();
    answers['calender/view'] = { outAttendance: { ...missed, status: 21, statusText: '补卡审批中' } };
    await tap('加载失败，点击重试');
    await screen.findByText('补卡审批中');
  });
});

test('the punches in the app load once, and a "no" is sent as such', async () => {
  const sent = watchRequests();
  await openModule('AppPunchRecordList');
  await screen.findAllByText('陈国强');
  expect(sent('cheat/page')).toEqual([{ current: 1, size: 20 }]);
  await tap('是否有异常');
  await tap('否');
  await waitFor(() => expect(sent('cheat/page')).toHaveLength(2));
  expect(sent('cheat/page')[1]).toEqual({ isAbnormalCheat: false, current: 1, size: 20 });

  const thisMonth = dayjs().format('YYYY-MM');
  await tap('月份');
  await tap('确定');
  await waitFor(() => expect(sent('cheat/page')[2]).toMatchObject({ month: thisMonth }));
  await tap(dayjs().format('YYYY年MM月'));
  await tap('全部月份');
  await tap('确定');
  await waitFor(() => expect(sent('cheat/page')).toHaveLength(4));
  expect(sent('cheat/page')[3]).toEqual({ isAbnormalCheat: false, current: 1, size: 20 });
});
