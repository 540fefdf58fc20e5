import ContactPhoneRow from '~/components/form/fields/ContactPhoneRow';
import type { FormFieldSchema } from '~/components/form/types';

/** Whom to call at the supplier of an order or a lease. */
export const supplierContactField: FormFieldSchema = {
  dataKey: 'contactInfo',
  required: true,
  component: ContactPhoneRow,
  comConfig: {
    contactNameKey: 'supplierContact',
    contactPhoneKey: 'supplierPhone',
    placeholder: '请输入',
    noBorder: true,
  },
};
