import { cut } from '~/components/text/ExpandableText';
import { Text } from '~/components/text/Text';
import { closeScreen, navigate, openRoute } from '~/navigation/navigate';
import { moments } from '~/preview/service/data/moments';
import { openAbove, routeNames } from '~/test/flows';
import {
  act,
  fireEvent,
  fireEventAsync,
  getRootStore,
  openAlone,
  openModule,
  screen,
  waitFor,
} from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { pressBack, tap, tapTwice } from '~/test/tap';
import { CircleContextProvider, useCircleActions } from './CircleContext';
import * as card from './moment/MomentCard';
import { MomentCard } from './moment/MomentCard';

const comment = async (text: string) => {
  await fireEventAsync.changeText(screen.getAllByLabelText('评论').at(-1) as never, text);
  await tap('发送');
};
const pressLast = async (label: string) => {
  const found = await screen.findAllByLabelText(label);
  await act(async () => void fireEvent.press(found[found.length - 1]));
};
const pressFirst = async (label: string) => {
  const [first] = await screen.findAllByLabelText(label);
  await act(async () => void fireEvent.press(first));
};
const back = () => act(async () => closeScreen(null));

describe('the feed', () => {
  test('a favour and a comment redraw their own card, and load no list', async () => {
    const drawn = jest.spyOn(card, 'MomentCard');
    const sent = watchRequests();
    await openModule('CircleIndex');
    await screen.findByText('今天');
    await screen.findByText('发布施工日志');
    await waitFor(() => expect(sent('moment/getCount').length).toBeGreaterThan(0));
    const lists = sent('moment/list').length;
    drawn.mockClear();

    await fireEventAsync.press(screen.getAllByLabelText('点赞')[0]);
    await screen.findByLabelText('取消点赞');
    const touched = new Set(drawn.mock.calls.map(([{ data }]) => data.id));
    expect(touched.size).toBe(1);
    expect(sent('moment/list')).toHaveLength(lists);

    await pressFirst('评论');
    drawn.mockClear();
    await fireEventAsync.changeText(screen.getByPlaceholderText('评论...'), '收到');
    expect(drawn).not.toHaveBeenCalled();
    await tap('发送');
    await waitFor(() => expect(drawn).toHaveBeenCalled());
    expect(new Set(drawn.mock.calls.map(([{ data }]) => data.id)).size).toBe(1);
    expect(sent('moment/list')).toHaveLength(lists);
  });

  test('returning after several events loads the list once', async () => {
    const sent = watchRequests();
    await openModule('CircleIndex');
    await screen.findByText('今天');
    const { circleStore } = getRootStore();
    await act(async () => navigate('CirclePublish'));
    for (let i = 0; i < 2; i++) await act(async () => circleStore.changeEvent('publish'));
    const lists = sent('moment/list').length;
    await back();
    await waitFor(() => expect(sent('moment/list')).toHaveLength(lists + 1));
    await act(async () => navigate('CirclePublish'));
    await back();
    expect(sent('moment/list')).toHaveLength(lists + 1);
  });

  test('an older answer takes back no favour that was given meanwhile', async () => {
    await openModule('UpdatePage');
    const { circleStore } = getRootStore();
    const moment = { id: 'moment1', favor: false };
    watchRequests({ 'moment/list': { moments: [moment] }, 'moment/detail': new Error('网络不稳') });
    const release = holdAnswers('moment/list');
    const load = circleStore.loadList({});
    await act(() => circleStore.favorCircle(moment));
    release();
    await act(async () => void (await load));
    expect(circleStore.changedData.moment1.favor).toBe(true);
  });

  test('photos, messages and open problems stay above a feed that fails, and load once for all its tabs', async () => {
    const sent = watchRequests({ 'moment/list': new Error('网络不稳') });
    await openModule('CircleIndex');
    await screen.findByText('立即刷新');
    await screen.findByText(/个未整改问题$/);
    const counts = () => [sent('moment/getCount').length, sent('statistical').length];
    const before = counts();
    await tap('巡检');
    await screen.findByText('立即刷新');
    expect(screen.getByText('全部照片')).toBeTruthy();
    expect(counts()).toEqual(before);
  });
});

