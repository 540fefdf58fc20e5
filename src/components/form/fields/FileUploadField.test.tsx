import { NativeModules } from 'react-native';
import { openForm } from '~/test/openForm';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { nextTap, tap } from '~/test/tap';

const { QVRCameraModule, UploadModule } = NativeModules as Record<string, Record<string, jest.Mock>>;
const file = (name: string) => ({ name, url: `https://f/${name}` });
const field = (comConfig: object) => [{ dataKey: 'files', type: 'fileUpload', label: '附件', comConfig }];

beforeEach(() => {
  jest.spyOn(QVRCameraModule, 'multiSelectPic').mockResolvedValue([{ uri: 'a' }, { uri: 'b', name: '现场.png' }]);
  jest.spyOn(UploadModule, 'uploadImage').mockImplementation(async ({ path }) => `https://f/${path}.jpg`);
});

test('pictures show as thumbnails and other files by name; one deletion takes all of its address', async () => {
  const { submit } = await openForm(field({ max: 5 }), {
    data: { files: [file('x.JPEG'), file('合同.pdf'), file('x.JPEG'), null, 'https://f/图纸.dwg'] },
  });
  expect(await screen.findAllByLabelText('查看图片')).toHaveLength(2);
  expect(screen.getAllByLabelText('删除附件')).toHaveLength(2);
  expect(screen.getByText('合同.pdf')).toBeTruthy();

  await fireEventAsync.press(screen.getAllByLabelText('删除图片')[0]);
  expect(await submit()).toEqual({ files: [file('合同.pdf'), 'https://f/图纸.dwg'] });
});

test('uploads join the list as it is when they end, named by their place in it', async () => {
  const { form, submit } = await openForm(field({ max: 4 }), { data: { files: [file('1.png')] } });
  const uploads: ((url: string) => void)[] = [];
  UploadModule.uploadImage.mockImplementation(() => new Promise((resolve) => uploads.push(resolve)));
  await tap('请上传');
  expect(await screen.findByText('选择附件')).toBeTruthy();
  await tap('从相册选择');
  expect(QVRCameraModule.multiSelectPic).toHaveBeenCalledWith(3);
  await waitFor(() => expect(uploads).toHaveLength(2));

  await act(() => form.setFieldsValue({ files: [file('1.png'), file('2.png')] }));
  await act(async () => {
    for (const [i, end] of uploads.entries()) end(`https://f/${i}.jpg`);
  });
  expect(await submit()).toEqual({
    files: [
      file('1.png'),
      file('2.png'),
      { name: '图片3.jpg', url: 'https://f/0.jpg' },
      { name: '现场.png', url: 'https://f/1.jpg' },
    ],
  });
  expect(screen.queryByText('请上传')).toBeNull();
});

test('deleting in the viewer takes the picture that it shows, also after another', async () => {
  const { submit } = await openForm(field({}), { data: { files: ['1.png', '2.png', '3.png'].map(file) } });
  await fireEventAsync.press((await screen.findAllByLabelText('查看图片'))[1]);
  await fireEventAsync.press(await screen.findByLabelText('删除'));
  nextTap();
  await fireEventAsync.press(await screen.findByLabelText('删除'));
  expect(await submit()).toEqual({ files: [file('3.png')] });
});

test('what is only read has nothing to add or delete', async () => {
  await openForm(field({ preview: true }), { data: { files: [file('1.png'), file('合同.pdf')] } });
  expect(await screen.findByText('合同.pdf')).toBeTruthy();
  for (const name of ['删除图片', '删除附件']) expect(screen.queryByLabelText(name)).toBeNull();
  expect(screen.queryByText('请上传')).toBeNull();
});
