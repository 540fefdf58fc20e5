import { render, screen } from '@testing-library/react-native';
import { HighlightText } from './HighlightText';

const blue = { color: '#3A79EF' };

test.each([
  ['PVC管材', 'pvc', true, 'PVC'],
  ['螺纹钢筋（钢筋）', '钢筋', true, '钢筋'],
  ['PVC管材', 'pvc', false, undefined],
  ['PVC管材', '', true, undefined],
  ['PVC管材', null, true, undefined],
])('in %s the search %s (ignoring case: %s) marks %s', (name, search, isLower, found) => {
  render(<HighlightText name={name} search={search} isLower={isLower} />);
  if (found) expect(screen.getByText(found)).toHaveStyle(blue);
  else expect(screen.getByText(name)).not.toHaveStyle(blue);
});
