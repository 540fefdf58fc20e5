const QUIET_TIME = 100;

let running = 0;
let ended = 0;
const waiting = new Set<() => void>();

/** What the module is waiting for: requests, and code that loads. */
export const traffic = {
  /** Changes whenever something ends. That may have been a write, which a load begun before it knows nothing of. */
  mark: () => ended,

  isRunning: () => running > 0,

  async count<T>(operation: Promise<T>): Promise<T> {
    running += 1;
    try {
      return await operation;
    } finally {
      running -= 1;
      ended += 1;
      for (const check of waiting) check();
    }
  },

  /** Calls back once nothing has been on its way for a moment; the answer calls that off. */
  whenQuiet(onQuiet: () => void) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = () => {
      clearTimeout(timer);
      waiting.delete(check);
    };
    const check = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        if (running) return;
        stop();
        onQuiet();
      }, QUIET_TIME);
    };
    waiting.add(check);
    check();
    return stop;
  },
};
