/** A thumb that taps twice on a cross means one thing, though the next one has moved into its place meanwhile. */
const SAME_TAP = 350;

let last = 0;

/** Whether something was taken out just now. The phone may set its clock back. */
export const hasJustTakenOut = () => Math.abs(Date.now() - last) < SAME_TAP;

export function takeOut(remove: () => void) {
  if (hasJustTakenOut()) return;
  last = Date.now();
  remove();
}
