/*
 * Drives the clock-in screens with prepared answers, simulated presses and changes of the app's
 * state, then checks the texts shown and the requests sent. openClock opens the page and returns
 * the request log together with the table of answers; tests change that table midway to give later
 * requests another answer. A judgement from punch/judge has to come before a punch to punch/v1, so
 * many cases turn on which judgement still counts at the moment of the press.
 */
import { AppState, type AppStateStatus, NativeModules, PermissionsAndroid, Platform, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import * as amap from '~/native/location';
import { currentNavigator, openRoute } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { delayAnswer, holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { pointOf } from './coordinates';

/**
 * Allows an arrival without a question: isValidRange 0 permits the punch, isAbnormal 0 means
 * neither late nor early, and importSign 0 means on duty.
 */
const mayPunch = { isInRange: 1, isValidRange: 0, importSign: 0, isAbnormal: 0 };
/**
 * The answer to a punch, which chooses the success message: these values lead to 上班打卡成功, while
 * isUpdate 1 leads to 更新打卡成功.
 */
const punched = { importSign: 0, isUpdate: 0 };

/** The clock-in page with these answers, once its first place has been judged. */
async function openClock(answers: Record<string, unknown> = {}) {
  // The given answers come last and so replace the defaults. The same object is returned below,
  // which is why a test can still change it once the page is open.
  const all: Record<string, unknown> = { 'punch/judge': mayPunch, 'punch/v1': punched, ...answers };
  const sent = watchRequests(all);
  await openModule('AttendanceTabFrame');
  await screen.findByText('重新定位');
  return { sent, answers: all };
}

/**
 * Matches both labels the button can have, 上班打卡 and 下班打卡.
 */
const button = () => screen.findByLabelText(/^[上下]班打卡$/);
const press = async () => {
  // Looked up anew for each press, because a new judgement can change the label and the handler.
  const found = await button();
  await act(async () => {
    found.props.onClick?.({ stopPropagation() {} });
  });
};

// Each row holds a name, the judgement, the question expected and the number of punches sent
// without a confirmation. A punch goes out only with isValidRange 0 and isAbnormal 0 or 1; the
// values 1 and 2 in the next rows, and the empty judgement, send none.
test.each([
  ['a normal punch goes out at once', mayPunch, undefined, 1],
  ['a late one is asked about', { ...mayPunch, isAbnormal: 1 }, '确定要迟到打卡吗？', 0],
  ['an early one too', { ...mayPunch, isAbnormal: 1, importSign: 1 }, '确定要早退打卡吗？', 0],
  ['where none is allowed nothing happens', { ...mayPunch, isValidRange: 1 }, undefined, 0],
  ['nor with a judgement of another kind', { ...mayPunch, isAbnormal: 2 }, undefined, 0],
  ['nor without any', {}, undefined, 0],
])('%s', async (_, judgement, question, count) => {
  const { sent } = await openClock({ 'punch/judge': judgement });
  await press();
  if (question) {
    // Nothing may leave before the question is answered. The confirmation then sends one punch, so
    // the row's 0 becomes 1.
    expect(sent('punch/v1')).toHaveLength(0);
    await screen.findByText(question);
    await tap('确定');
    count = 1;
  }
  await waitFor(() => expect(sent('punch/v1')).toHaveLength(count));
});

test('a double tap punches once, from the place that was judged, and the next punch waits for a new judgement', async () => {
  const { sent } = await openClock({ 'punch/v1': { importSign: 1, isUpdate: 1 } });
  // Holds back the judgement that follows the punch, so that the press after the success message
  // falls into the time without one.
  const release = holdAnswers('punch/judge');
  await press();
  await press();
  await screen.findByText('更新打卡成功');
  await press();
  // Three presses have led to one request: the second came while the first was running, the third
  // while the judgement was held.
  expect(sent('punch/v1')).toEqual([{ punchAddress: expect.any(String), latitude: 30.2741, longitude: 120.1551 }]);
  // Loaded once on opening and once more after the punch.
  expect(sent('detail/page')).toHaveLength(2);
  release();
  await screen.findByText('已进入考勤区域，请点击打卡');
  await press();
  await waitFor(() => expect(sent('punch/v1')).toHaveLength(2));
});

test('after a failed punch the last punches load again and the next try works', async () => {
  const { sent, answers } = await openClock({ 'punch/v1': new Error('网络不稳定') });
  // The judgement sought after the failure fails as well, so the second try has to work with the
  // earlier one.
  answers['punch/judge'] = new Error('网络不稳定');
  await press();
  await screen.findByText('网络不稳定');
  await waitFor(() => expect(sent('detail/page')).toHaveLength(2));
  answers['punch/v1'] = punched;
  await press();
  await screen.findByText('上班打卡成功');
});

test('a punch that counted although its answer was lost is not followed by an early one unasked', async () => {
  const { sent, answers } = await openClock({ 'punch/v1': new Error('网络不稳定') });
  // From now on the service judges as if the first punch had counted: the next would be a
  // departure, and an early one.
  answers['punch/judge'] = { ...mayPunch, importSign: 1, isAbnormal: 1 };
  await press();
  // The changed label shows that the new judgement has arrived; pressing sooner could still use
  // the old one.
  await screen.findByLabelText('下班打卡');
  await press();
  await screen.findByText('确定要早退打卡吗？');
  // The one request is the first punch, whose answer was lost; the second press has got no further
  // than the question.
  expect(sent('punch/v1')).toHaveLength(1);
});

describe('a judgement that is a minute old', () => {
  const early = { ...mayPunch, importSign: 1, isAbnormal: 1 };
  // Fixes the clock 61 seconds ahead, just past the minute. Judgements made before this call are
  // then too old, while one made after it has the age 0.
  const waitAMinute = () => {
    const later = Date.now() + 61_000;
    jest.spyOn(Date, 'now').mockImplementation(() => later);
  };

  test('is asked for anew before anybody is asked about an early punch', async () => {
    const { sent, answers } = await openClock({ 'punch/judge': early });
    waitAMinute();
    // The newer judgement no longer finds the departure early, so the punch goes out without a
    // question.
    answers['punch/judge'] = { ...early, isAbnormal: 0 };
    await press();
    await waitFor(() => expect(sent('punch/v1')).toHaveLength(1));
    expect(screen.queryByText('确定要早退打卡吗？')).toBeNull();
  });

  test('holds where there is no newer one', async () => {
    const { sent, answers } = await openClock({ 'punch/judge': early });
    waitAMinute();
    // The request for a newer judgement fails, so the old one stays in use: its question is asked,
    // and the confirmed punch goes out.
    answers['punch/judge'] = new Error('网络不稳定');
    await press();
    await screen.findByText('确定要早退打卡吗？');
    await tap('确定');
    await waitFor(() => expect(sent('punch/v1')).toHaveLength(1));
  });
});

describe('the place', () => {
  /** Sends the app to the background and back. */
  function watchApp() {
    // The phone of the tests remembers every listener.
    const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
    // Tells the state to each change listener added since mockClear, even to one removed since. So
    // watchApp has to be called before the page is opened, or the page's listeners are missed.
    return (state: AppStateStatus) =>
      act(async () => {
        for (const [event, tell] of listen.mock.calls) if (event === 'change') tell(state);
      });
  }

  test('counts no more once the app was in the background, and is judged anew after it', async () => {
    const turn = watchApp();
    const { sent } = await openClock();
    await turn('background');
    await press();
    expect(sent('punch/v1')).toHaveLength(0);
    // The press in the background hasn't asked for a judgement either; the second comes with the
    // return.
    expect(sent('punch/judge')).toHaveLength(1);
    await turn('active');
    await waitFor(() => expect(sent('punch/judge')).toHaveLength(2));
    await press();
    await waitFor(() => expect(sent('punch/v1')).toHaveLength(1));
  });

  test('is sought again on return, when the last punches also tell of one whose answer was lost', async () => {
    const turn = watchApp();
    // An answer with a single punch, whose time serves as its id as well.
    const at = (attendanceTime: string) => ({ records: [{ id: attendanceTime, attendanceTime, status: 1 }] });
    const { sent, answers } = await openClock({ 'punch/v1': new Error('网络不稳定'), 'detail/page': at('昨天 17:32') });
    await screen.findByText('昨天 17:32');
    // The load that follows the failed punch fails too. The old time therefore stays until the
    // return to the app loads the list again.
    answers['detail/page'] = new Error('网络不稳定');
    await press();
    await waitFor(() => expect(sent('detail/page')).toHaveLength(2));
    await turn('background');
    answers['detail/page'] = at('今天 06:02');
    await turn('active');
    await screen.findByText('今天 06:02');
  });

  test('is judged once more when a punch fails that was on its way meanwhile: it may have counted', async () => {
    const turn = watchApp();
    const { sent, answers } = await openClock({ 'punch/v1': new Error('网络不稳定') });
    // Keeps the punch on its way while the app goes to the background and returns. The return is
    // still judged with mayPunch, as the answer is changed only afterwards.
    const release = holdAnswers('punch/v1');
    await press();
    await turn('background');
    await turn('active');
    await screen.findByText('已进入考勤区域，请点击打卡');
    answers['punch/judge'] = { ...mayPunch, importSign: 1, isAbnormal: 1 };
    // Now the punch fails, and the judgement that follows makes the next punch an early departure.
    release();
    await screen.findByLabelText('下班打卡');
    await press();
    await screen.findByText('确定要早退打卡吗？');
    expect(sent('punch/v1')).toHaveLength(1);
  });

  test('doesn’t count when it was found in the background, as after a punch', async () => {
    const turn = watchApp();
    const { sent } = await openClock();
    await turn('background');
    // Stands for the silent judgement after a punch, here arriving while the app is in the
    // background.
    await act(() => getRootStore().attendanceStore.judgePlace({ isSilent: true }));
    await waitFor(() => expect(sent('punch/judge')).toHaveLength(2));
    await turn('active');
    // One on opening, one in the background and one on return. A count that stayed at 2 would mean
    // the background one had been accepted.
    await waitFor(() => expect(sent('punch/judge')).toHaveLength(3));
  });

  test('stays judged when an earlier judgement fails late', async () => {
    const turn = watchApp();
    const answers: Record<string, unknown> = { 'punch/judge': new Error('网络不稳定') };
    const sent = watchRequests(answers);
    // Delays the answer to the first judgement, a failure, until arrive is called.
    const arrive = delayAnswer('punch/judge');
    await openModule('AttendanceTabFrame');
    await waitFor(() => expect(sent('punch/judge')).toHaveLength(1));
    // The first request keeps its failure; the one sent on return gets this answer.
    answers['punch/judge'] = mayPunch;
    await turn('background');
    await turn('active');
    await screen.findByText('已进入考勤区域，请点击打卡');
    // The older failure comes in last. Its message is shown, but the text of the newer judgement
    // has to stay.
    await act(async () => arrive());
    await screen.findByText('网络不稳定');
    screen.getByText('已进入考勤区域，请点击打卡');
  });

  test('is sought anew by each tap, also while the phone hasn’t answered', async () => {
    const { sent } = await openClock();
    // The next search for the place never ends, but only that one: the second tap gets the usual
    // answer again.
    jest.spyOn(amap, 'locateByAMap').mockReturnValueOnce(new Promise(() => {}));
    await tap('重新定位');
    await waitFor(() => expect(amap.locateByAMap).toHaveBeenCalledTimes(1), { timeout: 3000 });
    await tap('重新定位');
    await screen.findByText('重新定位成功', {}, { timeout: 3000 });
    // One judgement from the opening and one from the second tap; the first tap never got a place
    // to judge.
    expect(sent('punch/judge')).toHaveLength(2);
  });

  test('is judged anew after the person has switched the company elsewhere', async () => {
    const { sent } = await openClock();
    await act(async () => openRoute('UpdatePage'));
    // The answers are forgotten while another page lies on top, so it is the way back that has to
    // ask again.
    await act(async () => getRootStore().forgetAnswers());
    await act(async () => currentNavigator()?.goBack());
    await waitFor(() => expect(sent('punch/judge')).toHaveLength(2));
  });

  test('a question left open while the person went on punches nothing', async () => {
    const turn = watchApp();
    const { sent } = await openClock({ 'punch/judge': { ...mayPunch, isAbnormal: 1 } });
    await press();
    await screen.findByText('确定要迟到打卡吗？');
    await turn('background');
    await turn('active');
    // Confirms the question of a judgement that stopped counting when the app went to the
    // background. Instead of a punch, a message asks the person to press again.
    await tap('确定');
    await screen.findByText('位置已更新，请重新打卡');
    expect(sent('punch/v1')).toHaveLength(0);
  });

  test('is judged once although Android asks for the right to locate in front of the app', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    const turn = watchApp();
    // Replaced by the promise's resolve function below, so that the test decides when the right is
    // given.
    let allow = (_: 'granted') => {};
    jest.spyOn(PermissionsAndroid, 'request').mockReturnValue(
      new Promise((resolve) => {
        allow = resolve;
      }),
    );
    const { sent } = await openClock();
    await waitFor(() => expect(PermissionsAndroid.request).toHaveBeenCalled());
    // The system's question takes the app out of the foreground, so the states run background,
    // granted, active. The return must not add a second judgement to the one that was waiting for
    // the right.
    await turn('background');
    await act(async () => allow('granted'));
    await turn('active');
    await screen.findByText('已进入考勤区域，请点击打卡');
    expect(sent('punch/judge')).toHaveLength(1);
  });

  test('is found at once on a new phone, where the right to locate is given only now', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    const { StorageModule } = NativeModules;
    // The first answer holds no position, as before the right is given; later calls reach the
    // module's own function. The page has to ask a second time to pass.
    const getCurrentLocation = jest.fn<Promise<object>, []>(StorageModule.getCurrentLocation).mockResolvedValueOnce({});
    jest.replaceProperty(NativeModules, 'StorageModule', { ...StorageModule, getCurrentLocation });
    jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
    await openClock();
    await screen.findByText('已进入考勤区域，请点击打卡');
  });

  test('that is not found is said, and not judged', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.replaceProperty(NativeModules, 'StorageModule', {
      ...NativeModules.StorageModule,
      getCurrentLocation: async () => ({}),
    });
    jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');
    const { sent } = await openClock();
    await screen.findByText(/^没有获取到位置/);
    await tap('重新定位');
    // Waiting for the search text first makes sure that the next line finds the new failure and
    // not the one still shown from before.
    await screen.findByText('正在定位...');
    await screen.findByText(/^没有获取到位置/);
    expect(sent('punch/judge')).toHaveLength(0);
    expect(sent('amap/regeo')).toHaveLength(0);
    expect(screen.queryByText('重新定位成功')).toBeNull();
  });

  test('is judged although the rule and the last punches fail, and again when its judgement fails', async () => {
    const failure = new Error('服务器开小差了');
    // The cast widens the type of this one answer, so that a judgement can replace the error
    // further down.
    const answers = { 'getRule/v1': failure, 'detail/page': failure, 'punch/judge': failure as unknown };
    watchRequests(answers);
    await openModule('AttendanceTabFrame');
    await screen.findByText('立即刷新');
    answers['punch/judge'] = mayPunch;
    await tap('立即刷新');
    await screen.findByText('已进入考勤区域，请点击打卡');
  });
});

