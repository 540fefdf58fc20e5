/** Crash reports go to the console. */
export default {
  start: () => {},
  notify: (error: unknown) => console.error(error),
};
