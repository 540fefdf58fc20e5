import { route } from '~/navigation/route';
import type { Routes } from '~/navigation/types';
import type { ColleagueRecord } from '~/services/Workbench/addressBook';
import { lightOptions } from '~/theme/headers';

export interface AddressBookRouteParams {
  AddressBookPeople: { title?: string | null; positionId?: string };
  AddressBookPeopleDetail: { peopleInfo?: ColleagueRecord };
  AddressBookSearch: undefined;
  CompanyAddressBookPeople: { title?: string | null; manageDepartmentId?: string | null; sum?: number | null };
  ProjectAddressBook: { projectId: string; projectName?: string | null; sum?: number | null };
  CompanyAddressBookSearch: undefined;
  /** Without a project people are invited into the current one. */
  PhoneInvite: { projectId?: string } | undefined;
}

const options = { headerShown: false };
const search = () => import('./PeopleSearch');

export const addressBookRoutes: Routes<AddressBookRouteParams> = {
  AddressBookPeople: route(() => import('./AddressBookPeople'), {
    options: (props) => lightOptions(props.route.params.title || '通讯录')(props),
  }),
  AddressBookPeopleDetail: route(() => import('./AddressBookPeopleDetail'), { options: lightOptions('个人资料') }),
  AddressBookSearch: route(search, { options }),
  CompanyAddressBookPeople: route(() => import('./CompanyAddressBookPeople'), { options }),
  ProjectAddressBook: route(() => import('./ProjectAddressBook'), { options }),
  CompanyAddressBookSearch: route(search, { options }),
  PhoneInvite: route(() => import('./PhoneInvite'), { options: lightOptions('') }),
};
