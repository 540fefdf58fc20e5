import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import type { RouteName } from '~/navigation/RouteParams';
import { delDraftBox, editDraftBox, getDraftBoxList } from '~/services/draftBox';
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
import { post } from '~/utils/ApiClient';
import { traffic } from '~/utils/traffic';
import type { DraftBoxHandle } from '../form/DraftBox';
import { SchemaForm, type SchemaFormHandle } from '../form/SchemaForm';
import type { FieldComponentProps } from '../form/types';
import { Text } from '../text/Text';
import { FooterButton } from './FooterButton';

const key = { type: 'PAY_APPLY', projectId: 'p1' };
const kept = async () => ((await getDraftBoxList(key)) ?? []).map((draft) => draft.formInfo);

/** Reports an empty list as soon as it shows. */
function Kinds({ value, onChange }: FieldComponentProps<string[]>) {
  useEffect(() => {
    if (!value) onChange?.([]);
  }, [value, onChange]);
  return null;
}

/** A form as screens build it; `files` is kept by the screen and never in a draft. */
function PayForm() {
  const form = useRef<SchemaFormHandle>(null);
  const draft = useRef<DraftBoxHandle>(null);
  return (
    <>
      <SchemaForm
        ref={form}
        formItems={[
          { dataKey: 'title', label: '标题' },
          { dataKey: 'kinds', component: Kinds },
        ]}
        onChange={(_, __, all) => draft.current?.onChange({ ...all, files: ['a.png'], nothing: undefined })}
      >
        <Text onPress={() => form.current?.form.setFieldsValue({ title: '塔吊' })}>常用标题</Text>
      </SchemaForm>
      <FooterButton
        text="提交"
        hasDraft
        draftRef={draft}
        draftConfig={{
          formType: key.type,
          projectId: key.projectId,
          excludeKeys: ['files'],
          onSelect: (formInfo) => form.current?.form.setFieldsValue(formInfo),
        }}
        onPress={() => draft.current?.submit()}
      />
    </>
  );
}

const write = (text: string) => fireEventAsync.changeText(screen.getByLabelText('标题'), text);
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const minute = 60_000;

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));
afterEach(async () => {
  for (const { id } of (await getDraftBoxList(key)) ?? []) await delDraftBox(id);
  jest.useRealTimers();
});

test('an untouched form leaves no draft', async () => {
  const { unmountAsync } = await openAlone(<PayForm />);
  await wait(minute);
  await unmountAsync();
  await wait(minute);
  expect(await kept()).toEqual([]);
});

test('a draft is kept a minute after the last change and follows the form', async () => {
  const { unmountAsync } = await openAlone(<PayForm />);
  await write('钢');
  await wait(minute / 2);
  await write('钢筋');
  await wait(minute - 1);
  expect(await kept()).toEqual([]);
  await wait(1);
  await waitFor(() => expect(screen.getByText('自动保存成功')).toBeTruthy());
  expect(await kept()).toEqual([{ title: '钢筋', kinds: [] }]);

  await write('钢筋工');
  await write('钢筋');
  await write('水泥');
  await unmountAsync();
  await wait(0);
  expect(await kept()).toEqual([{ title: '水泥', kinds: [] }]);
});

test('a draft is kept at once when the person leaves the app, which may end there', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await openAlone(<PayForm />);
  await write('钢筋');
  await act(async () => listen.mock.calls.map(([, heard]) => heard('background')));
  await wait(0);
  expect(await kept()).toEqual([{ title: '钢筋', kinds: [] }]);
});

test('what the person has a button fill in is kept as well', async () => {
  const { unmountAsync } = await openAlone(<PayForm />);
  await wait(1000);
  await fireEventAsync.press(screen.getByText('常用标题'));
  await unmountAsync();
  await wait(0);
  expect(await kept()).toEqual([{ title: '塔吊', kinds: [] }]);
});

test('a value that comes with what the screen was loading as it opened makes no draft', async () => {
  traffic.count(new Promise((resolve) => setTimeout(resolve, 3000)));
  const { unmountAsync } = await openAlone(<PayForm />);
  await wait(3000);
  await fireEventAsync.press(screen.getByText('常用标题'));
  await unmountAsync();
  await wait(0);
  expect(await kept()).toEqual([]);
});

test('nothing is left of a submitted form, even when a save was under way', async () => {
  const { unmountAsync } = await openAlone(<PayForm />);
  await write('钢筋');
  const { fetch } = globalThis;
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    const answer = await fetch(...request);
    await new Promise((resolve) => setTimeout(resolve, 5000));
    return answer;
  });
  await wait(minute);
  expect(await kept()).toHaveLength(1);
  await fireEventAsync.press(screen.getByText('提交'));
  await unmountAsync();
  await wait(minute);
  expect(await kept()).toEqual([]);
});

