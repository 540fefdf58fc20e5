/**
 * The phone moves and fades animated views by itself, in the very frame in which a value changes;
 * react-native-web alone would draw them again through React, a frame late.
 */
// @ts-expect-error: not meant for others
import { AnimatedEvent } from '../../node_modules/react-native-web/dist/cjs/vendor/react-native/Animated/AnimatedEvent';
// @ts-expect-error: not meant for others
import * as NativeAnimatedHelper from '../../node_modules/react-native-web/dist/cjs/vendor/react-native/Animated/NativeAnimatedHelper';
// @ts-expect-error: not meant for others
import AnimatedProps from '../../node_modules/react-native-web/dist/cjs/vendor/react-native/Animated/nodes/AnimatedProps';

Object.assign(NativeAnimatedHelper, { shouldUseNativeDriver: () => false });

// biome-ignore lint/suspicious/noExplicitAny: it has no types
type AnyProps = any;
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
  if (pin(this)) return;
  for (const name in style) view.style.setProperty(name, written[name](style[name] as never));
};

/** The values that follow a sideways scroll. */
const offsets = new WeakSet();
const handlerOf = AnimatedEvent.prototype.__getHandler;
AnimatedEvent.prototype.__getHandler = function () {
  const offset = this._argMapping[0]?.nativeEvent?.contentOffset?.x;
  if (offset) offsets.add(offset);
  return handlerOf.call(this);
};

const setView = AnimatedProps.prototype.setNativeView;
AnimatedProps.prototype.setNativeView = function (view: unknown) {
  setView.call(this, view);
  pin(this);
};

const pins = new WeakMap<Element, { animation: Animation; scroller: Element; reach: number }>();

/**
 * The browser scrolls ahead of the script. What keeps its place meanwhile, such as the fixed columns of
 * a table, is therefore tied to the scroller itself.
 */
function pin({ _animatedView: view, _props: { style } }: AnyProps) {
  const [first, ...more] = style?._style.transform?._transforms ?? [];
  if (!(view instanceof HTMLElement) || more.length || !offsets.has(first?.translateX)) return false;
  const last = pins.get(view);
  const scroller = last?.scroller ?? scrollerOf(view);
  if (!scroller) return false;
  const reach = scroller.scrollWidth - scroller.clientWidth;
  if (last?.reach === reach) return true;
  last?.animation.cancel();
  const timeline = new ScrollTimeline({ source: scroller, axis: 'x' });
  const animation = view.animate(
    { transform: ['translateX(0)', `translateX(${reach}px)`] },
    { timeline, fill: 'both' },
  );
  pins.set(view, { animation, scroller, reach });
  return true;
}

function scrollerOf(view: Element) {
  let scroller = view.parentElement;
  while (scroller && getComputedStyle(scroller).overflowX !== 'auto') scroller = scroller.parentElement;
  return scroller;
}
