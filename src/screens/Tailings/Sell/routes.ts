import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { TailingItem, TailingName } from '~/services/Tailings/tailing';
import { darkOptions } from '~/theme/headers';

export interface TailingSellRouteParams {
  TailingHome: undefined;
  TailingSellList: undefined;
  TailingSellCreate: {
    /** The tailing to edit; a new one without it. */
    materialInfo?: TailingItem;
    /** Called after everything that was written. */
    onRefresh?: () => unknown;
  };
  TailingSellMaterialsSelected: { onSelect?: (name: TailingName) => void };
}

export const tailingSellRoutes: Routes<TailingSellRouteParams> = {
  TailingHome: route(() => import('./TailingHome'), { path: 'tailings/index', options: darkOptions('尾料管理') }),
  TailingSellList: route(() => import('./TailingSellList'), { options: darkOptions('卖尾料') }),
  TailingSellCreate: route(() => import('./TailingSellCreate'), {
    options: (props) => darkOptions(props.route.params.materialInfo ? '编辑材料' : '新增材料')(props),
  }),
  TailingSellMaterialsSelected: route(() => import('./TailingSellMaterialsSelected'), {
    options: darkOptions('选择名称'),
  }),
};
