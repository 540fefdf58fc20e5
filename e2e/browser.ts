import { execSync } from 'node:child_process';
import { type Browser, chromium, type Page } from 'playwright-core';

export const PHONE = { width: 390, height: 844 };

/** Chromium as this machine has it: named by CHROMIUM, or found on the path. */
export function launch(): Promise<Browser> {
  const found = 'command -v chromium || command -v chromium-browser || command -v google-chrome';
  const executablePath = process.env.CHROMIUM || execSync(found, { encoding: 'utf8' }).trim();
  return chromium.launch({ executablePath });
}

export async function openPhone(browser: Browser): Promise<Page> {
  const context = await browser.newContext({ viewport: PHONE, hasTouch: true, isMobile: true, locale: 'zh-CN' });
  return context.newPage();
}

/** Address of a screen of the preview. */
export function addressOf(port: number, path: string, params?: object, more: Record<string, string> = {}) {
  const query = new URLSearchParams({ path, code: 'whole', ...more });
  if (params) query.set('params', JSON.stringify(params));
  return `http://localhost:${port}/?${query}`;
}
