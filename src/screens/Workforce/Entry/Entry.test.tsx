import { openRoute } from '~/navigation/navigate';
import { members, workers } from '~/preview/service/data/workforce';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';

test('a worker read from his ID card enters the project of his team', async () => {
  const sent = watchRequests();
  await openModule('WorkersEntry');
  await screen.findByText('全部(34)');
  await fireEventAsync.press(screen.getByLabelText('录入工人'));
  await tap('新增工人');
  await tap('提交');
  await screen.findByText('请输入姓名');
  await fireEventAsync.press(screen.getByLabelText('识别身份证'));
  await waitFor(() => expect(screen.getByLabelText('姓名').props.value).toBe('张建国'));
  await tap('修改');
  await tap('砌筑抹灰班组');
  await screen.findByText('城西实验小学');
  await tapTwice('提交');
  await waitFor(() => expect(routeNames()).toEqual(['WorkersEntry']));
  expect(sent('preinput/add')).toEqual([
    { name: '张建国', idCard: '330106198503124517', departmentId: 'dep-team5', teamId: 'team5', projectId: 'p2' },
  ]);
});

test('who is on the blacklist is entered only after a question', async () => {
  const sent = watchRequests({ 'preinput/add': {} });
  await openAbove('WorkersEntryAdd');
  await write('姓名', '蔡文华');
  await write('身份证号', `${workers.find('b37').idCard} `);
  await tap('提交');
  await screen.findByText('该工人存在于您黑名单中， 是否继续添加');
  await tap('取消');
  expect(sent('preinput/add')).toEqual([]);
  expect(screen.getByLabelText('姓名').props.value).toBe('蔡文华');
  await write('身份证号', '33010619850312451x');
  await tap('提交');
  await waitFor(() => expect(sent('blacklist/check').at(-1)).toEqual({ idCard: '33010619850312451X' }));
});

test('workers of the library enter a team, are corrected and removed, and the list follows', async () => {
  const sent = watchRequests();
  await openModule('WorkersEntry');
  await screen.findByText('全部(34)');
  await fireEventAsync.press(screen.getByLabelText('录入工人'));
  await tap('从工人库选择');
  await tap('木工班组');
  await tap('确定');
  await screen.findByText('请选择工人后在提交');
  await tap('袁小满');
  await tap('确定');
  await screen.findByText('全部(35)');
  expect(sent('preinput/library/batchAdd')).toEqual([{ baseIds: ['b35'], teamId: 'team2' }]);

  await tap('全部(35)');
  await tap('未进场(3)');
  await waitFor(() => expect(sent('preinput/page').at(-1)).toMatchObject({ workerState: 2, current: 1 }));
  await tap('袁小满');
  await tap('编辑');
  await write('姓名', '袁满');
  await tap('提交');
  await screen.findByText('袁满');
  expect(sent('preinput/edit')).toMatchObject([{ name: '袁满', teamId: 'team2', projectId: 'p1' }]);
  await tap('移除');
  await screen.findByText('是否将该工人从项目中移除');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['WorkersEntry']));
  await screen.findByText('未进场(2)');
  await waitFor(() => expect(screen.queryByText('袁满')).toBeNull());
  expect(members.filter({ baseId: 'b35', teamId: 'team2' })).toEqual([]);
});

test('the library is within reach while the page loads', async () => {
  const release = holdAnswers('preinput/count');
  await openModule('WorkersEntry');
  await fireEventAsync.press(screen.getByLabelText('录入工人'));
  await tap('从工人库选择');
  await tap('木工班组');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('WorkersEntrySelectWorkers'));
  await act(async () => release());
});

test('nobody is put into a team of another project unasked', async () => {
  const sent = watchRequests({
    formanAllTeamList: [
      { teamId: 'team5', teamName: '砌筑抹灰班组', projectId: 'p2', projectName: '城西实验小学' },
      { teamId: 'team2', teamName: '木工班组', projectId: 'p1' },
    ],
  });
  await openAbove('WorkersEntryAdd');
  await screen.findByText('木工班组');
  const workerInfo = { workerId: 'w9', name: '黄志强', idCard: '330106198503124517' };
  await act(async () => openRoute('WorkersEntryEdit', { workerInfo }));
  await waitFor(() => expect(screen.getByLabelText('姓名').props.value).toBe('黄志强'));
  await act(async () => getRootStore().setProjectId('p2'));
  await tap('提交');
  await waitFor(() => expect(sent('preinput/edit')).toEqual([{ ...workerInfo, projectId: 'p1' }]));
});

test('the teams on offer are those of the project that the page names', async () => {
  const sent = watchRequests();
  await openModule('WorkersEntry');
  await screen.findByText('全部(34)');
  await act(async () => getRootStore().setProjectId('p2'));
  await screen.findByText('城西实验小学');
  expect(sent('preinput/page').at(-1)).toMatchObject({ projectId: 'p2' });
});

test('a second correction starts from the first, also while that is still on its way to the page', async () => {
  await openAbove('WorkersEntryDetail', { workerId: 'w5' });
  await tap('编辑');
  await write('姓名', '黄强');
  const release = holdAnswers('preinput/get');
  await tap('提交');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('WorkersEntryDetail'));
  await tap('编辑');
  release();
  await waitFor(() => expect(screen.getByLabelText('姓名').props.value).toBe('黄强'));
});
