import Bugsnag from '@bugsnag/react-native';
import { settings } from '../settings';
import { RequestError } from '../utils/ApiClient';
import { Cancelled } from '../utils/feedback';

/** What the person has been told, or has chosen, is no crash. */
export const isExpected = (error: unknown) =>
  error instanceof Cancelled || (error instanceof RequestError && error.shown);

export function startCrashReports() {
  if (settings.crashReports) Bugsnag.start({ onError: (event) => !isExpected(event.originalError) });
}

export function reportCrash(error: Error, details: Record<string, unknown>) {
  if (settings.crashReports) Bugsnag.notify(error, (event) => event.addMetadata('details', details));
}
