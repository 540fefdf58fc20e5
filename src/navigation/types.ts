import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { OptionsOf } from '../theme/headers';

/** One route: its screen, and optionally the path by which links and the host reach it. */
export interface RouteConfig {
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows its own parameters
  screen: ComponentType<any>;
  /** Without a leading "/", for example "circle/index". */
  path?: string;
  /** Nested routes of a screen that is a navigator itself. */
  routes?: RouteMap;
  options?: OptionsOf;
}

export type RouteMap = Readonly<Record<string, RouteConfig>>;

export interface TabConfig extends RouteConfig {
  title: string;
  icon: ImageSourcePropType;
  selectedIcon: ImageSourcePropType;
  /** Draws the icon in place of the plain picture. */
  iconCom?: ComponentType<{ source: ImageSourcePropType; size: number }>;
  /** Whether the person may see the tab's button; the route is there all the same. */
  useVisible?: () => boolean;
}
