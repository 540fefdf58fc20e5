import { currentNavigator } from '~/navigation/navigate';
import { subitems } from '~/preview/service/data/subitems';
import { members, teams } from '~/preview/service/data/workforce';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import { getItem, removeItem, setItem } from '~/utils/storage';

const VIEW = 'app/team/view/v1';
const back = () => act(async () => currentNavigator()?.goBack());

beforeEach(async () => {
  await removeItem('SelectTeamKey');
  await removeItem('SelectTeamProjectKey');
});

describe('the chosen team', () => {
  test('is that of the last run, in its own project', async () => {
    await setItem('SelectTeamKey', { teamId: 'team2', name: '木工班组' });
    await setItem('SelectTeamProjectKey', 'p1');
    const sent = watchRequests();
    await openModule('Groups');
    await screen.findByText('罗木生');
    expect(sent(VIEW)).toEqual([{ projectId: 'p1', teamId: 'team2' }]);
  });

  test('of another project is not asked for, and another can be chosen when one fails to load', async () => {
    await setItem('SelectTeamKey', { teamId: 'team5', projectId: 'p2' });
    const sent = watchRequests({ [VIEW]: new Error('班组已解散') });
    await openModule('Groups');
    await screen.findByText('立即刷新');
    expect(sent(VIEW)).toEqual([{ projectId: 'p1' }]);
    jest.restoreAllMocks();
    await tap('切换班组');
    await tap('混凝土班组');
    await screen.findByText('曹石头');
    expect(await getItem('SelectTeamKey')).toMatchObject({ teamId: 'team3' });
  });

  test('is changed once the teams have come, on a bad network at the second try', async () => {
    watchRequests({ listByIdentity: new Error('网络不稳定') });
    await openModule('Groups');
    await tap('切换班组');
    await screen.findByText('加载失败，点击重试');
    jest.restoreAllMocks();
    await tap('加载失败，点击重试');
    await tap('木工班组');
    await screen.findByText('罗木生');
  });

  test('stays as the person has chosen it while the stored one is still being read', async () => {
    await openModule('Groups', { teamId: 'team2', name: '木工班组' });
    await screen.findByText('罗木生');
    expect(getRootStore().team.selectedTeam).toEqual({ teamId: 'team2', name: '木工班组' });
  });
});

test('teams are offered anew after a change of project', async () => {
  await openModule('Groups');
  await screen.findByText('王大勇');
  const { team } = getRootStore();
  await waitFor(() => expect(team.projectTeamList).toHaveLength(4));
  await act(async () => getRootStore().setProjectId('p2'));
  expect(team.projectTeamList).toEqual([]);
  await act(async () => void (await team.getProjectTeamList()));
  expect(team.projectTeamList.map(({ teamId }) => teamId)).toEqual(['team5']);
});

test("a member's worker type, rate and card are set, and his team's page knows", async () => {
  const sent = watchRequests();
  await openModule('Groups');
  await tap('黄志强');
  await tap('工人类型');
  await tap('技工');
  await tap('确定');
  await waitFor(() => expect(members.find('w9').workerType).toBe(1));

  await write('计薪单价', '3..60');
  expect(members.find('w9').salaryPrice).toBeUndefined();
  await tap('保存');
  await waitFor(() => expect(sent('team/edit/v1').at(-1)).toEqual({ workerId: 'w9', salaryPrice: '3.60' }));
  expect(screen.queryByText('保存')).toBeNull();
  const rate = screen.getByLabelText('计薪单价');
  await fireEventAsync.changeText(rate, '');
  await fireEventAsync(rate, 'blur');
  expect(rate.props.value).toBe('3.60');

  await tap('添加');
  await tap('确定');
  await screen.findByText('请输入银行卡号');
  await write('银行卡号', '6222 0000');
  await tap('确定');
  await screen.findByText('中国工商银行杭州分行');
  await back();
  await waitFor(() => expect(screen.getAllByText('技工').length).toBeGreaterThan(5));
});

test('a card is taken from the history once it is saved, and both card screens close', async () => {
  await openAbove('GroupsWorkerInfo', { workerId: 'w1', teamId: 'team1' });
  await tap('编辑');
  await tap('历史工资卡');
  const earlier = members.find('w1').bankCards[1];
  const release = holdAnswers('bankcard/edit');
  await tapTwice(earlier.bankCardNo);
  expect(routeNames()?.at(-1)).toBe('WorkersBankHistory');
  release();
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('GroupsWorkerInfo'));
  await screen.findByText(earlier.bankCardNo);
});

test('a worker is added to sub-items, and the picker stays while that fails', async () => {
  await openAbove('GroupsWorkerInfo', { workerId: 'w5', teamId: 'team1' });
  await tap('点击加入');
  await tap('二次结构植筋');
  watchRequests({ addSubitems: new Error('网络不稳定') });
  await tap('确定');
  await screen.findByText('网络不稳定');
  expect(routeNames()?.at(-1)).toBe('ProjectsSubItemsSelect');
  jest.restoreAllMocks();
  await tap('确定');
  await screen.findByText('3.5元/个');
  expect(members.find('w5').subitemIds).toEqual(['sub-item4']);
});

test('a member’s page knows the rate of a sub-item that was changed above it', async () => {
  await openAbove('GroupsWorkerInfo', { workerId: 'w1', teamId: 'team1' });
  const [{ id, name, salaryUnit }] = subitems.filter(({ baseIds }) => baseIds.includes('b1'));
  await tap(name);
  await tap('编辑');
  await write('计薪规则', '12.3');
  await tap('保存');
  await waitFor(() => expect(subitems.find(id).salaryRule).toBe('12.3'));
  await back();
  await screen.findByText(`12.3元/${salaryUnit}`);
  expect(routeNames()?.at(-1)).toBe('GroupsWorkerInfo');
});

test('an acting leader is named from the search, which shows it at once', async () => {
  await openAbove('AgencyMonitor', { teamId: 'team2' });
  await tap('输入工人姓名搜索');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('输入工人姓名搜索'), '林阿福');
  await tap('设为代班长');
  await waitFor(() => expect(members.find('w23').isAgency).toBe(true));
  await tap('取消代班长');
  await waitFor(() => expect(members.find('w23').isAgency).toBe(false));
  await tap('设为代班长');
  await screen.findByText('取消代班长');
});

test('a leader is set once, and the overview behind knows', async () => {
  await openModule('TeamSummary', { projectId: 'p1' }, { initParams: { identity: 'PROJECT' } });
  await tap('木工班组');
  await tap('更换班组长');
  const sent = watchRequests();
  await tap('胡建平');
  await tapTwice('确定');
  await screen.findByText('设置成功');
  await waitFor(() => expect(routeNames()).toEqual(['TeamSummary', 'TeamDetail']));
  expect(sent('forman/set')).toEqual([{ teamId: 'team2', workerId: 'w22' }]);
  expect(teams.find('team2').leaderId).toBe('b22');
  await back();
  await screen.findByText('班 组 长：胡建平');
});
