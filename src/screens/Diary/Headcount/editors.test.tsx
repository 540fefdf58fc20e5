import { push } from '~/navigation/navigate';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';
import { feedback } from '~/utils/feedback';

const toasts = () => feedback.toasts.map(({ text }) => text);
const box = (name: string) => screen.getAllByLabelText(name).at(-1) as never;
const more = async (name: string, action: string) => {
  await fireEventAsync.press(box(`更多：${name}`), { nativeEvent: { pageY: 300 } });
  await tap(action);
};

describe('the picker of work types', () => {
  const onSelectList = jest.fn();
  const open = async (selectList: object[] = []) => {
    onSelectList.mockClear();
    await openAbove('WorkerMachineSelectList', {
      projectId: 'p1',
      selectList,
      onSelectList,
      titleName: '增减工种',
      selectType: 'worker',
    });
    await screen.findByText('钢筋工');
  };
  const row = (originalId: string, figures?: object) => ({ id: `mine-${originalId}`, originalId, ...figures });

  test('keeps what has figures, and saves the choice once for its project', async () => {
    const sent = watchRequests();
    await open([row('wt1', { planAmount: 5, actualAmount: 0 }), row('wt2'), row('gone')]);
    await fireEventAsync.press(box('钢筋工'));
    await fireEventAsync.press(box('木工'));
    await fireEventAsync.press(box('电工'));
    await tapTwice('选好了');
    await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
    expect(sent('type/addUser')).toHaveLength(1);
    const [{ projectId, idNameAddBOS }] = sent('type/addUser');
    expect([projectId, idNameAddBOS.map(({ id }: { id: string }) => id)]).toEqual(['p1', ['wt1', 'gone', 'wt7']]);
    expect(onSelectList).toHaveBeenCalledTimes(1);
  });

  test('sends the new name of what was changed, and adds to the project that it was opened for', async () => {
    const sent = watchRequests();
    await open([row('wt11')]);
    await more('塔吊司机', '修改');
    await fireEventAsync.changeText(screen.getByPlaceholderText('请输入工种名称'), '塔吊指挥');
    await tap('确认');
    await screen.findByText('塔吊指挥');
    await tap('新增工种');
    await tap('确认');
    await screen.findByText('未输入内容');
    await fireEventAsync.changeText(screen.getByPlaceholderText('请输入工种名称'), '油漆工');
    await tapTwice('确认');
    await screen.findByText('油漆工');
    expect(sent('type/add/')).toEqual([{ projectId: 'p1', name: '油漆工' }]);
    await tap('选好了');
    await waitFor(() => expect(sent('type/addUser')).toHaveLength(1));
    expect(sent('type/addUser')[0].idNameAddBOS).toEqual([expect.objectContaining({ id: 'wt11', name: '塔吊指挥' })]);
  });

  test('changes its list only once the service agrees', async () => {
    watchRequests({ 'type/edit': { state: false, msg: '名称重复' }, 'type/remove': { state: false, msg: '已被使用' } });
    await open([row('wt12')]);
    const name = '后浇带超前止水及加强钢筋网片安装工';
    await more(name, '修改');
    await fireEventAsync.changeText(screen.getByPlaceholderText('请输入工种名称'), '安装工');
    await tap('确认');
    await screen.findByText('名称重复');
    expect(screen.getByPlaceholderText('请输入工种名称').props.value).toBe('安装工');
    await fireEventAsync.press(screen.getAllByLabelText('关闭').at(-1) as never);
    await more(name, '删除');
    await waitFor(() => expect(toasts()).toContain('已被使用'));
    expect(screen.getByText(name)).toBeTruthy();
    expect(screen.getByLabelText(name).props.accessibilityState.checked).toBe(true);
  });
});

describe("a diary's people", () => {
  const synchronised = { id: 'wt1', originalId: 'wt1', name: '钢筋工', isSynch: 1, planAmount: 3, actualAmount: 3 };
  const originalList = [
    { ...synchronised, position: '一层', positions: ['一层'] },
    { ...synchronised, position: '二层', positions: ['二层'], actualAmount: 1 },
    { id: 'own', originalId: 'wt1', name: '钢筋工', planAmount: 2, actualAmount: 2, position: '屋面' },
  ];
  const confirmBack = jest.fn();
  const open = async (params: object) => {
    watchRequests({ 'type/listByUser': { workTypeUserVOS: [{ id: 'a', originalId: 'wt2', name: '木工' }] } });
    confirmBack.mockClear();
    await openAbove('WorkerProblemEdit', { viewType: 'worker', projectId: 'p1', confirmBack, ...params });
    await screen.findByLabelText('木工计划');
  };

  test('lose a synchronised work type without what was counted of it by hand', async () => {
    await open({ originalList });
    expect(screen.getByText('一层; 二层')).toBeTruthy();
    await tap('缺2');
    await tap('删除');
    await waitFor(() => expect(screen.queryByText('已同步部位')).toBeNull());
    await write('木工计划', '4');
    await tap('确定');
    expect(toasts()).toContain('请完善输入信息');
    await write('木工实际', '0');
    await tapTwice('确定');
    await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
    expect(confirmBack.mock.calls).toEqual([
      [
        [
          originalList[2],
          expect.objectContaining({ originalId: 'wt2', planAmount: '4', actualAmount: '0', position: '屋面' }),
        ],
      ],
    ]);
  });

  test('need a part, and are not left unasked', async () => {
    await open({});
    await write('木工计划', '4');
    await tap('确定');
    expect(toasts()).toContain('请完善施工部位信息');
    await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
    await tap('取消');
    expect(screen.getByLabelText('木工计划').props.value).toBe('4');
  });

  test('of one name each have their figures', async () => {
    watchRequests({
      'machine/listByUser': {
        machineTemplateVOS: ['a', 'b'].map((id) => ({ id, originalId: id, name: '汽车吊' })),
      },
    });
    await openAbove('WorkerProblemEdit', { viewType: 'machine', originalList: [{ position: '一层' }], confirmBack });
    await waitFor(() => expect(screen.getAllByLabelText('汽车吊计划')).toHaveLength(2));
    confirmBack.mockClear();
    await write('汽车吊计划', '1');
    await write('汽车吊实际', '1');
    await tap('确定');
    await waitFor(() => expect(confirmBack).toHaveBeenCalled());
    expect(confirmBack.mock.calls[0][0]).toEqual([expect.objectContaining({ originalId: 'b', planAmount: '1' })]);
  });
});

test('a machine that is missing is asked about, and what was answered survives a figure typed anew', async () => {
  const confirmBack = jest.fn();
  watchRequests({ 'machine/listByUser': { machineTemplateVOS: [{ id: 'a', originalId: 'mt2', name: '塔吊' }] } });
  await openAbove('UpdatePage');
  await act(async () => push('MachineProblemEdit', { projectId: 'p1', confirmBack }));
  await screen.findByLabelText('塔吊计划');
  await write('塔吊计划', '12');
  await write('塔吊实际', '3');
  await fireEventAsync(screen.getByLabelText('塔吊实际'), 'blur');
  await tap('未整改');
  await tap('王建军');
  await screen.findByText('@王建军');
  for (const typed of ['', '1', '11']) await write('塔吊计划', typed);
  expect(screen.getByText('@王建军')).toBeTruthy();
  await tap('确定');
  await waitFor(() => expect(confirmBack).toHaveBeenCalled());
  expect(confirmBack.mock.calls[0][0]).toEqual([
    expect.objectContaining({ planAmount: '11', diffAmount: 8, status: 0, rectifierId: 'u3', rectifierSelected: 1 }),
  ]);
});
