import { useState } from 'react';
import { NativeModules } from 'react-native';
import { act, fireEventAsync, openAlone, screen, waitFor } from '~/test/openModule';
import { takeWatermarkPhoto } from '~/test/photo';
import type { UploadedFile } from '~/utils/files';
import { Text } from '../text/Text';
import { CompactImageUploader, type CompactImageUploaderProps } from './CompactImageUploader';
import { ImageUploader, type ImageUploaderProps } from './ImageUploader';

const { QVRCameraModule, UploadModule } = NativeModules as Record<string, Record<string, jest.Mock>>;
const file = (name: string) => ({ name, url: `https://f/${name}` });
const press = async (name: string, index = 0) => fireEventAsync.press((await screen.findAllByLabelText(name))[index]);
const tap = async (text: string) => fireEventAsync.press(await screen.findByText(text));

beforeEach(() => {
  jest
    .spyOn(QVRCameraModule, 'multiSelectPic')
    .mockResolvedValue(['a', 'b'].map((key) => ({ uri: key, lastModified: 1 })));
  jest.spyOn(UploadModule, 'uploadImage').mockImplementation(async ({ path }) => `https://f/${path}.jpeg`);
});

describe('ImageUploader', () => {
  const reported = jest.fn();
  function Field({ value: first, ...rest }: ImageUploaderProps) {
    const [value, setValue] = useState(first);
    const change = (files: UploadedFile[]) => {
      reported(files.map(({ name }) => name));
      setValue(files);
    };
    return <ImageUploader label="照片" value={value} onChange={change} {...rest} />;
  }
  beforeEach(() => reported.mockClear());

  test('keeps other attachments behind the pictures, and records without a name unseen', async () => {
    const unnamed = { url: 'https://f/x' } as UploadedFile;
    await openAlone(<Field value={[file('合同.pdf'), unnamed, file('1.JPG'), file('2.png')]} />);
    expect(await screen.findAllByLabelText('查看图片')).toHaveLength(2);
    expect(screen.getByText('合同.pdf')).toBeTruthy();
    await press('删除图片', 1);
    expect(reported).toHaveBeenLastCalledWith(['1.JPG', '合同.pdf', undefined]);
    await press('添加图片');
    await tap('从相册选择');
    await waitFor(() =>
      expect(reported).toHaveBeenLastCalledWith(['1.JPG', '图片2.png', '图片3.png', '合同.pdf', undefined]),
    );
  });

  test.each([
    [20, 18, 2],
    [20, 20, undefined],
  ])('of at most %i pictures with %i there, the album gives %p more', async (imageMaxNum, count, more) => {
    await openAlone(
      <Field imageMaxNum={imageMaxNum} value={Array.from({ length: count }, (_, i) => file(`${i}.png`))} />,
    );
    await screen.findByText('照片');
    if (!more) return expect(screen.queryByLabelText('添加图片')).toBeNull();
    await press('添加图片');
    await tap('从相册选择');
    expect(QVRCameraModule.multiSelectPic).toHaveBeenCalledWith(more);
  });

  test('adds what was uploaded to the list as it is by then', async () => {
    let arrive = (_url: string) => {};
    UploadModule.uploadImage.mockImplementation(() => new Promise((resolve) => (arrive = resolve)));
    QVRCameraModule.multiSelectPic.mockResolvedValue([{ uri: 'a' }]);
    await openAlone(<Field value={[file('1.png'), file('2.png')]} />);
    await press('添加图片');
    await tap('从相册选择');
    await press('删除图片', 0);
    await act(async () => arrive('https://f/a.png'));
    await waitFor(() => expect(reported).toHaveBeenLastCalledWith(['2.png', '图片2.png']));
  });

  test('shows none of the pictures that a reset form no longer has', async () => {
    function Form() {
      const [value, setValue] = useState<UploadedFile[] | undefined>([file('1.png')]);
      return <ImageUploader label="照片" value={value} info={<Text onPress={() => setValue(undefined)}>重置</Text>} />;
    }
    await openAlone(<Form />);
    expect(await screen.findAllByLabelText('查看图片')).toHaveLength(1);
    await tap('重置');
    expect(screen.queryByLabelText('查看图片')).toBeNull();
  });

  test('leaves the list alone when the upload is given up', async () => {
    UploadModule.uploadImage.mockRejectedValue(Object.assign(new Error('offline'), { code: 'E_NETWORK' }));
    await openAlone(<Field value={[]} />);
    await press('添加图片');
    await tap('从相册选择');
    await tap('放弃');
    expect(await screen.findByText('上传失败, 请重新选择图片')).toBeTruthy();
    expect(reported).not.toHaveBeenCalled();
  });
});

describe('CompactImageUploader', () => {
  const show = async (props: CompactImageUploaderProps) => {
    const onChange = jest.fn();
    await openAlone(<CompactImageUploader onChange={onChange} {...props} />);
    return onChange;
  };
  const three = ['1', '2', '3'].map((name) => `https://f/${name}.png`);

  test('shows the first picture small, with their number, and no add tile when full', async () => {
    await show({ value: three, max: 3 });
    expect(await screen.findByText('3张')).toBeTruthy();
    expect(screen.queryByLabelText('添加图片')).toBeNull();
    const pictures = screen.UNSAFE_getAllByType('Image' as never).map(({ props }) => props.source.uri);
    expect(pictures).toContain('https://f/1.png?imageMogr2/thumbnail/!80x');
  });

  test('names new pictures after their position and address', async () => {
    const onChange = await show({ value: three });
    await press('添加图片');
    await tap('从相册选择');
    await waitFor(() => expect(onChange).toHaveBeenCalled());
    expect(onChange.mock.calls[0]).toEqual([
      [
        ...three,
        { name: '图片4.jpeg', url: 'https://f/a.jpeg', lastModified: 1 },
        { name: '图片5.jpeg', url: 'https://f/b.jpeg', lastModified: 1 },
      ],
      [],
    ]);
  });

  test('keeps the photo without its watermark beside the one with it', async () => {
    const onChange = await show({ value: three, oriValue: three, onlyWater: true, needOriginal: true });
    await press('添加图片');
    await takeWatermarkPhoto();
    await waitFor(() => expect(onChange).toHaveBeenCalled());
    const [pictures, originals] = onChange.mock.calls[0];
    expect(pictures[3].name).toBe('图片4.jpeg');
    expect(originals[3].name).toBe('元图片4.jpeg');
    expect(originals[3].url).not.toBe(pictures[3].url);
    expect(UploadModule.uploadImage).toHaveBeenLastCalledWith({
      path: expect.stringContaining(encodeURIComponent('原始照片')),
      ext: expect.objectContaining({ title: '工程记录' }),
    });
  });

  test('a single voucher can be replaced though one is there, and only be looked at in a preview', async () => {
    await show({ value: three.slice(0, 1), single: true, max: 1 });
    await tap('上传凭证');
    expect(await screen.findByText('选择照片')).toBeTruthy();
    await tap('取消');
    await show({ value: three, single: true, preview: true });
    await tap('查看凭证');
    expect(await screen.findByText('1/3')).toBeTruthy();
    await show({ value: [], single: true, preview: true });
    expect(await screen.findByText('/')).toBeTruthy();
    expect(screen.queryByLabelText('添加图片')).toBeNull();
  });
});
