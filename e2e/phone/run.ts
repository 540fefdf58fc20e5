import { execFile, spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire, SourceMap } from 'node:module';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import { loadConfig } from 'metro';
import { Score } from '../Score';
import type { Share } from './types';

/** Builds the module as a release for each system, and opens every route in Hermes, or those that are named. */
const routes = process.argv.slice(2);
const parts = Number(process.env.PROCESSES) || (routes.length ? 1 : Math.ceil(Math.min(availableParallelism(), 8) / 2));
const folder = path.resolve('dist/phone');
const hermes = path.resolve('node_modules/hermes-engine-cli/linux64-bin/hermes');
const STUCK = 900_000;

const fromReactNative = createRequire(require.resolve('react-native/package.json'));
const { unstable_buildBundleWithConfig: build } = fromReactNative('@react-native/community-cli-plugin');

function compileAlone(file: string) {
  const presets = [['module:@react-native/babel-preset', { enableBabelRuntime: false }]];
  const { code } = require('@babel/core').transformFileSync(path.join(__dirname, file), { configFile: false, presets });
  return `(function (exports) {${code}\n})({});\n`;
}

async function bundle(platform: string) {
  const file = path.join(folder, `${platform}.js`);
  const output = { bundleOutput: file, sourcemapOutput: `${file}.map` };
  const config = { ...(await loadConfig()), maxWorkers: parts * 2, reporter: { update() {} } };
  await build({ platform, entryFile: 'e2e/phone/walk.ts', dev: false, minify: true, ...output }, config);
  return { platform, code: readFileSync(file, 'utf8'), map: JSON.parse(readFileSync(`${file}.map`, 'utf8')) };
}

async function walk({ platform, code, map }: Awaited<ReturnType<typeof bundle>>, share: Share, score: Score) {
  const before = `var share = ${JSON.stringify(share)};\n${compileAlone('engine.ts')}${compileAlone('natives.ts')}`;
  const script = path.join(folder, `${platform}-${share.part}.js`);
  writeFileSync(script, before + code);
  const output = await new Promise<string>((resolve) => {
    const limits = { timeout: STUCK, maxBuffer: 1e8 };
    execFile(hermes, ['-w', '-O0', script], limits, (_error, said, failed) => resolve(said + failed));
  });

  let sources: SourceMap | undefined;
  const locate = (text: string) =>
    text.replaceAll(script, '@').replace(/@:(\d+):(\d+)/g, (all, line, column) => {
      sources ??= new SourceMap(map);
      const found = sources.findEntry(line - before.split('\n').length, column - 1);
      return 'originalSource' in found ? `${path.relative('.', found.originalSource)}:${found.originalLine + 1}` : all;
    });
  const lines = output.trim().split('\n');
  for (const line of lines.filter((one) => one.startsWith('{"name"'))) {
    const { name, complaints } = JSON.parse(line);
    score.add(`${platform} ${name}`, complaints.map(locate));
  }
  if (!lines.includes('done')) score.add(platform, [`没有走完：${locate(lines.slice(-8).join('\n'))}`]);
}

async function main() {
  if (spawnSync(hermes, ['-version']).status !== 0) {
    console.log('没有检查：这里用的 Hermes 只能在 x64 的 Linux 上运行。');
    return !process.env.CI;
  }
  mkdirSync(folder, { recursive: true });
  const score = new Score();
  const walks = [];
  for (const platform of ['android', 'ios']) {
    const built = await bundle(platform);
    for (let part = 0; part < parts; part++) walks.push(walk(built, { routes, part, parts }, score));
  }
  await Promise.all(walks);
  return score.report();
}

main()
  .catch(console.error)
  .then((hasPassed) => process.exit(hasPassed ? 0 : 1));
