import type { OrganizationRouteParams } from '../../src/screens/Organization/routes';
import { largeCompany } from '../service/data/people';

export const organization: Record<keyof OrganizationRouteParams, object[]> = {
  Organization: [
    { hideNoSelect: false, checkedList: [{ userId: 'u2' }] },
    { multi: true, companyId: largeCompany.id, title: '请选择抄送人' },
  ],
};
