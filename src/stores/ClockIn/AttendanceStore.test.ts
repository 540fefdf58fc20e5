import { watchRequests } from '~/test/requests';
import { RootStore } from '../RootStore';

test('teams, people on site and managers are those of the current project unless another is named', async () => {
  const sent = watchRequests({ 'attendance/app': [] });
  const root = new RootStore();
  root.setProjectId('p7');
  const store = root.attendanceStore;
  await store.getOnlineWorkers({ projectId: '' });
  await store.getTeamAttendanceList({ projectId: 'p2' });
  await store.getManagersAttendanceList();
  expect(sent('online')).toEqual([{ projectId: 'p7' }]);
  expect(sent('team/list')).toEqual([{ projectId: 'p2' }]);
  expect(sent('manager/count/v1?projectId=p7')).toHaveLength(1);
});

test('a month of days is kept by date, and goes as soon as another person is asked about', async () => {
  const day = { date: new Date(2026, 4, 8, 7).getTime(), isAbnormal: 1 };
  const statisticalData = { workload: 21 };
  const answers: Record<string, unknown> = { 'worker/calender': { list: [day], statisticalData } };
  watchRequests(answers);
  const store = new RootStore().attendanceStore;
  await store.getWorkerAttendanceCalender({ yearMonth: '2026-05', baseId: 'w1', teamId: 't1' });
  expect(store.calendarDataDict).toEqual({ '2026-05-08': day });
  expect(store.calendarStatisticalData).toEqual(statisticalData);

  answers['worker/calender'] = new Error('断网');
  const other = store.getWorkerAttendanceCalender({ yearMonth: '2026-05', baseId: 'w2', teamId: 't1' });
  expect(store.calendarDataDict).toEqual({});
  await expect(other).rejects.toThrow('断网');
  expect(store.calendarStatisticalData).toEqual({});
});

test.each([
  [{ ruleDescriptionList: [{ descriptionList: [{ attendanceLocationList: [{ addressName: '大门' }] }] }] }, '大门'],
  [{ ruleDescriptionList: [{ descriptionList: null }] }, undefined],
  [null, undefined],
])('the place of the rule %j', async (rule, name) => {
  watchRequests({ 'getRule/v1': rule });
  const store = new RootStore().attendanceStore;
  await store.fetchAttendanceRule();
  expect(store.getCompanyCoords.addressName).toBe(name);
});
