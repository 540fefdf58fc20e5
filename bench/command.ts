import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import type { Browser } from 'playwright-core';
import { openPhone } from '../e2e/browser';

const GIVE_UP_MS = 120_000;

/** Seconds from `npm start` to the home page, with the builders keeping what they made in `caches`. */
async function timeCommand(browser: Browser, port: number, caches: string) {
  const page = await openPhone(browser);
  const address = `http://localhost:${port}/`;
  const begun = performance.now();
  const command = spawn('npm', ['start'], {
    env: { ...process.env, PORT: String(port), TMPDIR: caches },
    stdio: ['ignore', 'ignore', 'inherit'],
    // In a group of its own, so that the server ends with it.
    detached: true,
  });
  const ended = once(command, 'close');
  try {
    while (!(await fetch(address).catch(() => undefined))) {
      if (command.exitCode !== null || performance.now() - begun > GIVE_UP_MS) throw new Error('npm start 没有启动');
      await pause(100);
    }
    await page.goto(address, { waitUntil: 'commit' });
    await page.getByText('其他功能').waitFor({ timeout: GIVE_UP_MS });
    return (performance.now() - begun) / 1000;
  } finally {
    if (command.pid && command.exitCode === null) process.kill(-command.pid);
    await ended;
    await page.context().close();
  }
}

export async function measureCommand(browser: Browser, port: number) {
  const caches = await mkdtemp(join(tmpdir(), 'vorrim-'));
  try {
    const first = await timeCommand(browser, port, caches);
    const again = await timeCommand(browser, port, caches);
    const ratio = (first / again).toFixed(1);
    console.log(`npm start 到首屏：首次是再次的 ${ratio} 倍（${first.toFixed(1)} 秒、${again.toFixed(1)} 秒）`);
  } finally {
    await rm(caches, { recursive: true, force: true, maxRetries: 3 });
  }
}
