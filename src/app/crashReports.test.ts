import Bugsnag from '@bugsnag/react-native';
import { settings } from '~/settings';
import { mistakes } from '~/utils/mistakes';
import { reportCrash, startCrashReports } from './crashReports';

test('the module works on where the host has not started the crash reports', () => {
  jest.replaceProperty(settings, 'crashReports', true);
  jest.spyOn(console, 'warn').mockReturnValue();
  jest.mocked(Bugsnag.start).mockImplementationOnce(() => {
    throw new Error('No native client');
  });
  const { report } = mistakes;
  startCrashReports();
  reportCrash(new Error('画不出来'), {});
  expect(mistakes.report).toBe(report);
  expect(Bugsnag.notify).not.toHaveBeenCalled();

  startCrashReports();
  reportCrash(new Error('画不出来'), {});
  expect(Bugsnag.notify).toHaveBeenCalledTimes(1);
  mistakes.report = report;
});
