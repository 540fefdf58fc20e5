import { closeScreen, push } from '~/navigation/navigate';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const steel = { inquirySubjectId: 'subject1', inquirySubjectName: '钢材', supplierCounts: 3 };
const steelworks = '杭州恒固钢材有限公司';
const tick = async (index: number) => fireEventAsync.press((await screen.findAllByRole('checkbox'))[index]);

test('a negotiated price replaces the quote in both comparisons, and both lists load again', async () => {
  await openAbove('QuoteList');
  await screen.findByText('暂无报价');
  const sent = watchRequests();
  await fireEventAsync.press(screen.getAllByText('查看详情')[0]);
  await screen.findByText('比最低价+117');
  await tap('4,017');
  await tap('确认');
  await screen.findByText('请输入洽谈价');
  await fireEventAsync.changeText(screen.getByLabelText('洽谈价(元)'), '3895');
  await tap('确认');
  await screen.findByText('洽谈价: 3,895');
  expect(screen.getByText('比最低价-5')).toBeTruthy();
  expect(sent('inputNegotiationPrice')).toMatchObject([{ supplierName: steelworks, negotiationPrice: 3895 }]);
  expect(sent('quote/list').map((query) => query?.type)).toEqual(['inquiry', 'quote']);

  await tap('总价对比');
  await screen.findByText('洽谈价: 11,685');
  expect(screen.getByText('询价原价:12,051')).toBeTruthy();
  expect(screen.queryByText(/比最低价/)).toBeNull();
  expect(sent('item/list').at(-1)).toMatchObject({
    group: 'totalPrice',
    projectId: 'p1',
    companyId: expect.any(String),
  });
});

test('a supplier is appointed for the ticked materials; a refusal keeps the choice open', async () => {
  await openAbove('SupplierQuotes', { data: steel });
  const sent = watchRequests();
  await tap('指定供应商');
  await tap('选择供应商');
  await screen.findByText('请先勾选材料');
  await tick(0);
  await tap('选择供应商');
  await tap(steelworks);
  await tap('确定');
  await screen.findByText('该供应商没有对角钢报价');
  expect(routeNames()?.at(-1)).toBe('AppointSupplier');
  expect(sent('supplier/list')).toEqual([{ inquirySubjectId: 'subject1', projectId: 'p1' }]);

  await act(async () => closeScreen(null));
  await tick(0);
  await tick(1);
  await tap('选择供应商');
  await tap(steelworks);
  await tap('确定');
  await waitFor(() => expect(screen.getAllByText('已指定')).toHaveLength(2));
  expect(sent('supplier/list').at(-1)).toMatchObject({ supplierMaterial: 'sm1' });
  expect(sent('appointSupplier').at(-1)).toMatchObject({ supplierName: steelworks, supplierMaterialList: ['sm1'] });
});

test('one supplier is ticked at a time, and one that the search hides does not count', async () => {
  const onSelect = jest.fn();
  await openAbove('AppointSupplier', { inquirySubjectId: 'subject1', onSelect });
  await tap(/海盛/);
  await tap(steelworks);
  const search = (text: string) =>
    fireEventAsync.changeText(screen.getByPlaceholderText('请输入需要搜索的供应商'), text);
  await search('海盛');
  await tap('确定');
  await screen.findByText('请选择供应商');
  await search('');
  await tap('确定');
  expect(onSelect.mock.calls).toEqual([[[{ id: 0, supplierName: steelworks }]]]);
});

test.each([
  ['AppointSupplier', { inquirySubjectId: 'subject1' }, { inquirySubjectId: 'subject5' }],
  ['SupplierQuotes', { data: steel }, { data: { inquirySubjectId: 'subject5' } }],
] as const)('%s shows nothing of another category after a failed load', async (name, first, second) => {
  await openAbove(name, first);
  await screen.findByText(/恒固/);
  await act(async () => closeScreen(null));
  watchRequests({ '/contract/quote/': new Error('服务繁忙') });
  await act(async () => push(name, second));
  await screen.findAllByText('服务繁忙');
  expect(screen.queryByText(/恒固/)).toBeNull();
});
