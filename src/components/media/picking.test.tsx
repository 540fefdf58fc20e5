import { NativeModules, Platform } from 'react-native';
import * as camera from 'react-native-image-picker';
import { phone } from '~/preview/host';
import { act, fireEventAsync, getRootStore, openAlone, screen, waitFor } from '~/test/openModule';
import { takeWatermarkPhoto } from '~/test/photo';
import { Text } from '../text/Text';
import {
  chooseImage,
  type PickOptions,
  saveFile,
  showImagePicker,
  takeSingleImage,
  uploadPicked,
  uploadSingleImage,
} from './picking';

const { QVRCameraModule, PermissionModule, ReactShareModule } = NativeModules;
const UploadModule: { uploadImage(request: { path: string }): Promise<string | null> } = NativeModules.UploadModule;

/** Starts an operation on an open module and keeps how it ends. */
async function run<Result>(start: () => Promise<Result>) {
  await openAlone(<Text>页面</Text>);
  await screen.findByText('页面');
  const end: { value?: Result; error?: unknown; done?: boolean } = {};
  await act(async () => {
    start().then(
      (value) => Object.assign(end, { value, done: true }),
      (error) => Object.assign(end, { error, done: true }),
    );
  });
  return end;
}
const tap = async (text: string) => fireEventAsync.press(await screen.findByText(text));
const android = () => jest.replaceProperty(Platform, 'OS', 'android');

let upload: jest.SpiedFunction<typeof UploadModule.uploadImage>;
beforeEach(() => {
  upload = jest.spyOn(UploadModule, 'uploadImage');
});

describe('choosing a source', () => {
  const only = (source: keyof PickOptions): PickOptions => ({
    ...{ hasTakePhoto: false, hasWatermark: false, hasAlbum: false, hasFile: false },
    [source]: true,
  });

  test.each([
    [{}, ['拍照', '水印相机', '从相册选择', '选择附件', '取消']],
    [{ hasFile: false, hasWatermark: undefined }, ['拍照', '水印相机', '从相册选择', '取消']],
    [{ ...only('hasFile'), hasFile: false }, ['取消']],
  ])('%j offers %j, and cancelling fails', async (options, titles) => {
    const end = await run(() => chooseImage(options));
    await screen.findByText('选择照片');
    const buttons = screen.getAllByText(/^(拍照|水印相机|从相册选择|选择附件|取消)$/);
    expect(buttons.map((button) => button.props.children)).toEqual(titles);
    await tap('取消');
    expect(end.error).toMatchObject({ message: 'cancel' });
    expect(screen.queryByText('选择照片')).toBeNull();
  });

  test.each([
    ['ios', 'file:///DCIM/1.jpg'],
    ['android', '/DCIM/1.jpg'],
  ] as const)('a single source is opened at once, and on %s the photo is uploaded from %s', async (os, key) => {
    jest.replaceProperty(Platform, 'OS', os);
    jest.spyOn(camera, 'launchCamera').mockResolvedValue({ assets: [{ uri: 'file:///DCIM/1.jpg' }] });
    const end = await run(() => chooseImage(only('hasTakePhoto')));
    await waitFor(() => expect(end.value).toMatchObject([{ key }]));
  });

  test.each([
    ['hasAlbum', 'multiSelectPic', 0, 100],
    ['hasAlbum', 'multiSelectPic', undefined, 100],
    ['hasAlbum', 'multiSelectPic', 3, 3],
    ['hasFile', 'selectFile', undefined, undefined],
    ['hasFile', 'selectFile', 0, 0],
  ] as const)('%s asks %s; a limit of %p becomes %p', async (source, method, multiMax, limit) => {
    const ask = jest.spyOn(QVRCameraModule, method).mockResolvedValue([]);
    await run(() => chooseImage({ ...only(source), multiMax }));
    expect(ask).toHaveBeenCalledWith(limit);
  });

  test('the watermark camera hands over its photo with the watermark', async () => {
    const end = await run(() => chooseImage(only('hasWatermark')));
    await takeWatermarkPhoto();
    await waitFor(() => expect(end.done).toBe(true));
    expect(end.value).toMatchObject([{ key: expect.stringContaining('file:'), watermarkData: { title: '工程记录' } }]);
    expect(await screen.findByText('页面')).toBeTruthy();
  });

  test('Android needs to know the place for a watermark', async () => {
    android();
    jest.spyOn(PermissionModule, 'isLocationPermission').mockResolvedValue({ isPermission: 'false' });
    const end = await run(() => chooseImage(only('hasWatermark')));
    expect(await screen.findByText('定位权限未获取')).toBeTruthy();
    expect(end.error).toMatchObject({ message: '未开启定位权限' });
  });

  test('a camera that is left or that fails gives its answer as the failure', async () => {
    jest.spyOn(camera, 'launchCamera').mockResolvedValue({ errorCode: 'permission' });
    const end = await run(() => chooseImage(only('hasTakePhoto')));
    expect(end.error).toMatchObject({ error: 'permission' });
    expect(await screen.findByText('相机打不开，请在系统设置中允许使用相机')).toBeTruthy();
  });
});

