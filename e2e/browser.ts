import { execSync } from 'node:child_process';
import { type Browser, chromium, type Page } from 'playwright-core';

export const PHONE = { width: 390, height: 844 };

/** How long a step may take before it counts as stuck: far more than a busy machine needs. */
export const PATIENCE = 90_000;

/** Chromium as this machine has it: named by CHROMIUM, or found on the path. */
export function launch(): Promise<Browser> {
  const found = 'command -v chromium || command -v chromium-browser || command -v google-chrome';
  const executablePath = process.env.CHROMIUM || execSync(found, { encoding: 'utf8' }).trim();
  // Other hosts fail at once, whatever network the machine has.
  const args = ['--no-proxy-server', '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost'];
  return chromium.launch({ executablePath, args });
}

export async function openPhone(browser: Browser): Promise<Page> {
  const context = await browser.newContext({ viewport: PHONE, hasTouch: true, isMobile: true, locale: 'zh-CN' });
  context.setDefaultTimeout(PATIENCE);
  return context.newPage();
}

/** Address of a screen of the preview. */
export function addressOf(port: number, path: string, params?: object, more: Record<string, string> = {}) {
  const query = new URLSearchParams({ path, code: 'whole', ...more });
  if (params) query.set('params', JSON.stringify(params));
  return `http://localhost:${port}/?${query}`;
}
