import type { SubitemRouteParams } from '~/screens/WorkingHours/Subitem/routes';
import { handBack, type Samples } from '../types';

const first = { id: 'sub-item1', name: '一号楼主体钢筋绑扎' };

export const subitem: Samples<SubitemRouteParams> = {
  ProjectsSubItems: undefined,
  ProjectsSubItemsAdd: undefined,
  ProjectsSubItemsDeclare: [undefined, { info: first }],
  ProjectsSubItemsDetail: { id: 'sub-item1' },
  ProjectsSubItemsEdit: { id: 'sub-item1' },
  ProjectsSubItemsHistory: undefined,
  ProjectsSubItemsItemHistory: { id: 'sub-item1' },
  ProjectsSubItemsSelect: [
    { selected: first, confirm: handBack },
    { multiple: true, selectedList: [first], confirm: handBack },
  ],
  ProjectsSubItemsSelectWorkers: { teamId: 'team1', projectId: 'p1', confirm: handBack },
};
