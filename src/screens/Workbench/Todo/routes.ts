import type { ReactNode } from 'react';
import type { RowInfo } from '~/components/lists/DataListRow';
import type { PagedListStore } from '~/framework/PagedListStore';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import { lightOptions } from '~/theme/headers';

export interface TodoRouteParams {
  /** `timer` keeps to those with a deadline; links carry it as text. */
  MyWaitingTasksList: { timer?: boolean | string };
  /** Searches in any list, and draws what it finds with that list's rows. */
  MyWaitToDoListSearch: {
    itemStore: PagedListStore;
    itemRow: (row: RowInfo) => ReactNode;
    /** The field of the request that carries the text. */
    searchString: string;
    placeholder?: string;
    timer?: boolean;
  };
}

export const todoRoutes: Routes<TodoRouteParams> = {
  MyWaitingTasksList: route(() => import('./MyWaitingTasksList'), {
    path: 'workBench/waitingTasks',
    options: (props) => lightOptions(String(props.route.params.timer) === 'true' ? '全部预警' : '全部待办')(props),
  }),
  MyWaitToDoListSearch: route(() => import('./MyWaitToDoListSearch'), { options: { headerShown: false } }),
};
