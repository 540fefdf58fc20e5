import { joinRoutes } from '../lookup';
import type { RouteMap } from '../types';
import { workspaces } from './workspaces';

export interface AppRoutes {
  main: RouteMap;
  /** Those of the screens that rise over the whole main stack. */
  modal: RouteMap;
}

/** Every route there is. Their code comes after the first frame, since most showings begin at a workspace. */
export class RouteSource {
  loaded?: AppRoutes;
  private loading?: Promise<AppRoutes>;

  constructor(private readonly fetch: () => Promise<AppRoutes>) {}

  load(): Promise<AppRoutes> {
    this.loading ??= this.fetch().then(
      ({ main, modal }) => {
        this.loaded = { main: joinRoutes({ main, workspaces }), modal };
        return this.loaded;
      },
      (error) => {
        this.loading = undefined;
        throw error;
      },
    );
    return this.loading;
  }
}
