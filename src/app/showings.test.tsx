import { renderAsync } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { BackHandler, KeyboardAvoidingView, Platform, StatusBar } from 'react-native';
import { layerTop } from '~/components/dialogs/Popover';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { handlePreviewImage } from '~/components/media/previews';
import { withLoading } from '~/components/states/withLoading';
import { Text } from '~/components/text/Text';
import * as phoneScreen from '~/native/screen';
import { closeScreen, currentNavigator, NavigationHelper, onBack, openRoute, push } from '~/navigation/navigate';
import type { RouteName } from '~/navigation/RouteParams';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { RouteMap } from '~/navigation/types';
import { phone } from '~/preview/host';
import { write } from '~/test/fill';
import { act, getRootStore, openModule, openShowing, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { Cancelled, confirm, feedback } from '~/utils/feedback';
import { uriPrefix } from '~/utils/links';
import { createApp } from './createApp';

type Props = ScreenProps<RouteName>;
const shown: Record<string, Props> = {};
const held = observable.box('');

function Plain(props: Props) {
  shown[props.route.name] = props;
  return <Text>{`${props.route.name} ${JSON.stringify(props.route.params)}`}</Text>;
}

function Hasty() {
  useEffect(() => openRoute('B'), []);
  return null;
}

const Sheet = () => (
  <SheetPopWindow isVisible>
    <Text>附件</Text>
  </SheetPopWindow>
);

const Record = withLoading(
  () => 0,
  async (_, { route }: Props) => runInAction(() => held.set((route.params as { id: string }).id)),
)(observer(() => <Text>{`记录${held.get()}`}</Text>));

const routes: RouteMap = {
  A: { screen: Plain },
  B: { screen: Plain, path: 'b/index' },
  C: { screen: Plain },
  Hasty: { screen: Hasty },
  Record: { screen: Record },
  Sheet: { screen: Sheet },
};
const open = (path: string, params?: object) => openModule(path as RouteName, params, { routes });
const go = (step: () => unknown) => act(async () => void step());
const pushAny = push as (name: string, params?: object) => void;
const stack = () =>
  currentNavigator()
    ?.getRootState()
    ?.routes[0].state?.routes.map(({ name }) => name);

test('a route keeps its parameters when it is returned to, and the start lends its own to no other', async () => {
  await open('A', { id: '1' });
  await go(() => pushAny('B', { id: '2' }));
  await go(() => pushAny('A'));
  expect(screen.getByText('A {}')).toBeTruthy();
  await go(() => openRoute('B'));
  expect(screen.getByText('B {"id":"2"}')).toBeTruthy();
});

test('a double tap opens a screen once, and another record opens another', async () => {
  await open('A');
  for (const id of ['1', '1', '2']) await go(() => pushAny('B', { id, onRefresh() {} }));
  expect(stack()).toEqual(['A', 'B', 'B']);
});

test('a late way back closes its own screen only, and only once', async () => {
  await open('A');
  await go(() => openRoute('B'));
  await go(() => openRoute('C'));
  for (const name of ['B', 'B', 'A']) await go(() => onBack(shown[name].navigation));
  expect(stack()).toEqual(['A', 'C']);
  await go(() => shown.C.navigation.goBack());
  await go(() => onBack(shown.C.navigation));
  expect([stack(), phone.asked]).toEqual([['A'], []]);
});

test('a screen behind a flag shows the record it was opened for', async () => {
  await open('Record', { id: '1' });
  await go(() => openRoute('Record', { id: '2' }));
  expect(await screen.findByText('记录2')).toBeTruthy();
  await go(() => pushAny('Record', { id: '3' }));
  expect(await screen.findByText('记录3')).toBeTruthy();
  await go(() => closeScreen(null));
  expect(await screen.findByText('记录2')).toBeTruthy();
});

test.each([
  ['C', false, ['A', 'C']],
  ['C', true, ['A']],
  ['b/index', true, ['A', 'B']],
])('the link to %s, from outside: %s, leads to %j and not to the host', async (path, isFromOutside, names) => {
  await open('A');
  await go(() => getRootStore().redirect(uriPrefix + path, false, { isFromOutside }));
  expect([stack(), phone.asked]).toEqual([names, []]);
});

describe('with two showings', () => {
  test('the back key leaves the upper one and nothing of the lower', async () => {
    const listeners = new Set<() => unknown>();
    jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
      listeners.add(listener as () => unknown);
      return { remove: () => listeners.delete(listener as () => unknown) };
    });
    const lower = await open('A');
    await go(() => openRoute('B'));
    await open('C');
    await go(() => [...listeners].reverse().some((listener) => listener()));
    expect(phone.asked).toEqual([{ method: 'exit', args: [] }]);
    expect(lower.getByText('B {}')).toBeTruthy();
  });

  test('only the upper one draws the share sheet and the picture viewer', async () => {
    const App = createApp(async () => ({ main: routes, modal: {} }));
    const lower = await renderAsync(<App path="A" />);
    const upper = await renderAsync(<App path="B" />);
    await go(() => getRootStore().commonStore.share({ title: '采购单' }));
    await go(() => handlePreviewImage(['https://f/1.jpg', 'https://f/2.jpg']));
    await upper.findByText('1/2');
    const drawn = (text: string) =>
      [lower, upper].map((one) => one.queryAllByText(text, { includeHiddenElements: true }).length);
    expect([drawn('微信好友'), drawn('1/2')]).toEqual([
      [0, 1],
      [0, 1],
    ]);
  });

  test('a start screen may navigate as it mounts, and the closing showing takes its question along', async () => {
    await open('A');
    const upper = await open('Hasty');
    expect(stack()).toEqual(['Hasty', 'B']);
    let answer: unknown;
    await go(() => confirm('删除么？').catch((error) => (answer = error)));
    await upper.unmountAsync();
    expect(answer).toBeInstanceOf(Cancelled);
    await go(() => NavigationHelper.goPage({}, 'C'));
    expect(stack()).toEqual(['A', 'C']);
  });
});

