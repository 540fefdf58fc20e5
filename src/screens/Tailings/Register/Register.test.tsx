import { closeScreen, push } from '~/navigation/navigate';
import { tailings } from '~/preview/service/data/tailings';
import * as row from '~/screens/Tailings/shared/TailingRow';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openShowing, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';

const ADD = 'order/add';
const cart = () => getRootStore().tailingStore.cart;
const quantities = () => cart().selectedList.map(({ id, changeNumber }) => [id, changeNumber]);
const back = () => act(async () => closeScreen(null));
const stock = (id: string) => Number(tailings.find(id).number);

/** Finds a tailing by its name and ticks it there. */
async function tickFound(name: string) {
  await tap('请输入您想出库的材料名称');
  const input = await screen.findByPlaceholderText('请输入材料名称');
  await fireEventAsync.changeText(input, name);
  await fireEventAsync(input, 'submitEditing', { nativeEvent: { text: name } });
  await waitFor(() => expect(screen.getAllByText(name).length).toBeGreaterThan(0));
  await tap(name);
}

async function chooseReceiver(name = '云栖数据中心') {
  await tap('选择收货项目');
  await tap(name);
  await screen.findByText(/^收货地址/);
}

afterEach(() => act(async () => cart().clearSelected()));

test('picked tailings go to another project once, as typed, and every list knows', async () => {
  const [wood, board] = [stock('tl1'), stock('tl2')];
  await openAbove('TailingSellList');
  const sent = watchRequests();
  await tap('出库登记');
  await screen.findByText('请选择材料');
  await tap('方木');
  await tickFound('覆膜竹胶板');
  await tap('下一步');
  await screen.findByText('已选2种');
  expect(quantities()).toEqual([
    ['tl1', String(wood)],
    ['tl2', String(board)],
  ]);
  await screen.findByText(`库存 ${wood}`);
  await write('方木出库量', '-5');
  await write('方木出库量', '');
  await tap('确认出库');
  await screen.findByText('请选择收货项目');
  await chooseReceiver();
  await tap('确认出库');
  await screen.findByText('请完善出库数量');

  await write('方木出库量', '3.5');
  await tapTwice('确认出库');
  await screen.findByText('是否确认出库?');
  await tapTwice('出库');
  await screen.findByText('出库成功');
  expect(sent(ADD)).toEqual([
    {
      projectId: 'p1',
      buyerProjectId: 'p4',
      tailingsInoutInfoBOS: [
        { tailingsId: 'tl1', tailingsName: '方木', number: '3.5' },
        { tailingsId: 'tl2', tailingsName: '覆膜竹胶板', number: String(board) },
      ],
    },
  ]);
  expect([stock('tl1'), stock('tl2')]).toEqual([wood - 3.5, 0]);
  expect([cart().ids, cart().buyerProjectInfo]).toEqual([[], {}]);

  await tap('完成');
  await screen.findByText('请选择材料');
  expect(routeNames()).toEqual(['UpdatePage', 'TailingSellList', 'TailingSellRegister']);
  await waitFor(() => expect(screen.queryByText('覆膜竹胶板')).toBeNull());
  await back();
  await screen.findByText(`${wood - 3.5}根`, { exact: false });
});

test('"继续添加" leads back to the same confirmation, from the search too, with what was typed', async () => {
  await openAbove('TailingSellRegister', { backType: 1 });
  await tap('方木');
  await tap('下一步');
  await write('方木出库量', '3');
  for (const [name, find] of [
    ['盘扣钢管', false],
    ['B1级阻燃挤塑聚苯乙烯泡沫保温板切割余料', true],
  ] as const) {
    await tap('继续添加');
    await screen.findByText('下一步');
    if (find) {
      await tap('请输入您想出库的材料名称');
      await act(async () => cart().setSelectedList(tailings.find('tl4')));
    } else await tap(name);
    await tap('下一步');
    await screen.findByLabelText(`${name}出库量`);
    expect(routeNames()).toEqual(['UpdatePage', 'TailingSellRegister', 'TailingSellRegisterCreate']);
  }
  expect(quantities()).toEqual([
    ['tl1', '3'],
    ['tl3', String(stock('tl3'))],
    ['tl4', '0.5'],
  ]);
});

