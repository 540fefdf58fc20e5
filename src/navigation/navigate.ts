import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { exit } from '~/native/NativeBridge';
import type { ParamsOf, RouteName } from './RouteParams';

export type Navigator = NavigationContainerRef<ParamListBase>;

/** The part of a screen's `navigation` that leaving and looking back need. */
interface StackPosition {
  getState(): { index: number; routes: readonly { key: string; name: string }[] };
  isFocused(): boolean;
  goBack(): void;
}

/** One for each showing that is open, the most recent last. */
const open: Navigator[] = [];

export function setNav(navigator: Navigator): () => void {
  open.push(navigator);
  return () => {
    const at = open.indexOf(navigator);
    if (at < 0) return;
    open.splice(at, 1);
    if (at === open.length) for (const tell of [...returns]) tell(navigator);
  };
}

/** Called when the showing above has closed. */
const returns = new Set<(closed: Navigator) => void>();
export function onShowingClosed(tell: (closed: Navigator) => void) {
  returns.add(tell);
  return () => void returns.delete(tell);
}

export const openShowings = () => open.length;

/** A showing that is about to open lies below none. */
export const liesBelowAnother = (navigator: unknown) => {
  const at = open.indexOf(navigator as Navigator);
  return at >= 0 && at < open.length - 1;
};

/** What a start screen asks for as it mounts, before its navigator can be told anything. */
let held: (() => void)[] | undefined;

/** Holds navigation back while a showing opens; the answer ends that and hands over what has waited. */
export function holdNavigation() {
  const steps: (() => void)[] = [];
  held = steps;
  return () => {
    if (held === steps) held = undefined;
    return steps.splice(0);
  };
}

function whenOpen(step: (navigator: Navigator) => void) {
  const navigator = currentNavigator();
  closing = undefined;
  if (held) held.push(() => whenOpen(step));
  else if (navigator) step(navigator);
}

export const currentNavigator = () => open[open.length - 1] as Navigator | undefined;

/** Calls back when another screen than the current one comes to the front. */
export function onNextScreen(tell: () => void) {
  const navigator = currentNavigator();
  const current = () => navigator?.getCurrentRoute()?.key;
  const key = current();
  return navigator?.addListener('state', () => {
    if (current() !== key) tell();
  });
}

/** Opens a screen, or returns to it when it is on the stack already. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
  openRoute(name, params);
}

/** For names that come from outside, such as links. */
export function openRoute(name: string, params?: object) {
  whenOpen((navigator) => {
    const open = () => navigator.dispatch(CommonActions.navigate(name, params));
    if (navigator.getRootState()?.routeNames.includes(name)) open();
    else leaveSearch(navigator, open);
  });
}

/** Opens a new screen, even when its route is on the stack already, unless the very same one is on top. */
export function push<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
  whenOpen((navigator) =>
    leaveSearch(navigator, () => {
      closeSearch(navigator);
      navigator.dispatch(StackActions.push(name, params));
    }),
  );
}

/** Opens a screen in place of the one of that key; nothing happens when that one has been left meanwhile. */
export function replaceScreen<Name extends RouteName>(key: string, name: Name, ...[params]: ParamsOf<Name>) {
  whenOpen((navigator) => {
    const main = mainState();
    if (!main?.routes.some((route) => route.key === key)) return;
    navigator.dispatch({ ...StackActions.replace(name, params), source: key, target: main.key });
  });
}

/** The search screens lie on a stack of their own above the main one. */
function closeSearch(navigator: Navigator) {
  const state = navigator.getRootState();
  if (state && state.index > 0) navigator.dispatch(CommonActions.navigate('root'));
}

/** One in which something may have been typed. */
const unfinishedSearch = (navigator: Navigator) =>
  navigator
    .getRootState()
    ?.routes.slice(1)
    .findLast(({ key }) => holdsWork(key));

/** Whatever opens on the main stack closes the searches above, so the person is asked first. */
function leaveSearch(navigator: Navigator, goOn: () => void) {
  const guard = leaveGuards.get(unfinishedSearch(navigator)?.key ?? '');
  if (guard) guard(goOn);
  else goOn();
}

/** Whether nothing of the module lies below this screen. */
export const isFirstScreen = (navigation: Pick<StackPosition, 'getState'>) => navigation.getState().index === 0;

/** What screens ask before the person leaves them, by their keys; see `useLeaveGuard`. */
export const leaveGuards = new Map<string, (leave: () => void) => void>();

/** What the person may have typed in a screen; see `useLeaveGuard` and `DraftBox`. */
export interface Work {
  /** The screen's key. */
  screen: string;
  isThere: () => boolean;
  /** Whether it has been saved, so that nothing can get lost. */
  settle: (isSaved: boolean) => void;
}

const works = new Set<Work>();
export function holdWork(work: Work) {
  works.add(work);
  return () => void works.delete(work);
}

export const workIn = (screen: string) => [...works].filter((work) => work.screen === screen);