describe('with another project above', () => {
  const inTower = { projectId: 'p2', projectName: '滨江二期' };

  test('a half-filled form goes to its own project', async () => {
    const sent = watchRequests();
    await openModule('StandbyFundsApply', {}, { initParams: { projectId: 'p1', projectName: '滨江一期' } });
    await write('申请标题', '一月备用金');
    const close = await openShowing('PayRequestList', {}, inTower);
    expect(getRootStore().projectId).toBe('p2');
    await write('备用金用途', '值班伙食');
    await write('申请金额(元)', '3000');
    await close();
    expect(getRootStore().getProjectInfo()).toEqual({ projectId: 'p1', projectName: '滨江一期' });

    await tap('提交');
    await screen.findByText('再想想');
    await tap('提交');
    await waitFor(() => expect(sent('pettyCash/add')).toMatchObject([{ purpose: '值班伙食', projectId: 'p1' }]));
    expect(sent('approval/user').every(({ inputData }) => inputData.reserveFund.projectId === 'p1')).toBe(true);
  });

  test.each([
    ['InvoiceDetailApproval', { id: 'iv1', data: { number: '2433' } }, 'approval/commit'],
    ['ProcurementOrderCashApproval', { initData: { id: 'cash1', itemsList: [] } }, 'purchase/start/process'],
  ] as const)('%s sends a record that names no project to the one it was opened in', async (path, params, sending) => {
    const sent = watchRequests({ [sending]: true });
    await openModule(path, params, { initParams: { projectId: 'p1', projectName: '滨江一期' } });
    await screen.findByText('审批流程');
    const close = await openShowing('UpdatePage', {}, inTower);
    await tap('提交审批');
    await tap('确定');
    await waitFor(() => expect(sent(sending)).toMatchObject([{ projectId: 'p1', projectName: '滨江一期' }]));
    await close();
  });

  test('a list keeps its rows', async () => {
    await openModule('PayRequestList', {}, { initParams: { projectId: 'p1' } });
    await screen.findByText('塔吊租金付款申请单');
    const close = await openShowing('PayRequestList', {}, inTower);
    await screen.findByText('教学楼钢材款付款申请单');
    expect(screen.getByText('塔吊租金付款申请单')).toBeTruthy();
    await close();
    expect(screen.getByText('塔吊租金付款申请单')).toBeTruthy();
    await go(() => getRootStore().paymentRequestStore.payRequestPageStore.refreshList());
    expect(screen.getByText('塔吊租金付款申请单')).toBeTruthy();
  });

  test.each(['MaterialsInquiry', 'QuoteList', 'PaymentPlanList', 'WarehouseManage'] as const)(
    '%s shows the project that was chosen by hand meanwhile',
    async (path) => {
      const sent = watchRequests();
      await openModule(path, {}, { initParams: { projectId: 'p1' } });
      const close = await openShowing('UpdatePage', {}, inTower);
      await go(() => getRootStore().setProjectInfo({ id: 'p3', name: '城东仓库' }));
      const before = sent('').length;
      await close();
      await waitFor(() =>
        expect(
          sent('')
            .slice(before)
            .map((body) => body?.projectId),
        ).toContain('p3'),
      );
      await go(() => getRootStore().setProjectInfo({ id: 'p1', name: '滨江花园三期' }));
    },
  );

  test.each([
    ['InvoiceConnectionList', { counterParty: 's1' }, ['全选', '关联合同'], 'budget/list'],
    ['ProjectsSubItemsDetail', { id: 'sub-item1' }, ['编辑', '保存'], 'subitem/edit'],
  ] as const)('%s goes on in the project in which it was opened', async (path, params, taps, asking) => {
    const sent = watchRequests();
    await openModule(path, params, { initParams: { projectId: 'p1' } });
    await screen.findByText(taps[0]);
    const close = await openShowing('UpdatePage', {}, inTower);
    await go(() => getRootStore().setProjectInfo({ id: 'p3', name: '城东仓库' }));
    await close();
    for (const text of taps) await tap(text);
    await waitFor(() => expect(sent(asking)).toEqual([expect.objectContaining({ projectId: 'p1' })]));
    await go(() => getRootStore().setProjectInfo({ id: 'p1', name: '滨江花园三期' }));
  });

  test('what the person has chosen by hand stays, a cart waits for its project', async () => {
    await openModule('UpdatePage', {}, { initParams: { projectId: 'p1' } });
    const root = getRootStore();
    const cart = root.materialInfo;
    cart.setSelectedList({ materialId: 'm1' });
    const close = await openShowing('UpdatePage', {}, inTower);
    expect(cart.selectedListIds).toEqual([]);
    await close();
    expect([root.projectId, cart.selectedListIds]).toEqual(['p1', ['m1']]);

    const closeNext = await openShowing('UpdatePage', {}, inTower);
    await go(() => root.setProjectInfo({ id: 'p3', name: '城东仓库' }));
    await closeNext();
    expect([root.projectId, root.projectName, cart.selectedListIds]).toEqual(['p3', '城东仓库', []]);
    await go(() => root.setProjectInfo({ id: 'p1', name: '滨江花园三期' }));
  });
});

