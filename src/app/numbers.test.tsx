import dayjs from 'dayjs';
import { phone } from '~/preview/host';
import { projects } from '~/preview/service/data/projects';
import { getScheduleDetail, submitMatters } from '~/services/Schedule/schedule';
import { getProjectPositionList } from '~/services/Workbench/home';
import { openAbove } from '~/test/flows';
import { fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { sendNumbers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

beforeEach(sendNumbers);

test('the workspace stays with the project that the host names by a text', async () => {
  const [, second] = (await getProjectPositionList()) ?? [];
  expect(second.id).toEqual(expect.any(Number));
  await openModule('MainTab', {}, { initParams: { projectId: String(second.id), projectName: projects[1].name } });
  await tap('工作台');
  await screen.findByText(projects[1].fullName);
  expect(String(getRootStore().projectId)).toBe(String(second.id));
  expect(phone.asked.filter(({ method }) => method === 'setProjectInfo')).toMatchObject([]);
});

test('a second material that is ticked for a stock document joins the first one', async () => {
  await openAbove('StockOutChooser');
  await tap('领用出库');
  for (const row of [1, 2]) {
    await waitFor(() => expect(screen.getAllByRole('checkbox').length).toBeGreaterThan(row));
    await fireEventAsync.press(screen.getAllByRole('checkbox')[row]);
  }
  await tap('选好了');
  await screen.findByLabelText('脚手架钢管出库数量');
  expect(screen.getAllByLabelText(/出库数量$/)).toHaveLength(2);
});

test('actual dates that a colleague has entered are not replaced unasked', async () => {
  const sent = watchRequests();
  const [{ id: projectId }] = (await getProjectPositionList()) ?? [];
  await openAbove('ScheduleDetail', { projectId });
  await tap('场地平整');
  const matters = (await getScheduleDetail(projectId))?.scheduleNodeList?.flatMap(({ mattersBOS }) => mattersBOS ?? []);
  const id = matters?.find(({ name }) => name === '场地平整')?.id as string;
  const actualStartDate = dayjs().subtract(1, 'day').format('YYYY-MM-DD');
  await submitMatters({ id, projectId, actualStartDate, actualFinishDate: '' });
  await tap('确定');
  await screen.findByText(new RegExp(`开始 ${actualStartDate}`));
  await tap('取消');
  expect(sent('matters/submit')).toHaveLength(1);
});
