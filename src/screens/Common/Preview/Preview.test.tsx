import { CameraRoll } from '@react-native-camera-roll/camera-roll';
import { render, within } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { SlideModal } from '~/components/dialogs/SlideModal';
import { CompactImageUploader } from '~/components/media/CompactImageUploader';
import { handlePreviewImage, pressPreview, previewContractAttacthment } from '~/components/media/previews';
import { WatermarkLayer, WatermarkView } from '~/components/media/WatermarkView';
import { Text } from '~/components/text/Text';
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
import { nextTap } from '~/test/tap';

const open = async (start: () => void) => {
  await openAlone(<Text>页面</Text>);
  await screen.findByText('页面');
  await act(async () => start());
};
const press = (text: string) => fireEventAsync.press(screen.getByText(text));
/** Smaller copies of them are loaded. */
const pictures = async () =>
  (await screen.findAllByLabelText('图片')).map(({ props }) => props.source.uri.split('?imageMogr2/thumbnail/')[0]);

const gesture = (name: string, events?: object[]) =>
  act(async () => fireGestureHandler(getByGestureTestId(name) as never, events as never));
const swipe = () =>
  gesture('pan', [
    { state: State.BEGAN, absoluteX: 300 },
    { state: State.ACTIVE, absoluteX: 300 },
    { translationX: -200, absoluteX: 100 },
    { state: State.END, translationX: -200, absoluteX: 100, velocityX: -1200 },
  ]);

describe('an attachment', () => {
  const url = 'https://f/x';
  const viewer = 'https://view.vorrim.example/embed.aspx?src=';
  /** What the native view of that kind was given. */
  const addressIn = async (view: 'Pdf' | 'WebView') =>
    (await waitFor(() => screen.UNSAFE_getByType(view as never))).props.source.uri;

  test.each([
    ['android', { contractAccessoryName: '方案.docx' }, '方案.docx', 'WebView', viewer + url],
    ['ios', { contractAccessoryName: '方案.docx' }, '方案.docx', 'WebView', url],
    ['android', { contractAccessoryName: '图纸.dwg' }, '图纸.dwg', 'Pdf', url],
    ['ios', { contractAccessoryUrl: 'https://f/a.pdf' }, '合同附件', 'Pdf', 'https://f/a.pdf'],
    ['android', { contractAccessoryUrl: '/a.xls', contractAccessoryRealUrl: url }, '预览', 'WebView', viewer + url],
  ] as const)('on %s %j opens as %s in a %s', async (os, attachment, title, view, address) => {
    jest.replaceProperty(Platform, 'OS', os);
    await open(() => previewContractAttacthment({ contractAccessoryUrl: url, ...attachment }));
    expect(await addressIn(view)).toBe(address);
    expect(screen.getByText(title)).toBeTruthy();
    const { orgName, phone } = getRootStore();
    expect(screen.getAllByText(`${orgName} ${phone}`)).toHaveLength(6);
  });

  test('outside the web is refused', async () => {
    await open(() => previewContractAttacthment({ contractAccessoryName: 'a.pdf', contractAccessoryUrl: '/a.pdf' }));
    expect(await screen.findByText('非法的url')).toBeTruthy();
    expect(screen.getByText('页面')).toBeTruthy();
  });

  test('that is a picture opens with the other pictures of its list, a jpeg alone', async () => {
    const list = ['a.pdf', 'x.png', 'a.JPG', 'b.jpeg'].map((name) => ({ name, url: `https://f/${name}` }));
    await open(() => pressPreview(list, list[2]));
    expect(await screen.findByText('2/2')).toBeTruthy();
    expect(await pictures()).toEqual(['https://f/x.png', 'https://f/a.JPG']);
    await open(() => pressPreview(list, list[3]));
    expect(await pictures()).toEqual(['https://f/b.jpeg']);
  });

  test('that can not be loaded says so and is loaded again on request', async () => {
    await openModule('PreviewPdf', { url });
    const pdf = await waitFor(() => screen.UNSAFE_getByType('Pdf' as never));
    await act(async () => pdf.props.onError(new Error('404')));
    await press('重新加载');
    expect(await addressIn('Pdf')).toBe(url);
  });

  test('on a web page is opened with the login of the host', async () => {
    await openModule('WebViewPage', { url, title: '网页' });
    expect((await waitFor(() => screen.UNSAFE_getByType('WebView' as never))).props.sharedCookiesEnabled).toBe(true);
  });

  test.each(['javascript:alert(1)', 'file:///etc/hosts', undefined])('the page %p is not opened', async (address) => {
    await openModule('WebViewPage', { url: address, title: '网页' });
    expect(await screen.findByText('地址无效，打不开')).toBeTruthy();
  });
});

