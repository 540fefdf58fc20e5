import { type ComponentType, useEffect, useState } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: the component knows its own properties
type Load<Props extends object = any> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * A component whose module loads when it is first shown. In place of React's own `lazy`, which lets
 * people wait for 300 ms once it has shown a fallback, however quickly the module came.
 */
export function later<Props extends object>(load: Load<Props>, Waiting?: ComponentType): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;

  return function Later(props: Props) {
    const [, redraw] = useState(0);

    useEffect(() => {
      if (Loaded) return;
      let isShown = true;
      load().then(
        (module) => {
          Loaded = module.default;
          if (isShown) redraw(1);
        },
        (error) => {
          // Thrown while drawing, so that it ends like any other crash.
          if (isShown) {
            redraw(() => {
              throw error;
            });
          }
        },
      );
      return () => {
        isShown = false;
      };
    }, []);

    if (Loaded) return <Loaded {...props} />;
    return Waiting ? <Waiting /> : null;
  };
}
