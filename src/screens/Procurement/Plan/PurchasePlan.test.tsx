import { currentNavigator, push } from '~/navigation/navigate';
import { purchasePlans } from '~/preview/service/data/purchaseOrders';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { pressBack, tap } from '~/test/tap';

test('some materials of a plan become an order, and the plan moves to the next tab', async () => {
  const posted = watchRequests();
  await openAbove('ProcurementPlanList');
  await tap('二号楼二次结构采购计划');
  await tap('直接采购');
  await tap('生成采购单');
  await screen.findByText('请选择材料');
  await tap('黄砂');
  await tap('生成采购单');

  await screen.findByDisplayValue('黄砂');
  await tap('确认');
  await screen.findByText('请选择采购方式');
  await tap('采购方式');
  await tap('零星采购');
  await tap('供应商');
  await tap('杭州恒固钢材有限公司');
  await screen.findByDisplayValue('沈立新');
  await tap('无发票');
  await fireEventAsync.changeText(screen.getByLabelText(/单价/), '120.1');
  await tap('确认');
  await tap('确定');

  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'ProcurementPlanList', 'ProcDetail']));
  expect(posted('purchase/addOrEdit')).toMatchObject([
    { purchasePlanId: 'plan2', type: 1, supplierId: 's1', totalPrice: 6005, infoList: [{ supplierMaterial: 'sm6' }] },
  ]);
  expect(posted('purchase/addOrEdit')[0].arrivalDate).toBe(purchasePlans.find('plan2').arrivalDate);
  await pressBack();
  await screen.findByText('处理中(2)');
});

test('a material that is needed twice, and materials without an id, are chosen line by line', async () => {
  const sand = { materialName: '黄砂', supplierMaterial: 'sm6' };
  purchasePlans.add({
    ...purchasePlans.find('plan2'),
    id: 'byLine',
    infoList: [
      { ...sand, consumption: 50 },
      { ...sand, consumption: 51 },
      { materialName: '甲料', consumption: 52 },
      { materialName: '乙料', consumption: 53 },
    ],
  });
  const ordered = async () => {
    await tap('生成采购单');
    await waitFor(() => expect(routeNames()?.at(-1)).toBe('ProcCreate'));
    const params = currentNavigator()?.getCurrentRoute()?.params as { list: { consumption: number }[] } | undefined;
    return params?.list.map(({ consumption }) => consumption);
  };
  await openAbove('ProcurementPlanDetail', { orderId: 'byLine' });
  await tap('直接采购');
  await tap('数量：51吨');
  await tap('乙料');
  expect(await ordered()).toEqual([51, 53]);

  await act(async () => push('ProcurementPlanDetail', { orderId: 'byLine' }));
  await tap('直接采购');
  await tap('全选');
  expect(await ordered()).toEqual([50, 51, 52, 53]);
});

test('finishing counts the materials that still wait', async () => {
  await openAbove('ProcWaitList');
  await tap('主体五层采购计划');
  await tap('完成采购');
  await screen.findByText('还有1个材料待采购，确定完成采购吗？');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'ProcWaitList']));
  await waitFor(() => expect(screen.queryByText('主体五层采购计划')).toBeNull());
});

test('an edited plan asks before it is left, refuses a quantity of 0 and keeps its project', async () => {
  purchasePlans.add({ ...purchasePlans.find('plan1'), id: 'other', projectId: 'p2' });
  const posted = watchRequests();
  await openAbove('ProcurementPlanCreate', { orderId: 'other' });
  await fireEventAsync.changeText(await screen.findByDisplayValue('400'), '0');
  await pressBack();
  await screen.findByText('确定放弃本次修改？');
  await tap('取消');
  await tap('确认');
  await screen.findByText('请先完善材料信息');
  await fireEventAsync.changeText(screen.getByDisplayValue('0'), '5');
  await tap('确认');
  await tap('确定');
  await screen.findByText('外架搭设采购计划单');
  expect(posted('share/addOrEdit/v1')).toMatchObject([
    { id: 'other', projectId: 'p2', infoList: [{ name: '脚手架钢管', consumption: '5' }, { name: '安全帽' }] },
  ]);
});

test('a saved plan is changed from its details, which then show it', async () => {
  await openAbove('ProcurementPlanDetail', { orderId: 'plan1' });
  await tap('修改');
  await fireEventAsync.changeText(await screen.findByDisplayValue('400'), '410');
  await tap('确认');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'ProcurementPlanDetail']));
  expect(await screen.findByText(/410/)).toBeTruthy();
});

test('the lines of a plan stand in the order of choosing, whatever place they had, and go without one', async () => {
  const list = [
    { materialName: '黄砂', supplierMaterial: 'sm6', consumption: 5, price: 1, index: 4 },
    { materialName: '安全帽', supplierMaterial: 'sm7', consumption: 6, price: 1, index: 0 },
  ];
  const posted = watchRequests();
  await openAbove('EnquiryCreate', { planId: 'plan2', list, launchType: 'waitList', arrivalDate: '2027-03-05' });
  await screen.findByDisplayValue('黄砂');
  await tap('确认');
  await tap('确定');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('EnquiryDetail'));
  const [{ infoList, arrivalDate }] = posted('inquirySheet/v1/add');
  expect(arrivalDate).toBe('2027-03-05');
  expect(
    infoList.map(({ materialName, index }: { materialName: string; index?: number }) => [materialName, index]),
  ).toEqual([
    ['黄砂', undefined],
    ['安全帽', undefined],
  ]);
});

test('a saved plan is submitted for approval once', async () => {
  await openAbove('ProcurementPlanDetail', { orderId: 'plan1' });
  await tap('发起审批');
  await screen.findByText('何志勇');
  await tap('提交审批');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['UpdatePage', 'ProcurementPlanDetail']));
  await waitFor(() => expect(screen.queryByText('发起审批')).toBeNull());
  expect(purchasePlans.find('plan1').status).toBe(1);
});

test('a plan is named after its first material, as far as a name may go', async () => {
  await openAbove('ProcurementPlanCreate');
  await tap('手动输入材料');
  await fireEventAsync.changeText(await screen.findByLabelText('材料名称'), '蒸压加气混凝土砌块（填充墙专用）');
  await fireEventAsync.changeText(screen.getByLabelText('单位'), '块');
  await fireEventAsync.changeText(screen.getByLabelText('数量'), '3');
  await tap(/^(保存|确定)$/);
  await screen.findByDisplayValue('蒸压加气混凝土砌块（填充');
});
