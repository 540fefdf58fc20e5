import Bugsnag from '@bugsnag/react-native';
import { settings } from '~/settings';
import { isExpected } from '~/utils/ApiClient';
import { mistakes } from '~/utils/mistakes';

let isReporting = false;

export function startCrashReports() {
  if (!settings.crashReports) return;
  try {
    Bugsnag.start({ onError: (event) => !isExpected(event.originalError) });
    mistakes.report = (error) => Bugsnag.notify(error);
    isReporting = true;
  } catch (error) {
    // The client fails unless the host has started it. People can work without it.
    console.warn('No crash reports:', error);
  }
}

export function reportCrash(error: Error, details: Record<string, unknown>) {
  if (isReporting) Bugsnag.notify(error, (event) => event.addMetadata('details', details));
}
