let running = 0;
let taps = 0;

/**
 * Fields report values as they first show, and when the service sends others;
 * that is no change by the person, and no reason to keep a draft.
 */
export const firstReports = {
  isRunning: () => running > 0,

  /** What a tap leads to is the person's work, also while the form around it still loads. */
  async duringTap(operation: () => unknown) {
    taps += 1;
    try {
      await operation();
    } finally {
      taps -= 1;
    }
  },
  isTapped: () => taps > 0,

  run(report: () => void) {
    running += 1;
    try {
      report();
    } finally {
      running -= 1;
    }
  },
};
