/** react-native as the module finds it in the browser: the phone that the page imitates. */
import { Platform as Browser } from 'react-native-web';
import { phone } from '../host';

export * from './reactNative';

export const Platform = {
  ...Browser,
  get OS() {
    return phone.os;
  },
  select: (choices: Record<string, unknown>) => choices[phone.os] ?? choices.native ?? choices.default,
};
