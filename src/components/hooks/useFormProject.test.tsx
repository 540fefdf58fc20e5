import { Suspense } from 'react';
import { Text } from '~/components/text/Text';
import type { RouteName } from '~/navigation/RouteParams';
import { act, getRootStore, openModule, screen } from '~/test/openModule';
import { useFormProject } from './useFormProject';
import { useObserved } from './useObserved';

test('a form that is open keeps its project, and stays on the screen, while none is current', async () => {
  const Waiting = jest.fn(() => null);
  function Form() {
    const { projectId } = useFormProject();
    const current = useObserved(() => getRootStore().projectId);
    return <Text>{`${projectId}, ${current}`}</Text>;
  }
  const Alone = () => (
    <Suspense fallback={<Waiting />}>
      <Form />
    </Suspense>
  );
  const routes = { Alone: { screen: Alone } };
  await openModule('Alone' as RouteName, {}, { routes, initParams: { projectId: 'p1' } });
  await screen.findByText('p1, p1');
  await act(async () => getRootStore().setProjectId(undefined));
  expect(screen.getByText('p1, undefined')).toBeTruthy();
  expect(Waiting).not.toHaveBeenCalled();
});
