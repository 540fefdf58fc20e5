import { render, screen } from '@testing-library/react-native';
import { ProblemCounts } from './ProblemCounts';

test.each([
  [{ totalProblems: 3, rectifiedProblems: 2, unrectifiedProblems: 1 }, '问题共计 3条 | 已整改 2条 | 未整改 1条'],
  [{ totalProblems: 3, rectifiedProblems: 3, unrectifiedProblems: 0 }, '问题共计 3条已全部整改'],
  // Nobody has said that they are put right.
  [{ totalProblems: 3, rectifiedProblems: null, unrectifiedProblems: null }, '问题共计 3条'],
  [{ totalProblems: 0 }, '今日未发现问题'],
])('%j reads "%s"', (counts, text) => {
  render(<ProblemCounts counts={counts} />);
  expect(screen.getByText(text)).toBeTruthy();
});
