import type { Browser, Page } from 'playwright-core';
import { openPhone, PATIENCE } from './browser';
import type { Site } from './site';
import type { CheckPage, Outcome, Visit } from './types';

/** Libraries keep a little of every start. */
const VISITS_A_PAGE = 150;

/** A page of the checks that stays open, and is replaced when it is worn or broken. */
export class Tab {
  private page?: Page;
  private visits = 0;

  constructor(
    private readonly browser: Browser,
    private readonly site: Site,
  ) {}

  async catalogue() {
    return (await this.open()).evaluate(() => (globalThis as unknown as CheckPage).catalogue());
  }

  async visit(visit: Visit): Promise<Outcome> {
    if (++this.visits > VISITS_A_PAGE) await this.close();
    // Only a page in an endless loop takes that long.
    const watch = setTimeout(() => this.close(), PATIENCE);
    try {
      const page = await this.open();
      const outcome = await page.evaluate((asked) => (globalThis as unknown as CheckPage).visit(asked), visit);
      return { ...outcome, complaints: outcome.complaints.map(this.site.locate) };
    } catch (error) {
      await this.close();
      return { complaints: [`页面没有回应：${String(error).slice(0, 200)}`] };
    } finally {
      clearTimeout(watch);
    }
  }

  async close() {
    const { page } = this;
    this.page = undefined;
    this.visits = 0;
    await page?.context().close();
  }

  private async open() {
    if (this.page) return this.page;
    const page = await openPhone(this.browser);
    this.page = page;
    await page.goto(this.site.address);
    return page;
  }
}
