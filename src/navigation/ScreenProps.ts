import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { RouteName, RouteParams } from './RouteParams';
import type { Given } from './types';

/** Other screens are opened with the typed functions of `navigate.ts`, so they are left out here. */
export type ScreenNavigation<Params = object> = Omit<
  StackNavigationProp<ParamListBase>,
  'navigate' | 'push' | 'replace' | 'setParams'
> & { setParams(params: Partial<Params>): void };

/** What the screen of a route gets. A family of screens names all its routes: `ScreenProps<'A' | 'B'>`. */
export interface ScreenProps<Name extends RouteName> {
  navigation: ScreenNavigation<Given<RouteParams[Name]>>;
  route: { key: string; name: Name; params: Given<RouteParams[Name]> };
}
