import { closeScreen, navigate } from '~/navigation/navigate';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, getRootStore, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

test('a disabled supplier is refused; another is handed back with its main contact', async () => {
  const onSelect = jest.fn();
  await openAbove('SupplierList', { route: 'UpdatePage', projectId: 'p1', supplierType: 4, onSelect });
  await tap('杭州金鼎五金机电商行');
  await screen.findByText('该供应商已被禁用');
  expect(onSelect).not.toHaveBeenCalled();
  await tap('杭州恒固钢材有限公司');
  expect(onSelect.mock.calls).toEqual([[expect.objectContaining({ supplierId: 's1', contactUser: '沈立新' })]]);
  expect(routeNames()?.at(-1)).toBe('UpdatePage');
});

test('without a caller, a supplier of the current project starts its receiving', async () => {
  const posted = watchRequests();
  await openAbove('SupplierList');
  await tap('杭州恒固钢材有限公司');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe('SupplierMaterialMain'));
  expect(posted('pageBySupplier/v1')).toEqual([{ projectId: 'p1', current: 1, size: 20 }]);
});

test('a name that lies within another can be added', async () => {
  const callback = jest.fn();
  await openAbove('SupplierAdd', { supplierType: 4, onlyType: true, callback });
  const posted = watchRequests();
  await write('供应商名称', '建材（');
  await screen.findByText('华东建材（杭州）有限公司');
  await write('供应商名称', '华东');
  await tap('继续填写');
  await write('联系电话', '1390571000');
  await tap('保存');
  await screen.findByText('请输入正确电话号码');
  await write('联系电话', '13905710000');
  await tap('保存');
  await waitFor(() => expect(callback).toHaveBeenCalledWith(expect.objectContaining({ supplierName: '华东' })));
  expect(posted('client/add/v1')).toEqual([
    { name: '华东', contactPhone: '13905710000', supplierTypes: [4], companyId: 'c1' },
  ]);
});

test("a company's supplier joins the project and is chosen at once", async () => {
  const onSelect = jest.fn();
  await openAbove('SelectSupplierList', { projectId: 'p2', pagerSource: 'MachineSupplierRow', onSelect });
  const posted = watchRequests();
  await tap('添加供应商');
  await tap('选择公司供应商添加');
  await tap('华东建材（杭州）有限公司');
  await tap('保存');
  await waitFor(() => expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ supplierId: 's22' })));
  expect(posted('client/add/v1')).toMatchObject([{ supplierId: 's22', projectId: 'p2', supplierTypes: [1] }]);
  expect(routeNames()?.at(-1)).toBe('UpdatePage');
});

describe('while the receiving setting is on its way', () => {
  const SETTING = '/category/procurement/setting/detail';

  async function chooseEarly() {
    await openAbove('UpdatePage');
    const answers = watchRequests({ [SETTING]: { needTotalImage: true } });
    const release = holdAnswers(SETTING);
    await act(async () => navigate('SupplierList'));
    await tap('杭州恒固钢材有限公司');
    expect(routeNames()?.at(-1)).toBe('SupplierList');
    return async () => {
      await act(async () => release());
      await waitFor(() => expect(answers(SETTING)).toHaveLength(1));
      await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    };
  }

  test('a chosen supplier waits for it, and then begins with the photos that it asks for', async () => {
    const answer = await chooseEarly();
    await answer();
    expect(routeNames()?.at(-1)).toBe('PrepareShoot');
  });

  test('who has left the list is not led into receiving', async () => {
    const answer = await chooseEarly();
    await act(async () => closeScreen(null));
    await answer();
    expect(routeNames()?.at(-1)).toBe('UpdatePage');
  });
});

test("hints that come late don't take away the row that is being filled in", async () => {
  await openAbove('UpdatePage');
  const release = holdAnswers('listBySupplier');
  await act(async () => navigate('SupplierAdd', {}));
  await write('供应商名称', '华东');
  await write('联系电话', '139');
  await act(async () => release());
  await waitFor(() => expect(getRootStore().supplier.supplierListData).not.toHaveLength(0));
  await act(async () => {});
  expect(screen.getByLabelText('联系电话').props.value).toBe('139');
});

test.each([
  [{ isCompany: true }, 0, 'SupplierAdd'],
  [{}, 1, 'AddCompanySupplier'],
])('with %j and the management mode %i, adding leads straight to %s', async (params, supplierManage, name) => {
  await openAbove('UpdatePage');
  watchRequests({ 'settlementSetting/get': { supplierManage } });
  await act(async () => navigate('SelectSupplierList', params));
  await screen.findByText('杭州恒固钢材有限公司');
  await tap('添加供应商');
  await waitFor(() => expect(routeNames()?.at(-1)).toBe(name));
});

test('who has left before a company supplier has joined goes on choosing', async () => {
  const onSelect = jest.fn();
  await openAbove('SelectSupplierList', { projectId: 'p2', onSelect });
  await tap('添加供应商');
  await tap('选择公司供应商添加');
  await tap('华东建材（杭州）有限公司');
  const release = holdAnswers('client/add');
  await tap('保存');
  await act(async () => closeScreen(null));
  await act(async () => release());
  await screen.findByText('提交成功');
  expect(onSelect).not.toHaveBeenCalled();
  expect(routeNames()?.at(-1)).toBe('SelectSupplierList');
});
