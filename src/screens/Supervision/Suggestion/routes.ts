import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface SuggestionRouteParams {
  ManagerSuggest: undefined;
}

export const suggestionRoutes: Routes<SuggestionRouteParams> = {
  ManagerSuggest: route(() => import('./ManagerSuggest'), {
    path: 'manager/suggest',
    options: lightOptions('管理建议'),
  }),
};
