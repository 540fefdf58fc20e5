export const STRIP_HEIGHT = 50;

/** The card that a page scrolled so far shows: the last one whose top has passed the strip of anchors. */
export function cardAt(offset: number, tops: readonly (number | undefined)[]) {
  const line = offset + STRIP_HEIGHT + 10;
  const next = tops.findIndex((top, i) => i > 0 && (top === undefined || top > line));
  return next < 0 ? tops.length - 1 : next - 1;
}
