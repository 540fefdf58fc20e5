import type { AddressBookRouteParams } from '~/screens/Workbench/AddressBook/routes';
import type { Samples } from '../types';

export const addressBook: Samples<AddressBookRouteParams> = {
  AddressBookPeople: { title: '施工员', positionId: 'post-p1-3' },
  AddressBookPeopleDetail: [{ peopleInfo: { id: 'u3', orgName: '王建军', phone: '13800010003' } }, {}],
  AddressBookSearch: undefined,
  CompanyAddressBookPeople: { title: '工程管理部', manageDepartmentId: '/工程管理部', sum: 6 },
  ProjectAddressBook: {
    projectId: 'p3',
    projectName: '钱塘江综合交通枢纽配套市政道路及地下综合管廊工程（二标段）',
    sum: 2,
  },
  CompanyAddressBookSearch: undefined,
  PhoneInvite: undefined,
};
