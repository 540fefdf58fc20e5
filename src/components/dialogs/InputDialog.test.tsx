import { createRef } from 'react';
import { act, fireEvent, fireEventAsync, openAlone, screen } from '~/test/openModule';
import { Cancelled } from '~/utils/feedback';
import { InputDialog, type InputDialogProps, type InputDialogRef } from './InputDialog';

const placeholder = '请输入驳回内容';
const tap = (text: string) => fireEventAsync.press(screen.getByText(text));
const type = (text: string) => fireEventAsync.changeText(screen.getByPlaceholderText(placeholder), text);

async function open(props: InputDialogProps = {}) {
  const ref = createRef<InputDialogRef>();
  await openAlone(<InputDialog ref={ref} defaultValue="数量不符" {...props} />);
  const show = async () => {
    let answer: Promise<string> | undefined;
    await act(async () => {
      answer = ref.current?.show();
    });
    // In a box, so that awaiting `show` doesn't await the answer.
    return { answer };
  };
  return { show };
}

test('a typed and cancelled text is gone the next time', async () => {
  const { show } = await open();
  const first = await show();
  await type('改主意了');
  await tap('取消');
  await expect(first.answer).rejects.toBeInstanceOf(Cancelled);

  const second = await show();
  await tap('确定');
  await expect(second.answer).resolves.toBe('数量不符');
  expect(screen.queryByPlaceholderText(placeholder)).toBeNull();
});

test('onCancel can keep it open, and a tap beside it says nothing', async () => {
  const onCancel = jest.fn(() => false);
  const onConfirm = jest.fn();
  const { show } = await open({ onCancel, onConfirm });
  const { answer } = await show();
  const settled = jest.fn();
  answer?.then(settled, settled);
  await fireEventAsync.press(screen.getByLabelText('关闭'));
  expect(screen.queryByPlaceholderText(placeholder)).toBeNull();
  expect(settled).not.toHaveBeenCalled();
  expect(onCancel).not.toHaveBeenCalled();

  await show();
  await tap('取消');
  await type('规格不符');
  await tap('确定');
  expect(onConfirm).toHaveBeenCalledWith('规格不符');
});

test('a double tap on 确定 answers once, and the next time it answers again', async () => {
  const onConfirm = jest.fn();
  const { show } = await open({ onConfirm });
  for (const times of [1, 2]) {
    await show();
    const button = screen.getByText('确定');
    await act(async () => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    expect(onConfirm).toHaveBeenCalledTimes(times);
  }
});
