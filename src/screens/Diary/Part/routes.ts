import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface DiaryRouteParams {
  /** With a `type` it offers the places of earlier stock-outs and the cost sub-items. */
  SelectPart: { type?: string; projectId?: string; callBack?: (part?: string) => void };
}

export const diaryRoutes: Routes<DiaryRouteParams> = {
  SelectPart: route(() => import('./SelectPart'), { options: lightOptions('施工部位') }),
};