describe('the viewer above all screens', () => {
  const images = ['1', '2', '3'].map((name) => ({ url: `https://f/${name}.jpg` }));
  const turnOf = (index: number) => StyleSheet.flatten(screen.getAllByLabelText('图片')[index].props.style).transform;

  test('turns the shown picture, and the next one stands upright again', async () => {
    await open(() => handlePreviewImage(images));
    await screen.findByText('1/3');
    await press('左右反转');
    for (let turn = 0; turn < 3; turn++) await press('左旋转');
    await press('右旋转');
    expect(turnOf(0)).toEqual([{ rotate: '180deg' }, { scaleX: -1 }, { scaleY: 1 }]);
    await swipe();
    await screen.findByText('2/3');
    expect(turnOf(1)).toEqual([{ rotate: '0deg' }, { scaleX: 1 }, { scaleY: 1 }]);
  });

  test('saves on a long press, each time from a file of its own, and closes on a tap', async () => {
    const save = jest.spyOn(CameraRoll, 'saveAsset');
    const download = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('', { status: 404 }));
    await open(() => handlePreviewImage(images, 2));
    await screen.findByText('3/3');
    await gesture('longPress');
    await press('保存图片');
    expect(await screen.findByText('保存失败，图片没有下载成功，请检查网络后重试')).toBeTruthy();
    expect(save).not.toHaveBeenCalled();

    download.mockImplementation(async () => new Response('picture'));
    save.mockRejectedValueOnce(new Error('Access to photo library was denied'));
    await gesture('longPress');
    await press('保存图片');
    expect(await screen.findByText('保存失败，请检查相册权限和存储空间后重试')).toBeTruthy();
    save.mockClear();

    for (let time = 0; time < 2; time++) {
      await gesture('longPress');
      await press('保存图片');
      expect(await screen.findByText('已保存到系统相册')).toBeTruthy();
    }
    expect(new Set(save.mock.calls.map(([file]) => file)).size).toBe(2);
    await gesture('tap');
    await waitFor(() => expect(screen.queryByText('3/3')).toBeNull());
  });

  test('opens inside a sheet that is open, where an iPhone shows it', async () => {
    await openAlone(
      <SlideModal visible>
        <Text onPress={() => handlePreviewImage(images)}>照片</Text>
      </SlideModal>,
    );
    await fireEventAsync.press(await screen.findByText('照片'));
    await screen.findByText('1/3');
    expect(within(screen.UNSAFE_getAllByType(SlideModal)[0]).getByText('1/3')).toBeTruthy();
  });

  test('with no pictures is left by a tap', async () => {
    await open(() => handlePreviewImage([]));
    await fireEventAsync.press(await screen.findByLabelText('关闭'));
    expect(getRootStore().previewStore.imageVisible).toBe(false);
  });

  test('shows the default picture where one can not be loaded', async () => {
    await open(() => handlePreviewImage(['https://f/1.jpg']));
    fireEvent(await screen.findByLabelText('图片'), 'error');
    expect(screen.getByLabelText('图片').props.source.uri).toBe('https://f/1.jpg');
    fireEvent(screen.getByLabelText('图片'), 'error');
    expect(screen.getByLabelText('图片加载失败')).toBeTruthy();
  });
});

test('pictures deleted one after the other leave both the screen and the field', async () => {
  const reported: unknown[] = [];
  function Field() {
    const [value, setValue] = useState<Parameters<typeof pressPreview>[0] | string[]>(['1', '2', '3', '4']);
    const change = (pictures: unknown[]) => {
      reported.push(pictures);
      setValue(pictures as string[]);
    };
    return <CompactImageUploader value={value} onChange={change} />;
  }
  await openAlone(<Field />);
  await fireEventAsync.press(await screen.findByLabelText('查看图片'));
  expect(await pictures()).toHaveLength(3);
  await swipe();
  const remove = async () => {
    nextTap();
    await fireEventAsync.press(await screen.findByLabelText('删除'));
    // A hurried thumb deletes no picture that it hasn't seen.
    const again = screen.queryByLabelText('删除');
    if (again) await fireEventAsync.press(again);
  };
  await remove();
  await remove();
  expect(reported).toEqual([
    ['1', '3', '4'],
    ['3', '4'],
  ]);
  await remove();
  await remove();
  expect(await screen.findByLabelText('添加图片')).toBeTruthy();
  expect(screen.queryByText('查看图片')).toBeNull();
});

test('a watermark covers the area, or leaves it alone without a text', () => {
  render(
    <>
      <WatermarkLayer>
        <Text>合同</Text>
      </WatermarkLayer>
      <WatermarkView watermark="">
        <Text>附件</Text>
      </WatermarkView>
    </>,
  );
  expect(screen.getAllByText(/^(合同|附件|Vorrim)$/).map(({ props }) => props.children)).toEqual([
    '合同',
    ...Array(6).fill('Vorrim'),
    '附件',
  ]);
});
