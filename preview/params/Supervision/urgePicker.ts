import type { UrgePickerRouteParams } from '~/screens/Supervision/Urge/routes';
import { handBack, type Samples } from '../types';

export const urgePicker: Samples<UrgePickerRouteParams> = {
  Contacts: [
    { call: handBack, urged: handBack },
    { call: handBack, hideUrge: true, title: '请选择负责人' },
  ],
};
