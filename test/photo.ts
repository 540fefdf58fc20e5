import { fireEvent, fireEventAsync, screen } from './openModule';
import { tap } from './tap';

/** Takes a photo with the watermark camera and waits until it is shown. */
export async function shoot() {
  await fireEventAsync.press(await screen.findByLabelText('拍摄照片'));
  fireEvent(await screen.findByLabelText('照片'), 'load', {});
}

/** The same for a form that waits for the photo. */
export async function takeWatermarkPhoto() {
  await shoot();
  await tap('使用照片');
}
