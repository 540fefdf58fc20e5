import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { TodoUser } from '~/services/Workbench/todo';
import { lightOptions } from '~/theme/headers';

export interface TodoSupervisionRouteParams {
  UnFinishedTodoList: undefined;
  UnfinishedTodoDetail: { data: TodoUser };
}

export const todoSupervisionRoutes: Routes<TodoSupervisionRouteParams> = {
  UnFinishedTodoList: route(() => import('./UnFinishedTodoList'), { options: lightOptions('待办监管') }),
  UnfinishedTodoDetail: route(() => import('./UnfinishedTodoDetail'), { options: lightOptions('待办明细') }),
};