/** `navigate` and `backTo` close no such screen. */
export const holdsWork = (screen: string) => workIn(screen).some(({ isThere }) => isThere());

/** The person's way back from the first screen. */
export function leaveModule() {
  const guard = leaveGuards.get(mainRoutes()[0]?.key ?? '');
  if (guard) guard(closeModule);
  else closeModule();
}

/** The person's way back: one screen, or from the first one out of the module. A screen that has been left closes nothing. */
export function onBack(navigation: StackPosition) {
  if (!isFirstScreen(navigation)) navigation.goBack();
  else if (navigation.isFocused()) leaveModule();
}

/**
 * Goes back to the nearest earlier screen of that name, or with `past` to the one below it, but no further than to one in
 * which something may have been typed.
 */
export function backTo(name: RouteName, { past = false } = {}) {
  const routes = mainRoutes();
  const at = routes.findLastIndex((route) => route.name === name);
  const position = past ? at - 1 : at;
  const unfinished = routes.findLastIndex(
    ({ key }, i) => i > position && i < routes.length - 1 && holdsWork(key ?? ''),
  );
  if (at >= 0) closeAbove(Math.max(position, unfinished));
  return at >= 0;
}

/**
 * Closes the screen of that key, or with `from` all from that one up to it; null stands for the topmost one. What a link or
 * the person has opened above it meanwhile stays.
 */
export function closeScreen(key: string | null, from = key) {
  whenOpen((navigator) => {
    const owner = key === null ? navigator : open.find((one) => hasScreen(one.getRootState(), key));
    const root = owner?.getRootState();
    const isSearch = root?.routes.some((route) => route.key === key);
    const stack = isSearch ? root : root?.routes[0].state;
    if (!owner || !stack) return;
    const { routes } = stack;
    const at = key === null ? routes.length - 1 : routes.findIndex((route) => route.key === key);
    const lowest = routes.findIndex((route) => route.key === from);
    const first = lowest < 0 || lowest > at ? at : lowest;
    if (at < 0) return;
    if (owner === navigator && at === routes.length - 1 && !isSearch) return closeAbove(first - 1);

    const rest = routes.filter((_, i) => i < first || i > at);
    if (rest.length) {
      const state = { ...stack, routes: rest, index: rest.length - 1 } as NavigationState;
      owner.dispatch({ ...CommonActions.reset(state), target: stack.key });
    } else {
      // The host closes a showing only from the front.
      const stop = onShowingClosed(() => {
        if (currentNavigator() !== owner) return;
        stop();
        closeScreen(key, from);
      });
    }
  });
}

const mainState = () => currentNavigator()?.getRootState()?.routes[0].state;
const mainRoutes = () => mainState()?.routes ?? [];

/** Whether no open showing has more than workspaces, and so no screen in which anything was typed. */
export const isAtWorkspace = () =>
  open.every((navigator) => {
    const root = navigator.getRootState();
    const screens = root?.routes[0].state?.routes;
    return root?.index === 0 && screens?.every(({ name }) => name === 'MainTab' || name === 'PersonalProject');
  });

/** The showing that the host has been asked to close. */
let closing: Navigator | undefined;

function closeModule() {
  closing = currentNavigator();
  exit();
}

/** Whether the screen of that key is still open, in whichever showing. */
export const isOpen = (key: string) => open.some((navigator) => hasScreen(navigator.getRootState(), key));

const hasScreen = (state: NavigationState | PartialState<NavigationState> | undefined, key: string): boolean =>
  !!state?.routes.some((route) => route.key === key || hasScreen(route.state, key));

/** Whether the module is about to close. */
export const isModuleClosing = () => closing === currentNavigator();

/** Leaves the screen at that position on top; with none left the module closes. */
function closeAbove(position: number) {
  const navigator = currentNavigator();
  const main = mainState();
  if (!navigator || !main) return;
  if (!unfinishedSearch(navigator)) closeSearch(navigator);
  const count = main.routes.length - 1 - position;
  if (position < 0) closeModule();
  else if (count > 0) navigator.dispatch({ ...StackActions.pop(count), target: main.key });
}

/** Changes the parameters of the nearest screen of that name, wherever it is on the stack. */
export function setRouteParams<Name extends RouteName>(name: Name, params: Partial<ParamsOf<Name>[0]>) {
  const navigator = currentNavigator();
  const route = mainRoutes().findLast((one) => one.name === name);
  if (route) navigator?.dispatch({ ...CommonActions.setParams(params as object), source: route.key });
}

interface HelperNavigation {
  navigate(name: string, params?: object): void;
  pop?(count?: number): void;
  goBack(): void;
}

/** For components that navigate on their own: the navigation of the screen that hosts them. */
// biome-ignore lint/complexity/noStaticOnlyClass: one slot, set and read by name
export class NavigationHelper {
  static navigation: HelperNavigation | undefined;

  static goPage(params: object, routeName: string) {
    NavigationHelper.navigation?.navigate(routeName, { ...params });
  }
}
