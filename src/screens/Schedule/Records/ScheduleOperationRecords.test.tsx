/*
 * Follows one filter of the records from a preselected type through a choice and a reset, checking
 * the button's count against the request sent.
 */
import { openAbove } from '~/test/flows';
import { screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

test('a filter tells how many the person has chosen in it, also when it is opened again', async () => {
  const sent = watchRequests();
  await openAbove('ScheduleOperationRecords', { projectId: 'p1', showRevise: true });
  await waitFor(() => expect(sent('logs/page').at(-1)).toMatchObject({ typeList: [6] }));
  await tap('操作类型');
  // What the link has chosen is no choice of theirs.
  await screen.findByText('确认');
  // The preselected 6 is still in the list, so one tap makes two.
  await tap('打卡');
  await tap('确认 (已选2)');
  await waitFor(() => expect(sent('logs/page').at(-1)).toMatchObject({ typeList: [6, 5] }));
  await tap('操作类型');
  await screen.findByText('确认 (已选2)');
  await tap('重置');
  await tap('确认');
  // The reset reaches the request only with the confirmation.
  await waitFor(() => expect(sent('logs/page').at(-1)).toMatchObject({ typeList: [] }));
});
