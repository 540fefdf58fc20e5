/**
 * Runs in Hermes before the bundle, so it imports nothing: the engine as phones have it, on virtual time.
 */
import type { Rig } from './types';

type Run = (...args: unknown[]) => void;

function supply(owner: object, values: Record<string, unknown>) {
  for (const [name, value] of Object.entries(values)) {
    if (!(name in owner)) Object.defineProperty(owner, name, { value, configurable: true, writable: true });
  }
}

// What the phones' Hermes has and this older one lacks. Add nothing that they lack too.
function at(this: unknown[], index: number) {
  return this[index < 0 ? this.length + index : index];
}
function toSpliced(this: unknown[], ...args: [number, number, ...unknown[]]) {
  const copy = [...this];
  copy.splice(...args);
  return copy;
}
supply(String.prototype, { at });
supply(Array.prototype, {
  at,
  toSpliced,
  toReversed(this: unknown[]) {
    return [...this].reverse();
  },
  with(this: unknown[], index: number, value: unknown) {
    return toSpliced.call(this, index, 1, value);
  },
});
supply(Promise, {
  allSettled: (all: Iterable<unknown>) =>
    Promise.all(
      Array.from(all, (one) =>
        Promise.resolve(one).then(
          (value) => ({ status: 'fulfilled', value }),
          (reason) => ({ status: 'rejected', reason }),
        ),
      ),
    ),
});
supply(globalThis, {
  TextEncoder: class {
    encode = (text: string) => Uint8Array.from(unescape(encodeURIComponent(text)), (byte) => byte.charCodeAt(0));
  },
});

const nextTurn = setTimeout;
const began = Date.now();
const timers = new Map<number, { at: number; every?: number; run: Run }>();
const jobs: Run[] = [];
let now = 0;
let lastId = 0;

function addTimer(run: Run, wait = 0, every?: number) {
  timers.set(++lastId, { run, at: now + (wait || 0), every });
  return lastId;
}

function attempt(run: Run) {
  try {
    run();
  } catch (error) {
    rig.complain(error);
  }
}

/** Answers whether there was one. */
function runNextTimer() {
  const [next] = [...timers].sort(([aId, a], [bId, b]) => a.at - b.at || aId - bId);
  if (!next) return false;
  const [id, timer] = next;
  now = Math.max(now, timer.at);
  if (timer.every) timer.at = now + timer.every;
  else timers.delete(id);
  attempt(timer.run);
  return true;
}

const rig: Rig = {
  host: {},
  roots: {},
  complaints: [],
  isDone: false,
  begin() {},
  complain(what) {
    const text = String((what as Error | undefined)?.stack ?? what);
    // React Native then takes its own defaults.
    if (!text.includes('Could not access feature flag')) rig.complaints.push(text.split('\n').slice(0, 5).join('\n'));
  },
  // Time passes only while there is nothing else to do.
  run() {
    const hadJobs = jobs.length > 0;
    for (let job = jobs.shift(); job; job = jobs.shift()) attempt(job);
    if ((hadJobs || runNextTimer()) && !rig.isDone) nextTurn(rig.run, 0);
  },
};

const dropTimer = (id: number) => timers.delete(id);
Date.now = () => began + now;
Object.assign(globalThis, {
  rig,
  nativePerformanceNow: () => now,
  setImmediate: (run: Run) => void jobs.push(run),
  setTimeout: (run: Run, wait?: number, ...args: unknown[]) => addTimer(() => run(...args), wait),
  setInterval: (run: Run, wait?: number, ...args: unknown[]) => addTimer(() => run(...args), wait, wait || 1),
  requestAnimationFrame: (run: Run) => addTimer(() => run(now), 16),
  clearTimeout: dropTimer,
  clearInterval: dropTimer,
  cancelAnimationFrame: dropTimer,
});
