import { Platform } from 'react-native';
import { Text } from '~/components/text/Text';
import { NativeShare } from '~/native/NativeShare';
import { phone } from '~/preview/host';
import type { ShareConfig } from '~/stores/CommonStore';
import { act, fireEventAsync, getRootStore, openAlone, screen } from '~/test/openModule';

const share = async (config: ShareConfig) => {
  await openAlone(<Text>页面</Text>);
  await screen.findByText('页面');
  await act(async () => getRootStore().commonStore.share(config));
  await screen.findByText('取消');
};

test.each([
  ['微信好友', 1],
  ['朋友圈', 2],
])('%s gets the link card, and the sheet closes', async (target, platformType) => {
  await share({ title: '旧标题', desc: '旧说明' });
  await act(async () => getRootStore().commonStore.share({ title: '采购单', link: '/bill.html?id=1' }));
  await fireEventAsync.press(screen.getByText(target));
  const card = { title: '采购单', suffixUri: '/bill.html?id=1', description: undefined, platformType };
  expect(phone.asked).toEqual([{ method: 'shareWeb', args: [card] }]);
  expect(screen.queryByText('取消')).toBeNull();
});

test.each([
  [{ showTimeline: false }, ['微信好友', '取消']],
  [{ showMessage: false }, ['朋友圈', '取消']],
  [{ showTimeline: false, showMessage: false }, ['取消']],
])('%j leaves %j to choose from', async (config, choices) => {
  await share(config);
  expect(screen.getAllByText(/^(微信好友|朋友圈|取消)$/).map(({ props }) => props.children)).toEqual(choices);
  await fireEventAsync.press(screen.getByLabelText('关闭'));
  expect(screen.queryByText('取消')).toBeNull();
  expect(phone.asked).toEqual([]);
});

test.each([
  ['ios', 'navigateToShareHTML', [{ shareType: 0, htmlUrl: '/a.html', fileName: '日志.pdf', title: '日志' }]],
  ['android', 'navigateToSharePage', ['日志.pdf', '/a.html', '日志']],
] as const)('on %s a page is shared through %s', (os, method, args) => {
  jest.replaceProperty(Platform, 'OS', os);
  NativeShare.share('日志.pdf', '/a.html', '日志', 0);
  expect(phone.asked).toEqual([{ method, args }]);
});

test.each([
  ['ios', 'navigateToShareWatermarkPhoto'],
  ['android', 'shareImage'],
] as const)('on %s a picture is shared through %s', (os, method) => {
  jest.replaceProperty(Platform, 'OS', os);
  NativeShare.shareImage('/DCIM/1.jpg');
  expect(phone.asked).toEqual([{ method, args: [{ filePath: '/DCIM/1.jpg', shareType: 1 }] }]);
});
