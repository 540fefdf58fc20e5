import { NativeModules } from 'react-native';
import { getProjectInfo } from './NativeBridge';

test('a host that never says which project is current counts as having none', async () => {
  jest.useFakeTimers();
  jest.spyOn(NativeModules.StorageModule, 'getProjectInfo').mockImplementation(() => {});
  const answer = getProjectInfo();
  jest.advanceTimersByTime(5000);
  await expect(answer).resolves.toEqual({});
});
