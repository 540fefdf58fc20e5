import type { OrganizationRouteParams } from '~/screens/Organization/PersonPicker/routes';
import { largeCompany } from '../../service/data/people';
import { handBack, type Samples } from '../types';

export const organization: Samples<OrganizationRouteParams> = {
  Organization: [
    { hideNoSelect: false, checkedList: [{ userId: 'u2' }], confirm: handBack },
    { multi: true, companyId: largeCompany.id, title: '请选择抄送人', confirm: handBack },
  ],
};
