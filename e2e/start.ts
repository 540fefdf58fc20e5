import type { Page } from 'playwright-core';
import type { MetroGlobals } from './modules';

/** Each is built before `npm start` shows anything. A library for animations or widgets alone brings hundreds. */
const MOST_LIBRARY_MODULES = 560;
/** The stores that the frame and the home page need, which bring their services. Those of features wait for one. */
const START_STORES = [
  'CommonStore',
  'CurrentProjectStore',
  'DataStore',
  'HomeStore',
  'MainStore',
  'NotificationStore',
  'PermissionStore',
  'PreviewStore',
  'RootStore',
  'TagStore',
  'useStores',
].map((name) => `src/stores/${name}.ts`);

/** The packages of `package.json` that the frame and the home page need. The others wait for their features. */
const START_LIBRARIES = [
  '@babel/runtime',
  '@react-navigation/native',
  '@react-navigation/stack',
  'dayjs',
  'fast-deep-equal',
  'mobx',
  'mobx-react-lite',
  'react',
  'react-dom',
  'react-native',
  'react-native-mmkv',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-web',
];

const modulesOf = (page: Page) =>
  page.evaluate(() => {
    const modules = (globalThis as unknown as MetroGlobals).__r.getModules();
    return [...modules.values()].map(({ verboseName, isInitialized, dependencyMap }) => ({
      file: verboseName,
      hasRun: isInitialized,
      uses: Object.values(dependencyMap ?? {}).flatMap((id) => modules.get(id)?.verboseName ?? []),
    }));
  });

type Modules = Awaited<ReturnType<typeof modulesOf>>;

function foreignFeatureCode(modules: Modules) {
  const allowed = new Set(
    modules.map(({ file }) => file).filter((file) => file.startsWith('src/screens/Workbench/Home/')),
  );
  for (const user of allowed) {
    const { uses = [] } = modules.find(({ file }) => file === user) ?? {};
    for (const file of uses) if (/^src\/screens\/.*\/shared\//.test(file)) allowed.add(file);
  }
  return modules.map(({ file }) => file).filter((file) => file.startsWith('src/screens/') && !allowed.has(file));
}

/** What has come with the home page, which this page shows, and should have waited. */
export async function excessOfStart(page: Page) {
  const modules = await modulesOf(page);
  const libraries = modules.filter(({ file }) => file.startsWith('node_modules/'));
  const tooMany = Object.keys(require('../package.json').dependencies).filter(
    (name) => !START_LIBRARIES.includes(name) && libraries.some(({ file }) => file.startsWith(`node_modules/${name}/`)),
  );
  const foreign = foreignFeatureCode(modules);
  const needed = new Set([
    ...START_STORES,
    ...modules.flatMap(({ file, uses }) => (START_STORES.includes(file) ? uses : [])),
  ]);
  const early = modules
    .map(({ file }) => file)
    .filter((file) => /^src\/(stores|services)\//.test(file) && !needed.has(file));
  return [
    foreign.length > 0 && `其他功能的代码：${foreign.join('、')}`,
    tooMany.length > 0 && `只有某些功能才用的库：${tooMany.join('、')}`,
    libraries.length > MOST_LIBRARY_MODULES && `${libraries.length} 个库模块，上限 ${MOST_LIBRARY_MODULES}`,
    early.length > 0 && `功能的 store 和 service：${early.join('、')}`,
  ].filter(Boolean);
}

/** The screens and parts of screens whose code has run. */
export const screenCodeRun = async (page: Page) =>
  (await modulesOf(page))
    .filter(({ file, hasRun }) => hasRun && /^src\/screens\/.*\.tsx$/.test(file))
    .map(({ file }) => file);
