import { View } from 'react-native';
import { currentNavigator, navigate, push } from '~/navigation/navigate';
import type { MaterialCommonSelectParams, MaterialSelectParams } from '~/screens/Material/shared/pickerParams';
import type { MaterialRow } from '~/services/Material/material';
import { write } from '~/test/fill';
import { act, fireEventAsync, openAlone, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import * as pickRow from './picker/PickRow';

const cement = { supplierMaterial: 'sm5', materialName: '普通硅酸盐水泥', unit: '吨' };
const helmet = { supplierMaterial: 'sm7', materialName: '安全帽' };

beforeEach(() => openAlone(<View />));

async function pick(params: MaterialSelectParams, held: MaterialRow[] = []) {
  const callBack = jest.fn();
  await act(async () => navigate('SelectMaterial', { ...params, initSelectList: JSON.stringify(held), callBack }));
  return callBack;
}

async function pickCommon(params: MaterialCommonSelectParams) {
  const onConfirm = jest.fn();
  await act(async () => navigate('SelectMaterialCommon', { projectId: 'p1', ...params, onConfirm }));
  return onConfirm;
}

const findTicked = (count: number) => screen.findByText(`已选 ${count} 项`);
const materials = (rows: MaterialRow[]) => rows.map((row) => row.supplierMaterial);
const tapFirst = async (text: string | RegExp) => fireEventAsync.press((await screen.findAllByText(text))[0]);

test('全选 takes all lines of a contract, also hidden ones, and keeps what was typed', async () => {
  const contract: MaterialSelectParams = { tabKeys: ['newContract'], supplierId: 's3' };
  const callBack = await pick(contract, [{ ...cement, calledCount: '7' }, helmet]);
  await fireEventAsync.changeText(await screen.findByPlaceholderText('搜索材料名称'), '黄砂');
  await tap('全选');
  await tap('确定');
  const [all] = callBack.mock.calls[0];
  expect(materials(all)).toEqual(['sm7', 'sm3', 'sm4', 'sm5', 'sm6']);
  expect(all[3]).toMatchObject({ calledCount: '7', receiptType: 2 });

  const again = await pick(contract, all);
  await tap('全选');
  await tap('确定');
  expect(again).toHaveBeenCalledWith([helmet]);
});

test('a picker without a supplier does not offer the lines of the one before', async () => {
  await pick({ tabKeys: ['newContract', 'order'], supplierId: 's3' });
  await screen.findByText('合同内(4)');
  await tap('黄砂');
  await tapFirst('确定');
  await pick({ tabKeys: ['newContract', 'order'] });
  expect(await screen.findByText('该供应商暂无合同材料')).toBeTruthy();
  await tap('采购单内');
  expect(await screen.findByText('暂无采购单')).toBeTruthy();
});

test('the orders are those of the supplier, and a search without a match keeps the way to confirm', async () => {
  const callBack = await pick({ tabKeys: ['order'], supplierId: 's3' }, [cement]);
  await tap(/^普通硅酸盐水泥采购单/);
  expect(screen.queryByText(/商品混凝土/)).toBeNull();
  await tap('黄砂');
  await tap('全选');
  await findTicked(0);
  await tap('全选');
  await fireEventAsync.changeText(screen.getByPlaceholderText('搜索材料名称'), '没有的');
  await screen.findByText('暂无采购单');
  await tap('确定');
  expect(callBack.mock.calls[0][0]).toMatchObject([{ orderId: 'order6' }, { orderId: 'order6' }]);
});

test('a material that was ticked in an order by mistake goes out without that order', async () => {
  const callBack = await pick({ tabKeys: ['order', 'newContract'], supplierId: 's3' });
  await tap(/^普通硅酸盐水泥采购单/);
  await tap('黄砂');
  await tap('黄砂');
  await findTicked(0);
  await tap(/^合同内/);
  await tap('黄砂');
  await tap('确定');
  expect(callBack.mock.calls[0][0]).toMatchObject([{ materialName: '黄砂' }]);
  expect(callBack.mock.calls[0][0][0]).not.toHaveProperty('orderId');
});

test('another plan empties the selection after a question', async () => {
  const callBack = await pick({ tabKeys: ['purchase'], initOrderInfo: { orderId: 'plan2' } }, [cement]);
  await tap(/^主体五层采购单/);
  await tap('商品混凝土');
  await screen.findByText('切换计划单将清空已选择材料');
  await tap('取消');
  await findTicked(1);
  await tap('全选');
  await tap('确定');
  await waitFor(() => expect(screen.queryByText('切换计划单将清空已选择材料')).toBeNull());
  await tap('确定');
  expect(materials(callBack.mock.calls[0][0])).toEqual(['sm2']);
  expect(callBack.mock.calls[0][1]).toMatchObject({ orderId: 'plan4' });
});

test.each([
  ['leasesOrder', ['lm1', 'lm2', 'lm4']],
  ['leasesRepair', ['lm1', 'lm2', 'lm3', 'lm4']],
] as const)('全选 of %s takes %j', async (key, expected) => {
  const callBack = await pick({ tabKeys: [key], supplierId: 's5' });
  await tap('全选');
  await tap('确定');
  expect(materials(callBack.mock.calls[0][0])).toEqual(expected);
});

test('new materials need a unit, and end ticked, also one that was ticked before', async () => {
  const sent = watchRequests();
  await pick({ tabKeys: ['budget'] }, [helmet]);
  await tap('新增材料');
  await write('第1行材料名称', '安全帽');
  await write('第1行计量单位', '顶');
  await write('第2行材料名称', '止水钢板');
  await tap('确认添加新材料');
  await screen.findByText('请完善材料名或者单位');
  await write('第2行计量单位', '米');
  await tap('确认添加新材料');
  expect(await screen.findByText('已选择: 2项')).toBeTruthy();
  expect(sent('trilateral/list')[0].materialList).toMatchObject([
    { materialName: '安全帽', budgetType: '20', projectId: 'p1', origin: 1 },
    { materialName: '止水钢板', unit: '米' },
  ]);
});

test('materials beyond the budget are marked also when the origin comes after the list', async () => {
  const release = holdAnswers('get/origin');
  await pick({ tabKeys: ['common'] });
  await screen.findByText('安全帽');
  await act(async () => release());
  expect(await screen.findByText('预算外')).toBeTruthy();
});

test('of two typed rows that the library does not know, only the deleted one goes', async () => {
  const typed = [
    { tempId: 1, materialName: '甲' },
    { tempId: 2, materialName: '乙' },
  ];
  const callBack = await pick({ tabKeys: ['common'] }, typed);
  await tap('已选择: 2项');
  await fireEventAsync.press(await screen.findByLabelText('删除甲'));
  await tapFirst('选好了');
  expect(callBack).toHaveBeenCalledWith([typed[1]]);
});

test.each([
  ['the library', () => pick({ tabKeys: ['budget', 'subject'] }), '黄砂'],
  ['a business', () => pickCommon({ businessType: 'purchasePlan' }), '螺纹钢'],
])('a tick among the 2,000 materials of %s draws that row alone', async (_, open, name) => {
  const drawn = jest.spyOn(pickRow, 'PickRow');
  await open();
  await screen.findAllByText('螺纹钢');
  await screen.findAllByText('盘螺');
  await waitFor(() => expect(screen.queryByLabelText('加载中')).toBeNull());
  drawn.mockClear();
  await tap(name);
  expect(drawn.mock.calls.map(([row]) => row.name)).toEqual([name]);
});

describe('the picker of a business', () => {
  test('hands nothing back without a material', async () => {
    const onConfirm = await pickCommon({ businessType: 'purchase', extraData: { launchType: 'waitList' } });
    await tap('确定');
    expect(await screen.findByText('请选择材料')).toBeTruthy();
    expect(screen.queryByText(/采购计划内/)).toBeNull();
    expect(onConfirm).not.toHaveBeenCalled();
  });

  test('全选 keeps what was typed, also when no other row remains', async () => {
    const value = [{ ...cement, purchasePlanId: 'plan2', consumption: '3', price: '400' }];
    const onConfirm = await pickCommon({ businessType: 'purchase', value, selectedOrderId: 'plan2' });
    await screen.findByText(/^预算内\/外\(200\d\)/);
    await tap('全选');
    await tap('确定');
    const [rows, plan] = onConfirm.mock.calls[0];
    expect(rows).toHaveLength(4);
    expect(rows[1]).toMatchObject({ consumption: '3', price: '400' });
    expect(plan).toMatchObject({ orderId: 'plan2', name: '二号楼二次结构' });
  });

  test('another plan drops the rows of the first and keeps those without one', async () => {
    const value = [{ ...cement, purchasePlanId: 'plan2' }, helmet];
    const onConfirm = await pickCommon({ businessType: 'purchase', value, selectedOrderId: 'plan2' });
    await tap(/^主体五层采购计划/);
    await tap('商品混凝土');
    await screen.findByText('切换选择计划单会清空单据中的材料，是否切换？');
    await tap('确定');
    await waitFor(() => expect(screen.queryByText('提示')).toBeNull());
    await tap('确定');
    expect(onConfirm.mock.calls[0]).toMatchObject([[helmet, { purchasePlanId: 'plan4' }], { orderId: 'plan4' }]);
  });
});

// Last, since the sample library keeps what is added to it.
test.each([
  ['budget', '止水螺杆'],
  ['subject', '止水胶条'],
] as const)('a new material shows in the list of %s behind', async (key, name) => {
  await pick({ tabKeys: [key] });
  if (key === 'subject') await tap('五金劳保');
  await screen.findByText('安全帽');
  await tap('新增材料');
  await write('第1行材料名称', name);
  await write('第1行计量单位', '根');
  await tap('确认添加新材料');
  expect(await screen.findByText(name)).toBeTruthy();
});

test('a picker above another one leaves its ticks alone, and its late new material to it', async () => {
  const callBack = await pick({ tabKeys: ['common'] }, [cement]);
  const release = holdAnswers('trilateral/list');
  await tap('新增材料');
  await write('第1行材料名称', '遇水膨胀条');
  await write('第1行计量单位', '米');
  await tap('确认添加新材料');
  await act(async () => currentNavigator()?.goBack());
  await tap('确定');
  const above = jest.fn();
  await act(async () => push('SelectMaterial', { tabKeys: ['common'], callBack: above }));
  await screen.findByText('已选择: 0项');
  await act(async () => release());
  await tap('选好了');
  expect(above).toHaveBeenCalledWith([]);
  await screen.findByText('已选择: 2项');
  await tap('选好了');
  expect(callBack.mock.calls[0][0]).toMatchObject([cement, { materialName: '遇水膨胀条' }]);
});
