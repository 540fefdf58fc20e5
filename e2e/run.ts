import type { Browser } from 'playwright-core';
import { sampleParams } from '../preview/params';
import { startServer } from '../preview/server';
import { addressOf, launch, openPhone } from './browser';
import { flows } from './flows';

/**
 * Opens every route of the module in Chromium, once as it should be and once under each fault of the
 * service, then walks some flows. `npm run e2e -- Name` takes only what has that in its name.
 */
const PORT = Number(process.env.PORT) || 8090;
const AT_ONCE = 6;
const CRASHED = 'ops, 程序有点问题';
const faults = ['error', 'empty', 'slow', 'garbled'];

interface Check {
  name: string;
  run(browser: Browser): Promise<string[]>;
}

const openRoute = (route: string, params: object | undefined, fault?: string): Check => ({
  name: [route, params && JSON.stringify(params).slice(0, 60), fault].filter(Boolean).join(' '),
  async run(browser) {
    const page = await openPhone(browser);
    const complaints: string[] = [];
    if (!fault) {
      page.on('console', (message) => message.type() === 'error' && complaints.push(message.text().slice(0, 300)));
      page.on('response', (response) => response.status() === 404 && complaints.push(`没有回应：${response.url()}`));
    }
    page.on('pageerror', (error) => complaints.push(String(error.stack).slice(0, 500)));
    await page.goto(addressOf(PORT, route, params, fault ? { service: fault } : {}));
    await page.waitForFunction(() => document.querySelector('#root')?.textContent, undefined, { timeout: 30_000 });
    // While the service is slow, it is the waiting screen that counts.
    // Pages of other hosts, which a test machine may not reach, are not waited for.
    if (fault !== 'slow') await page.waitForLoadState('networkidle', { timeout: 5000 }).catch(() => {});
    await page.waitForTimeout(500);
    // The crash page stands in for the whole module.
    const text = await page.locator('#root').innerText();
    if (text.trim().startsWith(CRASHED)) complaints.push('页面崩溃');
    await page.context().close();
    return complaints;
  },
});

async function main() {
  const only = process.argv[2] ?? '';
  const server = await startServer(PORT);
  const browser = await launch();

  const page = await openPhone(browser);
  // The first look builds the code of every screen, which takes a while on a new machine.
  await page.goto(addressOf(PORT, 'PersonalProject'), { timeout: 600_000 });
  await page.waitForFunction(() => 'routeNames' in globalThis, undefined, { timeout: 600_000 });
  const routes = await page.evaluate(() => (globalThis as unknown as { routeNames: string[] }).routeNames);
  await page.context().close();

  const missing = routes.filter((route) => !Object.hasOwn(sampleParams, route));
  const opened = routes.flatMap((route) =>
    [sampleParams[route]]
      .flat()
      .flatMap((params) => [undefined, ...faults].map((fault) => openRoute(route, params, fault))),
  );
  const walked = Object.entries(flows).map(([name, walk]) => ({
    name,
    async run() {
      const phone = await openPhone(browser);
      phone.setDefaultTimeout(10_000);
      await walk(phone, (path, params, more) => phone.goto(addressOf(PORT, path, params, more)));
      await phone.context().close();
      return [];
    },
  }));
  const checks: Check[] = [...opened, ...walked].filter(({ name }) => name.includes(only));

  let passed = 0;
  const failed = missing.map((route) => `${route}: 缺少示例参数，请加到 preview/params`);
  const next = async (): Promise<void> => {
    const check = checks.shift();
    if (!check) return;
    const complaints = await check.run(browser).catch((error) => [String(error).slice(0, 500)]);
    if (complaints.length) failed.push(`${check.name}:\n  ${[...new Set(complaints)].join('\n  ')}`);
    else passed++;
    return next();
  };
  await Promise.all(Array.from({ length: AT_ONCE }, next));

  for (const failure of failed) console.error(failure);
  console.log(`${passed} passed, ${failed.length} failed`);
  await browser.close();
  server.close();
  process.exit(failed.length ? 1 : 0);
}

main();
