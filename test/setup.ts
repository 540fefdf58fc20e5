import { configure } from '@testing-library/react-native';
import 'dayjs/locale/zh-cn';
import dayjs from 'dayjs';
import { phone } from '../preview/host';
import { serve } from '../preview/service';
import { settings } from '../src/settings';

dayjs.locale('zh-cn');
configure({ asyncUtilTimeout: 5000 });
require('react-native-reanimated').setUpTests();

phone.os = 'ios';
settings.animations = false;

// Said once a file by a library that still uses it.
const warn = console.warn;
console.warn = (...args) => String(args[0]).startsWith('InteractionManager has been deprecated') || warn(...args);

globalThis.fetch = ((input: string, init?: RequestInit) =>
  serve(new Request(new URL(input, 'http://localhost'), { ...init, credentials: undefined }))) as typeof fetch;

beforeEach(() => {
  phone.asked.length = 0;
});