test('what was to leave is no more than is left once others have taken some', async () => {
  const wood = stock('tl1');
  await openAbove('TailingSellRegister');
  await tap('方木');
  await tap('下一步');
  await screen.findByLabelText('方木出库量');
  await back();
  await back();
  tailings.change('tl1', { number: 2 });
  await act(async () => push('TailingSellRegister', {}));
  await screen.findByText(/^2根/);
  await tap('下一步');
  await screen.findByLabelText('方木出库量');
  expect(quantities()).toEqual([['tl1', '2']]);
  tailings.change('tl1', { number: wood });
});

test('a refused and an unanswered registration leave everything as it was, and say so', async () => {
  const answers: Record<string, unknown> = {};
  watchRequests(answers);
  await openAbove('TailingSellRegister', {});
  await tap('方木');
  await tap('下一步');
  await write('方木出库量', '9999');
  await chooseReceiver();
  const register = async () => {
    await tap('确认出库');
    await screen.findByText('是否确认出库?');
    await tap('出库');
  };
  await register();
  await screen.findAllByText(/库存不足/);
  answers[ADD] = null;
  await register();
  await screen.findByText('提交失败，请稍后再试');
  expect(quantities()).toEqual([['tl1', '9999']]);
  expect(routeNames()?.at(-1)).toBe('TailingSellRegisterCreate');
});

test('each project has a cart of its own, and sends it in its own name, whoever is in front by then', async () => {
  await openAbove('TailingSellRegister', {});
  await tap('方木');
  await tap('下一步');
  await write('方木出库量', '1');
  await chooseReceiver('城西实验小学');
  await tap('确认出库');
  await screen.findByText('是否确认出库?');
  const sent = watchRequests();
  const own = cart();

  const close = await openShowing('UpdatePage', {}, { projectId: 'p3', projectName: '枢纽' });
  expect(cart().ids).toEqual([]);
  await act(async () => cart().setSelectedList(tailings.find('tl7')));
  await tap('出库');
  await waitFor(() => expect(sent(ADD)).toHaveLength(1));
  expect(sent(ADD)).toMatchObject([{ projectId: 'p1', tailingsInoutInfoBOS: [{ tailingsId: 'tl1', number: '1' }] }]);
  await waitFor(() => expect(own.ids).toEqual([]));
  expect(cart().ids).toEqual(['tl7']);
  await close();
  await screen.findByText('出库成功');
  expect(cart()).toBe(own);

  await act(async () => own.setSelectedList(tailings.find('tl1')));
  await act(async () => getRootStore().setProjectInfo({ id: 'p3', name: '枢纽' }));
  expect(cart().ids).toEqual([]);
  await act(async () => getRootStore().setProjectInfo({ id: 'p1', name: '滨江花园三期' }));
  expect(cart().ids).toEqual([]);
});

test('another project chosen by hand meanwhile shows its own tailings to pick from', async () => {
  await openAbove('TailingSellRegister', {});
  await screen.findByText('方木');
  await act(async () => push('TailingProjectSelectList', {}));
  await act(async () => getRootStore().setProjectInfo({ id: 'p3', name: '枢纽' }));
  await back();
  await screen.findByText('土工布');
  expect(screen.queryByText('方木')).toBeNull();
  await act(async () => getRootStore().setProjectInfo({ id: 'p1', name: '滨江花园三期' }));
});

test('a tick redraws its row and the bar, a typed quantity its card', async () => {
  const drawn = jest.spyOn(row, 'TailingRow');
  const drawnIds = () => [...new Set(drawn.mock.calls.map(([{ item }]) => item.id))];
  await openAbove('TailingSellRegister', {});
  await tap('方木');
  await screen.findByText('下一步');
  drawn.mockClear();
  await tap('盘扣钢管');
  expect(drawnIds()).toEqual(['tl3']);
  await tap('下一步');
  await screen.findByText('已选2种');
  drawn.mockClear();
  await write('方木出库量', '7');
  expect(drawnIds()).toEqual(['tl1']);
});

test('the sheet shows the cart of the screen in front, and lets go of single tailings', async () => {
  await openAbove('TailingSellRegister', {});
  await tap('方木');
  await tap('盘扣钢管');
  await tap(/^已选择/);
  await screen.findByText('已添加的材料');
  const [bin] = screen.getAllByLabelText('删除方木');
  await fireEventAsync.press(bin);
  expect(cart().ids).toEqual(['tl3']);
  await tap('清空');
  await screen.findByText('去选择材料');
});
