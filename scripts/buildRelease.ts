import { existsSync, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { loadConfig, mergeConfig } from 'metro';
import { compile, fromReactNative } from './compile';
import { readSettings } from './release';

export const { unstable_buildBundleWithConfig: build } = fromReactNative('@react-native/community-cli-plugin');

/** What React Native looks for in the host application, and in an update. */
const targets = [
  { platform: 'android', file: 'index.android.bundle' },
  { platform: 'ios', file: 'main.jsbundle' },
] as const;

export interface Release {
  platform: 'android' | 'ios';
  /** What the host ships, and nothing else. */
  folder: string;
  /** The code in it. */
  bundle: string;
  /** The text that the code was made of. */
  text: string;
  /** Leads from there to our lines. */
  textMap: string;
  /** By their path in the project, the numbers that modules have in the bundle. */
  modules: Map<string, number>;
}

const KEPT_SETTINGS = path.resolve('.release/settings.json');

/** Those of the release that lies in `dist/`. */
export const lastSettings = () => (existsSync(KEPT_SETTINGS) ? KEPT_SETTINGS : '.ci/settings.json');

/** Writes the settings as the module that takes the place of the preview's addresses. */
function takeSettings(file: string) {
  const given = readSettings(file);
  const module = path.resolve('.release/addresses.js');
  mkdirSync(path.dirname(module), { recursive: true });
  writeFileSync(KEPT_SETTINGS, JSON.stringify(given));
  writeFileSync(module, `exports.addresses = ${JSON.stringify(given)};\n`);
  return module;
}

async function releaseConfig(settingsModule: string, modules: Release['modules']) {
  const config = await loadConfig();
  const resolve = config.resolver.resolveRequest;
  return mergeConfig(config, {
    reporter: { update() {} },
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
    serializer: {
      createModuleIdFactory: () => numbering(modules),
    },
  });
}

/** Numbers modules, and keeps the numbers. */
export const numbering = (modules: Release['modules']) => (file: string) => {
  const name = path.relative('.', file);
  if (!modules.has(name)) modules.set(name, modules.size);
  return modules.get(name) as number;
};

/** Makes what a host application ships, in `dist/`: for each system the code and its pictures. */
export async function buildRelease(settingsFile: string): Promise<Release[]> {
  const settingsModule = takeSettings(settingsFile);
  const releases: Release[] = [];
  for (const { platform, file } of targets) {
    const folder = path.resolve('dist', platform);
    const text = path.resolve('dist/text', `${platform}.js`);
    const release = { platform, folder, text, bundle: path.join(folder, file), textMap: `${text}.map` };
    const modules: Release['modules'] = new Map();
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
    await build(
      {
        platform,
        entryFile: 'index.ts',
        dev: false,
        minify: true,
        bundleOutput: text,
        sourcemapOutput: release.textMap,
        sourcemapSourcesRoot: path.resolve('.'),
        assetsDest: folder,
      },
      await releaseConfig(settingsModule, modules),
    );
    compile(release);
    releases.push({ ...release, modules });
  }
  return releases;
}
