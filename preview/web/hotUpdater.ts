/** A page is always new. */
export const HotUpdater = {
  init: () => {},
  reload: async () => location.reload(),
  checkForUpdate: async () => null,
};
