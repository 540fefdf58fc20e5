import type { LocalFile } from '../components/picking';
import type { HomeRouteParams } from '../screens/Home/routes';
import type { OrganizationRouteParams } from '../screens/Organization/routes';
import type { PreviewRouteParams } from '../screens/Preview/routes';
import type { ResultRouteParams } from '../screens/Result/routes';
import type { SearchRouteParams } from '../screens/Search/routes';

/** Every route with its parameters; each feature adds its own. */
export interface RouteParams
  extends HomeRouteParams,
    OrganizationRouteParams,
    PreviewRouteParams,
    ResultRouteParams,
    SearchRouteParams,
    LaterRouteParams {
  MainTab: undefined;
  PersonalProject: undefined;
}

/** Routes that features still to come will bring; each then moves to its feature. */
interface LaterRouteParams {
  QrcodeScanner: { onRead: (code: { key: string; params: Record<string, string> }) => void };
  WaterCamera: { onConfirm: (shot: { data: LocalFile; watermarkData: object }) => void };
}

export type RouteName = keyof RouteParams;

/** The parameters may be left out where none is needed. */
export type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : Record<string, never> extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]];
