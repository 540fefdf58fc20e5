import type { Browser, Page } from 'playwright-core';
import { addressOf, openPhone } from '../e2e/browser';

const ROUNDS = 5;

/** Pages of the gallery that show the same 2,000 rows. */
const lists = { FlatList: '长列表（FlatList）', PagedListView: '长列表' };

/** The code as people get it, though the page asks for the one to develop with. */
async function serveReleaseCode(page: Page, bundles: Map<string, Buffer>) {
  await page.route(/\.bundle/, async (route) => {
    const url = route.request().url().replace('dev=true&minify=false', 'dev=false&minify=true');
    let body = bundles.get(url);
    if (!body) {
      body = await (await route.fetch({ url, timeout: 300_000 })).body();
      bundles.set(url, body);
    }
    await route.fulfill({ body, contentType: 'application/javascript' });
  });
}

/** Notes for four seconds how long each frame takes. */
const WATCH_FRAMES = `new Promise((resolve) => {
  const times = [];
  requestAnimationFrame(function note(time) {
    times.push(time);
    if (time - times[0] < 4000) requestAnimationFrame(note);
    else resolve(times.slice(1).map((one, i) => one - times[i]));
  });
})`;

async function scroll(page: Page) {
  const frames = page.evaluate<number[]>(WATCH_FRAMES);
  const session = await page.context().newCDPSession(page);
  await session.send('Input.synthesizeScrollGesture', { x: 190, y: 600, yDistance: -16_000, speed: 4000 });
  return frames;
}

/** Share of frames over 33 ms, beside that of the bare list. */
export async function measureLists(browser: Browser, port: number) {
  const bundles = new Map<string, Buffer>();
  const frames: Record<string, number[]> = {};
  for (let round = 0; round < ROUNDS; round++) {
    for (const [name, section] of Object.entries(lists)) {
      const page = await openPhone(browser);
      await serveReleaseCode(page, bundles);
      await page.goto(addressOf(port, 'KitGallery', { section }), { timeout: 300_000 });
      await page.getByText('螺纹钢 8', { exact: true }).waitFor({ timeout: 300_000 });
      await page.waitForTimeout(500);
      frames[name] = [...(frames[name] ?? []), ...(await scroll(page))];
      await page.context().close();
    }
  }
  const [bare, ours] = Object.entries(frames).map(([name, times]) => {
    const share = times.filter((time) => time > 33).length / times.length;
    console.log(`滚动两千行，${name}：${(share * 100).toFixed(1)}% 的帧超过 33 ms（共 ${times.length} 帧）`);
    return times.reduce((sum, time) => sum + time) / times.length;
  });
  console.log(`每帧用时是 FlatList 的 ${(ours / bare).toFixed(2)} 倍`);
}
