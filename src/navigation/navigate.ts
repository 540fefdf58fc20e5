import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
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
    if (at === open.length) for (const tell of [...returns]) tell();
  };
}

/** Called when the showing above has closed. */
const returns = new Set<() => void>();
export function onShowingClosed(tell: () => void) {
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
  if (held) held.push(() => whenOpen(step));
  else if (navigator) step(navigator);
}

export const currentNavigator = () => open[open.length - 1] as Navigator | undefined;

/** Opens a screen, or returns to it when it is on the stack already. */
export function navigate<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
  openRoute(name, params);
}

/** For names that come from outside, such as links. */
export function openRoute(name: string, params?: object) {
  whenOpen((navigator) => navigator.dispatch(CommonActions.navigate(name, params)));
}

/** Opens a new screen, even when its route is on the stack already, unless the very same one is on top. */
export function push<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>) {
  whenOpen((navigator) => {
    closeSearch(navigator);
    navigator.dispatch(StackActions.push(name, params));
  });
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

/** Whether nothing of the module lies below this screen. */
export const isFirstScreen = (navigation: Pick<StackPosition, 'getState'>) => navigation.getState().index === 0;

/** What screens ask before the person leaves them, by their keys; see `useLeaveGuard`. */
export const leaveGuards = new Map<string, (leave: () => void) => void>();

/** The person's way back from the first screen. */
export function leaveModule() {
  const guard = leaveGuards.get(mainRoutes()[0]?.key ?? '');
  if (guard) guard(exit);
  else exit();
}

/** The person's way back: one screen, or from the first one out of the module. A screen that has been left closes nothing. */
export function onBack(navigation: StackPosition) {
  if (!isFirstScreen(navigation)) navigation.goBack();
  else if (navigation.isFocused()) leaveModule();
}

/** Goes back to the nearest earlier screen of that name, or with `past` to the one below it. */
export function backTo(name: RouteName, { past = false } = {}) {
  const at = mainRoutes().findLastIndex((route) => route.name === name);
  if (at >= 0) closeAbove(past ? at - 1 : at);
  return at >= 0;
}

/** Closes the screen of that key with everything above it; null stands for the topmost one. */
export function closeScreen(key: string | null) {
  whenOpen(() => {
    const routes = mainRoutes();
    const at = key === null ? routes.length - 1 : routes.findIndex((route) => route.key === key);
    if (at >= 0) closeAbove(at - 1);
  });
}

/** Takes the screen of that key out from under those above it, for it has done its job. */
export function dropScreen(key: string) {
  const main = mainState();
  const routes = mainRoutes().filter((route) => route.key !== key);
  if (!main || !routes.length || routes.length === main.routes.length) return;
  const rest = { ...main, routes, index: routes.length - 1 } as NavigationState;
  currentNavigator()?.dispatch({ ...CommonActions.reset(rest), target: main.key });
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

/** Leaves the screen at that position on top; with none left the module closes. */
function closeAbove(position: number) {
  const navigator = currentNavigator();
  const main = mainState();
  if (!navigator || !main) return;
  closeSearch(navigator);
  const count = main.routes.length - 1 - position;
  if (position < 0) exit();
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
