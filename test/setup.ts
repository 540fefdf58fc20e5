import { configure } from '@testing-library/react-native';
import 'dayjs/locale/zh-cn';
import dayjs from 'dayjs';
import { settings } from '~/settings';
import { loadFeatureStores } from '~/stores/RootStore';
import { feedback } from '~/utils/feedback';
import { sameTap } from '~/utils/takeOut';
import { phone } from '../preview/host';
import { serve } from '../preview/service';

dayjs.locale('zh-cn');
// The first wait of a file includes compiling the screen that it waits for.
configure({ asyncUtilTimeout: process.env.CI ? 60_000 : 20_000 });
require('react-native-reanimated').setUpTests();

phone.os = 'ios';
settings.animations = false;

// Said by libraries about their own code.
const known =
  /^InteractionManager has been deprecated|^\[Reanimated\] Dependencies should only be used on the web|^Non-serializable values were found/;
const warn = console.warn;
console.warn = (...args) => known.test(String(args[0])) || warn(...args);

globalThis.fetch = ((input: string, init?: RequestInit) =>
  serve(new Request(new URL(input, 'http://localhost'), { ...init, credentials: undefined }))) as typeof fetch;

beforeAll(loadFeatureStores);
beforeEach(() => {
  phone.asked.length = 0;
  // However slow or quick the machine: taps on crosses are one until a test says otherwise (`nextTap`).
  Object.assign(sameTap, { last: 0, within: 600_000 });
  // What was said in the last test still stands for a while.
  for (const { key } of feedback.toasts) feedback.hide(key);
});
afterEach(() => {
  jest.restoreAllMocks();
});
