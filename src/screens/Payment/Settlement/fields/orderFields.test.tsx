import { openAlone, screen } from '~/test/openModule';
import { SettlementReceiptsField } from './orderFields';

test.each([
  [300.5, '800.5'],
  [null, '/'],
])('receipts of 500 and %p come to %s', async (totalPrice, total) => {
  const orders = [{ totalPrice: 500 }, { totalPrice }].map((order, index) => ({ id: `r${index}`, ...order }));
  await openAlone(<SettlementReceiptsField value={orders} />);
  await screen.findByText('材料合计(元)');
  expect(screen.queryAllByText(total)).not.toHaveLength(0);
  expect(screen.queryByText('0')).toBeNull();
});
