import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { dangerColor, primaryColor, successColor } from '~/theme/colors';
import { FormatNumber, type FormatNumberProps } from './FormatNumber';
import { FormatStatus, type FormatStatusProps } from './FormatStatus';
import { FormatValue } from './FormatValue';

const types = [{ value: 1, label: '直营', color: '#123456' }];

const look = (element: ReactElement, word: string) => {
  render(element);
  return [screen.getByText(word), screen.root].map(({ props }) => StyleSheet.flatten(props.style));
};

test.each<[FormatStatusProps, string, string | undefined, string | undefined]>([
  [{ types: 'inGroupStates', type: 2 }, '离组', dangerColor, undefined],
  [{ types: 'inGroupStates', type: 9, children: '其他', color: '#000' }, '其他', '#000', undefined],
  [{ types: 'approvalStates', value: 1, children: '已同意' }, '已同意', successColor, undefined],
  [{ types: 'approvalBgStates', type: 0 }, '审批中', '#fff', primaryColor],
  [{ types, type: 1, isBadge: true }, '直营', '#123456', '#1234561A'],
])('a status of %p reads %p in %p on %p', (props, word, color, backgroundColor) => {
  const [text, ground] = look(<FormatStatus {...props} />, word);
  expect([text.color, ground.backgroundColor]).toEqual([color, backgroundColor]);
});

test.each([
  ['tag', '#FFF', '#3DBD7D'],
  ['badge', '#000', '#0002'],
] as const)('a value is shown as a %s', (type, color, backgroundColor) => {
  const [text, ground] = look(
    <FormatValue values="auditStatuses" value={3} type={type} color={type === 'badge' ? '#000' : undefined} />,
    '审批通过',
  );
  expect([text.color, ground.backgroundColor]).toEqual([color, backgroundColor]);
});

test.each<[FormatNumberProps, string]>([
  [{ value: 1234.5, suffix: '元' }, '1,234.5元'],
  [{ value: 0 }, '0'],
  [{ children: 12 }, '12'],
  [{ value: null, noneText: '/' }, '/'],
])('a number of %p reads %p', (props, text) => {
  render(<FormatNumber {...props} />);
  expect(screen.getByText(text)).toBeTruthy();
});
