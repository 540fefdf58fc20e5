import { largeCompany } from '~/preview/service/data/people';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const zijin = { title: '资金', code: 'zijin' };

test('a removed card can be added again', async () => {
  await openAbove('HomeModuleEdit');
  await fireEventAsync.press(await screen.findByLabelText('添加项目收支表'));
  expect(screen.queryByLabelText('添加项目收支表')).toBeNull();
  await fireEventAsync.press(screen.getByLabelText('移除报表中心'));
  expect(screen.getByLabelText('添加项目收支表')).toBeTruthy();
});

test('whole cards and single parts are chosen, each card staying in its place', async () => {
  const sent = watchRequests();
  await openAbove('HomeModuleEdit');
  for (const name of ['项目收支表', '管理建议', '合同签订表', '待整改'])
    await fireEventAsync.press(await screen.findByLabelText(`添加${name}`));
  await tap('完成');
  await screen.findByText('编辑成功');
  expect(sent('dashboard/set')).toEqual([
    {
      common: [
        zijin,
        {
          title: '报表中心',
          code: 'report_center',
          slices: [
            { title: '项目收支表', code: 'cost' },
            { title: '合同签订表', code: 'contract' },
          ],
        },
        { title: '管理建议', code: 'guanlijianyi' },
        {
          title: '异常',
          code: 'yichang',
          slices: [
            {
              title: '质量安全异常',
              code: 'zhiliangyuanquanyichang',
              children: [{ title: '待整改', code: 'daizhenggai' }],
            },
          ],
        },
      ],
    },
  ]);
  expect(routeNames()).toEqual(['UpdatePage']);
});

test('another project brings its own modules, and what was changed is asked about before', async () => {
  const sent = watchRequests();
  await openAbove('HomeModuleEdit', { projectId: 'p1', projectName: '滨江花园三期' });
  await fireEventAsync.press(await screen.findByLabelText('添加安全'));
  await tap('滨江花园三期');
  await tap('取消');
  expect(screen.getByText('滨江花园三期')).toBeTruthy();
  await tap('滨江花园三期');
  await tap('确定');
  await screen.findByText('城西实验小学');
  await screen.findByLabelText('添加安全');
  await tap('完成');
  await waitFor(() => expect(sent('dashboard/set')).toEqual([{ common: [zijin], projectId: 'p2' }]));
});

test('what was changed is asked about before it is given up', async () => {
  await openAbove('HomeModuleEdit');
  await fireEventAsync.press(await screen.findByLabelText('添加安全'));
  await tap('取消');
  expect(await screen.findByText('修改尚未保存，确定放弃吗？')).toBeTruthy();
  expect(routeNames()).toContain('HomeModuleEdit');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
});

test('nothing can be saved over modules that have not loaded', async () => {
  watchRequests({ 'dashboard/cards': new Error('没有成功') });
  await openAbove('HomeModuleEdit');
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('完成')).toBeNull();
});

test('what was chosen for one company is never saved for another', async () => {
  const sent = watchRequests();
  await openAbove('HomeModuleEdit');
  await fireEventAsync.press(await screen.findByLabelText('添加安全'));
  await act(async () => getRootStore().mainStore.switchCompany(largeCompany));
  await screen.findByLabelText('添加安全');
  await tap('完成');
  await waitFor(() => expect(sent('dashboard/set')).toEqual([{ common: [zijin] }]));
});
