import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import ci from '../.ci/settings.json';
import { faultsOf, readSettings } from './release';

test.each([
  [{}, []],
  [{ updateUrl: '', crashReports: true }, []],
  [{ serviceUrl: '/api' }, ['serviceUrl must be an https address']],
  [{ updateUrl: 'http://updates.vorrim.internal' }, ['updateUrl must be an https address']],
  [{ consoleUrl: 'https://console.vorrim.example/' }, ['consoleUrl is a placeholder']],
  [{ deepLinkHost: 'app.vorrim.example' }, ['deepLinkHost is a placeholder']],
  [{ hotline: '400-000-0000' }, ['hotline is a placeholder']],
  [{ serviceUrl: '' }, ['serviceUrl is missing']],
  [{ serviceUrl: null, updateUrl: null }, ['serviceUrl is missing', 'updateUrl must be a string']],
  [{ serviceURL: 'https://api.vorrim.internal' }, ['serviceURL is no setting']],
  [{ consoleUrl: 'https://console.vorrim.internal' }, ['consoleUrl must end with "/"']],
  [{ deepLinkHost: 'https://app.vorrim.internal' }, ['deepLinkHost must be the name of a host, not an address']],
])('a release with %j is refused for %j', (change, faults) => {
  expect(faultsOf({ ...ci, ...change })).toEqual(faults);
});

test.each([
  ['{ "serviceUrl": }', /settings\.json isn't JSON/],
  ['null', /settings\.json must hold/],
])('a file that holds %s is named', (text, words) => {
  const folder = mkdtempSync(path.join(tmpdir(), 'vorrim-'));
  try {
    const file = path.join(folder, 'settings.json');
    writeFileSync(file, text);
    expect(() => readSettings(file)).toThrow(words);
  } finally {
    rmSync(folder, { recursive: true });
  }
});
