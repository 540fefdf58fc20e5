import { NativeModules, Platform } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { currentNavigator, push } from '~/navigation/navigate';
import { act, fireEvent, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';

/** Returns at once, whatever the tap has started. */
const press = (...buttons: ReactTestInstance[]) =>
  act(async () => {
    for (const button of buttons) fireEvent.press(button);
  });
const tap = async (text: string) => press(await screen.findByText(text));
const goBack = () => act(async () => currentNavigator()?.goBack());

describe('a project is administered', () => {
  test('two people who are let in at once both join', async () => {
    await openModule('ProjectManager');
    expect(await screen.findByText('7人')).toBeTruthy();
    expect(screen.queryByText('项目不存在或已被删除')).toBeNull();
    await tap('待审核成员');
    await screen.findByText('徐志刚邀请');
    const [first, second] = screen.getAllByText('通过');
    await press(first, second);
    await waitFor(() => expect(screen.getAllByText('去设置功能权限')).toHaveLength(3));

    await goBack();
    expect(await screen.findByText('9人')).toBeTruthy();
  });

  test('its name can be changed, but not taken away', async () => {
    await openModule('ProjectManager');
    const { mainStore } = getRootStore();
    await act(() => mainStore.setProjectInfo({ id: 'p1', name: '滨江花园三期' }));
    const rename = async (name: string) => {
      await tap('项目名称');
      await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入你要修改的项目名称'), name);
      await tap('确定');
    };
    await rename('  ');
    expect(await screen.findByText('项目名称不能为空')).toBeTruthy();
    expect(screen.getAllByText('滨江花园三期')).toHaveLength(2);
    await rename('滨江花园四期');
    await waitFor(() => expect(screen.getAllByText('滨江花园四期')).toHaveLength(2));
    // Invitations and forms take it from here.
    expect(getRootStore().getProjectInfo()).toEqual({ projectId: 'p1', projectName: '滨江花园四期' });
    expect(mainStore.projectInfo.name).toBe('滨江花园四期');

    watchRequests({ 'project/editSimple': new Error('已有同名项目') });
    await rename('城西实验小学');
    await screen.findByText('已有同名项目');
    await tap('项目名称');
    expect(await screen.findByDisplayValue('城西实验小学')).toBeTruthy();
  });

  test('without confirmation nobody has to be reviewed', async () => {
    await openModule('ProjectManager');
    await press(await screen.findByRole('switch'));
    await waitFor(() => expect(screen.queryByText('待审核成员')).toBeNull());
  });

  test('another one can be, and people are then invited into that', async () => {
    await openModule('ProjectManager');
    await tap('切换项目');
    await tap('城西实验小学');
    expect(await screen.findByText('5人')).toBeTruthy();
    expect(getRootStore().projectId).toBe('p1');

    await tap('成员管理');
    await tap('邀请人员');
    expect(await screen.findByText('邀请同事加入【城西实验小学】')).toBeTruthy();
    await press(screen.getAllByText('分享到微信')[0]);
    await goBack();
    await goBack();
    expect(await screen.findByText('6人')).toBeTruthy();
  });
});

describe('members', () => {
  const openMembers = async (projectId: string) => {
    await openModule('PeopleManage', { projectId });
    await screen.findByText('主管理员');
  };

  test('become administrators and ordinary members again', async () => {
    await openMembers('p2');
    await press(screen.getAllByText('设为管理员')[0]);
    expect(await screen.findByText('管理员')).toBeTruthy();
    await tap('取消管理员');
    await waitFor(() => expect(screen.queryByText('管理员')).toBeNull());
  });

  test('are removed after a question, which stays when the service refuses', async () => {
    await openMembers('p2');
    await fireEventAsync.changeText(screen.getByPlaceholderText('搜索人员'), '赵');
    expect(screen.queryByText('徐志刚')).toBeNull();
    await tap('移除');
    const answers: Record<string, unknown> = { 'invitation/remove': new Error('该成员还有未完成的审批') };
    watchRequests(answers);
    await tap('删除');
    expect(await screen.findByText('该成员还有未完成的审批')).toBeTruthy();
    expect(screen.getByText('是否要移除该成员？')).toBeTruthy();
    delete answers['invitation/remove'];
    await tap('删除');
    await waitFor(() => expect(screen.queryByText('赵敏')).toBeNull());
    expect(screen.queryByText('是否要移除该成员？')).toBeNull();
  });

  test('of another project above change nothing about who can take over', async () => {
    await openMembers('p2');
    await act(async () => push('PeopleManage', { projectId: 'p9' }));
    await waitFor(() => expect(getRootStore().projectManagerStore.projectIdPureList).toEqual([]));
    await goBack();
    await tap('转让主管理员');
    expect(await screen.findByText('确认转让')).toBeTruthy();
  });

  test('take over from the main administrator', async () => {
    await openMembers('p2');
    await tap('转让主管理员');
    await screen.findByText('确认转让');
    expect(screen.queryByText('陈国强')).toBeNull();
    await tap('王建军');
    await tap('确认转让');
    await waitFor(() => expect(screen.queryByText('转让主管理员')).toBeNull());
    expect(await screen.findByText('陈国强')).toBeTruthy();
  });

  test('who are alone have nobody to hand over to', async () => {
    await openModule('ProjectSwitch');
    await tap('创建项目');
    await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入你要创建的项目名称'), '科创园');
    await tap('确定');
    expect(await screen.findByText('科创园')).toBeTruthy();
    expect(screen.getByText('成员人数：1人')).toBeTruthy();

    await openMembers('p5');
    await tap('转让主管理员');
    expect(await screen.findByText('人数大于才能转让管理员')).toBeTruthy();
  });
});

describe('the workspace moves to a project', () => {
  /** What happens to the workspace, in order, with the project it is in at that moment. */
  const watch = () => {
    const steps: string[] = [];
    const note = (step: string) => () => steps.push(`${step} ${getRootStore().projectId}`);
    const { QVRProjectSelectModule, StorageModule } = NativeModules;
    jest.spyOn(QVRProjectSelectModule, 'changeProjectVersionProject').mockImplementation(note('host'));
    jest.spyOn(StorageModule, 'notifyAfterEmptyProjectEvent').mockImplementation(note('notice'));
    return steps;
  };

  test('only after a question for somebody who has typed and signs out instead', async () => {
    const signOut = jest.spyOn(NativeModules.NavigationModule, 'navigateExitLogin').mockImplementation(() => {});
    await openModule('ProjectAdd');
    await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入项目名称'), '地铁口');
    await press(screen.getByLabelText('返回'));
    await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?');
    expect(signOut).not.toHaveBeenCalled();
    await tap('确定');
    await waitFor(() => expect(signOut).toHaveBeenCalledTimes(1));
  });

  test('that was created, once for a double tap', async () => {
    const steps = watch();
    await openModule('ProjectAdd');
    await tap('确认');
    expect(await screen.findByText('请完善项目信息')).toBeTruthy();
    await fireEventAsync.changeText(screen.getByPlaceholderText('请输入项目名称'), '地铁口');
    await tap('所在省市');
    for (const region of ['浙江省', '杭州市', '余杭区']) await tap(region);
    expect(await screen.findByText('浙江省杭州市余杭区')).toBeTruthy();

    const sent = watchRequests();
    const button = screen.getByText('确认');
    await press(button, button);
    expect(await screen.findByText('添加成功')).toBeTruthy();
    expect(sent('addSimple')).toEqual([
      expect.objectContaining({
        projectName: '地铁口',
        provinceCode: '330000',
        cityCode: '330100',
        areaCode: '330110',
      }),
    ]);
    await waitFor(() => expect(getRootStore().projectName).toBe('地铁口'));
    expect(steps).toEqual(['host p1']);
    expect(await screen.findByLabelText('扫一扫')).toBeTruthy();
    expect(currentNavigator()?.canGoBack()).toBe(false);
  });

  test('whose region can be chosen anew while the service is slow', async () => {
    await openModule('ProjectAdd');
    await tap('所在省市');
    for (const region of ['浙江省', '杭州市']) await tap(region);
    const area = await screen.findByText('余杭区');
    jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
    await press(area);
    await tap('所在省市');
    expect(await screen.findByText('江苏省')).toBeTruthy();
    expect(screen.queryByText('余杭区')).toBeNull();
  });

  test('that was joined by its code, with a notice on Android', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    const steps = watch();
    await openModule('ProjectAdd');
    await tap('扫码加入项目');
    await tap('推荐二维码');
    expect(await screen.findByText('请扫描Vorrim项目邀请二维码')).toBeTruthy();
    await tap('扫码加入项目');
    await tap('项目邀请');
    expect(await screen.findByText('确定加入云栖数据中心')).toBeTruthy();
    await tap('确定');
    expect(await screen.findByText('成功加入云栖数据中心项目')).toBeTruthy();
    expect(steps).toEqual(['host p1', 'notice p4']);
  });

  test('whose region ends with a city that has no districts', async () => {
    await openModule('ProjectAdd');
    await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入项目名称'), '松山湖');
    await tap('所在省市');
    for (const region of ['广东省', '东莞市']) await tap(region);
    expect(await screen.findByText('广东省东莞市')).toBeTruthy();
    const sent = watchRequests();
    await tap('确认');
    expect(sent('addSimple')).toEqual([expect.objectContaining({ provinceCode: '440000', cityCode: '441900' })]);
  });
});
