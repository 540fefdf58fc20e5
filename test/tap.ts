import { act, fireEvent, screen } from './openModule';

/** Taps the last text of these words, and doesn't wait for what the tap begins: that may ask the person again. */
export async function tap(text: string | RegExp) {
  const found = await screen.findAllByText(text);
  await act(async () => {
    fireEvent.press(found[found.length - 1]);
  });
}
