import { act, fireEvent, screen } from './openModule';

/** Taps the last text of these words, and doesn't wait for what the tap begins: that may ask the person again. */
export async function tap(text: string | RegExp) {
  const found = await screen.findAllByText(text);
  await act(async () => {
    fireEvent.press(found[found.length - 1]);
  });
}

/** As a hurried thumb does: again before the screen could answer. */
export async function tapTwice(text: string | RegExp) {
  const found = await screen.findAllByText(text);
  await act(async () => {
    fireEvent.press(found[found.length - 1]);
    fireEvent.press(found[found.length - 1]);
  });
}
