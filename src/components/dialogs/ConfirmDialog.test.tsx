import { useState } from 'react';
import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { Text } from '../text/Text';
import { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog';

const tap = (text: string) => fireEventAsync.press(screen.getByText(text));

function Question(props: ConfirmDialogProps) {
  const [visible, setVisible] = useState(false);
  const answer = (ticked: boolean) => {
    setVisible(false);
    props.onRightClick?.(ticked);
  };
  return (
    <>
      <Text onPress={() => setVisible(true)}>提交</Text>
      <ConfirmDialog {...props} visible={visible} onRightClick={answer} />
    </>
  );
}

test('the tick stays for the next time', async () => {
  const onRightClick = jest.fn();
  await openAlone(<Question checkContent="不再询问" onRightClick={onRightClick} />);
  await tap('提交');
  await fireEventAsync.press(screen.getByRole('checkbox'));
  await tap('确认');
  await tap('提交');
  await tap('确认');
  expect(onRightClick.mock.calls).toEqual([[true], [true]]);
});

test.each([
  [true, 2],
  [false, 1],
])('the back action always asks to close, a tap beside it only when allowed: %s', async (allowed, times) => {
  const onClose = jest.fn();
  await openAlone(<ConfirmDialog visible checkBackgroundAway={allowed} onClose={onClose} />);
  await fireEventAsync.press(screen.getByLabelText('关闭'));
  await fireEventAsync(screen.getByText('温馨提示'), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(times);
});
