import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { OrganizationMember } from '~/services/Organization/organization';
import { lightOptions } from '~/theme/headers';

type Answer = (people: readonly OrganizationMember[]) => unknown;

export interface UrgePickerRouteParams {
  /** `call` and `urged` get the one who is to be called or urged. */
  Contacts: { call?: Answer; urged?: Answer; hideUrge?: boolean; title?: string };
}

export const urgePickerRoutes: Routes<UrgePickerRouteParams> = {
  Contacts: route(() => import('./Contacts'), {
    options: (props) => lightOptions(props.route.params.title || '请选择处理处理人员')(props),
  }),
};
