import dayjs from 'dayjs';
import { currentNavigator } from '~/navigation/navigate';
import { subitems } from '~/preview/service/data/subitems';
import { approvals, decideApproval } from '~/preview/service/workflow';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { removeItem } from '~/utils/storage';

const back = () => act(async () => currentNavigator()?.goBack());

test('a sub-item is added with a unit of its own and workers, and keeps what was filled in', async () => {
  await removeItem('historyUnit');
  const sent = watchRequests();
  await openModule('ProjectsSubItems');
  await tap('新增');
  await tap('保存');
  await screen.findByText('请输入分项名称');
  await write('施工分项名称', '桩头破除');
  await write('计薪规则', '12..5');
  await tap('选择单位');
  await tap('其他');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入你需要的单位'), '根');
  await tap('确认');
  await screen.findByText('元/根');

  await tap('添加');
  await tap('木工班组');
  await tap('林阿福');
  await tap('确定');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('ProjectsSubItemsAdd'));
  expect(screen.getByLabelText('施工分项名称').props.value).toBe('桩头破除');
  expect(sent('subitem/team/list')).toEqual([{ teamId: 'team2', projectId: 'p1', subitemId: '' }]);
  await tap('保存');
  await screen.findByText('12.5元/根');
  expect(sent('subitem/add')).toEqual([
    { name: '桩头破除', salaryUnit: '根', salaryRule: '12.5', baseIds: ['b23'], projectId: 'p1' },
  ]);

  await tap('新增');
  await tap('选择单位');
  await tap('其他');
  await tap('根');
  await screen.findByText('元/根');
});

test('an edit shows in the detail and in the list behind', async () => {
  await openModule('ProjectsSubItems');
  await tap('楼梯间钢筋绑扎');
  const release = holdAnswers('subitem/detail');
  await tap('编辑');
  await act(async () => getRootStore().setProjectId('p2'));
  release();
  await write('计薪规则', '750');
  const sent = watchRequests();
  await tap('保存');
  await screen.findByText('750元/吨');
  expect(sent('subitem/edit')).toMatchObject([{ id: 'sub-item3', projectId: 'p1' }]);
  await act(async () => getRootStore().setProjectId('p1'));
  await back();
  await waitFor(() => expect(routeNames()).toEqual(['ProjectsSubItems']));
  await screen.findByText('750元/吨');
  expect(subitems.find('sub-item3').salaryRule).toBe('750');
});

test('a sub-item that is no more is not offered as an empty form', async () => {
  watchRequests({ 'subitem/detail': null });
  await openModule('ProjectsSubItemsEdit', { id: 'sub-item3' });
  await screen.findByText('这条记录不存在，可能已被删除');
  expect(screen.queryByText('保存')).toBeNull();
});

test('a declaration counts in the sub-item once it is approved', async () => {
  const sent = watchRequests();
  await openAbove('ProjectsSubItemsDetail', { id: 'sub-item2' });
  await screen.findByText('0吨');
  await tap('工量申报');
  await tap('提交');
  await screen.findByText('请选择月份');
  await tap('申报月份');
  await tap('确定');
  await tap('提交');
  await screen.findByText('请输入数量');
  await write('申报数量', '10');
  await tap('提交');
  await screen.findByText('申报成功');
  expect(getRootStore().homeStore.needRefresh).toBe(true);
  expect(sent('declare/add')).toMatchObject([
    { subitemId: 'sub-item2', month: dayjs().format('YYYY-MM'), amount: '10', remarks: '', companyId: 'c1' },
  ]);
  await screen.findByText('0吨');
  decideApproval(approvals.rows[0].processId, 1);
  await tap('申报历史');
  await screen.findByText('已通过');
  await back();
  await screen.findByText('5,800');
});

test('the sub-items to declare are those of the project in which the declaration began', async () => {
  await openModule('ProjectsSubItemsDeclare');
  await screen.findByText('请选择施工分项');
  await act(async () => getRootStore().setProjectId('p2'));
  await tap('请选择施工分项');
  await tap('楼梯间钢筋绑扎');
  await tap('确定');
  await screen.findByText('吨');
});

test('the history is narrowed by state and by name', async () => {
  const sent = watchRequests();
  await openModule('ProjectsSubItemsHistory');
  await screen.findAllByText(/一号楼主体钢筋绑扎/);
  await tap('全部');
  await fireEventAsync.press((await screen.findAllByText('已驳回'))[0]);
  await waitFor(() => expect(sent('listByHistory').at(-1)).toMatchObject({ status: 2, name: '', current: 1 }));
  expect(sent('listByHistory')[0]).toMatchObject({ projectId: 'p1', status: '' });

  await tap('输入施工分项名称搜索');
  const field = await screen.findByPlaceholderText('输入施工分项名称搜索');
  await fireEventAsync.changeText(field, '底板');
  await fireEventAsync(field, 'submitEditing', { nativeEvent: { text: '底板' } });
  await waitFor(() => expect(routeNames()).toEqual(['ProjectsSubItemsHistory']));
  await waitFor(() => expect(sent('listByHistory').at(-1)).toMatchObject({ status: 2, name: '底板', current: 1 }));
  await screen.findByText('底板');
});
