import { fireEventAsync, screen } from './openModule';
import { tap } from './tap';

/** Types into the last input of that label. */
export async function write(label: string | RegExp, text: string) {
  const inputs = await screen.findAllByLabelText(label);
  await fireEventAsync.changeText(inputs[inputs.length - 1], text);
}

/** Opens the wheel of a row and confirms one of its options. */
export async function choose(row: string | RegExp, option: string | RegExp) {
  await tap(row);
  await tap(option);
  await tap('确定');
}
