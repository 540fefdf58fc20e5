import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { TailingProject } from '~/services/Tailings/tailing';
import { darkOptions } from '~/theme/headers';

export interface TailingRegisterRouteParams {
  TailingSellRegister: {
    /** Called once something has been handed over. */
    onRefresh?: () => unknown;
    /** Where the way began, as the result page's `type`. */
    backType?: number;
  };
  TailingSellRegisterCreate: { onRefresh?: () => unknown; type?: number };
  TailingSellAddResult: {
    /** What has been done; see `results`. */
    type?: number;
    /** Of the transfer order. */
    id?: string;
  };
  TailingProjectSelectList: { onSelect?: (project: TailingProject) => void };
}

export const tailingRegisterRoutes: Routes<TailingRegisterRouteParams> = {
  TailingSellRegister: route(() => import('./TailingSellRegister'), { options: darkOptions('尾料出库登记') }),
  TailingSellRegisterCreate: route(() => import('./TailingSellRegisterCreate'), {
    options: darkOptions('尾料出库确认'),
  }),
  TailingSellAddResult: route(() => import('./TailingSellAddResult'), { options: { headerShown: false } }),
  TailingProjectSelectList: route(() => import('./TailingProjectSelectList'), {
    options: darkOptions('选择收货项目'),
  }),
};