describe('a problem', () => {
  test('is posted once, stands in the feed, and is deleted with a question', async () => {
    const sent = watchRequests();
    await openModule('CircleIndex');
    await screen.findByText('今天');
    await fireEventAsync.press(screen.getByLabelText('发布'));
    await tap('确认');
    await screen.findByText('问题描述和图片必须填一项');
    await fireEventAsync.changeText(screen.getByPlaceholderText('请输入问题描述内容...'), '井口盖板松动');
    await tapTwice('确认');
    await screen.findByText('井口盖板松动');
    expect(sent('publish/v1')).toEqual([
      { content: '井口盖板松动', projectId: 'p1', projectName: '滨江花园三期', isCallback: true, rectifierSelected: 0 },
    ]);
    expect(routeNames()).toEqual(['CircleIndex']);

    await act(async () => void fireEvent.press(screen.getAllByLabelText('删除动态')[0]));
    await screen.findByText('确认要删除该问题么?');
    await tap('确定');
    await waitFor(() => expect(screen.queryByText('井口盖板松动')).toBeNull());
  });

  test.each([
    [{ status: 0, rectifierSelected: 1, rectifierName: '王建军' }, ['指派', '王建军', '整改问题', '未整改']],
    [{ status: 1, rectifierSelected: 1, rectifierName: '王建军' }, ['指派', '王建军', '整改问题', '已整改']],
    [{ status: 1, rectifierSelected: 2 }, ['现场已整改问题', '已整改']],
  ])('%j reads %j', async (content, texts) => {
    const moment = { id: '1', origin: 'moment', content };
    await openAlone(
      <CircleContextProvider navigation={{ addListener: () => () => {} }}>
        <MomentCard data={moment} />
      </CircleContextProvider>,
    );
    for (const text of texts) await screen.findByText(text);
  });
});

test('a post begins with the project that the circle shows, and can go to another', async () => {
  const sent = watchRequests();
  await openModule('CircleIndex');
  await tap('项目');
  await tap('城西实验小学');
  await fireEventAsync.press(screen.getByLabelText('发布'));
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入问题描述内容...'), '井口盖板松动');
  await screen.findByText('城西实验小学');
  await tap('选择项目');
  await tap('滨江花园三期');
  await tap('确认');
  await waitFor(() => expect(sent('publish/v1')).toMatchObject([{ projectId: 'p1' }]));
});

test('an order that was answered in its own screen shows in the feed on return', async () => {
  const sent = watchRequests();
  await openModule('CircleIndex');
  await screen.findByText('今天');
  await act(async () => openRoute('RectifyDetails', { id: 'rectify-1' }));
  await tap('整改回复');
  await tap('整改已完成');
  await tap('确定');
  await screen.findByText('修改回复');
  const lists = sent('moment/list').length;
  await back();
  await waitFor(() => expect(sent('moment/list')).toHaveLength(lists + 1));
});

describe('one moment', () => {
  test('a comment that was saved closes its sheet though the reload fails; what is left unsent stays with its own target', async () => {
    const answers: Record<string, unknown> = {};
    const sent = watchRequests(answers);
    await openModule('CircleDetail', { id: 'moment1' });
    await screen.findAllByText('共4条回复 ↓');
    await pressLast('评论');
    answers['moment/detail'] = new Error('网络不稳');
    await comment('明早复查');
    await waitFor(() => expect(screen.queryByText('发送')).toBeNull());
    expect(sent('moment/comment')).toEqual([{ momentId: 'moment1', content: '明早复查' }]);
    await screen.findByText('发布施工日志');

    await tap('柱筋明天上午到场');
    await screen.findByPlaceholderText('回复林晓燕:');
    await fireEventAsync.changeText(screen.getByPlaceholderText('回复林晓燕:'), '好的');
    await pressLast('关闭');
    await pressLast('评论');
    expect(screen.getByPlaceholderText('评论...').props.value).toBe('');
  });

  test('is left without a question only when no comment waits to be sent', async () => {
    await openAbove('CircleDetail', { id: 'moment1' });
    await pressLast('评论');
    await fireEventAsync.changeText(screen.getByPlaceholderText('评论...'), '明早复查');
    await pressLast('关闭');
    await pressBack();
    await screen.findByText(/所填数据将丢失/);
    await tap('取消');
    await pressLast('评论');
    await tap('发送');
    await waitFor(() => expect(screen.queryByText('发送')).toBeNull());
    await pressBack();
    await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
  });

  test('is another than the one opened above it', async () => {
    await openModule('CircleDetail', { id: 'moment2' });
    await screen.findByText('发布巡检');
    await act(async () => openRoute('UpdatePage'));
    await act(async () => void getRootStore().circleStore.getDetail('moment1'));
    await back();
    await screen.findByText('发布巡检');
    expect(screen.queryByText('发布施工日志')).toBeNull();
  });

  test('reads as put right once its order was accepted', async () => {
    const [{ id }] = moments.filter({ orderId: 'rectify-2' });
    await openModule('CircleDetail', { id });
    await screen.findByText('未整改');
    await tap('查看整改单 ›');
    await tap('通过');
    await tap('确定');
    await screen.findByText('整改已通过');
    await back();
    await screen.findByText('已整改');
  });

  test.each([
    ['a broken service', new Error('服务繁忙'), '立即刷新'],
    ['a sign-in that has ended', Object.assign(new Error('请重新登录'), { code: 401 }), '立即刷新'],
    ['no such moment', null, '该动态已删除'],
    ['a refusal', undefined, '该动态已删除'],
  ])('%s shows %p as %s', async (_, answer, text) => {
    if (answer !== undefined) watchRequests({ 'moment/detail': answer });
    await openModule('CircleDetail', { id: 'gone' });
    await screen.findByText(text);
  });
});