// isValidRange 1 adds the words in brackets. Outside the area but allowed, the address stands
// alone, and an empty judgement gives the text that asks to locate again.
test.each([
  [mayPunch, '已进入考勤区域，请点击打卡'],
  [{ ...mayPunch, isValidRange: 1 }, '已进入考勤区域（现在不能打卡）'],
  [{ ...mayPunch, isInRange: 0 }, '浙江省杭州市余杭区文一西路延伸段滨江花园三期工地'],
  [{}, '暂时无法判断能否打卡，请重新定位'],
])('the judgement %j reads %s', async (judgement, text) => {
  await openClock({ 'punch/judge': judgement });
  await screen.findByText(text);
});

describe('the tabs', () => {
  test('ask the service once each', async () => {
    const { sent } = await openClock();
    await tap('统计');
    await screen.findByText('实际出勤');
    await tap('规则');
    await screen.findByText(' 考勤区域');
    // Taken after each tab has been opened once; a second round through them must leave the number
    // as it is.
    const before = sent('').length;
    await tap('统计');
    await fireEventAsync.press(screen.getByLabelText('打卡'));
    await tap('规则');
    expect(sent('')).toHaveLength(before);
  });

  test('draw only the clock again, every half minute, and let the pulse rest when it isn’t seen', async () => {
    // Has to watch before the page opens, or the timer of the clock would be missed.
    const start = jest.spyOn(globalThis, 'setInterval');
    await openClock();
    const clock = () => screen.getByText(/^\d\d:\d\d$/).props;
    const others = () => [/^[上下]班打卡$/, '隐私保护'].map((label) => screen.getByLabelText(label).props);
    const [time, rest] = [clock(), others()];
    // Finds the timer by its 30 seconds and calls it directly, so the test doesn't have to wait.
    const tick = start.mock.calls.find(([, wait]) => wait === 30_000)?.[0];
    await act(async () => tick?.());
    // Another props object means the clock was drawn again; the same objects on the next line mean
    // the others were not.
    expect(clock()).not.toBe(time);
    expect(others().map((props, i) => props === rest[i])).toEqual([true, true]);

    const pulse = () =>
      screen
        .UNSAFE_getAllByType(Animated.View)
        .map(({ props }) => StyleSheet.flatten(props.style).animationPlayState)
        .filter(Boolean);
    // One entry for each of the three circles around the button.
    expect(pulse()).toEqual(['running', 'running', 'running']);
    await tap('规则');
    expect(pulse()).toEqual(['paused', 'paused', 'paused']);
  });

  test('lead out as one: to the screen below, or out of the module', async () => {
    watchRequests({ 'punch/judge': mayPunch });
    await openAbove('AttendanceTabFrame');
    await tap('统计');
    await tap('打卡月历');
    await screen.findAllByText('打卡月历');
    expect(routeNames()).toEqual(['UpdatePage', 'AttendanceTabFrame', 'AttendanceCalendar']);
    // The last back button belongs to the screen on top. The first press leaves the calendar, the
    // second the whole module, though two of its tabs were visited.
    await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
    await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
    expect(routeNames()).toEqual(['UpdatePage']);
    expect(phone.asked).toEqual([]);
  });
});

