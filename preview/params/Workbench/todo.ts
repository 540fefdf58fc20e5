import type { TodoRouteParams } from '~/screens/Workbench/Todo/routes';
import type { Samples } from '../types';

export const todo: Samples<TodoRouteParams> = {
  MyWaitingTasksList: [{}, { timer: true }],
  // An address can't carry a list, so this is the search without one.
  MyWaitToDoListSearch: { searchString: 'title' } as TodoRouteParams['MyWaitToDoListSearch'],
};
