import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { loadConfig, mergeConfig } from 'metro';
import { faultsOf } from './release';

/** Makes what a host application ships: for each system the code, its source map and its pictures. */
const require = createRequire(path.resolve('package.json'));
const fromReactNative = createRequire(require.resolve('react-native/package.json'));
const { unstable_buildBundleWithConfig: build } = fromReactNative('@react-native/community-cli-plugin');

const targets = [
  { platform: 'android', file: 'index.android.bundle' },
  { platform: 'ios', file: 'main.jsbundle' },
];

/** Writes the settings as the module that takes the place of the preview's addresses. */
function takeSettings(file: string | undefined) {
  if (!file) refuse('Name the file of settings: npm run bundle -- settings.json (see README.md).');
  const given = JSON.parse(readFileSync(file, 'utf8'));
  const faults = faultsOf(given);
  if (faults.length) refuse(`${file} can't make a release:\n  ${faults.join('\n  ')}`);
  const module = path.resolve('.release/addresses.js');
  mkdirSync(path.dirname(module), { recursive: true });
  writeFileSync(module, `exports.addresses = ${JSON.stringify(given)};\n`);
  return module;
}

async function releaseConfig(settingsModule: string) {
  const config = await loadConfig();
  const resolve = config.resolver.resolveRequest;
  return mergeConfig(config, {
    resolver: {
      resolveRequest(context, name, platform) {
        const found = (resolve ?? context.resolveRequest)(context, name, platform);
        if (found.type !== 'sourceFile') return found;
        if (found.filePath.startsWith(path.resolve('preview') + path.sep)) {
          throw new Error(`A release holds nothing of preview/, but ${context.originModulePath} imports ${name}`);
        }
        return found.filePath === path.resolve('src/addresses.ts') ? { ...found, filePath: settingsModule } : found;
      },
    },
  });
}

function refuse(message: string): never {
  console.error(message);
  process.exit(1);
}

async function main() {
  const settingsModule = takeSettings(process.argv[2]);
  for (const { platform, file } of targets) {
    const folder = path.resolve('dist', platform);
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
    const code = path.join(folder, file);
    await build(
      {
        platform,
        entryFile: 'index.ts',
        dev: false,
        minify: true,
        bundleOutput: code,
        sourcemapOutput: `${code}.map`,
        assetsDest: folder,
      },
      await releaseConfig(settingsModule),
    );
    tell(platform, code);
    if (platform === 'android') tell('android, Hermes bytecode', compile(code));
  }
}

/** Phones start bytecode without reading the text first. */
function compile(code: string) {
  const systems: Partial<Record<NodeJS.Platform, string>> = {
    darwin: 'osx-bin/hermesc',
    win32: 'win64-bin/hermesc.exe',
  };
  const compiler = path.join(
    path.dirname(require.resolve('hermes-compiler/package.json')),
    'hermesc',
    systems[process.platform] ?? 'linux64-bin/hermesc',
  );
  const out = code.replace(/\.bundle$/, '.hbc');
  // With a source map beside it, the bytecode carries no debugging tables of its own.
  execFileSync(compiler, ['-emit-binary', '-O', '-w', '-output-source-map', '-out', out, code]);
  return out;
}

const tell = (what: string, file: string) =>
  console.log(`${what}: ${path.relative('.', file)} ${(statSync(file).size / 1024 / 1024).toFixed(2)} MB`);

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
