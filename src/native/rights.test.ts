import { NativeModules, PermissionsAndroid, Platform } from 'react-native';
import { feedback } from '~/utils/feedback';
import { mayUse } from './rights';

const { PermissionModule } = NativeModules;
const answer = (isPermission: unknown) => async () => ({ isPermission });

test.each([
  [28, 'false', false],
  [28, 'true', true],
  // Nobody gives it there any more.
  [29, 'false', true],
  [34, 'false', true],
])('Android %i, where the host answers %s about writing pictures: %s', async (version, given, may) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(PermissionModule, 'isWritePermission').mockImplementation(answer(given));
  expect(await mayUse('isCameraPermission', 'isWritePermission')).toBe(may);
});

test('who refuses is told where to allow it, and asked for nothing more', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(PermissionModule, 'isCameraPermission').mockImplementation(answer('false'));
  const next = jest.spyOn(PermissionModule, 'isLocationPermission');
  expect(await mayUse('isCameraPermission', 'isLocationPermission')).toBe(false);
  expect(next).not.toHaveBeenCalled();
  expect(feedback.toasts.at(-1)?.text).toBe('请先在系统设置中允许使用相机');
});

test('the phone is asked where the host can not be', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.replaceProperty(NativeModules, 'PermissionModule', undefined);
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
  expect(await mayUse('isCameraPermission')).toBe(true);
  expect(ask).toHaveBeenCalledWith('android.permission.CAMERA');
});
