import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { MaterialCommonSelectParams, MaterialSelectParams } from '~/screens/Material/shared/pickerParams';
import type { MaterialRow } from '~/services/Material/material';
import { darkOptions, lightOptions } from '~/theme/headers';

export interface MaterialRouteParams {
  SelectMaterial: MaterialSelectParams;
  SelectMaterialCommon: MaterialCommonSelectParams;
  MaterialAdd: {
    /** Of the first material. */
    name?: string;
    /** Whose library takes them; the current project's without one. */
    projectId?: string;
    /** Gets the new materials, as lines to tick. */
    onAdded?: (lines: readonly MaterialRow[]) => void;
    /** Gets them too; the screen then stays open. */
    callback?: (selectedList: readonly MaterialRow[]) => void;
  };
}

export const materialRoutes: Routes<MaterialRouteParams> = {
  SelectMaterial: route(() => import('./SelectMaterial'), {
    options: (props) => lightOptions(props.route.params?.materialListTitle || '添加材料')(props),
  }),
  SelectMaterialCommon: route(() => import('./SelectMaterialCommon'), { options: lightOptions('选择材料') }),
  MaterialAdd: route(() => import('./MaterialAdd'), { options: darkOptions('新增材料') }),
};
