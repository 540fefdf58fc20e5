import dayjs from 'dayjs';
import { ScrollView } from 'react-native';
import { getScheduleDetail, submitMatters } from '~/services/Schedule/schedule';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, getRootStore, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { ScheduleBarText, ScheduleDelayStripes } from './RowLayers';
import { faultOfActualDates } from './ScheduleDetail';
import { ScheduleTimeHeader } from './ScheduleTimeHeader';

const today = dayjs().format('YYYY-MM-DD');

test.each([
  ['', '', undefined],
  ['2024-05-01', '', undefined],
  ['2024-05-01', '2024-05-01', undefined],
  ['2024-05-02', '2024-05-01', '完成时间需大于开始时间'],
  ['', '2024-05-01', '请先填写实际开始时间'],
])('actual dates "%s" to "%s" are answered with %s', (start, finish, fault) => {
  expect(faultOfActualDates(start, finish)).toBe(fault);
});

test('an actual start goes to the project shown, and into its chart, which stays meanwhile', async () => {
  const sent = watchRequests();
  // A company's manager may have no current project, or another one.
  await openAbove('ScheduleDetail', { projectId: 'p1', filterValue: '2' });
  await act(async () => getRootStore().setProjectId('p2'));
  await tap('一层砌体');
  const submit = holdAnswers('matters/submit');
  await tap('确定');
  let release = () => {};
  await act(async () => {
    submit();
    release = holdAnswers('projectSchedule/get');
  });
  await waitFor(() =>
    expect(sent('matters/submit')).toEqual([
      { id: expect.any(String), projectId: 'p1', actualStartDate: today, actualFinishDate: '' },
    ]),
  );
  expect(screen.getAllByText('一层砌体').length).toBeGreaterThan(0);
  await act(async () => release());
  // It has begun, so the filter doesn't let it pass any more.
  await waitFor(() => expect(screen.queryByText(/主体结构/)).toBeNull());
  await tap('操作记录');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ScheduleOperationRecords'));
  await waitFor(() => expect(sent('logs/page').at(-1)).toMatchObject({ projectId: 'p1' }));
});

test('what somebody else has entered for a matter meanwhile is not replaced unasked', async () => {
  const sent = watchRequests();
  await openAbove('ScheduleDetail', { projectId: 'p1' });
  await tap('场地平整');
  const plan = await getScheduleDetail('p1');
  const matters = plan?.scheduleNodeList?.flatMap(({ mattersBOS }) => mattersBOS ?? []);
  const id = String(matters?.find(({ name }) => name === '场地平整')?.id);
  const yesterday = dayjs().subtract(1, 'day').format('YYYY-MM-DD');
  await submitMatters({ id, projectId: 'p1', actualStartDate: yesterday, actualFinishDate: '' });
  await tap('确定');
  await screen.findByText(new RegExp(`开始 ${yesterday}`));
  await tap('取消');
  expect(sent('matters/submit')).toHaveLength(1);
});

test('over three years with 300 matters, scrolling sideways redraws nothing that follows it, and filters ask nothing', async () => {
  const day = (from: number) => dayjs().startOf('day').add(from, 'day').valueOf();
  const matters = Array.from({ length: 300 }, (_, at) => ({
    id: String(at),
    name: `事项${at}`,
    startDate: day(at * 3 - 500),
    finishDate: day(at * 3 - 490),
    actualStartDate: at < 160 ? day(at * 3 - 500) : null,
  }));
  const sent = watchRequests({
    'projectSchedule/get': {
      projectId: 'p1',
      hasSchedule: 1,
      delayList: [{ id: '1', defermentStartDate: today, defermentFinishDate: today, defermentDay: 1, remark: '雨' }],
      scheduleNodeList: [{ name: '主体', mattersBOS: matters }],
    },
  });
  const drawn = [ScheduleBarText, ScheduleDelayStripes, ScheduleTimeHeader].map((part) =>
    jest.spyOn(part as unknown as { type: () => unknown }, 'type'),
  );
  await openAbove('ScheduleDetail', { projectId: 'p1' });
  await screen.findByText('事项0');
  for (const part of drawn) {
    expect(part).toHaveBeenCalled();
    part.mockClear();
  }
  const [table] = screen.UNSAFE_getAllByType(ScrollView).filter(({ props }) => props.horizontal);
  await act(async () => {
    fireEvent.scroll(table, { nativeEvent: { contentOffset: { x: 8000, y: 0 } } });
  });
  for (const part of drawn) expect(part).not.toHaveBeenCalled();
  const asked = sent('').length;
  await tap('旬');
  await tap('查看全部');
  await tap('正在进行');
  await screen.findByText('事项0');
  expect(sent('')).toHaveLength(asked);
  await waitFor(() => expect(getRootStore().loading.fullLoading).toBe(false));
});
