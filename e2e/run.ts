import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import type { Browser } from 'playwright-core';
import { startServer } from '../preview/server';
import { addressOf, launch, openPhone } from './browser';
import { flows } from './flows';
import { type Check, Runner } from './Runner';
import { hurry, openScreens, openTwins, tapButtons } from './screens';
import { startSite } from './site';
import { Tab } from './Tab';
import type { Sample } from './types';

/** The browser run: every route, every button and whole flows. CONTRIBUTING.md says how to run a part of it. */
const { positionals: names, values } = parseArgs({ allowPositionals: true, options: { only: { type: 'string' } } });
const PORT = Number(process.env.PORT) || 8090;
const PAGES = Number(process.env.PAGES) || (names.length ? 2 : Math.min(availableParallelism(), 8));

const runs = (part: 'open' | 'twins' | 'taps' | 'hurry' | 'flows') => !values.only || values.only === part;

const isChosen = ({ route, feature }: Pick<Sample, 'route' | 'feature'>) =>
  !names.length || names.some((name) => name === route || `${feature}/`.startsWith(`${name}/`));

/** Flows load the page as people do, from the server that `npm start` runs. Its ids are numbers here, and texts in our tests. */
const flowChecks = (browser: Browser): Check[] =>
  Object.entries(flows)
    .filter(([title]) => !names.length || names.some((name) => title.includes(name)))
    .map(([name, walk]) => ({
      name,
      async run() {
        const page = await openPhone(browser);
        try {
          await walk(page, (path, params, more) =>
            page.goto(addressOf(PORT, path, params, { service: 'numbers', ...more })),
          );
          return { complaints: [] };
        } catch (error) {
          return { complaints: [String(error).slice(0, 1000)] };
        } finally {
          await page.context().close();
        }
      },
    }));

async function main() {
  await startServer(PORT, { maxWorkers: PAGES });
  const site = await startSite(PORT);
  const browser = await launch();
  try {
    const tabs = Array.from({ length: PAGES }, () => new Tab(browser, site));
    const runner = new Runner(tabs);
    const catalogue = await tabs[0].catalogue();
    const samples = catalogue.samples.filter(isChosen);
    const missing = catalogue.withoutSample.filter(isChosen);
    const walks = flowChecks(browser);
    if (!samples.length && !missing.length && !walks.length) throw new Error(`没有这个功能、路由或流程：${names}`);

    for (const { route } of missing) runner.score.add(route, ['缺少示例参数，请加到 preview/params']);
    if (runs('open')) await openScreens(runner, samples);
    if (runs('twins')) await openTwins(runner, samples);
    const { notes, hurried } =
      runs('taps') || runs('hurry') ? await tapButtons(runner, samples) : { notes: {}, hurried: [] };
    if (runs('hurry')) await hurry(runner, hurried);
    await Promise.all(tabs.map((tab) => tab.close()));
    if (runs('flows')) await runner.run('完整流程', walks);

    for (const [title, lines] of Object.entries<string[]>(notes)) {
      if (lines.length) console.log(`\n${title}（不算失败）：\n  ${lines.join('\n  ')}`);
    }
    return runner.score.report();
  } finally {
    await browser.close();
  }
}

main()
  .catch(console.error)
  .then((hasPassed) => process.exit(hasPassed ? 0 : 1));
