/**
 * The module's timers really run in tests: a screen finishes opening, a toast goes. What they draw is
 * finished within `act`, as for a tap, and those still waiting at the end of a file are dropped.
 */
import React, { act } from 'react';

type Run = (...args: unknown[]) => void;
type Start = (run: Run, wait?: number, ...args: unknown[]) => NodeJS.Timeout;

const started: NodeJS.Timeout[] = [];
const stop = clearTimeout;
let hasEnded = false;

const internals = Reflect.get(React, '__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE');

/** Not while a test waits for something to show, nor while an `act` is open: a second one would end it early. */
const needsAct = () => Reflect.get(globalThis, 'IS_REACT_ACT_ENVIRONMENT') && internals.actQueue === null;

const inAct = (run: Run) => (needsAct() ? act(() => void run()) : run());

const watched =
  (start: Start): Start =>
  (run, wait, ...args) => {
    const timer = start(() => inAct(() => run(...args)), wait);
    if (hasEnded) stop(timer);
    else started.push(timer);
    return timer;
  };

const queue = queueMicrotask;
Object.assign(globalThis, {
  setTimeout: watched(setTimeout),
  setInterval: watched(setInterval),
  // How animations call back.
  queueMicrotask: (run: Run) => queue(() => inAct(run)),
});

afterAll(() => {
  hasEnded = true;
  for (const timer of started) stop(timer);
});
