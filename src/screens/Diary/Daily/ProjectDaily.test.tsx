import dayjs from 'dayjs';
import { daysAgo } from '~/preview/service/data/dates';
import { fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const openSheet = async () => fireEventAsync.press(await screen.findByLabelText('选择查看日期'));

test('a range limits the reports of one project, and the next project begins without it', async () => {
  const sent = watchRequests();
  await openModule('ProjectDailyList');
  await screen.findByText(`${daysAgo(0)} 项目日报`);
  expect(sent('daily/page')).toEqual([{ projectId: 'p1', current: 1, size: 20 }]);

  await openSheet();
  await tap('确定');
  const title = [daysAgo(1), daysAgo(0)].map((day) => dayjs(day).format('YYYY.MM.DD')).join('-');
  await screen.findByText(title);
  await waitFor(() => expect(screen.queryByText(`${daysAgo(2)} 项目日报`)).toBeNull());
  expect(sent('daily/page')[1]).toMatchObject({ projectId: 'p1', startDate: daysAgo(1), endDate: daysAgo(0) });

  await tap('滨江花园三期');
  await screen.findByText('杭州城西实验小学迁建工程');
  await screen.findByText('更多项目日报');
  await screen.findByText(`${daysAgo(2)} 项目日报`);
  expect(sent('daily/page').slice(2)).toEqual([{ projectId: 'p2', current: 1, size: 20 }]);
});

test('a cleared range shows all reports again', async () => {
  await openModule('ProjectDailyList');
  await openSheet();
  await tap('确定');
  await waitFor(() => expect(screen.queryByText('更多项目日报')).toBeNull());
  await openSheet();
  await tap('清空条件');
  await tap('确定');
  await screen.findByText('更多项目日报');
  await screen.findByText(`${daysAgo(2)} 项目日报`);
});
