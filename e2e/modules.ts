interface MetroModule {
  isInitialized: boolean;
  hasError?: boolean;
  factory: unknown;
  /** The ids of the modules that it imports. */
  dependencyMap?: Record<number, number>;
  /** Its file, from the project's root. */
  verboseName: string;
}

/** What Metro puts into a page whose code was built for development. */
export interface MetroGlobals {
  __r: ((id: number) => object) & { getModules(): Map<number, MetroModule> };
  __d(factory: unknown, id: number, dependencyMap: unknown, verboseName: string): void;
}
