import { useState } from 'react';
import { NativeModules, Platform } from 'react-native';
import { fireEventAsync, openAlone, screen, waitFor } from '~/test/openModule';
import { nextTap, tap } from '~/test/tap';
import { DeliveryPhotoGroup } from './DeliveryPhotoGroup';
import { WatermarkPhotoStack } from './WatermarkPhotoStack';

async function openGroup(first: string[] = [], firstPlain: string[] = []) {
  let lists: string[][] = [];
  function Holder() {
    const [value, onChange] = useState(first);
    const [approvalValue, originalImageChange] = useState(firstPlain);
    lists = [value, approvalValue];
    return <DeliveryPhotoGroup title="送货单" {...{ value, onChange, approvalValue, originalImageChange }} />;
  }
  await openAlone(<Holder />);
  return () => lists;
}

function hostWith(failing?: string) {
  const shot = { uri: 'marked', path: 'android', originalPath: 'plain' };
  const camera = jest.spyOn(NativeModules.QVRCameraModule, 'takeWaterMarkPic').mockResolvedValue(shot);
  jest.spyOn(NativeModules.UploadModule, 'uploadApprovalImages').mockImplementation(async (paths) => {
    if (String(paths) === failing) throw new Error('断网');
    return paths;
  });
  return camera;
}

const take = () => fireEventAsync.press(screen.getByLabelText('拍摄送货单'));

test.each(['marked', 'plain'])('when the %s picture fails to upload, neither is kept', async (failing) => {
  hostWith(failing);
  const lists = await openGroup(['a'], ['A']);
  await take();
  await tap('放弃');
  await screen.findByText('图片上传失败，请重新上传');
  expect(lists()).toEqual([['a'], ['A']]);
});

test('what failed to upload is sent again without a new photo', async () => {
  const camera = hostWith('plain');
  const lists = await openGroup();
  await take();
  await screen.findByText('重新上传');
  hostWith();
  await tap('重新上传');
  await waitFor(() => expect(lists()).toEqual([['marked'], ['plain']]));
  expect(camera).toHaveBeenCalledTimes(1);
});

test('the two lists stay parallel, also where a stored receipt lacks plain copies', async () => {
  hostWith();
  const lists = await openGroup(['a']);
  await tap(/送货单\(/);
  await tap('继续拍摄');
  await waitFor(() =>
    expect(lists()).toEqual([
      ['a', 'marked'],
      ['a', 'plain'],
    ]),
  );
  await tap(/送货单\(/);
  await tap('删除');
  expect(lists()).toEqual([['marked'], ['plain']]);
  nextTap();
  await tap('删除');
  expect(screen.queryByText('继续拍摄')).toBeNull();
  await tap(/送货单\(/);
  await screen.findByText('请先拍摄照片~');
});

test('a double tap deletes one photo', async () => {
  const lists = await openGroup(['a', 'b', 'c'], ['A', 'B', 'C']);
  await tap(/送货单\(/);
  await tap('删除');
  await tap('删除');
  expect(lists()).toEqual([
    ['b', 'c'],
    ['B', 'C'],
  ]);
});

test('Android opens no camera without the right to store, and uploads the path', async () => {
  const camera = hostWith();
  const lists = await openGroup();
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(NativeModules.PermissionModule, 'isWritePermission').mockResolvedValueOnce({ isPermission: 'false' });
  await take();
  expect(camera).not.toHaveBeenCalled();
  await take();
  await waitFor(() => expect(lists()).toEqual([['android'], ['plain']]));
});

test('the photos of a submitted material can only be looked at', async () => {
  await openAlone(<WatermarkPhotoStack value={['a', 'b']} />);
  await tap('2张');
  await screen.findByText('1/2');
  expect(screen.queryByText('删除')).toBeNull();
  expect(screen.queryByLabelText('拍摄材料照片')).toBeNull();
});
