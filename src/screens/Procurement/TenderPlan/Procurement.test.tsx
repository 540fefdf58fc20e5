import MaterialDetailTable from '~/screens/Procurement/shared/MaterialDetailTable';
import OtherCostsBlock from '~/screens/Procurement/shared/OtherCostsBlock';
import { PurchaseOrderDetailBlock } from '~/screens/Procurement/shared/PurchaseOrderDetailBlock';
import { write } from '~/test/fill';
import { openAbove } from '~/test/flows';
import { openAlone, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

test('other costs reach the form only complete and saved', async () => {
  const onChange = jest.fn();
  await openAlone(<OtherCostsBlock value={[{ sumSymbol: -1, name: '优惠', amount: '50' }]} onChange={onChange} />);
  await tap('修改');
  await write('金额', '80');
  await tap('取消');
  await tap('修改');
  expect((await screen.findByLabelText('金额')).props.value).toBe('50');
  await write('金额', '12.5.3');
  await tap('+ 继续添加');
  await tap('保存');
  expect(screen.getByText('请完善信息')).toBeTruthy();
  expect(onChange).not.toHaveBeenCalled();
  await tap('删除此条');
  await tap('保存');
  expect(onChange.mock.calls).toEqual([[[{ sumSymbol: -1, name: '优惠', amount: '12.53' }]]]);
});

test.each([
  [0, 0],
  [2, 1],
])('an order of invoice type %i shows %i tax rates', async (invoiceType, count) => {
  await openAlone(<PurchaseOrderDetailBlock data={{ invoiceType, invoiceTaxRate: 3 }} />);
  await screen.findByText('大宗采购');
  expect(screen.queryAllByText('3%')).toHaveLength(count);
});

test('the home leads to a tender plan of the current project', async () => {
  await openAbove('ProcurementHome');
  await tap('主体结构商品混凝土采购');
  expect(await screen.findByText('发布人：林晓燕 采购员')).toBeTruthy();
  expect(screen.queryByText('操场基层水泥砂石采购', { includeHiddenElements: true })).toBeNull();
});

test('a tender plan says what is not known', async () => {
  const plan = { planId: 'bare', planName: '零星材料采购' };
  watchRequests({
    'plan/page': { records: [plan], total: 1 },
    'plan/get': { ...plan, materialListing: { materials: [{ materialName: '黄砂', category: [], brand: '' }] } },
  });
  await openAbove('ProcurementList');
  await screen.findByText('采购物料：-');
  await tap(plan.planName);
  await screen.findByText('物料类目: / 品牌:- / 规格型号: / 单位:');
});

test.each([
  [[{ totalPrice: 12345.6 }, { price: 0.1, consumption: 3 }], '12,345.9'],
  [[{ price: 0, consumption: 3 }], '0'],
  [[{ consumption: 3 }], '-'],
])('the materials %j come to %s', async (rows, total) => {
  await openAlone(<MaterialDetailTable hasTotal value={rows.map((row) => ({ materialName: '黄砂', ...row }))} />);
  expect(await screen.findByText(total)).toBeTruthy();
});
