import { act, fireEventAsync, openAlone, screen } from '~/test/openModule';
import { FieldRow } from './FieldRow';

test.each([
  [{ value: 0, errors: ['请选择项目'] }, ['0', '请选择项目']],
  [{ errors: ['请选择项目'] }, ['请选择项目']],
  [{}, ['请选择']],
])('a row with %j says %j', async (row, texts) => {
  await openAlone(<FieldRow label="项目" {...row} />);
  for (const text of texts) expect(screen.getAllByText(text)).toHaveLength(1);
});

test('a hint closes by itself', async () => {
  await openAlone(<FieldRow label="税额" popoverHintText="普通发票填 0" />);
  jest.useFakeTimers();
  await fireEventAsync.press(screen.getByLabelText('提示'));
  expect(screen.getByText('提示：普通发票填 0')).toBeTruthy();
  await act(() => jest.advanceTimersByTime(3000));
  expect(screen.queryByText('提示：普通发票填 0')).toBeNull();
  jest.useRealTimers();
});
