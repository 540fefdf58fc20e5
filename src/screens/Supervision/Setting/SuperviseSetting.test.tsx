/*
 * Follows one switch through a refused edit, an accepted one and the way back, checking both what
 * is sent and what is shown.
 */
import { fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';

/**
 * The screen has no use for `extra`; it is here to show that such fields go back with the edit.
 */
const row = { code: 'todo', title: '待办监管', state: 1, level: 'company', extra: { sort: 3 } };
const press = () => fireEventAsync.press(screen.getByRole('switch'));

test('a switch travels back whole, and shows what the service then says of it', async () => {
  const answers: Record<string, unknown> = {
    'config/get': { companyConfig: [row], projectConfig: null },
    'config/edit': new Error('没有权限'),
  };
  const sent = watchRequests(answers);
  await openModule('SuperviseSetting');
  await screen.findByText('待办监管');
  await press();
  await screen.findByText('没有权限');
  // A refused edit leaves the switch on, and the settings aren't fetched again.
  expect(screen.getByRole('switch', { checked: true })).toBeTruthy();
  expect(sent('config/get')).toHaveLength(1);

  // Changing `answers` changes what later requests get, so the same screen now meets a service
  // that agrees.
  answers['config/edit'] = {};
  answers['config/get'] = { companyConfig: [{ ...row, state: 0 }] };
  await press();
  await waitFor(() => expect(screen.getByRole('switch', { checked: false })).toBeTruthy());
  // Both edits ask for 0, because the refused one left the row at 1.
  expect(sent('config/edit')).toEqual([
    { ...row, state: 0 },
    { ...row, state: 0 },
  ]);
  await press();
  await waitFor(() => expect(sent('config/edit').at(-1)).toEqual({ ...row, state: 1 }));
});
