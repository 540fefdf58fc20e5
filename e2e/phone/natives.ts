/** Runs in Hermes before the bundle, so it imports nothing: the native side, as far as a release needs it. */
import type { NativeView, Props, Rig } from './types';

const { rig } = globalThis as unknown as { rig: Rig };
const nothing = () => {};

/** Answers every call for which nobody wrote an answer. */
const lenient = (known: Props, answer: () => unknown = nothing): Props =>
  new Proxy(known, {
    get: (target, name) =>
      name in target || typeof name !== 'string' || name === 'then' ? target[name as string] : answer,
  });

const copy = (view: NativeView, children: NativeView[], props?: Props) => ({
  ...view,
  children,
  props: { ...view.props, ...props },
});
const measure = (_view: NativeView, answer: (...box: number[]) => void) => answer(0, 0, 390, 44, 0, 0);

const views = lenient({
  createNode: (tag: number, name: string, _root: number, props: Props | null, fiber: unknown) => ({
    tag,
    name,
    props: props ?? {},
    fiber,
    children: [],
  }),
  cloneNodeWithNewChildren: (view: NativeView, children?: NativeView[]) => copy(view, children ?? []),
  cloneNodeWithNewProps: (view: NativeView, props: Props) => copy(view, [...view.children], props),
  cloneNodeWithNewChildrenAndProps: (view: NativeView, second: NativeView[], props?: Props) =>
    props ? copy(view, second, props) : copy(view, [], second),
  createChildSet: () => [],
  appendChild: (parent: NativeView, child: NativeView) => parent.children.push(child),
  appendChildToSet: (set: NativeView[], child: NativeView) => set.push(child),
  completeRoot(root: number, set: NativeView[]) {
    rig.roots[root] = set;
  },
  measure,
  measureInWindow: measure,
  unstable_DefaultEventPriority: 0,
  unstable_DiscreteEventPriority: 1,
  unstable_ContinuousEventPriority: 2,
  unstable_IdleEventPriority: 3,
});

const stored = new Map<string, string>();
const storage = lenient({
  getString: (key: string) => stored.get(key),
  set: (key: string, value: string) => stored.set(key, value),
  remove: (key: string) => stored.delete(key),
});
const nitro: Props = lenient({
  box: () => ({ unbox: () => nitro }),
  createHybridObject: () => lenient({ createMMKV: () => storage }),
});

const constants = (values: Props) => ({ getConstants: () => values, ...values });
const installs = (globals: Props) => () => Boolean(Object.assign(globalThis, globals));
const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
const animated = {
  startAnimatingNode: (_id: number, _tag: number, _config: Props, end: (result: Props) => void) =>
    setTimeout(end, 300, { finished: true }),
};

const modules: Record<string, Props> = {
  AppState: constants({ initialAppState: 'active' }),
  DeviceInfo: constants({ Dimensions: { window: size, screen: size } }),
  ExceptionsManager: {
    reportException: ({ message, stack = [] }: { message: string; stack?: Props[] }) =>
      rig.complain(
        [message, ...stack.map((at) => `    at ${at.methodName} (${at.file}:${at.lineNumber}:${at.column})`)].join(
          '\n',
        ),
      ),
  },
  I18nManager: constants({ isRTL: false }),
  NativeAnimatedModule: animated,
  NativeAnimatedTurboModule: animated,
  NativeMicrotasksCxx: { queueMicrotask: setImmediate },
  NitroModules: { install: () => void Object.assign(globalThis, { NitroModulesProxy: nitro }) },
  PlatformConstants: constants({
    Version: 34,
    osVersion: '18.0',
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
  }),
  ReanimatedModule: { installTurboModule: installs({ __reanimatedModuleProxy: lenient({}) }) },
  RNCSafeAreaContext: constants({
    initialWindowMetrics: { frame: { x: 0, y: 0, ...size }, insets: { top: 47, bottom: 34, left: 0, right: 0 } },
  }),
  RNGestureHandlerModule: { installUIRuntimeBindings: () => true },
  SourceCode: constants({ scriptURL: 'assets://index.android.bundle' }),
  StatusBarManager: constants({ HEIGHT: 24 }),
  WorkletsModule: {
    installTurboModule: installs({
      // Nothing runs on the other thread, so a value read here is the one it was made with.
      __workletsModuleProxy: lenient({ synchronizableGetDirty: () => false }, () => ({})),
    }),
  },
};

/** Without these React Native has a way of its own in JavaScript. */
const ABSENT = ['NativeReactNativeFeatureFlagsCxx', 'NativePerformanceCxx', 'BlobModule', 'UIManager'];
const HOST_VIEWS = [
  'AMapCircle',
  'AMapMarker',
  'AMapView',
  'BarChart',
  'NativeDateWheel',
  'PieChart',
  'QVRRNWatermarkView',
];
const hostView = { NativeProps: {}, Commands: {}, Constants: {} };
const ERROR_LEVEL = 3;

Object.assign(globalThis, {
  RN$Bridgeless: true,
  RN$registerCallableModule: nothing,
  RN$LegacyInterop_UIManager_getConstants: () => Object.fromEntries(HOST_VIEWS.map((name) => [name, hostView])),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ ...hostView }),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({ bubblingEventTypes: {}, directEventTypes: {} }),
  __RUNTIME_KIND: 1,
  __nativeComponentRegistry__hasComponent: () => true,
  nativeFabricUIManager: views,
  nativeLoggingHook: (text: string, level: number) => level >= ERROR_LEVEL && rig.complain(text),
  nativeModuleProxy: new Proxy({} as Props, {
    get(made, name: string) {
      if (ABSENT.includes(name)) return null;
      if (!modules[name] && rig.host[name]) return rig.host[name];
      made[name] ??= lenient({ ...constants({}), ...modules[name] });
      return made[name];
    },
  }),
});
