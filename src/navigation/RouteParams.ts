import type { HomeRouteParams } from '../screens/Home/routes';

/** Every route with its parameters; each feature adds its own. */
export interface RouteParams extends HomeRouteParams, LaterRouteParams {
  MainTab: undefined;
  PersonalProject: undefined;
  SupplierMaterialSearch: { status?: number } | undefined;
}

/** Routes that features still to come will bring; each then moves to its feature. */
interface LaterRouteParams {
  QrcodeScanner: { onRead: (code: { key: string; params: Record<string, string> }) => void };
  WebViewPage: { url: string; title?: string };
}

export type RouteName = keyof RouteParams;

/** The parameters may be left out where none is needed. */
export type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : Record<string, never> extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]];
