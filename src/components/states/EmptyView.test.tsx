import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { EmptyView } from './EmptyView';

test('a colleague can be urged once an hour', async () => {
  await openAlone(<EmptyView code="contract-draw-index" title="请催促同事去签订合同" />);
  await fireEventAsync.press(await screen.findByText('王建军'));
  await fireEventAsync.press(screen.getByText('催一下'));
  expect(await screen.findByText('一小时内不可重复催办')).toBeTruthy();
  expect(screen.getByRole('button', { name: '催一下' })).toBeDisabled();

  await fireEventAsync.press(screen.getByText('赵敏'));
  expect(screen.queryByText('一小时内不可重复催办')).toBeNull();
  expect(screen.getByRole('button', { name: '催一下' })).toBeEnabled();
});

test('without anybody to urge it says so', async () => {
  await openAlone(<EmptyView code="material-purchaseOrder-add" />);
  expect(await screen.findByText('暂无可催办人员')).toBeTruthy();
});
