import type { Loaded } from '~/components/hooks/useLoaded';
import { openAlone, screen } from '~/test/openModule';
import { tap } from '~/test/tap';
import { CallDialog } from './CallDialog';
import { ContractNameCell } from './ContractNameCell';
import { ExceptionTableFrame } from './ExceptionTableFrame';
import { TitleWithCount } from './TitleWithCount';

test('a table without rows keeps its explanation and its titles', async () => {
  const columns = [0, undefined].map((count) => ({
    key: String(count),
    title: () => <TitleWithCount name="合同" count={count} />,
  }));
  const loaded: Loaded = { isLoaded: true, loading: 0, reload: async () => {} };
  await openAlone(
    <ExceptionTableFrame topText="超出合同额" load={loaded} columns={columns} sections={[{ list: [] }]} />,
  );
  for (const text of ['超出合同额', '合同(0)', '合同()']) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('暂无数据')).toBeNull();
});

test("only a contract's name opens it", async () => {
  const onShowContract = jest.fn();
  await openAlone(
    <ContractNameCell data={{ contractName: '钢材', partyBUnit: '恒固' }} onShowContract={onShowContract} />,
  );
  await tap('恒固');
  expect(onShowContract).not.toHaveBeenCalled();
  await tap('钢材');
  expect(onShowContract).toHaveBeenCalledTimes(1);
});

test('a call leaves the closing to the caller', async () => {
  const [onCall, onClose] = [jest.fn(), jest.fn()];
  await openAlone(<CallDialog visible title="王建军" phone="138" onCall={onCall} onClose={onClose} />);
  await screen.findByText('拨打 王建军 电话');
  await tap('138');
  expect([onCall.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 0]);
  await tap('取消');
  expect(onClose).toHaveBeenCalledTimes(1);
});
