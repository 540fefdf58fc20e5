import { createRef, useState } from 'react';
import { act, fireEventAsync, openAlone, screen, waitFor } from '~/test/openModule';
import { Text } from '../text/Text';
import type { BottomSelectRef } from './BottomSelectModal';
import { SelectListSheet } from './SelectListSheet';

const teams = [
  { id: 0, name: '钢筋一班' },
  { id: 7, name: '木工二班' },
];

/** The place of the one row that has the mark. */
function chosen() {
  const marks = screen.getAllByRole('radio').map((row) => row.props.accessibilityState.checked);
  expect(marks.filter(Boolean)).toHaveLength(1);
  return marks.indexOf(true);
}
const isClosed = () => waitFor(() => expect(screen.queryByText('选择班组')).toBeNull());

test('a tapped record is reported and carries the mark from then on', async () => {
  const onSelect = jest.fn();
  await openAlone(
    <SelectListSheet title="选择班组" data={teams} hasAll onSelect={onSelect}>
      <Text>班组</Text>
    </SelectListSheet>,
  );
  await fireEventAsync.press(await screen.findByText('班组'));
  expect(chosen()).toBe(0);
  await fireEventAsync.press(screen.getByText('木工二班'));
  await isClosed();
  await fireEventAsync.press(screen.getByText('班组'));
  expect(chosen()).toBe(2);
  await fireEventAsync.press(screen.getByText('钢筋一班'));
  await isClosed();
  await fireEventAsync.press(screen.getByText('班组'));
  expect(chosen()).toBe(1);
  await fireEventAsync.press(screen.getByText('所有的'));
  expect(onSelect.mock.calls).toEqual([[teams[1]], [teams[0]], [{ $all: true }]]);
});

test('a value given anew moves the mark; the sheet opens and closes from code', async () => {
  const sheet = createRef<BottomSelectRef>();
  function Picker() {
    const [value, setValue] = useState(7);
    return (
      <>
        <SelectListSheet title="选择班组" data={teams} defaultValue={value} warpRef={sheet} />
        <Text onPress={() => setValue(0)}>换班组</Text>
      </>
    );
  }
  await openAlone(<Picker />);
  await screen.findByText('换班组');
  await act(async () => sheet.current?.show());
  expect(chosen()).toBe(1);
  await act(async () => sheet.current?.handleBgPress());
  await isClosed();
  await fireEventAsync.press(screen.getByText('换班组'));
  await act(async () => sheet.current?.show());
  expect(chosen()).toBe(0);
});
