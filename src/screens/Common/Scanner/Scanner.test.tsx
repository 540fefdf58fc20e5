import { AppState, Linking } from 'react-native';
import { Button } from '~/components/controls/Button';
import { currentNavigator, navigate } from '~/navigation/navigate';
import { cameraRight } from '~/preview/web/cameraKit';
import { act, fireEventAsync, openAlone, screen } from '~/test/openModule';
import { uriPrefix } from '~/utils/links';
import { readPageCode } from './readPageCode';
import type { ScanResult } from './routes';

const host = 'https://h5.vorrim.example';

test.each([
  [`${host}/invitation.html?token=a1&type=1`, { key: 'invitation.html', params: { token: 'a1', type: '1' } }],
  [`${host}/news/today.html`, { key: 'news/today.html', params: {} }],
  [
    `${host}/a.html?name=%E5%BC%A0&sum=1=2&flag&name=b`,
    { key: 'a.html', params: { name: 'b', sum: '1', flag: undefined } },
  ],
  ['https://h5.vorrim.example.org/invitation.html?token=a1', undefined],
  ['滨江花园三期', undefined],
])('the code %s', (code, result) => {
  expect(readPageCode(code, host)).toEqual(result);
});

test('before the web host is known no code is the service’s', () => {
  expect(readPageCode('https://elsewhere.example/invitation.html?token=a1', '')).toBeUndefined();
  expect(readPageCode('undefined/invitation.html?token=a1', undefined)).toBeUndefined();
});

const scan = async (code: string) => {
  const camera = await screen.findByPlaceholderText('输入二维码内容后按回车');
  await fireEventAsync.changeText(camera, code);
  await fireEventAsync(camera, 'submitEditing');
};

async function openScanner() {
  const results: ScanResult[] = [];
  await openAlone(
    <Button onPress={() => navigate('QrcodeScanner', { onRead: (result) => results.push(result) })}>扫码</Button>,
  );
  await fireEventAsync.press(await screen.findByText('扫码'));
  return results;
}

test('a foreign code is shown as text and scanning goes on; a page of the service goes to the caller', async () => {
  const results = await openScanner();
  await scan('https://weather.example/');
  expect(await screen.findByText('请扫描Vorrim二维码')).toBeTruthy();
  expect(screen.getByText('无法打开：https://weather.example/')).toBeTruthy();

  await scan(`${host}/invitationCode.html?token=a1`);
  expect(results).toEqual([{ key: 'invitationCode.html', params: { token: 'a1' } }]);
  expect(await screen.findByText('扫码')).toBeTruthy();
});

test('a link of the module opens its page in place of the scanner', async () => {
  const results = await openScanner();
  await scan(`${uriPrefix}update/index`);
  expect(await screen.findByText('立即更新体验')).toBeTruthy();
  expect(results).toEqual([]);
  await act(async () => currentNavigator()?.goBack());
  expect(await screen.findByText('扫码')).toBeTruthy();
});

test('an iPhone that refuses its camera leads to the settings, and scans once it is allowed', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const settings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  jest.replaceProperty(cameraRight, 'isGiven', false);
  await openScanner();
  await fireEventAsync.press(await screen.findByText('去设置'));
  expect(settings).toHaveBeenCalledTimes(1);

  jest.replaceProperty(cameraRight, 'isGiven', true);
  await act(async () => {
    for (const [, comeBack] of listen.mock.calls) comeBack('active');
  });
  expect(screen.queryByText('去设置')).toBeNull();
});
