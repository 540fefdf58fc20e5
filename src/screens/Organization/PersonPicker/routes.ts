import type { ReactElement } from 'react';
import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { OrganizationMember, OrganizationQuery } from '~/services/Organization/organization';
import type { OrganizationStore } from '~/stores/Organization/OrganizationStore';
import { lightOptions } from '~/theme/headers';
import type { PickedPerson } from './Organization';

export type { PickedPerson };

/** Without `userList` the people of the company or of the project are loaded. */
export interface PersonPickerParams extends OrganizationQuery {
  userList?: readonly OrganizationMember[] | null;
  /** Ticked at first; those who aren't offered are left out. */
  checkedList?: readonly OrganizationMember[] | null;
  /** Several people are ticked and confirmed together; otherwise a tap picks one. */
  multi?: boolean;
  /** Whether nobody is an answer when several can be ticked. */
  canNull?: boolean;
  /** False offers "暂无此人", which answers with nobody, when one person is picked. */
  hideNoSelect?: boolean;
  /** Scrolls with the list. */
  listHeader?: () => ReactElement | null;
  /** Stays above the search. */
  renderHeader?: (organizationStore: OrganizationStore) => ReactElement | null;
  /** What the caller's form is about; it doesn't narrow the choice, as `projectId` does. */
  project?: object;
  title?: string;
  confirmText?: string;
  /** The picker closes afterwards, unless the answer is false or a promise that fails. */
  confirm?: (people: PickedPerson[]) => unknown;
  /** The screen that closes after a pick, with all above it; null for the topmost, absent for the picker. */
  goBackKey?: string | null;
}

export interface OrganizationRouteParams {
  Organization: PersonPickerParams;
}

export const organizationRoutes: Routes<OrganizationRouteParams> = {
  Organization: route(() => import('./Organization'), {
    options: (props) => lightOptions(props.route.params.title || '请选择')(props),
  }),
};
