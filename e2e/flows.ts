import type { Page } from 'playwright-core';

type Open = (path: string, params?: object, more?: Record<string, string>) => Promise<unknown>;

/** What people do, from start to end; a step that can't be done fails the flow. */
export const flows: Record<string, (page: Page, open: Open) => Promise<void>> = {
  切换项目后首页显示新项目: async (page, open) => {
    await open('PersonalProject');
    await page.getByText('滨江花园三期').first().tap();
    await page.getByText('城西实验小学').tap();
    await page.getByText('城西实验小学').first().waitFor();
    await page.getByText('当前项目 城西实验小学').waitFor();
  },
  '在搜索页查合同，选中后回到列表，再次搜索时有历史': async (page, open) => {
    await open('KitGallery', { section: '搜索与选择' });
    await page.getByText('请输入合同名称').tap();
    await page.getByPlaceholder('请输入合同名称').fill('电梯');
    await page.keyboard.press('Enter');
    await page.getByText('电梯工程分包合同 016号').tap();
    await page.getByText('选了电梯工程分包合同 016号').waitFor();
    await page.getByText('请输入合同名称').tap();
    await page.getByText('搜索历史', { exact: true }).waitFor();
    await page.getByText('电梯', { exact: true }).waitFor();
  },
};
