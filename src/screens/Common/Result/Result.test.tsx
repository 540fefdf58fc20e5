import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { act, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';

test('the confirmation leaves the module when the host opened it', async () => {
  await openModule('ContractResult');
  await fireEventAsync.press(await screen.findByText('知道了'));
  expect(phone.asked).toEqual([{ method: 'exit', args: [] }]);
});

test('the confirmation goes back when it lies above another screen', async () => {
  await openModule('SeeMoreWorkerInfoList', { data: [{ id: 1 }], renderContentItem: () => <Text>安全培训</Text> });
  expect(await screen.findByText('查看更多')).toBeTruthy();
  await act(async () => navigate('ContractResult'));
  await fireEventAsync.press(await screen.findByText('知道了'));
  await waitFor(() => expect(screen.queryByText('知道了')).toBeNull());
  expect(screen.getByText('安全培训')).toBeTruthy();
  expect(phone.asked).toEqual([]);
});
