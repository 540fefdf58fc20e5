import { PagedListStore } from '~/framework/PagedListStore';
import { act, openAlone, screen } from '~/test/openModule';
import { Text } from '../text/Text';
import { PagedListView } from './PagedListView';

test('a group that goes on over the end of a page has one heading', async () => {
  const pages = [
    ['3月', '2月'],
    ['2月', '1月'],
  ];
  const store = new PagedListStore<{ id: string; month: string }>(async ({ current }) => ({
    pages: 2,
    records: pages[Number(current) - 1].map((month, i) => ({ id: `${current}-${i}`, month })),
  }));
  await openAlone(
    <PagedListView store={store} groupOf={({ month }) => month} renderRow={({ item }) => <Text>{item.id}</Text>} />,
  );
  await screen.findByText('1-1');
  await act(() => store.getPageList());
  await screen.findByText('2-1');
  expect(screen.getAllByText(/月/).map(({ props }) => props.children)).toEqual(['3月', '2月', '1月']);
});
