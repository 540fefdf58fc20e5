import { spy } from 'mobx';
import { closeScreen, navigate } from '~/navigation/navigate';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { readSearchHistory } from '~/utils/searchHistory';

const [HEADER, LINES, EDIT] = ['paymentPlan/get/v1', 'monthly/item/page/v1', 'paymentPlan/edit/v1'];

const line = (id: string, planAmount: number, more?: object) => ({
  id,
  supplierName: id,
  planAmount,
  contractBalanceAmount: 4000,
  ...more,
});
const pageOf = (...records: object[]) => ({ records, total: records.length, pages: 1, current: 1 });

/** A small plan whose answers a test can change. */
function servePlan(more?: Record<string, unknown>) {
  const answers: Record<string, unknown> = {
    [HEADER]: { availableAmount: 6000, accumulatePlanAmount: 5000, planSummaryAmount: 5001 },
    [LINES]: pageOf(line('甲', 3000), line('乙', 2000)),
    [EDIT]: null,
    'paymentPlan/funds/get/v1': {},
    'paymentPlan/item/get/v1': { supplierName: '甲', planAmount: 3000, contractBalanceAmount: 4000.5 },
    'paymentPlan/item/edit/v1': null,
    ...more,
  };
  return { answers, sent: watchRequests(answers) };
}

const input = (name: string) => screen.findByLabelText(`${name}排款金额`);
const type = async (name: string, text: string) => fireEventAsync.changeText(await input(name), text);
const openPlan = () => openAbove('PaymentPlanDetail', { planId: 'small', isEditable: 1, isApproval: 1 });
const back = () => act(async () => closeScreen(null));
async function payInFull() {
  await tap('¥ 3,000.00');
  await tap('全额排款');
  await tap('提交');
  await screen.findByText('排款额提交成功');
}

describe('the list', () => {
  test('a plan is made, adjusted and submitted, and then can no longer be changed', async () => {
    await openAbove('PaymentPlanList');
    await tap('新增排款计划');
    await tap('确定');
    await screen.findByText('新增成功');
    await tap('知道了');
    await waitFor(() => expect(screen.getAllByText('待排款')).toHaveLength(2));
    await fireEventAsync.press(screen.getAllByText('待排款')[0]);
    await tap('调整金额');
    await type('杭州恒固钢材有限公司', '1234.5');
    await tap('完成修改');
    await screen.findByText('修改成功');
    await screen.findByText('1,234.50');

    await tap('发起审批');
    await tap('确认提交');
    await tap('回到项目中心');
    expect(getRootStore().homeStore.needRefresh).toBe(true);
    expect(routeNames()?.at(-1)).toBe('PaymentPlanDetail');
    expect(screen.queryByText(/调整金额|^发起审批$/)).toBeNull();
    await back();
    await waitFor(() => expect(screen.getAllByText('审批中')).toHaveLength(2));
  });

  test.each([
    [{ isSuccess: 'true' }, '新增成功'],
    [{ isSuccess: false }, '新增失败，请稍后重试'],
    [{ isSuccess: false, tips: '本月已有计划' }, '本月已有计划'],
  ])('a creation answered with %j says %s', async (answer, message) => {
    watchRequests({ 'paymentPlan/add/v1': answer });
    await openModule('PaymentPlanList');
    await tap('新增排款计划');
    await tap('确定');
    await screen.findByText(message);
    await tap('知道了');
  });

  test('after a refused creation the list comes back', async () => {
    watchRequests({ 'paymentPlan/add/v1': new Error('没有权限') });
    await openModule('PaymentPlanList');
    await tap('新增排款计划');
    await tap('确定');
    await tap('立即刷新');
    await screen.findByText('已拒绝');
  });

  test('without a payment cycle the person is sent to the finance staff', async () => {
    watchRequests({ 'paymentPlan/isAdd/v1': { isAdd: 0 } });
    await openModule('PaymentPlanList');
    await screen.findByText(/^请联系财务设置排款周期/);
    await tap('知道了');
    expect(screen.queryByText('新增排款计划')).toBeNull();
  });
});

