import { execFile, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { availableParallelism } from 'node:os';
import path from 'node:path';
import { loadConfig, mergeConfig } from 'metro';
import { build, buildRelease, lastSettings, numbering, type Release } from '../../scripts/buildRelease';
import { Score } from '../Score';
import type { Share } from './types';

/** Makes the release of each system, and opens every route in Hermes, or those that are named. */
const routes = process.argv.slice(2);
const parts = Number(process.env.PROCESSES) || (routes.length ? 1 : Math.ceil(Math.min(availableParallelism(), 8) / 2));
const folder = path.resolve('dist/phone');
const hermes = path.resolve('node_modules/hermes-engine-cli/linux64-bin/hermes');
const STUCK = 900_000;

function compileAlone(file: string) {
  const presets = [['module:@react-native/babel-preset', { enableBabelRuntime: false }]];
  const { code } = require('@babel/core').transformFileSync(path.join(__dirname, file), { configFile: false, presets });
  return `(function (exports) {${code}\n})({});\n`;
}

/** The samples and the walk through them, as further modules of the release. */
async function bundleWalk({ platform, modules }: Release) {
  const file = path.join(folder, `walk.${platform}.js`);
  const shipped = new Set(modules.keys());
  const config = mergeConfig(await loadConfig(), {
    reporter: { update() {} },
    serializer: {
      getPolyfills: () => [],
      getModulesRunBeforeMainModule: () => [],
      createModuleIdFactory: () => numbering(modules),
      processModuleFilter: ({ path: name }) =>
        !shipped.has(path.relative('.', name)) && !/^__prelude__$|metro-runtime.*polyfills/.test(name),
    },
  });
  await build({ platform, entryFile: 'e2e/phone/walk.ts', dev: false, bundleOutput: file, assetsDest: folder }, config);
  return readFileSync(file, 'utf8');
}

/** This Hermes is older than the phones' and reads no bytecode of theirs, so it runs the text that they name as its source. */
function checkBytecode({ platform, bundle, text }: Release, score: Score) {
  const source = createHash('sha1').update(readFileSync(text)).digest();
  const isSame = readFileSync(bundle).subarray(12, 32).equals(source);
  score.add(`${platform} ${path.basename(bundle)}`, isSame ? [] : ['字节码不是由检查的代码生成的']);
}

async function walk({ platform, text, textMap }: Release, samples: string, part: number, score: Score) {
  const share: Share = { routes, part, parts };
  const before = `var share = ${JSON.stringify(share)};\n${compileAlone('engine.ts')}${compileAlone('natives.ts')}`;
  const code = readFileSync(text, 'utf8');
  // Its last line starts the module, which asks the host at once.
  const start = code.lastIndexOf('\n__r(');
  const script = path.join(folder, `${platform}-${part}.js`);
  writeFileSync(script, `${before}${code.slice(0, start)}\n${samples}${code.slice(start)}\nrig.begin();\n`);
  const output = await new Promise<string>((resolve) => {
    const limits = { timeout: STUCK, maxBuffer: 1e8 };
    execFile(hermes, ['-w', '-O0', script], limits, (_error, said, failed) => resolve(said + failed));
  });

  let sources: SourceMap | undefined;
  const locate = (complaint: string) =>
    complaint.replaceAll(script, '@').replace(/@:(\d+):(\d+)/g, (all, line, column) => {
      sources ??= new SourceMap(JSON.parse(readFileSync(textMap, 'utf8')));
      const found = sources.findEntry(line - before.split('\n').length, column - 1);
      return 'originalSource' in found ? `${found.originalSource}:${found.originalLine + 1}` : all;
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
  for (const release of await buildRelease(lastSettings())) {
    checkBytecode(release, score);
    const samples = await bundleWalk(release);
    for (let part = 0; part < parts; part++) walks.push(walk(release, samples, part, score));
  }
  await Promise.all(walks);
  return score.report();
}

main()
  .catch(console.error)
  .then((hasPassed) => process.exit(hasPassed ? 0 : 1));
