/** A thumb that taps twice on a cross means one thing, though the next one has moved into its place meanwhile. */
const SAME_TAP = 350;

let last = 0;
export function takeOut(remove: () => void) {
  const now = Date.now();
  // The phone may set its clock back.
  if (Math.abs(now - last) < SAME_TAP) return;
  last = now;
  remove();
}
