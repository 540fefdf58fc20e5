import { observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { LoadingFlag } from '~/framework/loading';
import { act, fireEventAsync, openAlone, screen } from '~/test/openModule';
import { feedback, Toast } from '~/utils/feedback';
import { Text } from '../text/Text';
import { LoadState } from './LoadState';
import { withLoading } from './withLoading';

class Detail {
  @observableRef accessor flag: LoadingFlag;
  loads = 0;

  async load() {
    this.loads++;
    this.set(1);
  }

  set(flag: LoadingFlag) {
    runInAction(() => {
      this.flag = flag;
    });
  }
}

const becomes = (detail: Detail, flag: LoadingFlag) => act(async () => detail.set(flag));

test.each([
  [0, '合同详情'],
  [{ message: '没有权限' }, '没有权限'],
] as const)('LoadState that is drawn after its load has ended with %j says so', async (loading, text) => {
  await openAlone(<LoadState loading={loading}>{() => <Text>合同详情</Text>}</LoadState>);
  expect(screen.getByText(text)).toBeTruthy();
});

test("LoadState on a store's flag shows its content only after a load that it has seen", async () => {
  const detail = new Detail();
  detail.set(0);
  const Page = observer(() => (
    <LoadState isShared loading={detail.flag} onRefresh={() => detail.load()}>
      {() => <Text>合同详情</Text>}
    </LoadState>
  ));
  await openAlone(<Page />);
  expect(screen.queryByText('合同详情')).toBeNull();
  await becomes(detail, 1);
  await becomes(detail, {});
  expect(screen.getByText('暂时没有网络')).toBeTruthy();
  await fireEventAsync.press(screen.getByText('立即刷新'));
  expect(detail.loads).toBe(1);
  await becomes(detail, 0);
  expect(screen.getByText('合同详情')).toBeTruthy();
});

test('withLoading loads when its screen opens and again after a failure, whose message it keeps', async () => {
  const detail = new Detail();
  // As a record seen earlier leaves it.
  detail.set(0);
  const Screen = withLoading(
    () => detail.flag,
    () => detail.load(),
  )(() => <Text>班组信息</Text>);
  await openAlone(<Screen />);
  expect(screen.queryByText('班组信息')).toBeNull();
  for (const [flag, text] of [
    [{}, '网络错误'],
    [{ message: '没有权限' }, '没有权限'],
    [{}, '没有权限'],
  ] as const) {
    await becomes(detail, flag);
    expect(screen.getByText(text)).toBeTruthy();
    await fireEventAsync.press(screen.getByText('立即刷新'));
  }
  expect(detail.loads).toBe(4);
  await becomes(detail, 0);
  expect(screen.getByText('班组信息')).toBeTruthy();
});

test('a failure on the page is not said again by a request beside it, but by what fails later', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  await openAlone(<LoadState loading={{ message: '服务繁忙' }} />);
  await act(async () => Toast.show('服务繁忙'));
  expect(feedback.toasts).toEqual([]);
  now.mockReturnValue(5000);
  await act(async () => Toast.show('服务繁忙'));
  expect(feedback.toasts).toHaveLength(1);
});
