// Renders the drawings of src/assets to the pictures the app bundles: npx tsx scripts/pictures.ts [part of a name…]
// Without a name, only the drawings changed since they were last rendered.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';

const SCALE = 3;
const assets = join(__dirname, '../src/assets');

const pictureOf = (drawing: string) => drawing.replace(/\.svg$/, `@${SCALE}x.png`);
const isStale = (drawing: string) =>
  !existsSync(pictureOf(drawing)) || statSync(pictureOf(drawing)).mtimeMs < statSync(drawing).mtimeMs;

async function render(names: string[]) {
  const drawings = readdirSync(assets, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.svg'))
    .map((file) => join(assets, file))
    .filter((drawing) => (names.length ? names.some((name) => drawing.includes(name)) : isStale(drawing)));

  const browser = await chromium.launch({ executablePath: '/usr/bin/chromium' });
  const page = await browser.newPage({ deviceScaleFactor: SCALE });
  for (const drawing of drawings) {
    await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${readFileSync(drawing, 'utf8')}`);
    await page.locator('svg').screenshot({ path: pictureOf(drawing), omitBackground: true });
  }
  await browser.close();
  console.log(`${drawings.length} pictures rendered`);
}

render(process.argv.slice(2));
