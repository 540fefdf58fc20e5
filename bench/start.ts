import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Browser } from 'playwright-core';
import { openPhone } from '../e2e/browser';
import { phoneFont } from '../preview/page';
import { serve } from '../preview/service';
import { median } from './numbers';

/** Time to the first full frame, as a ratio to a bare app: the machine's own speed cancels out. */
const ROUNDS = 41;

interface App {
  name: string;
  entry: string;
  /** What its first screen shows before any answer of the service. */
  texts: string[];
}

const apps: App[] = [
  { name: '最小的应用', entry: 'bare', texts: ['首页'] },
  { name: '项目首页', entry: 'app', texts: ['待办', '其他功能', '我的'] },
];

const bundleOf = (entry: string) => `/bench/${entry}.bundle?platform=web&dev=false&minify=true&lazy=true`;

const pageOf = ({ entry, texts }: App) => `<!doctype html><html lang="zh-CN"><meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<style>${phoneFont}
  html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
<div id="root"></div>
<script>
  window.process = { env: {} };
  const wanted = ${JSON.stringify(texts)};
  const look = () => {
    const shown = document.querySelector('#root').textContent;
    if (!shown) requestAnimationFrame(look);
    // Whatever is drawn first has to be the whole page, for that is the frame whose time the browser keeps.
    else window.isWhole = wanted.every((text) => shown.includes(text));
  };
  look();
  globalThis.__loadBundleAsync = (path) => new Promise((resolve) => {
    const script = document.createElement('script');
    script.src = path;
    script.onload = resolve;
    document.body.append(script);
  });
</script>
<script src="${bundleOf(entry)}"></script>`;

/** The built code and the sample service, without the tools that build it. */
async function serveBuilds(port: number) {
  const files = new Map(apps.map((app) => [`/${app.entry}`, Buffer.from(pageOf(app))]));
  const build = async (path: string) => {
    const code = Buffer.from(await (await fetch(`http://localhost:${port}${path}`)).arrayBuffer());
    files.set(path, code);
    return code;
  };
  for (const { entry } of apps) await build(bundleOf(entry));
  const server = createServer(async (req, res) => {
    const path = req.url ?? '';
    const isCode = path.includes('.bundle');
    const isService = path.startsWith('/api/');
    const body = isService
      ? await (await serve(new Request(`http://localhost${path}`))).text()
      : (files.get(path) ?? (await build(path)));
    res.writeHead(200, { 'Content-Type': `${isCode ? 'application/javascript' : 'text/html'}; charset=utf-8` });
    res.end(body);
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  return { server, address: `http://localhost:${(server.address() as AddressInfo).port}` };
}

export async function measureStart(browser: Browser, port: number) {
  const { server, address } = await serveBuilds(port);
  const start = async ({ entry }: App) => {
    const page = await openPhone(browser);
    await page.goto(`${address}/${entry}`);
    const paint = await page.waitForFunction(
      () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime,
    );
    const value = Number(await paint.jsonValue());
    if (!(await page.evaluate('isWhole'))) throw new Error(`${entry}: the first frame lacks a part of the page`);
    await page.context().close();
    return value;
  };

  for (const app of apps) await start(app);
  const times = apps.map((): number[] => []);
  for (let round = 0; round < ROUNDS; round++) {
    for (const [i, app] of apps.entries()) times[i].push(await start(app));
  }
  server.close();
  const medians = times.map(median);
  const ratio = medians[1] / medians[0];
  for (const [i, { name }] of apps.entries()) console.log(`${name}：${medians[i].toFixed(0)} ms`);
  console.log(`首屏用时是最小应用的 ${ratio.toFixed(2)} 倍`);
}
