/** What a colleague or a supplier does in answer, soon enough to be seen by whoever waits for it. */
export function afterAWhile(act: () => unknown, seconds = 10) {
  const timer = setTimeout(act, seconds * 1000);
  timer.unref?.();
}
