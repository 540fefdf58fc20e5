import { useState } from 'react';
import { BackHandler } from 'react-native';
import { closeScreen, currentNavigator, openRoute } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { act, fireEvent, openAlone, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { confirm, Toast } from '~/utils/feedback';
import { Button } from '../controls/Button';
import { pickerType } from '../pickers/picker';
import { Text } from '../text/Text';
import { useHere } from './useHere';
import { useLeaveGuard } from './useLeaveGuard';
import { useLoaded } from './useLoaded';
import { useRight } from './useRight';
import { useRunning } from './useRunning';
import { useSaving } from './useSaving';
import { useShownAgain } from './useShownAgain';

describe('a guarded screen', () => {
  function Guarded({ route }: { route: { key: string } }) {
    const [isChanged, setChanged] = useState(false);
    useLeaveGuard(() => isChanged && confirm('放弃修改？', '提示', { cancel: '留下', confirm: '离开' }));
    return (
      <>
        <Button onPress={() => setChanged(true)}>修改</Button>
        <Button onPress={() => closeScreen(route.key)}>保存</Button>
      </>
    );
  }

  const backKeys: (() => unknown)[] = [];
  beforeEach(() => {
    jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
      backKeys.unshift(listener as () => unknown);
      return { remove: () => backKeys.splice(backKeys.indexOf(listener as () => unknown), 1) };
    });
  });

  const arrow = () => act(async () => fireEvent.press(screen.getAllByLabelText('返回').at(-1) as never));
  const backKey = () => act(async () => void backKeys.some((press) => press()));
  const hasLeft = () =>
    phone.asked.some(({ method }) => method === 'exit') || currentNavigator()?.getCurrentRoute()?.name !== 'Guarded';

  async function open(isFirst: boolean) {
    await openModule((isFirst ? 'Guarded' : 'UpdatePage') as never, {}, { routes: { Guarded: { screen: Guarded } } });
    await act(async () => openRoute('Guarded'));
  }

  test.each([
    ['the arrow', arrow, false],
    ['the arrow of the first screen', arrow, true],
    ['the back key', backKey, false],
    ['the back key on the first screen', backKey, true],
  ])('asks at %s', async (_, leave, isFirst) => {
    await open(isFirst);
    await tap('修改');
    await leave();
    await tap('留下');
    expect(hasLeft()).toBe(false);
    // The header takes one press in 50 ms.
    await act(() => new Promise((resolve) => setTimeout(resolve, 60)));
    await leave();
    await tap('离开');
    await waitFor(() => expect(hasLeft()).toBe(true));
  });

  test('asks nothing while it is unchanged', async () => {
    await open(false);
    await arrow();
    expect(hasLeft()).toBe(true);
  });

  test('asks nothing when it closes itself', async () => {
    await open(false);
    await tap('修改');
    await tap('保存');
    expect(hasLeft()).toBe(true);
  });
});

test.each([
  ['an object', (id: number) => ({ id })],
  ['an array', (id: number) => [id, { page: 1 }]],
])(
  '%s written in place as the subject loads once, and another never shows what the former loaded',
  async (_, subjectOf) => {
    const load = jest.fn(async (id: number) => {
      if (id === 2) throw new Error('失败');
      return `记录${id}`;
    });
    function Record() {
      const [id, setId] = useState(1);
      const { data } = useLoaded(() => load(id), subjectOf(id));
      return <Button onPress={() => setId(2)}>{data ?? '没有'}</Button>;
    }
    await openAlone(<Record />);
    await tap('记录1');
    expect(await screen.findByText('没有')).toBeTruthy();
    expect(load.mock.calls).toEqual([[1], [2]]);
  },
);

test('a screen hears that it is shown again, not that it is shown', async () => {
  const shown = jest.fn();
  function List() {
    useShownAgain(shown);
    return <Text>列表</Text>;
  }
  await openAlone(<List />);
  await act(async () => openRoute('UpdatePage'));
  expect(shown).not.toHaveBeenCalled();
  await act(async () => closeScreen(null));
  expect(shown).toHaveBeenCalledTimes(1);
});

const stack = () =>
  currentNavigator()
    ?.getRootState()
    ?.routes[0].state?.routes.map(({ name }) => name);

