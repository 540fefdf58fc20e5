import { push } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { posts } from '~/preview/service/data/posts';
import { projects } from '~/preview/service/data/projects';
import { act, fireEvent, fireEventAsync, openAlone, openModule, openShowing, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { ExpandableTextRow } from './ExpandableTextRow';
import { JobInviteHeader } from './JobInviteHeader';

let bodies: ReturnType<typeof watchRequests>;
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  bodies = watchRequests();
});
afterEach(async () => {
  await act(async () => jest.runOnlyPendingTimers());
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** What was last sent to an endpoint. */
const sent = (path: string) => bodies(path).at(-1);
const press = async (text: string, index = 0) => fireEventAsync.press((await screen.findAllByText(text))[index]);
const tile = async (name: string) => screen.findByLabelText(name);
const pressTile = async (name: string) => fireEventAsync.press(await tile(name));

describe('the posts of a person', () => {
  test('are changed as a whole, in the project that is managed', async () => {
    await openModule('PermissionManagerPlus', { projectId: 'p2' });
    await screen.findByText('王建军');
    await press('修改', 1);
    await press('删除');
    expect(await screen.findByText('提交后，王建军将失去该岗位带来的权限')).toBeTruthy();
    await press('删除', 1);
    expect(screen.queryByText('施工员')).toBeNull();

    await press('添加岗位');
    await press('资料员');
    await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
    await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?');
    await press('取消');
    await press('搜索岗位');
    await fireEventAsync.changeText(await screen.findByPlaceholderText('搜索岗位'), '安全员');
    await press('安全员');
    await press('确认添加');
    await press('提交');
    expect(await screen.findByText('岗位添加成功！')).toBeTruthy();
    expect(sent('editProjectUser/v1')).toEqual({
      projectId: 'p2',
      userId: 'u3',
      positionIds: ['post-p2-4', 'post-p2-7'],
    });
    expect(await screen.findByText('安全员、资料员')).toBeTruthy();
  });

  test('are their own while those of somebody else are changed above', async () => {
    await openModule('ModifyPermission', { data: { projectId: 'p1', userId: 'u2' } });
    await screen.findByText('采购员');
    await act(async () => push('ModifyPermission', { data: { projectId: 'p1', userId: 'u3' } }));
    await screen.findByText('施工员');
    await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
    await waitFor(() => expect(screen.queryByText('施工员')).toBeNull());
    await tap('提交');
    expect(sent('editProjectUser/v1')).toMatchObject({ projectId: 'p1', userId: 'u2' });
    expect(sent('editProjectUser/v1').positionIds).toHaveLength(1);
  });

  test('stay when the list to choose from comes empty', async () => {
    watchRequests({ 'position/listProject': null });
    await openModule('ModifyPermission', { data: { projectId: 'p1', userId: 'u2' } });
    await press('添加岗位');
    await press('确认添加');
    expect(await screen.findByText('采购员')).toBeTruthy();
  });

  test("can't be saved before they have come", async () => {
    const answers: Record<string, unknown> = { getByProjectUserId: new Error('没有权限') };
    watchRequests(answers);
    const release = holdAnswers('getByProjectUserId');
    await openModule('ModifyPermission', { data: { projectId: 'p1', userId: 'u2' } });
    await screen.findByText('权限管理');
    expect(screen.queryByText('提交')).toBeNull();
    await act(async () => release());
    await screen.findByText('立即刷新');
    expect(screen.queryByText('提交')).toBeNull();
    delete answers.getByProjectUserId;
    await press('立即刷新');
    expect(await screen.findByText('采购员')).toBeTruthy();
    expect(screen.getByText('提交')).toBeTruthy();
  });
});

describe('a post', () => {
  const [manager, , foreman] = posts;

  test('keeps what it held, but for what was switched off', async () => {
    foreman.resIds = [...foreman.resIds, 'without/tile'];
    await openModule('AddOrEditJob', { data: { ...foreman, udpVOs: [{ userId: 'u3', userName: '王建军' }] } });
    await pressTile('工资');
    // The open popover shows each change.
    await pressTile('工资统计');
    expect((await tile('工资统计')).props.accessibilityState.checked).toBe(true);
    await pressTile('工资统计');
    await pressTile('工资申请');
    await pressTile('工人管理');
    await pressTile('审批中心');
    await tap('保存');
    expect(await screen.findByText('岗位编辑成功')).toBeTruthy();
    expect(sent('editUser/v1')).toEqual({
      projectId: 'p1',
      id: foreman.id,
      positionName: '施工员',
      userIds: ['u3'],
      moduleIds: ['approval/index', 'diary/index', 'rectify/index', 'schedule/index', 'group-工资', 'without/tile'],
    });
  });

  test('is made with name and permissions, listed, and deleted after a question', async () => {
    await openModule('PostAssignment', { projectId: 'p2' });
    await press('添加岗位');
    await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入'), '  ');
    await press('确定');
    expect(await screen.findByText('请输入岗位名称')).toBeTruthy();
    await fireEventAsync.changeText(screen.getByDisplayValue('  '), manager.positionName);
    await press('确定');
    expect(await screen.findByText('请选择岗位权限')).toBeTruthy();
    await pressTile('班组管理');
    await press('确定');
    expect((await screen.findAllByText('该项目已有同名岗位，请换一个名称')).length).toBeGreaterThan(0);
    await fireEventAsync.changeText(screen.getByDisplayValue(manager.positionName), '木工班长');
    await press('确定');
    expect(await screen.findByText('木工班长')).toBeTruthy();
    expect(sent('addUser/v1')).toEqual({
      projectId: 'p2',
      positionName: '木工班长',
      userIds: [],
      moduleIds: ['team/index'],
    });

    await fireEventAsync.press(screen.getAllByText('编辑').at(-1) as never);
    await press('删除');
    expect(sent('remove/v1')).toBeUndefined();
    expect(await screen.findByText('确定删除“木工班长”吗？')).toBeTruthy();
    await press('删除', 1);
    expect(await screen.findByText('岗位删除成功')).toBeTruthy();
    await waitFor(() => expect(screen.queryByText('木工班长')).toBeNull());
  });

  test('keeps what was typed while another one is open above', async () => {
    await openModule('AddOrEditJob', { data: manager });
    await fireEventAsync.changeText(await screen.findByDisplayValue(manager.positionName), '总负责人');
    await act(async () => push('AddOrEditJob', { data: foreman }));
    await screen.findByDisplayValue(foreman.positionName);
    await fireEventAsync.press((await screen.findAllByLabelText('返回')).at(-1) as never);
    await waitFor(() => expect(screen.queryByDisplayValue(foreman.positionName)).toBeNull());
    await tap('保存');
    expect(sent('editUser/v1')).toMatchObject({ id: manager.id, positionName: '总负责人' });
  });

  test('changes what the home page offers to whoever has it', async () => {
    await openModule('PersonalProject');
    await press('岗位权限');
    await screen.findByText(manager.positionName);
    await press('编辑');
    await pressTile('使用情况');
    await press('保存');
    await fireEventAsync.press((await screen.findAllByLabelText('返回')).at(-1) as never);
    await screen.findByText('工作足迹');
    await waitFor(() => expect(screen.queryByText('使用情况')).toBeNull());
  });
});

test('a person is given functions through a post; a refusal can be answered', async () => {
  await openModule('PersonnelAuthority', { userId: 'u5' });
  expect((await tile('安全检查')).props.accessibilityState.disabled).toBe(true);
  expect(screen.queryByLabelText('考勤打卡')).toBeNull();
  await press('修改权限');
  for (const name of ['考勤打卡', '班组管理', '考勤打卡', '安全检查']) await pressTile(name);
  expect(screen.getByText('增加权限数量：1')).toBeTruthy();
  await press('保存');

  const submit = () => press('确定提交');
  await submit();
  expect(await screen.findByText('请选择岗位')).toBeTruthy();
  await press('+新建岗位');
  await submit();
  expect(await screen.findByText('请输入岗位名称')).toBeTruthy();
  for (let i = 0; i < 2; i++) {
    await press('+新建岗位');
    await fireEventAsync.changeText(screen.getByPlaceholderText('请输入'), '质量员');
    await submit();
    expect(await screen.findByText('该项目已有同名岗位，请换一个名称')).toBeTruthy();
    await fireEventAsync.press(screen.getByLabelText('关闭'));
    expect(screen.queryByText('该项目已有同名岗位，请换一个名称')).toBeNull();
  }

  await fireEventAsync.press(await screen.findByRole('radio', { name: '安全员' }));
  await submit();
  expect(await screen.findByText('权限配置成功')).toBeTruthy();
  expect(sent('addModule/v1')).toEqual({
    projectId: 'p1',
    userId: 'u5',
    positionId: 'post-p1-4',
    positionName: '安全员',
    moduleIds: ['team/index'],
  });
});

test('the functions chosen for a person outlive a look into another project', async () => {
  await openModule('PersonnelAuthority', { userId: 'u5' }, { initParams: { projectId: 'p1' } });
  await press('修改权限');
  await pressTile('考勤打卡');
  const close = await openShowing('UpdatePage', {}, { projectId: 'p2' });
  await close();
  expect(await screen.findByText('增加权限数量：1')).toBeTruthy();
});

test('the overview folds, and tells what nobody may do', async () => {
  await openModule('PermissionsOverview');
  const group = await screen.findByRole('button', { name: '合同与资金' });
  expect(screen.getByText('发票登记')).toBeTruthy();
  expect(screen.getAllByText('暂未分配').length).toBeGreaterThan(0);
  await fireEventAsync.press(group);
  expect(screen.queryByText('发票登记')).toBeNull();
  // It stands alone, so it is both group and function.
  expect(screen.getAllByText('审批中心')).toHaveLength(2);
});

test.each([
  [82, false],
  [83, true],
])('a text %i wide in a row of 100 can be unfolded: %s', async (textWidth, isTooLong) => {
  await openAlone(<ExpandableTextRow text="施工日志、安全检查" />);
  const text = await screen.findByText('施工日志、安全检查');
  const layout = (width: number) => ({ nativeEvent: { layout: { width: width + 0.4 } } });
  fireEvent(text, 'layout', layout(textWidth));
  // The text has its own handler, so the row is the nearest view above it.
  let row = text.parent;
  while (row && typeof row.type !== 'string') row = row.parent;
  fireEvent(row as never, 'layout', layout(100));
  await fireEventAsync.press(text);
  expect(screen.getByText('施工日志、安全检查').props.numberOfLines).toBe(isTooLong ? undefined : 1);
});

test("a post's invitation names the project that its token is for", async () => {
  const [, other] = projects;
  await openAlone(<JobInviteHeader projectId={other.id} />);
  await press('邀请更多人员');
  await press('微信邀请');
  await waitFor(() => expect(JSON.stringify(phone.asked)).toContain(other.name));
});
