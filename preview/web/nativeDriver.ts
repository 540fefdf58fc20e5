/**
 * The phone moves and fades animated views by itself, in the very frame in which a value changes;
 * react-native-web alone would draw them again through React, a frame late.
 */
// @ts-expect-error: not meant for others
import * as NativeAnimatedHelper from '../../node_modules/react-native-web/dist/cjs/vendor/react-native/Animated/NativeAnimatedHelper';
// @ts-expect-error: not meant for others
import AnimatedProps from '../../node_modules/react-native-web/dist/cjs/vendor/react-native/Animated/nodes/AnimatedProps';

type Transform = Record<string, number | string>[];

const written: Record<string, (value: never) => string> = {
  opacity: (value: number) => String(value),
  transform: (parts: Transform) =>
    parts
      .flatMap(Object.entries)
      .map(
        ([name, value]) =>
          `${name}(${name.startsWith('translate') && typeof value === 'number' ? `${value}px` : value})`,
      )
      .join(' '),
};

const throughReact = AnimatedProps.prototype.update;
AnimatedProps.prototype.update = function () {
  const { style = {}, ...others } = this.__getAnimatedValue();
  const view = this._animatedView;
  const isDriven = view instanceof HTMLElement && Object.keys(others).length === 0;
  if (!isDriven || !Object.keys(style).every((name) => name in written)) return throughReact.call(this);
  for (const name in style) view.style.setProperty(name, written[name](style[name] as never));
};

Object.assign(NativeAnimatedHelper, { shouldUseNativeDriver: () => false });
