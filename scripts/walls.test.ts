import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import biome from '../biome.json';

const REFUSED = 1;
const ALLOWED = 0;

/** A file of that folder, what it imports, and what the walls say. */
const imports: [string, string, 0 | 1][] = [
  ['screens/Payment/Plan', '~/screens/Payment/Request/vocabulary', REFUSED],
  ['screens/Payment/Plan', '../Request/routes', REFUSED],
  ['screens/Payment/Plan', '~/app/start', REFUSED],
  ['screens/Payment/Plan', '../../../components/text/Text', REFUSED],
  ['screens/Payment/Plan/deeper', '~/screens/Stock/Records/detailRules', REFUSED],
  ['screens/Payment/Plan', '~/screens/Payment/Request/routes', ALLOWED],
  ['screens/Payment/Plan', '~/screens/Payment/Request/shared/PayRequestInfo', ALLOWED],
  ['screens/Payment/Plan/deeper', '../rules', ALLOWED],
  ['screens/Payment/Plan', '../shared/figures', REFUSED],
  ['screens/Payment/Plan/deeper', '../../shared/figures', REFUSED],
  ['screens/Payment/Plan/deeper', '../shared/figures', ALLOWED],
  ['screens/Payment/Plan', './shared/figures', ALLOWED],
  ['screens/Payment/Plan', '~/screens/Payment/shared/figures', ALLOWED],
  ['components/lists', '~/screens/Payment/shared/OverReconciliationModal', REFUSED],
  ['components/lists', '~/navigation/navigator/routeTable', REFUSED],
  ['components/lists', '~/screens/Payment/Plan/routes', ALLOWED],
  ['navigation', '~/components/text/Text', REFUSED],
  ['stores', '~/navigation/navigate', REFUSED],
  ['stores', '~/services/payment', ALLOWED],
  ['services', '~/stores/useStores', REFUSED],
  ['framework', '~/components/text/Text', REFUSED],
  ['utils', '~/services/payment', REFUSED],
  ['utils', '~/native/platform', ALLOWED],
  ['native', '~/framework/loading', REFUSED],
];

const ways = [
  (to: string) => `import * as a from '${to}';\nexport const b = a;\n`,
  (to: string) => `import type * as a from '${to}';\nexport type B = typeof a;\n`,
  (to: string) => `export * from '${to}';\n`,
  (to: string) => `export const b = () => import('${to}');\n`,
];

test('the walls of the house refuse what they should, and nothing else', () => {
  judge(
    imports.flatMap(([folder, to, verdict], i) =>
      ways.map((write, way) => ({ file: `src/${folder}/planted${i}x${way}.ts`, text: write(to), verdict })),
    ),
  );
});

const styled = (style: string) => `export const styles = {\n  ${style},\n};\n`;
const asked = (question: string) => `export const ask = () => confirm(${question});\n`;
const looks: [string, 0 | 1][] = [
  [styled('note: { fontSize: 13, color: placeholderTextColor }'), REFUSED],
  [styled("note: { color: '#999999' }"), REFUSED],
  [styled('placeholder: { color: placeholderTextColor }'), ALLOWED],
  [styled('box: { borderColor: placeholderTextColor }'), ALLOWED],
  [styled('input: { minHeight: 28, fontSize: 15 }'), REFUSED],
  [styled('input: { height: 5 * 22 }'), ALLOWED],
  [styled('input: { minHeight: 44 }'), ALLOWED],
  [asked("'确定删除么？'"), REFUSED],
  [asked("'关联的材料将恢复', '确定删除么？', { confirm: '删除' }"), REFUSED],
  [asked("'确定删除么？', undefined, { isDanger: true }"), ALLOWED],
  [asked("'是否确认提交?'"), ALLOWED],
];

test('looks that tire or mislead a person are refused', () => {
  judge(looks.map(([text, verdict], i) => ({ file: `src/screens/Payment/Plan/look${i}x.tsx`, text, verdict })));
});

/** Lints files in a house of their own: nothing is planted among the real ones. */
function judge(planted: { file: string; text: string; verdict: 0 | 1 }[]) {
  const house = path.join(__dirname, '../dist/walls');
  rmSync(house, { recursive: true, force: true });
  for (const { file, text } of planted) {
    mkdirSync(path.dirname(path.join(house, file)), { recursive: true });
    writeFileSync(path.join(house, file), text);
  }
  const plugins = biome.plugins.map((file: string) => path.join(__dirname, '..', file));
  writeFileSync(path.join(house, 'biome.json'), JSON.stringify({ root: true, plugins }));
  const report = lint(house);
  rmSync(house, { recursive: true });

  expect(planted.map((one) => ({ ...one, verdict: report.includes(one.file) ? REFUSED : ALLOWED }))).toEqual(planted);
}

function lint(folder: string) {
  const linter = require.resolve('@biomejs/biome/bin/biome');
  const options = ['lint', '--only=plugin', '--reporter=github', '--max-diagnostics=none', '.'];
  try {
    return execFileSync(process.execPath, [linter, ...options], { cwd: folder, encoding: 'utf8', stdio: 'pipe' });
  } catch (failure) {
    return (failure as { stdout: string }).stdout;
  }
}
