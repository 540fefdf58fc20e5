import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { transformSync } from '@babel/core';
import { compile, mapOf } from './compile';

const source = `let sum = 0;

export function add(amount) {
  if (Number.isNaN(amount)) {
    throw new Error('no amount');
  }
  sum += amount;
}
`;

test('a place in the bytecode leads to our line', () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'vorrim-'));
  try {
    const release = {
      text: path.join(folder, 'text/phone.js'),
      textMap: path.join(folder, 'text/phone.js.map'),
      bundle: path.join(folder, 'phone/main.jsbundle'),
    };
    for (const file of [release.text, release.bundle]) mkdirSync(path.dirname(file));
    const settings = { filename: 'sum.js', sourceMaps: true, compact: true, babelrc: false, configFile: false };
    const made = transformSync(source, { ...settings, plugins: ['@babel/plugin-transform-modules-commonjs'] });
    writeFileSync(release.text, `var exports={};${made?.code}`);
    writeFileSync(release.textMap, JSON.stringify(made?.map));
    compile(release);

    const map = JSON.parse(readFileSync(mapOf(release.bundle), 'utf8'));
    // The engine counts its code through all functions: first the file itself, then \`add\`.
    const [, add] = map.x_hermes_function_offsets[0];
    const { originalSource, originalLine } = new SourceMap(map).findEntry(0, add + 100) as {
      originalSource: string;
      originalLine: number;
    };
    expect([path.basename(originalSource), originalLine + 1]).toEqual(['sum.js', 5]);
  } finally {
    rmSync(folder, { recursive: true });
  }
});
