import ContactPhoneRow from '~/components/form/fields/ContactPhoneRow';
import { placeholderTextColor } from '~/theme/colors';

const blank = { contactName: '供应商填写', contactPhone: '供应商填写' };

/** The contact that a supplier has yet to fill in. A pair that is only read shows no placeholder of its own. */
export const BlankContactRow = () => (
  <ContactPhoneRow isDetail noBorder contactNameWidth={185} textColor={placeholderTextColor} value={blank} />
);
