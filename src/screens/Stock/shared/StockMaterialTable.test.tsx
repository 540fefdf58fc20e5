import { openAlone, screen } from '~/test/openModule';
import { tap } from '~/test/tap';
import { StockMaterialTable } from './StockMaterialTable';

const columns = [
  { label: '申请量', dataIndex: 'applyCount', type: 'numeric' },
  { label: '是否归还', dataIndex: 'isReturn', type: 'radioButton' },
];
const value = [
  { materialName: '黄砂', unit: '吨', applyCount: '12', surplusCount: '9', isReturn: '0', budgetCount: 210 },
];

test('marks a quantity beyond what may be applied for, and shows the figures of a material in aside mode', async () => {
  await openAlone(<StockMaterialTable isAside value={value} columns={columns} total={1500} />);
  expect(await screen.findByText('12')).toHaveStyle({ color: '#FF3b30' });
  for (const text of ['可申请:9', '否', '合计金额：1500']) expect(screen.getByText(text)).toBeTruthy();
  await tap('黄砂');
  expect(await screen.findByText('210/吨')).toBeTruthy();
});