describe('uploading', () => {
  const files = ['a', 'b', 'c'].map((key) => ({ key }));

  test('answers in the order of the files, and covers the module until the last has arrived', async () => {
    const arrive: Record<string, (url: string) => void> = {};
    upload.mockImplementation(({ path }) => new Promise((resolve) => (arrive[path] = resolve)));
    const end = await run(() => uploadPicked(files));
    expect(await screen.findByText('正在上传 0/3')).toBeTruthy();
    for (const key of ['c', 'a']) await act(async () => arrive[key](`https://f/${key}`));
    expect(screen.getByText('正在上传 2/3')).toBeTruthy();
    expect(getRootStore().loading.fullLoading).toBe(true);
    await act(async () => arrive.b('https://f/b'));
    expect(getRootStore().loading.fullLoading).toBe(false);
    await waitFor(() => expect(end.value).toEqual(['https://f/a', 'https://f/b', 'https://f/c']));
    expect(screen.queryByText(/正在上传/)).toBeNull();
  });

  test('what failed can be sent again without choosing anew', async () => {
    let isOffline = true;
    upload.mockImplementation(async ({ path }) => {
      if (isOffline && path !== 'a') throw new Error('网络不可用');
      return `https://f/${path}`;
    });
    const end = await run(() => uploadPicked(files));
    expect(await screen.findByText(/有 2 个文件没有传上去/)).toBeTruthy();
    isOffline = false;
    upload.mockClear();
    await tap('重新上传');
    await waitFor(() => expect(end.value).toEqual(['https://f/a', 'https://f/b', 'https://f/c']));
    expect(upload).toHaveBeenCalledTimes(2);
  });

  test('one upload fails with the error of the host, and without an address', async () => {
    upload.mockRejectedValueOnce(new Error('空间不足'));
    expect((await run(() => uploadSingleImage('a'))).error).toMatchObject({ message: '空间不足' });
    upload.mockResolvedValueOnce(null);
    expect((await run(() => uploadSingleImage('a'))).error).toBeTruthy();
    expect(upload).toHaveBeenCalledWith({ path: 'a', ext: {} });
  });
});

describe('one picture', () => {
  test('is chosen, uploaded and named after its address', async () => {
    upload.mockResolvedValue('https://f/1.jpeg');
    const end = await run(() => takeSingleImage());
    expect(screen.queryByText('水印相机')).toBeNull();
    await tap('从相册选择');
    await waitFor(() => expect(end.value).toEqual({ name: '图片1.jpeg', url: 'https://f/1.jpeg' }));
  });

  test('is not there when its upload failed and the person gives up', async () => {
    upload.mockRejectedValue(new Error('网络不可用'));
    const end = await run(() => takeSingleImage());
    await tap('拍照');
    await tap('放弃');
    expect(await screen.findByText('上传失败, 请重新选择图片')).toBeTruthy();
    expect(end).toEqual({ value: undefined, done: true });
  });

  test.each(['isCameraPermission', 'isWritePermission'])('is not offered on Android without %s', async (right) => {
    android();
    jest.spyOn(PermissionModule, right).mockResolvedValue({ isPermission: 'false' });
    expect(await run(() => takeSingleImage())).toEqual({ value: undefined, done: true });
    expect(screen.queryByText('选择照片')).toBeNull();
  });
});

test.each([
  ['拍照', { uri: expect.any(String), path: expect.any(String) }],
  ['发票相机', { customButton: 'invoice' }],
  ['算了', { didCancel: true }],
])('the older sheet answers %s with %j', async (title, answer) => {
  const callback = jest.fn();
  const customButtons = [{ name: 'invoice', title: '发票相机' }];
  await run(() =>
    showImagePicker({ takePhotoButtonTitle: '拍照', customButtons, cancelButtonTitle: '算了' }, callback),
  );
  await tap(title);
  await waitFor(() => expect(callback.mock.calls).toEqual([[answer]]));
});

test('saving a file tells how it went', async () => {
  await run(() => saveFile('https://f/a.pdf', ''));
  expect(await screen.findByText('保存成功')).toBeTruthy();
  expect(phone.asked).toEqual([{ method: 'saveFile', args: [{ fileUrl: 'https://f/a.pdf', fileName: null }] }]);
  jest.spyOn(ReactShareModule, 'saveFile').mockRejectedValue(new Error('空间不足'));
  await run(() => saveFile('https://f/a.pdf', 'a.pdf'));
  expect(await screen.findByText('保存失败空间不足')).toBeTruthy();
});
