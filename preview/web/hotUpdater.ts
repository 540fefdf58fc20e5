/** A page is always new. */
export const HotUpdater = {
  init: () => {},
  setReloadBehavior: () => {},
  reload: async () => location.reload(),
  checkForUpdate: async () => null,
};
