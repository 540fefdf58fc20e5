import { closeScreen, navigate } from '~/navigation/navigate';
import { media } from '~/preview/host/media';
import { write } from '~/test/fill';
import { openAbove } from '~/test/flows';
import { act, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { despatchFacts } from './rules';

test('a receipt is sent with its counts as typed, and only once its photos are up', async () => {
  await openAbove('OrderDetail', { id: 'so1' });
  const posted = watchRequests();
  await tap('收货');
  await write('蒸压加气混凝土砌块（二号楼三层以上填充墙专用）实收数量', '0');
  await write('普通硅酸盐水泥实收数量', '12.50');
  await tap('提交');
  await screen.findByText('请输入已收货数量');
  await write('黄砂实收数量', '31');
  await tap('提交');
  await screen.findByText('请上传图片凭证');
  await tap('添加照片');
  await tap('从相册选择');
  await screen.findAllByLabelText('删除图片');

  media.failing = 1;
  await tap('提交');
  await screen.findByText(/图片上传失败/);
  expect(posted('receive/v1')).toEqual([]);

  await tap('提交');
  await tap('收货单');
  await screen.findByText('实收数量：31吨');
  expect(posted('receive/v1')).toEqual([
    {
      orderId: 'so1',
      receivingEvidenceUrl: [expect.stringMatching(/^https:/), expect.stringMatching(/^https:/)],
      orderMaterialCountList: [
        { id: 'so1-5', count: '12.50' },
        { id: 'so1-6', count: '31' },
        { id: 'so1-3', count: '0' },
      ],
    },
  ]);
});

test("an order that can't be loaded offers no lines of the one before", async () => {
  await openAbove('OrderDetail', { id: 'so2' });
  await screen.findByText('螺纹钢');
  await act(async () => navigate('InputReceiptDetail', { id: 'gone' }));
  await screen.findAllByText(/不存在/);
  expect(screen.queryByPlaceholderText('输入实收数量')).toBeNull();
  expect(screen.queryByText('提交')).toBeNull();
});

test.each([
  [0, [0.1, 0.2], '玖角'],
  [0, [0.1, null], undefined],
  [1, [0.1], '浮动价格'],
])('the total of price type %i with the prices %j reads %s', (priceType, prices, total) => {
  const orderMaterialList = prices.map((price) => ({ id: '1', price, despatchQuantity: 3 }));
  expect(despatchFacts({ orderBaseInfo: { priceType }, orderMaterialList })[0]?.[1]).toBe(total);
});

test('an order that was received from its detail is not offered again in the list', async () => {
  await openAbove('OrderList');
  await screen.findByText('螺纹钢');
  const waiting = screen.getAllByText('收货').length;
  await tap('螺纹钢');
  await screen.findByText('要求到货时间：');
  await tap('收货');
  await write('螺纹钢实收数量', '32');
  await tap('添加照片');
  await tap('水印相机');
  await screen.findByLabelText('删除图片');
  await tap('提交');
  await screen.findByText('收货单');
  await act(async () => closeScreen(null));
  await screen.findAllByText('更多物料进入详情查看');
  await waitFor(() => expect(screen.queryAllByText('收货')).toHaveLength(waiting - 1));
});