describe('the map', () => {
  // Coordinates given as text, which the map has to turn into numbers.
  const companyCoords = { latitude: '30.2084', longitude: '120.2126', addressName: '滨江办公室' };
  // The map used in tests gives its centre as its label, latitude first.
  const centre = () => screen.getByTestId('map').props.accessibilityLabel;

  test('that is only to be looked at stays at the place', async () => {
    watchRequests({ 'punch/judge': mayPunch });
    await openModule('MapAttendancePage', { companyCoords, purpose: 1, title: '地图位置' });
    await screen.findByLabelText('我的位置');
    expect(centre()).toBe('30.2084,120.2126');
    screen.getByText('滨江办公室');
    expect(screen.queryByLabelText('上班打卡')).toBeNull();
  });

  test('shows the place until it knows where the person is, and punches there', async () => {
    // Becomes the resolve function of the held search, so the map can be checked before and after
    // the person is found.
    let find = (_: amap.AMapPosition) => {};
    const locate = jest.spyOn(amap, 'locateByAMap');
    locate.mockReturnValueOnce(
      new Promise((resolve) => {
        find = resolve;
      }),
    );
    const sent = watchRequests({ 'punch/judge': mayPunch, 'punch/v1': punched });
    await openModule('MapAttendancePage', { companyCoords });
    await screen.findByText('重新定位');
    await act(async () => find({ coords: { latitude: 30.2741, longitude: 120.1551 } }));
    await waitFor(() => expect(centre()).toBe('30.2741,120.1551'));
    await screen.findByText(/在考勤区域内/);
    // The place that the punch will send, whatever the phone knew as the map opened.
    screen.getByText('浙江省杭州市余杭区文一西路延伸段滨江花园三期工地');
    await press();
    await screen.findByText('上班打卡成功');
    expect(sent('punch/v1')).toHaveLength(1);
  });

  // Text becomes a number, so '30.1' gives 30.1. Number(null) is 0 and Number(undefined) is NaN;
  // either one makes the whole point undefined, even if the other coordinate is good, as 120 is
  // here.
  test.each([
    [
      { latitude: '30.1', longitude: '120.2' },
      { latitude: 30.1, longitude: 120.2 },
    ],
    [{ latitude: null, longitude: 120 }, undefined],
    [{ latitude: '', longitude: '' }, undefined],
    [null, undefined],
  ])('reads the coordinates %j', (place, point) => expect(pointOf(place)).toEqual(point));

  test('opens from the place on the clock-in page', async () => {
    await openClock();
    await tap('已进入考勤区域，请点击打卡');
    await waitFor(() => expect(routeNames()?.at(-1)).toBe('MapAttendancePage'));
    await act(async () => openRoute('AttendanceTabFrame'));
  });
});