describe('another rectifier', () => {
  const moment = { id: 'm1', content: { type: 1, projectId: 'p1', rectifierId: 'u3', rectifierName: '王建军' } };
  const askFor = async (code: string) => {
    const sent = watchRequests({ 'moment/operator': null });
    const Actions = () => {
      const { onOperator } = useCircleActions();
      return <Text onPress={() => onOperator(moment, { value: code }).catch(() => {})}>操作</Text>;
    };
    const Screen = ({ navigation }: { navigation: never }) => (
      <CircleContextProvider navigation={navigation}>
        <Actions />
      </CircleContextProvider>
    );
    await openModule('Actions' as never, {}, { routes: { Actions: { screen: Screen } } });
    await tap('操作');
    return () => sent('moment/operator');
  };

  test('is picked, and the picker that is left sends nothing', async () => {
    const sent = await askFor('replacement');
    await screen.findByText('更换整改人');
    await back();
    expect(sent()).toEqual([]);
    await tap('操作');
    await tap('周大海');
    await waitFor(() => expect(sent()).toEqual([{ momentId: 'm1', code: 'replacement', newRectifierId: 'u5' }]));
  });

  test('is asked for before a problem put right on the spot is taken up again', async () => {
    const sent = await askFor('recanted');
    await screen.findByText('现场标为已整改的问题，需选择整改人后才能撤销成功');
    await tap('指派整改人');
    await tap('暂无此人');
    await waitFor(() => expect(sent()).toEqual([{ momentId: 'm1', code: 'recanted', rectifierSelected: 2 }]));
  });
});

test('earlier messages follow the unread ones, which are marked read on clearing and on leaving; only a successful clearing empties the list', async () => {
  const answers: Record<string, unknown> = { cleanAll: new Error('服务繁忙') };
  const sent = watchRequests(answers);
  await openAbove('CircleMessage');
  await screen.findByText('查看更早的消息...');
  expect(screen.queryByText('没有更多了')).toBeNull();
  await tap('查看更早的消息...');
  await screen.findByText(/回复了整改/);
  expect(screen.getAllByText(/评论了你的动态/)).toHaveLength(2);

  await tap('清空');
  await tap('清空消息');
  await screen.findByText('服务繁忙');
  expect(screen.getByText(/回复了整改/)).toBeTruthy();
  const unread = { messageIds: ['message1', 'message2', 'message3', 'message4'] };
  expect(sent('readAll')).toEqual([unread]);
  await back();
  await waitFor(() => expect(sent('readAll')).toEqual([unread, unread]));

  delete answers.cleanAll;
  await act(async () => navigate('CircleMessage'));
  await tap('清空');
  await tap('清空消息');
  await screen.findByText('暂无消息');
});

test('open problems lead from the circle to the people who have them, and to one person’s', async () => {
  const release = holdAnswers('countUserNotRectifier');
  await openModule('CircleIndex');
  await tap(/个未整改问题$/);
  await tap(/未整改人员统计/);
  await act(async () => release());
  await screen.findByText('明细如下');
  await tap('王建军');
  await waitFor(() => expect(routeNames()).toEqual(['CircleIndex', 'CircleList', 'CirclePersonTotal', 'CircleList']));
  const people = await screen.findAllByText('王建军');
  expect(people.length).toBeGreaterThan(0);

  // Some were put right there.
  watchRequests({ countUserNotRectifier: { sum: 2, list: [{ rectifierId: 'u3', recorderName: '王建军', count: 2 }] } });
  await back();
  await screen.findByText('2个');
});

test.each([
  [3, '一二三', '四五'],
  [undefined, '一二三四', '五'],
])('cut after %p lines', (lines, head, tail) => {
  const all = [...'一二三四五'].map((text, i) => ({ text, width: i === 4 ? 50 : 300 }));
  expect(cut(all, lines)).toEqual({ head, tail });
});
