import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { OptionsOf } from '~/theme/headers';

/** Parameters as a screen gets them: opened without any, it gets an empty record. */
export type Given<Params> = [Params] extends [undefined]
  ? object
  : undefined extends Params
    ? Partial<NonNullable<Params>>
    : Params;

/** One route: its screen, and optionally the path by which links and the host reach it. */
// biome-ignore lint/suspicious/noExplicitAny: a table holds routes of any parameters
export interface RouteConfig<Params = any> {
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows its own parameters
  screen: ComponentType<any>;
  /** Without a leading "/", for example "circle/index". */
  path?: string;
  /** Nested routes of a screen that is a navigator itself. */
  routes?: RouteMap;
  options?: OptionsOf<Params>;
}

/** The routes of a feature, one for each that its parameters name. */
export type Routes<Params> = { [Name in keyof Params]: RouteConfig<Given<Params[Name]>> };

export type RouteMap = Readonly<Record<string, RouteConfig>>;

export interface TabConfig extends RouteConfig {
  title: string;
  /** The title is heard, not shown. */
  isIconOnly?: boolean;
  icon: ImageSourcePropType;
  selectedIcon: ImageSourcePropType;
  /** Draws the icon in place of the plain picture. */
  iconCom?: ComponentType<{ source: ImageSourcePropType; size: number }>;
  /** Whether the person may see the tab's button; the route is there all the same. */
  /** Nothing while the answer isn't there yet. */
  useVisible?: () => boolean | undefined;
}
