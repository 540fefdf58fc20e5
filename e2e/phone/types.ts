// biome-ignore lint/suspicious/noExplicitAny: whatever a view was given
export type Props = Record<string, any>;

/** A view as React Native hands it to the phone. */
export interface NativeView {
  tag: number;
  name: string;
  props: Props;
  children: NativeView[];
  fiber: Fiber;
}

interface Fiber {
  return?: Fiber;
  memoizedProps: Props;
  stateNode?: {
    canonical?: { currentProps: Props; viewConfig: { validAttributes: { style?: Props } } };
    getComponentViewTag?: unknown;
  };
}

/** Which of the samples one process opens. */
export interface Share {
  routes: string[];
  part: number;
  parts: number;
}

/** What the stand-ins for the native side share with the walk through the routes. */
export interface Rig {
  /** The host's own native modules. */
  host: Props;
  /** What each showing has drawn, by its root tag. */
  roots: Record<number, NativeView[]>;
  complaints: string[];
  complain(what: unknown): void;
  /** Starts the walk, once the release has started. */
  begin(): void;
  /** Lets virtual time run until `isDone`. */
  run(): void;
  isDone: boolean;
}
