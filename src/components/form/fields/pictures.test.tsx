import { useState } from 'react';
import { NativeModules } from 'react-native';
import { openForm } from '~/test/openForm';
import { fireEventAsync, openAlone, screen, waitFor } from '~/test/openModule';
import { nextTap, tap } from '~/test/tap';
import type { UploadedFile } from '~/utils/files';
import { ColumnsSheet } from '../ColumnsSheet';
import ImagePickerField, { type ImagePickerFieldProps } from './ImagePickerField';

const { QVRCameraModule, UploadModule } = NativeModules as Record<string, Record<string, jest.Mock>>;
const file = (name: string) => ({ name, url: `https://f/${name}` });
const press = async (label: string, index = 0) => fireEventAsync.press((await screen.findAllByLabelText(label))[index]);

beforeEach(() => {
  jest.spyOn(QVRCameraModule, 'multiSelectPic').mockResolvedValue([{ uri: 'a' }, { uri: 'b' }]);
  jest.spyOn(QVRCameraModule, 'takeWaterMarkPic').mockResolvedValue({ uri: 'w' });
  jest.spyOn(UploadModule, 'uploadImage').mockImplementation(async ({ path }) => `https://f/${path}.jpg`);
  jest
    .spyOn(UploadModule, 'uploadApprovalImages')
    .mockImplementation(async (paths) => paths.map((path: string) => `https://f/${path}`));
});

describe('in a table', () => {
  const callback = jest.fn();
  let now: UploadedFile[] | null | undefined;
  function Cell({ value, ...rest }: ImagePickerFieldProps) {
    const [files, setFiles] = useState(value);
    now = files as UploadedFile[];
    return <ImagePickerField value={files} onChange={setFiles} callback={callback} {...rest} />;
  }
  const unnamed = { url: 'https://f/x' } as UploadedFile;

  test.each([
    ['从相册选择', ['a', 'b']],
    ['水印相机', ['w']],
  ])('%s adds pictures before the other attachments', async (source, added) => {
    await openAlone(<Cell value={[file('1.JPG'), file('合同.pdf'), unnamed, file('2.png')]} imageMaxNum={9} />);
    expect(await screen.findByText('2张')).toBeTruthy();
    await press('添加图片');
    await tap(source);
    const pictures = added.map((name, i) => ({ name: `图片${i + 3}.png`, url: `https://f/${name}` }));
    await waitFor(() => expect(now).toEqual([file('1.JPG'), file('2.png'), ...pictures, file('合同.pdf'), unnamed]));
    if (source === '从相册选择') expect(QVRCameraModule.multiSelectPic).toHaveBeenCalledWith(7);
    expect(callback).toHaveBeenCalled();
  });

  test('a failed upload can be sent again without choosing anew', async () => {
    UploadModule.uploadApprovalImages.mockRejectedValueOnce(new Error('断网'));
    await openAlone(<Cell value={null} />);
    await press('添加图片');
    await tap('水印相机');
    await tap('重新上传');
    expect(await screen.findByText('1张')).toBeTruthy();
  });

  test('an album that is left unused changes nothing', async () => {
    callback.mockClear();
    QVRCameraModule.multiSelectPic.mockRejectedValue(new Error('cancel'));
    await openAlone(<Cell value={[file('1.png'), null as never]} />);
    await press('添加图片');
    await tap('从相册选择');
    await waitFor(() => expect(callback).toHaveBeenCalledTimes(1));
    expect(UploadModule.uploadApprovalImages).not.toHaveBeenCalled();
    expect(screen.getByText('1张')).toBeTruthy();
  });

  test('the picture deleted in the viewer leaves the list', async () => {
    await openAlone(<Cell value={[file('1.png'), file('合同.pdf'), file('2.png')]} />);
    await press('查看图片');
    await press('删除');
    expect(now).toEqual([file('2.png'), file('合同.pdf')]);
  });

  test('there is nothing to add where it is only read, or full', async () => {
    await openAlone(
      <>
        <Cell preview />
        <Cell value={[file('1.png')]} imageMaxNum={1} />
      </>,
    );
    expect(await screen.findByText('/')).toBeTruthy();
    expect(screen.queryByLabelText('添加图片')).toBeNull();
  });
});

test.each(['fileUpload', 'pictureUpload'])('what is deleted over a sheet stays away: %s', async (type) => {
  const onSave = jest.fn();
  const files = ['1.png', '2.png', '3.png'].map(file);
  await openAlone(
    <ColumnsSheet
      visible
      title="验收"
      columns={[{ dataKey: 'files', type }]}
      info={{ files }}
      onSave={onSave}
      onClose={jest.fn()}
    />,
  );
  await press('查看图片');
  for (let i = 0; i < 2; i++) {
    nextTap();
    await press('删除');
  }
  await press('返回');
  expect(await screen.findAllByLabelText('查看图片')).toHaveLength(1);
  await tap('保存');
  await waitFor(() => expect(onSave).toHaveBeenCalledWith({ files: [file('3.png')] }));
});

test('a form keeps its pictures, and explains how to take the first one', async () => {
  const onChange = jest.fn();
  const comConfig = { placeholder: '请上传照片', max: 3, photoHelpTitle: '进场照', photoHelpView: <></>, onChange };
  const { submit } = await openForm([
    { dataKey: 'photos', type: 'pictureUpload', label: '照片', required: true, comConfig },
  ]);
  await screen.findByText('照片');
  expect(await submit()).toMatchObject({ message: '请上传照片' });

  await press('添加图片');
  expect(await screen.findByText('进场照')).toBeTruthy();
  await tap('开始拍摄');
  await tap('从相册选择');
  expect(QVRCameraModule.multiSelectPic).toHaveBeenCalledWith(3);
  expect(await screen.findAllByLabelText('查看图片')).toHaveLength(2);
  await press('删除图片');
  expect(await submit()).toEqual({ photos: [{ name: '图片2.jpg', url: 'https://f/b.jpg' }] });
  expect(onChange).toHaveBeenCalledTimes(2);
});