test('the loading layer gives way to a question', async () => {
  await open('A');
  await go(() => getRootStore().loading.changeFullLoading(true));
  await go(() => confirm('继续么？'));
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.queryByLabelText('加载中')).toBeNull();
  await go(() => feedback.settle(feedback.questions[0], true));
  expect(screen.getByLabelText('加载中')).toBeTruthy();
});

test('a sheet steps aside for the screen that it opens', async () => {
  await open('Sheet');
  await go(() => openRoute('A'));
  expect(screen.queryByText('附件', { includeHiddenElements: true })).toBeNull();
  await go(() => closeScreen(null));
  expect(screen.getByText('附件')).toBeTruthy();
});

test('a sheet may open on a turned iPhone', async () => {
  await open('Sheet');
  expect(screen.UNSAFE_getAllByProps({ transparent: true })[0].props.supportedOrientations).toContain('landscape');
});

test.each([
  [false, 0, 24],
  [true, 1, 0],
])(
  'in an Android window from edge to edge (%s) the module makes room for the keyboard %i times',
  async (is, times, top) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.replaceProperty(StatusBar, 'currentHeight', 24);
    jest.spyOn(phoneScreen, 'isEdgeToEdge').mockReturnValue(is);
    await open('A');
    expect(screen.UNSAFE_queryAllByType(KeyboardAvoidingView)).toHaveLength(times);
    expect(layerTop()).toBe(top);
  },
);

test('the rights of the current project are loaded, and again for the next', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch');
  const asked = () => fetch.mock.calls.flatMap(([url]) => /resource\/tree.*=(\w+)/.exec(String(url))?.[1] ?? []);
  await open('A');
  await waitFor(() => expect(asked()).toEqual(['p1']));
  await go(() => getRootStore().setProjectId('p2'));
  expect(asked()).toEqual(['p1', 'p2']);
});
