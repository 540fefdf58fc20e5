let copied = '';

/** The browser's clipboard where it allows writing; what was copied can be read back either way. */
export default {
  setString(text: string) {
    copied = text;
    globalThis.navigator?.clipboard?.writeText(text).catch(() => {});
  },
  getString: async () => copied,
};
