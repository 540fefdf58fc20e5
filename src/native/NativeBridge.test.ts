import { NativeModules } from 'react-native';
import { getCompanyInfo, getProjectInfo } from './NativeBridge';

test('a host that never says which project is current counts as having none', async () => {
  jest.useFakeTimers();
  jest.spyOn(NativeModules.StorageModule, 'getProjectInfo').mockImplementation(() => {});
  const answer = getProjectInfo();
  jest.advanceTimersByTime(5000);
  await expect(answer).resolves.toEqual({});
});

test.each([
  ['by `name`', { name: '甲公司', companyName: '乙公司' }, '甲公司'],
  ['by `companyName` alone', { name: '', companyName: '乙公司' }, '乙公司'],
])('a host names the company %s', async (_, company, name) => {
  jest
    .spyOn(NativeModules.StorageModule, 'getCompanyInfo')
    .mockImplementation((answer) => (answer as (json: string) => void)(JSON.stringify(company)));
  await expect(getCompanyInfo()).resolves.toMatchObject({ name });
});
