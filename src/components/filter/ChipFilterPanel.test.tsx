import { openAlone } from '~/test/openModule';
import { tap } from '~/test/tap';
import { ChipFilterPanel } from './ChipFilterPanel';

const groups = [
  {
    key: 'status' as const,
    title: '状态',
    options: [
      { label: '待收料', value: 0 },
      { label: '已收料', value: 1 },
    ],
  },
];

test.each([
  [['待收料'], false, []],
  [['待收料', '确定'], false, [0]],
  [['全部', '确定'], false, ['']],
  [['重置'], false, ['']],
  [['重置'], true, []],
  [['待收料', '重置', '确定'], true, ['']],
])('after %j, where resetting waits is %s, it has confirmed %j', async (taps, resetWaits, confirmed) => {
  const statuses: unknown[] = [];
  await openAlone(
    <ChipFilterPanel<{ status: number | '' }>
      groups={groups}
      value={{ status: 1 }}
      empty={{ status: '' }}
      resetWaits={resetWaits}
      onConfirm={({ status }) => statuses.push(status)}
    />,
  );
  for (const text of taps) await tap(text);
  expect(statuses).toEqual(confirmed);
});
