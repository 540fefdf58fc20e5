import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { MaterialRow } from '~/services/Material/material';
import type { MaterialInfoStore } from '~/stores/Material/MaterialInfoStore';
import { darkOptions, lightOptions } from '~/theme/headers';

/** Who opened the library. */
export const SourceType = { DEFAULT: 0, SUPPLIER_MATERIAL_MAIN: 1 } as const;

/** Who opened the form for new materials. */
export const SourcePageType = { DEFAULT: 0, SUPPLIER_MATERIAL_LIST: 1 } as const;

export interface ApplicationParams {
  /** An earlier application, to start a new one from. Wins over `draftId`. */
  id?: string;
  /** Only shows that application. */
  isDetail?: boolean;
  draftId?: string;
  /** Of a new application; else the current one. */
  projectId?: string;
  projectName?: string;
  /** Comes with a re-initiation, which `id` says well enough. */
  reset?: boolean;
}

interface ForCaller {
  /** Gets the materials, which then stay out of the application's cart. */
  callback?: (rows: MaterialRow[]) => void;
  sourcePageType?: number;
  /** Whose library; else that of the application. */
  projectId?: string;
}

export interface MaterialApplyRouteParams {
  MaterialApply: ApplicationParams;
  MaterialApplyAdd: ForCaller & {
    /** What the first material is called at first. */
    name?: string;
    /** The caller's "选好了", which follows `callback`. */
    callbackHandleSubmit?: () => void;
  };
  MaterialApplyApply: ApplicationParams;
  /** With `onRefresh` the form below opens the chosen draft by itself. */
  MaterialApplyDraft: { onRefresh?: (draftId: string) => void };
  MaterialApplyDraftResult: { draftId: string };
  MaterialApplyList: { id?: string };
  MaterialApplyRecord: { id?: string; page?: number; projectId?: string };
  MaterialApplyResult: { id?: string; processId?: string };
  MaterialApplySearch: ForCaller & {
    title?: string;
    hiddenDraft?: boolean;
    hasRecords?: boolean;
    /** The form lies below and waits for the materials. */
    hasBack?: boolean;
    /** Its cart, when that isn't the one for new applications. */
    getCart?: () => MaterialInfoStore;
    /** The opener's route. */
    type?: string;
  };
}

const form = () => import('./MaterialApply');
const noHeader = { options: { headerShown: false } };

export const materialApplyRoutes: Routes<MaterialApplyRouteParams> = {
  MaterialApply: route(form, { options: darkOptions('提交采购申请') }),
  MaterialApplyAdd: route(() => import('./MaterialApplyAdd'), { options: darkOptions('新增材料') }),
  MaterialApplyApply: route(form, { options: darkOptions('提交采购申请') }),
  MaterialApplyDraft: route(() => import('./MaterialApplyDraft'), { options: darkOptions('草稿箱') }),
  MaterialApplyDraftResult: route(() => import('./MaterialApplyDraftResult'), noHeader),
  MaterialApplyList: route(() => import('./MaterialApplyList'), {
    path: 'materialApply/list',
    options: lightOptions('用料申请列表', {}, true),
  }),
  MaterialApplyRecord: route(() => import('./MaterialApplyRecord'), { options: darkOptions('采购申请记录') }),
  MaterialApplyResult: route(() => import('./MaterialApplyResult'), noHeader),
  MaterialApplySearch: route(() => import('./MaterialApplySearch'), {
    path: 'materialApply/index',
    options: (props) => darkOptions(props.route.params.title || '采购申请')(props),
  }),
};