describe('a plan', () => {
  test('typed amounts stay and count through sorting and reloading, and a commit moves them into the total', async () => {
    const { answers, sent } = servePlan();
    await openPlan();
    await tap('调整金额');
    await type('甲', '4000');
    expect(screen.queryByText('超出本月最大可用余额')).toBeNull();
    await type('甲', '4000.1');
    for (const refused of ['40x00.1', '4000.1.', '-4', '0']) await type('甲', refused);
    await screen.findByText('超出本月最大可用余额');

    await tap('结算应付余额');
    await tap(/^供应商\(/);
    await tap('取消');
    await waitFor(() => expect(sent(HEADER)).toHaveLength(2));
    expect(sent(LINES).at(-1)).toMatchObject({ planId: 'small', descs: 'contract_balance_amount' });
    expect((await input('甲')).props.value).toBe('4000.1');
    await screen.findByText('¥ 6,000.10');

    answers[HEADER] = new Error('服务繁忙');
    await tap('完成修改');
    await screen.findByText('4,000.10');
    await screen.findByText('¥ 6,000.10');

    answers[HEADER] = { planSummaryAmount: 6001 };
    await tap('调整金额');
    await type('乙', '');
    await tap('完成修改');
    await waitFor(() =>
      expect(sent(EDIT)).toEqual([
        {
          planId: 'small',
          planSummaryAmount: 5001,
          itemList: [{ id: '甲', planAmount: 4000.1, changeAmount: 1000.1 }],
        },
        { planId: 'small', planSummaryAmount: 6001, itemList: [{ id: '乙', planAmount: 0, changeAmount: -2000 }] },
      ]),
    );
  });

  test('a refused change returns to editing; no change sends nothing', async () => {
    const { sent } = servePlan({ [EDIT]: new Error('已被他人修改') });
    await openPlan();
    await tap('调整金额');
    await tap('完成修改');
    expect(sent(EDIT)).toEqual([]);
    await tap('调整金额');
    await type('甲', '1');
    await tap('完成修改');
    await screen.findByText('已被他人修改');
    expect((await input('甲')).props.value).toBe('1');
  });

  test('a plan is sent for approval only once its amounts are saved', async () => {
    servePlan();
    const release = holdAnswers(EDIT);
    await openPlan();
    await tap('调整金额');
    for (const [text, shown] of [
      ['.5', '0.5'],
      ['0.', '0.'],
      ['0', ''],
      ['.5', '0.5'],
    ]) {
      await type('甲', text);
      expect((await input('甲')).props.value).toBe(shown);
    }
    await tap('完成修改');
    expect(screen.queryByText('发起审批')).toBeNull();
    release();
    await screen.findByText('发起审批');
  });

  test('what is typed while the plan’s total is still on its way is saved too', async () => {
    const { sent } = servePlan();
    const release = holdAnswers(HEADER);
    await openPlan();
    await tap('调整金额');
    await type('甲', '1');
    await tap('完成修改');
    await type('甲', '12');
    release();
    await screen.findByText('发起审批');
    expect(sent(EDIT)).toMatchObject([{ itemList: [{ planAmount: 12 }] }]);
  });

  test('an amount saved on the item screen is not undone, even while its line is not loaded', async () => {
    const { answers, sent } = servePlan();
    await openPlan();
    await tap('调整金额');
    await type('甲', '1');
    await type('乙', '2');
    await act(async () => navigate('PaymentPlanItemDetail', { itemId: '甲', isEditable: 1 }));
    await payInFull();
    expect(sent('item/edit/v1')).toEqual([{ itemId: '甲', updateAmount: '4000.5' }]);
    answers[LINES] = pageOf(line('乙', 2000));
    await back();
    await tap('完成修改');
    await waitFor(() => expect(sent(EDIT)[0]?.itemList).toEqual([{ id: '乙', planAmount: 2, changeAmount: -1998 }]));
  });

  test('the list below hears of an amount that is saved on the item screen', async () => {
    servePlan();
    const onRefresh = jest.fn();
    await openAbove('PaymentPlanDetail', { planId: 'small', isEditable: 1, onRefresh });
    await tap('甲');
    await payInFull();
    expect(onRefresh).toHaveBeenCalledTimes(1);
  });

  test('a rejected plan is planned again and confirmed once', async () => {
    const { sent } = servePlan({ 'paymentPlan/again/v1': { isApproval: 0 }, 'paymentPlan/confirm/v1': null });
    const onRefresh = jest.fn();
    await openAbove('PaymentPlanDetail', { planId: 'small', isAgain: 1, isApproval: 1, onRefresh });
    await tap('重新排款');
    await tap('确认');
    const finish = await screen.findByText('完成');
    await act(async () => {
      fireEvent.press(finish);
      fireEvent.press(finish);
    });
    await waitFor(() => expect(routeNames()).toEqual(['UpdatePage']));
    expect(sent('confirm/v1')).toEqual([{ planId: 'small' }]);
    expect(onRefresh).toHaveBeenCalledTimes(2);
  });

  test('typing in a plan of 500 rows redraws that row and the total', async () => {
    servePlan({ [LINES]: pageOf(...Array.from({ length: 500 }, (_, index) => line(`供应商${index}`, 10))) });
    await openPlan();
    await tap('调整金额');
    await input('供应商3');
    expect(screen.getAllByLabelText(/排款金额$/).length).toBeLessThan(60);

    const drawn: string[] = [];
    const stop = spy((event) => event.type === 'reaction' && drawn.push(event.name));
    await type('供应商3', '25');
    await type('供应商3', '250');
    stop();
    // An earlier test's toast may fade meanwhile.
    expect(drawn.filter((name) => name !== 'observerToasts').sort()).toEqual([
      ...Array(2).fill('observerPlanAmountCell'),
      ...Array(2).fill('observerPlanSummary'),
    ]);
    await screen.findByText('¥ 5,240.00');
  });
});

test("an item's refused amount gives way to the stored one", async () => {
  servePlan({ 'paymentPlan/item/edit/v1': new Error('计划已提交') });
  await openModule('PaymentPlanItemDetail', { itemId: '甲', isEditable: 1 });
  await tap('¥ 3,000.00');
  const field = await screen.findByPlaceholderText('¥ 请输入金额');
  await fireEventAsync.changeText(field, '12.5');
  await fireEventAsync.changeText(field, '1.2.5');
  expect(field.props.value).toBe('12.5');
  await tap('提交');
  await screen.findByText('计划已提交');
  await screen.findByText('¥ 3,000.00');
});

describe('searching', () => {
  async function searchItems(text: string) {
    await openModule('UpdatePage');
    await act(async () => {
      getRootStore().redirect(
        'SearchPaymentPlanList?planId=small&isEditable=1&remote=true&cacheKey=k&placeholder=名称',
      );
    });
    const field = await screen.findByPlaceholderText('名称');
    await fireEventAsync.changeText(field, text);
    await fireEventAsync(field, 'submitEditing');
  }

  test('the supplier search asks once for a burst of typing, and not at all once it is closed', async () => {
    const sent = watchRequests();
    const asked = () => sent(LINES).flatMap((body) => body?.supplierName ?? []);
    await openAbove('PaymentPlanDetail', { planId: 'plan1' });
    await tap(/^供应商\(/);
    const field = await screen.findByPlaceholderText('请输入供应商名称');
    for (const text of ['租', '租赁']) await fireEventAsync.changeText(field, text);
    await screen.findByText('共找到2个包含“租赁”的供应商');
    await fireEventAsync.changeText(field, '钢');
    await tap('取消');
    await act(() => new Promise((resolve) => setTimeout(resolve, 900)));
    expect(asked()).toEqual(['租赁']);
    await screen.findByText('供应商(8)');
  });

  test("from its link the item search keeps a history, and sends what was typed with its own plan's total", async () => {
    const updateList = [{ id: 'log', operator: '赵敏', operateTime: '2026-03-05 09:30:00', updateAmount: 777 }];
    const { sent } = servePlan({
      [LINES]: pageOf(line('甲', 3000, { isUpdate: 1, updateList }), line('乙', 2000)),
    });
    await searchItems('公司');
    await tap('有更新');
    await screen.findByText('777.00');
    await fireEventAsync.press(screen.getAllByLabelText('关闭')[0]);
    expect(readSearchHistory('k')).toBe('公司');
    expect(sent(LINES)).toMatchObject([{ planId: 'small', search: '公司' }]);

    await tap('修改金额');
    for (const text of ['300', '250', '2x50']) await type('甲', text);
    await tap('清空');
    await tap('完成修改');
    await screen.findByText('250.00');
    await tap('修改金额');
    await tap('完成修改');
    const itemList = [
      { id: '甲', planAmount: '250' },
      { id: '乙', planAmount: 0 },
    ];
    await waitFor(() =>
      expect(sent(EDIT)).toEqual(
        [itemList, []].map((itemList) => ({ planId: 'small', planSummaryAmount: 5001, itemList })),
      ),
    );
    await tap('甲');
    await screen.findByText('本月排款金额');
  });

  test.each([
    ['going back', () => tap('取消'), ['UpdatePage']],
    ['a link', () => act(async () => getRootStore().redirect('PaymentPlanList')), ['UpdatePage', 'PaymentPlanList']],
  ])('the item search asks before %s drops typed amounts', async (_, leave, left) => {
    servePlan();
    await searchItems('公司');
    await tap('修改金额');
    await type('甲', '1');
    await leave();
    await screen.findByText('修改的金额尚未保存，确定离开吗？');
    await tap('取消');
    await screen.findByDisplayValue('1');
    expect(routeNames()).toEqual(['UpdatePage']);
    await leave();
    await tap('确定');
    await waitFor(() => expect(screen.queryByPlaceholderText('名称')).toBeNull());
    expect(routeNames()).toEqual(left);
  });
});