test('a kept draft is offered, taken and overwritten; a deleted one is not', async () => {
  await editDraftBox({ ...key, formInfo: { title: '塔吊', files: [] } });
  await editDraftBox({ ...key, formInfo: { title: '钢筋' } });
  const { unmountAsync } = await openAlone(<PayForm />);
  expect(await screen.findAllByText(/该草稿保存于/)).toHaveLength(2);
  await fireEventAsync.press(screen.getByText('编辑'));
  expect(screen.getByLabelText('标题').props.value).toBe('钢筋');
  await write('钢筋班组');
  await wait(minute);
  expect(await kept()).toEqual([
    { title: '钢筋班组', kinds: [] },
    { title: '塔吊', files: [] },
  ]);

  await fireEventAsync.press(screen.getByText('草稿箱'));
  await fireEventAsync.press(screen.getByText('删除'));
  expect(screen.getAllByText(/该草稿保存于/)).toHaveLength(1);
  await write('水泥');
  await unmountAsync();
  await wait(0);
  expect(await kept()).toEqual([
    { title: '水泥', kinds: [] },
    { title: '塔吊', files: [] },
  ]);
});

test('what was typed is kept apart when an older draft is taken', async () => {
  await editDraftBox({ ...key, formInfo: { title: '塔吊' } });
  const { unmountAsync } = await openAlone(<PayForm />);
  await screen.findByText(/该草稿保存于/);
  await write('钢筋');
  await fireEventAsync.press(screen.getByText('编辑'));
  expect(screen.getByLabelText('标题').props.value).toBe('塔吊');
  await wait(0);
  await unmountAsync();
  await wait(0);
  expect(await kept()).toEqual([{ title: '钢筋', kinds: [] }, { title: '塔吊' }]);
});

test('a draft that the service could not take waits on the phone, also for the first screen after a start', async () => {
  const { unmountAsync } = await openAlone(<PayForm />);
  await wait(0);
  expect(getRootStore().companyId).toBeTruthy();
  await write('钢筋');
  const network = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  await unmountAsync();
  await wait(0);
  const offline = await openAlone(<PayForm />);
  expect(getRootStore().companyId).toBe('');
  await screen.findByText(/该草稿保存于/);
  await offline.unmountAsync();

  network.mockRestore();
  expect(await kept()).toEqual([]);
  await openAlone(
    <>
      <PayForm />
      <PayForm />
    </>,
  );
  await screen.findAllByText(/该草稿保存于/);
  expect(await kept()).toEqual([{ title: '钢筋', kinds: [] }]);
});

test('drafts that could not be loaded are not called none, and can be asked for again', async () => {
  await editDraftBox({ ...key, formInfo: { title: '塔吊' } });
  const network = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  await openAlone(<PayForm />);
  await fireEventAsync.press(screen.getByText('草稿箱'));
  const retry = await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('暂无草稿')).toBeNull();
  network.mockRestore();
  await fireEventAsync.press(retry);
  expect(await screen.findByText(/该草稿保存于/)).toBeTruthy();
});

test('a draft on the phone belongs to the company in which it was typed', async () => {
  const openIn = (companyId: string) =>
    openModule('Alone' as RouteName, {}, { routes: { Alone: { screen: PayForm } }, initParams: { companyId } });
  const { unmountAsync } = await openIn('c2');
  await write('钢筋');
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  // As the showing closes, the company of the one below is the current one again.
  getRootStore().companyId = 'c1';
  await unmountAsync();
  await wait(0);
  await openIn('c2');
  expect(await screen.findByText(/该草稿保存于/)).toBeTruthy();
});

test('a draft on the phone that is taken once more takes nothing away that was typed since', async () => {
  const network = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'));
  const first = await openAlone(<PayForm />);
  await write('钢筋');
  await first.unmountAsync();
  await wait(0);
  const second = await openAlone(<PayForm />);
  await screen.findByText(/该草稿保存于/);
  await fireEventAsync.press(screen.getByText('编辑'));
  await write('水泥');
  await fireEventAsync.press(screen.getByText('草稿箱'));
  await fireEventAsync.press(screen.getByText('编辑'));
  expect(screen.getByLabelText('标题').props.value).toBe('钢筋');
  await second.unmountAsync();
  await wait(0);

  network.mockRestore();
  await openAlone(<PayForm />);
  await screen.findAllByText(/该草稿保存于/);
  const titles = (await kept()).map((formInfo) => formInfo?.title);
  expect(titles.sort()).toEqual(['水泥', '钢筋']);
});

test('the button says what it failed with, and does nothing twice', async () => {
  const refuse = jest.fn(() => delDraftBox('').then(() => post('/nowhere')));
  await openAlone(<FooterButton text="提交" onPress={refuse} />);
  await act(async () => {
    fireEvent.press(screen.getByText('提交'));
    fireEvent.press(screen.getByText('提交'));
  });
  expect(await screen.findAllByText(/没有这个接口/)).toHaveLength(2);
  expect(refuse).toHaveBeenCalledTimes(1);
  await wait(10_000);
  expect(screen.queryAllByText(/没有这个接口/)).toHaveLength(0);
});
