let running = 0;

/**
 * Fields report values as they first show, and when the service sends others;
 * that is no change by the person, and no reason to keep a draft.
 */
export const firstReports = {
  isRunning: () => running > 0,

  run(report: () => void) {
    running += 1;
    try {
      report();
    } finally {
      running -= 1;
    }
  },
};
