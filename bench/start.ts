import type { Browser, Route } from 'playwright-core';
import { openPhone } from '../e2e/browser';
import { median } from './numbers';

/** Time to the first full frame, as a ratio to a bare app: the machine's own speed cancels out. */
const ROUNDS = 15;
const LIMIT = 1.3;

interface App {
  name: string;
  entry: string;
  /** What its first screen shows before any answer of the service. */
  texts: string[];
}

const apps: App[] = [
  { name: '最小的应用', entry: 'bench/bare/index', texts: ['首页'] },
  { name: '项目首页', entry: 'preview/web/index', texts: ['待办', '其他功能', '我的'] },
];

const pageOf = ({ entry, texts }: App) => `<!doctype html><meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
<div id="root"></div><div id="host"></div>
<script>
  window.process = { env: {} };
  globalThis.__loadBundleAsync = (path) => new Promise((resolve) => {
    const script = document.createElement('script');
    script.src = path;
    script.onload = resolve;
    document.body.append(script);
  });
  const wanted = ${JSON.stringify(texts)};
  const look = () => {
    const shown = document.querySelector('#root').textContent;
    if (wanted.every((text) => shown.includes(text))) requestAnimationFrame(() => (window.firstFrame = performance.now()));
    else requestAnimationFrame(look);
  };
  look();
  __loadBundleAsync('/${entry}.bundle?platform=web&dev=false&minify=true');
</script>`;

export async function measureStart(browser: Browser, port: number) {
  const bundles = new Map<string, { body: Buffer; headers: Record<string, string> }>();
  // Answered from memory, so that building and sending the code isn't part of the time.
  const answer = async (route: Route) => {
    const url = route.request().url();
    if (!bundles.has(url)) {
      const response = await route.fetch({ timeout: 300_000 });
      bundles.set(url, { body: await response.body(), headers: { 'content-type': 'application/javascript' } });
    }
    await route.fulfill(bundles.get(url));
  };

  const start = async (app: App) => {
    const page = await openPhone(browser);
    await page.route(/\.bundle/, answer);
    await page.route(/\/start$/, (route) => route.fulfill({ contentType: 'text/html', body: pageOf(app) }));
    await page.goto(`http://localhost:${port}/start`, { waitUntil: 'commit' });
    const time = await page.waitForFunction(() => (globalThis as { firstFrame?: number }).firstFrame, undefined, {
      timeout: 300_000,
    });
    const value = Number(await time.jsonValue());
    await page.context().close();
    return value;
  };

  for (const app of apps) await start(app);
  const times = apps.map((): number[] => []);
  for (let round = 0; round < ROUNDS; round++) {
    for (const [i, app] of apps.entries()) times[i].push(await start(app));
  }
  const medians = times.map(median);
  const ratio = medians[1] / medians[0];
  for (const [i, { name }] of apps.entries()) console.log(`${name}：${medians[i].toFixed(0)} ms`);
  console.log(`首屏用时是最小应用的 ${ratio.toFixed(2)} 倍（上限 ${LIMIT}）`);
  return ratio <= LIMIT;
}
