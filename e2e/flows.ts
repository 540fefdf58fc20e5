import type { Page } from 'playwright-core';

type Open = (path: string, params?: object, more?: Record<string, string>) => Promise<unknown>;

/** What people do, from start to end; a step that can't be done fails the flow. */
export const flows: Record<string, (page: Page, open: Open) => Promise<void>> = {
  '切换项目后首页显示新项目': async (page, open) => {
    await open('PersonalProject');
    await page.getByText('滨江花园三期').first().tap();
    await page.getByText('城西实验小学').tap();
    await page.getByText('城西实验小学').first().waitFor();
    await page.getByText('当前项目 城西实验小学').waitFor();
  },
};
