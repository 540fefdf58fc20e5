import ci from '../.ci/settings.json';
import { faultsOf } from './release';

test.each([
  [{}, []],
  [{ updateUrl: '', crashReports: true }, []],
  [{ serviceUrl: '/api' }, ['serviceUrl must be an https address']],
  [{ updateUrl: 'http://updates.vorrim.internal' }, ['updateUrl must be an https address']],
  [{ consoleUrl: 'https://console.vorrim.example/' }, ['consoleUrl is a placeholder']],
  [{ deepLinkHost: 'app.vorrim.example' }, ['deepLinkHost is a placeholder']],
  [{ hotline: '400-000-0000' }, ['hotline is a placeholder']],
  [{ serviceUrl: '' }, ['serviceUrl is missing']],
  [{ serviceURL: 'https://api.vorrim.internal' }, ['serviceURL is no setting']],
])('a release with %j is refused for %j', (change, faults) => {
  expect(faultsOf({ ...ci, ...change })).toEqual(faults);
});
