import { render, screen } from '@testing-library/react-native';
import { Text } from '../text/Text';
import { DataList } from './DataList';

test('sections have their titles above them and in the index, and know their last row', () => {
  const sections = [
    { title: 'c', data: [{ id: 'a', name: '陈国强' }, null, { id: 'b', name: '程敏' }] },
    { title: 'z', data: [] },
  ];
  render(
    <DataList
      isGroup
      data={sections}
      renderRow={({ item, index, last, section }) => (
        <Text>{`${section.title}${index} ${item?.name}${last ? '（末）' : ''}`}</Text>
      )}
    />,
  );
  expect(screen.getAllByText('C')).toHaveLength(2);
  expect(screen.getAllByText('Z')).toHaveLength(2);
  expect(screen.getAllByText(/^c\d/).map((text) => text.props.children)).toEqual(['c0 陈国强', 'c2 程敏（末）']);
});

test('rows without a usable key are told apart by their place', () => {
  const error = jest.spyOn(console, 'error');
  const rows = [{ id: 0, name: '甲' }, { name: '乙' }, { id: '', name: '丙' }];
  render(<DataList data={rows} renderRow={({ item }) => <Text>{item.name}</Text>} />);
  expect(screen.getByText('丙')).toBeTruthy();
  expect(error).not.toHaveBeenCalled();
  error.mockRestore();
});
