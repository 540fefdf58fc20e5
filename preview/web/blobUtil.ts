/** Downloads into the page's memory; the path of the file is an address that the page can read. */
export default {
  /** A page keeps no files. */
  fs: {
    dirs: { CacheDir: 'cache', DocumentDir: 'documents' },
    ls: async (_folder: string): Promise<string[]> => [],
    unlink: async (_path: string) => {},
  },
  config: () => ({
    async fetch(_method: string, url: string) {
      const response = await fetch(url);
      const address = URL.createObjectURL(await response.blob());
      return { info: () => ({ status: response.status }), path: () => address, flush: () => {} };
    },
  }),
};
