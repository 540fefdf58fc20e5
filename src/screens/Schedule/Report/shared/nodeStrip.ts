import type { NodeState } from '~/services/Schedule/schedule';

const MOST = 4;

/** The nodes shown: the last ones done, then what runs and what waits, so that each kind there is has its place. */
export function stripOf(nodes: readonly NodeState[]) {
  const count = (type: number) => nodes.filter(({ scheduleStatusType }) => scheduleStatusType === type).length;
  const [waiting, running, done] = [1, 2, 3].map(count);
  const shown = Array.from({ length: Math.min(done, MOST) }, (_, at) => Math.max(0, done - MOST) + at);

  const extend = (first: number, most: number, end: number) => {
    if (shown.length >= most) {
      shown.push(first);
      shown.shift();
    } else while (shown.length < most && (shown.at(-1) ?? -1) + 1 < end) shown.push((shown.at(-1) ?? -1) + 1);
  };
  if (running) extend(done, waiting ? MOST - 1 : MOST, done + running);
  if (waiting) extend(done + running, MOST, done + running + waiting);
  return shown.flatMap((at) => nodes[at] ?? []);
}
