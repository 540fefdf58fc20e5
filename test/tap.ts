import { sameTap } from '~/utils/takeOut';
import { act, fireEvent, fireEventAsync, screen } from './openModule';

/** Taps the last text of these words, and doesn't wait for what the tap begins: that may ask the person again. */
export async function tap(text: string | RegExp) {
  const found = await screen.findAllByText(text);
  await act(async () => {
    fireEvent.press(found[found.length - 1]);
  });
}

/** The next tap on a cross is one of its own, not the second of a double tap. */
export function nextTap() {
  sameTap.last = 0;
}

/** As a hurried thumb does: again before the screen could answer. */
export async function tapTwice(text: string | RegExp) {
  const found = await screen.findAllByText(text);
  await act(async () => {
    fireEvent.press(found[found.length - 1]);
    fireEvent.press(found[found.length - 1]);
  });
}

/** The arrow of the topmost header. It takes no second tap within 50 ms, and a test can be that quick. */
export async function pressBack() {
  await act(() => new Promise((done) => setTimeout(done, 50)));
  await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
}