test('what may have been typed is closed by no link, until it is saved', async () => {
  let finish = () => {};
  function Form() {
    useLeaveGuard(() => false);
    const save = useSaving();
    return (
      <Button onPress={() => save({ send: () => new Promise<void>((resolve) => (finish = resolve)) })}>保存</Button>
    );
  }
  await openModule('UpdatePage', {}, { routes: { Form: { screen: Form } } });
  await act(async () => openRoute('Form', { id: '1' }));
  await act(async () => openRoute('UpdatePage'));
  await act(async () => openRoute('Form', { id: '2' }));
  expect(stack()).toEqual(['UpdatePage', 'Form', 'UpdatePage', 'Form']);
  await tap('保存');
  await act(async () => openRoute('LaborTeam'));
  await act(async () => finish());
  await waitFor(() => expect(stack()).toEqual(['UpdatePage', 'Form', 'UpdatePage', 'LaborTeam']));
});

describe('what an answer opens', () => {
  const opened = jest.fn();
  let answer = () => {};
  function Asking() {
    const here = useHere();
    const ask = async () => {
      await here(new Promise<void>((resolve) => (answer = resolve)));
      opened();
    };
    return <Button onPress={() => ask().catch(() => {})}>打开</Button>;
  }
  beforeEach(async () => {
    opened.mockClear();
    await openModule('UpdatePage', {}, { routes: { Asking: { screen: Asking } } });
    await act(async () => openRoute('Asking'));
    await tap('打开');
  });

  test('stays closed once its screen has been left', async () => {
    await act(async () => closeScreen(null));
    await act(async () => answer());
    expect(opened).not.toHaveBeenCalled();
  });

  test('waits until the person is back from what lies above', async () => {
    await act(async () => openRoute('LaborTeam'));
    await act(async () => answer());
    expect(opened).not.toHaveBeenCalled();
    await act(async () => closeScreen(null));
    expect(opened).toHaveBeenCalledTimes(1);
  });
});

test('a wheel goes with its screen', async () => {
  const given = jest.fn();
  const choose = () => void pickerType({ pickerData: [{ label: '木工' }] }).catch(given);
  await openAlone(<Button onPress={choose}>工种</Button>);
  await tap('工种');
  await screen.findByText('木工');
  await act(async () => openRoute('LaborTeam'));
  expect(screen.queryByText('木工')).toBeNull();
  expect(given).toHaveBeenCalledTimes(1);
});

describe('saving', () => {
  const answers: ((answer: unknown) => void)[] = [];
  const told = jest.fn();
  const opened = jest.fn();

  function Saved() {
    const save = useSaving();
    const [, run] = useRunning();
    const send = () => new Promise((resolve) => answers.push(resolve));
    const press = () =>
      run(() => save({ question: '是否提交?', send, needsAnswer: true, onSaved: told, next: opened }));
    return <Button onPress={press}>提交</Button>;
  }

  test.each([
    ['an id leads on', 'o1', false, 1, 1],
    ['no id is a failure', null, false, 0, 0],
    ['an answer after leaving opens nothing, but the list behind hears of it', 'o1', true, 1, 0],
  ])('%s', async (_, answer, hasLeft, timesTold, timesOpened) => {
    told.mockClear();
    opened.mockClear();
    await openModule('UpdatePage', {}, { routes: { Saved: { screen: Saved } } });
    await act(async () => openRoute('Saved'));
    await tap('提交');
    await tap('确定');
    if (hasLeft) await act(async () => closeScreen(null));
    await act(async () => answers.pop()?.(answer));
    expect([told.mock.calls.length, opened.mock.calls.length]).toEqual([timesTold, timesOpened]);
    if (!answer) await screen.findByText('提交失败，请稍后再试');
  });
});

test('a question that is open is not asked again', async () => {
  await openAlone(<Text>列表</Text>);
  const remove = jest.fn();
  const ask = () => confirm('确认删除当前行么').then(remove, () => {});
  await act(async () => void [ask(), ask()]);
  await tap('确定');
  expect(screen.queryByText('确认删除当前行么')).toBeNull();
  expect(remove).toHaveBeenCalledTimes(1);
});

test('a right is asked for until the service answers, and the person hears once that it failed', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const told = jest.spyOn(Toast, 'show');
  const answers: Record<string, unknown> = { hasPermission: new Error('请稍后') };
  const sent = watchRequests(answers);
  const Right = () => <Text>{`可以：${useRight('rectify', 'p1')}`}</Text>;
  await openAlone(<Right />);
  for (const _ of 'ab') await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('可以：undefined')).toBeTruthy();
  expect(sent('hasPermission')).toHaveLength(3);
  expect(told).toHaveBeenCalledTimes(1);
  answers.hasPermission = { hasPermission: 'true' };
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('可以：true')).toBeTruthy();
  jest.useRealTimers();
});
