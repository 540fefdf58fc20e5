/**
 * Virtual time. It passes only when a check lets it and nothing else is left to do, so a busy machine
 * makes a check slower but never different. Has to run before any library looks at the timers.
 */
type Run = (...args: unknown[]) => void;

interface Timer {
  run: () => void;
  at: number;
  every?: number;
}

/** Animations need not be smooth to end. */
const FRAME = 100;
const MOST_TURNS = 5000;

const realFrame = requestAnimationFrame.bind(window);
const began = Date.now();
const timers = new Map<number, Timer>();
const frames = new Map<number, Run>();
const awaited = new Set<Promise<unknown>>();
let now = 0;
let lastId = 0;
let reactTasks = 0;
let isLayoutStale = false;

function addTimer(run: () => void, wait = 0, every?: number) {
  timers.set(++lastId, { run, at: now + (Number(wait) || 0), every });
  return lastId;
}

const channel = new MessageChannel();
const tasks: (() => void)[] = [];
channel.port1.onmessage = () => tasks.shift()?.();

function inNextTurn(run: () => void) {
  tasks.push(run);
  channel.port2.postMessage(0);
}

const dropTimer = (id: number) => timers.delete(id);

Object.assign(window, {
  setTimeout: (run: Run, wait?: number, ...args: unknown[]) => addTimer(() => run(...args), wait),
  setInterval: (run: Run, wait = 0, ...args: unknown[]) => addTimer(() => run(...args), wait, Math.max(wait, 16)),
  requestIdleCallback: (run: Run) => addTimer(() => run({ timeRemaining: () => 50, didTimeout: false }), 1),
  clearTimeout: dropTimer,
  clearInterval: dropTimer,
  cancelIdleCallback: dropTimer,
  requestAnimationFrame(run: Run) {
    frames.set(++lastId, run);
    return lastId;
  },
  cancelAnimationFrame: (id: number) => frames.delete(id),
  // React schedules its work with this where it exists.
  setImmediate(run: Run) {
    reactTasks++;
    inNextTurn(() => {
      reactTasks--;
      run();
    });
  },
  Date: new Proxy(Object.assign(Date, { now: () => began + now }), {
    construct: (real, args, target) => Reflect.construct(real, args.length ? args : [real.now()], target),
  }),
  Image: new Proxy(Image, {
    construct(real) {
      const image = new real();
      queueMicrotask(() => image.src && waitFor(decode.call(image)));
      return image;
    },
  }),
});

const { decode } = HTMLImageElement.prototype;
HTMLImageElement.prototype.decode = function () {
  return waitFor(decode.call(this));
};

const { readAsDataURL } = FileReader.prototype;
FileReader.prototype.readAsDataURL = function (file) {
  waitFor(new Promise((resolve) => this.addEventListener('loadend', resolve)));
  readAsDataURL.call(this, file);
};

new MutationObserver(() => {
  isLayoutStale = true;
}).observe(document, { subtree: true, childList: true, characterData: true });

/** Holds time still until work that takes real time has ended. */
export function waitFor<Result>(work: Promise<Result>) {
  const ended: Promise<unknown> = work.catch(() => {}).then(() => awaited.delete(ended));
  awaited.add(ended);
  return work;
}

function attempt(run: Run, ...args: unknown[]) {
  try {
    run(...args);
  } catch (error) {
    reportError(error);
  }
}

function runDueTimers() {
  const due = [...timers].filter(([, { at }]) => at <= now).sort(([, a], [, b]) => a.at - b.at);
  for (const [id, timer] of due) {
    if (!timers.has(id)) continue;
    if (timer.every) timer.at = now + timer.every;
    else timers.delete(id);
    attempt(timer.run);
  }
  return due.length > 0;
}

/** Does all that can be done without time passing. */
async function finishWork() {
  for (let turn = 0; turn < MOST_TURNS; turn++) {
    await new Promise<void>(inNextTurn);
    if (reactTasks || runDueTimers()) continue;
    if (awaited.size) await Promise.all(awaited);
    else if (isLayoutStale) {
      // The browser reports sizes with a real frame only.
      isLayoutStale = false;
      await new Promise(realFrame);
    } else return;
  }
  throw new Error('页面停不下来');
}

/** Lets that many milliseconds pass, with everything that happens in them. */
export async function pass(span: number) {
  const end = now + span;
  await finishWork();
  while (now < end) {
    const next = Math.min(end, frames.size ? now + FRAME : end, ...[...timers.values()].map(({ at }) => at));
    now = Math.max(next, now + 1);
    const due = [...frames.values()];
    frames.clear();
    for (const run of due) attempt(run, now);
    await finishWork();
  }
  isLayoutStale = true;
  await finishWork();
}

/** Drops whatever still waits for its time. Every check begins at the same moment, with the same luck. */
export async function rewind() {
  // Libraries that wait for a frame would never ask for another.
  for (const run of [...frames.values()]) attempt(run, now);
  do await new Promise<void>(inNextTurn);
  while (reactTasks);
  timers.clear();
  frames.clear();
  now = 0;
  let seed = 1;
  Math.random = () => {
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  };
}
