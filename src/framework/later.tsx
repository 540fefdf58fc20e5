import { type ComponentType, Suspense, useLayoutEffect, useState } from 'react';
import { traffic } from '~/utils/traffic';

// biome-ignore lint/suspicious/noExplicitAny: the component knows its own properties
type Load<Props extends object = any> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * A component whose module loads when it is first shown. In place of React's own `lazy`, which lets
 * people wait for 300 ms once it has shown a fallback, however quickly the module came.
 */
export function later<Props extends object>(load: Load<Props>, Waiting?: ComponentType): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;
  let loading: Promise<void> | undefined;

  const start = () => {
    loading ??= load().then(
      (module) => {
        Loaded = module.default;
      },
      (error) => {
        loading = undefined;
        throw error;
      },
    );
    traffic.count(loading).catch(() => {});
    return loading;
  };

  function Later(props: Props) {
    const waiting = Waiting && <Waiting />;
    if (!useAtHand(Later) || !Loaded) return waiting;
    // What it shows may wait for the host's first word; see `useFormProject`.
    return waiting ? (
      <Suspense fallback={waiting}>
        <Loaded {...props} />
      </Suspense>
    ) : (
      <Loaded {...props} />
    );
  }
  return Object.assign(Later, { start, isLoaded: () => Loaded !== undefined });
}

export const isOnItsWay = (component: unknown) =>
  (component as { isLoaded?: () => boolean } | undefined)?.isLoaded?.() === false;

/** Whether a component can be drawn at once; one made by `later` is loaded, and the caller then redrawn. */
export function useAtHand(component: unknown) {
  const { start } = (component ?? {}) as { start?: () => Promise<void> };
  const [, redraw] = useState(0);
  const isAtHand = !isOnItsWay(component);

  useLayoutEffect(() => {
    if (!start || isAtHand) return;
    let isShown = true;
    start().then(
      () => isShown && redraw((count) => count + 1),
      // Thrown while drawing, so that it ends like any other crash.
      (error) =>
        isShown &&
        redraw(() => {
          throw error;
        }),
    );
    return () => {
      isShown = false;
    };
  }, [isAtHand, start]);

  return isAtHand;
}
