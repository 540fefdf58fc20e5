import Bugsnag from '@bugsnag/react-native';
import { settings } from '~/settings';
import { isExpected } from '~/utils/ApiClient';
import { mistakes } from '~/utils/mistakes';

export function startCrashReports() {
  if (!settings.crashReports) return;
  Bugsnag.start({ onError: (event) => !isExpected(event.originalError) });
  mistakes.report = (error) => Bugsnag.notify(error);
}

export function reportCrash(error: Error, details: Record<string, unknown>) {
  if (settings.crashReports) Bugsnag.notify(error, (event) => event.addMetadata('details', details));
}
