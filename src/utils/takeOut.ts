/** When something was taken out last, and for how long another tap belongs to that one. Tests set both. */
export const sameTap = { last: 0, within: 350 };

/** Whether something was taken out just now. The phone may set its clock back. */
export const hasJustTakenOut = () => Math.abs(Date.now() - sameTap.last) < sameTap.within;

/** A thumb that taps twice on a cross means one thing, though the next one has moved into its place meanwhile. */
export function takeOut(remove: () => void) {
  if (hasJustTakenOut()) return;
  sameTap.last = Date.now();
  remove();
}
