import { phone } from '../../../preview/host';
import { fireEventAsync, openModule, screen } from '../../../test/openModule';

test('the update page hands the update to the host and stays open', async () => {
  await openModule('UpdatePage');
  await fireEventAsync.press(await screen.findByText('立即更新体验'));
  await fireEventAsync.press(screen.getByText('立即更新体验'));
  expect(phone.asked.map(({ method }) => method)).toEqual(['navigateToUpdate', 'navigateToUpdate']);
});
