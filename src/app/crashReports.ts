import Bugsnag from '@bugsnag/react-native';
import { settings } from '../settings';
import { isExpected } from '../utils/ApiClient';

export function startCrashReports() {
  if (settings.crashReports) Bugsnag.start({ onError: (event) => !isExpected(event.originalError) });
}

export function reportCrash(error: Error, details: Record<string, unknown>) {
  if (settings.crashReports) Bugsnag.notify(error, (event) => event.addMetadata('details', details));
}
