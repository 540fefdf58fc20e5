import { StyleSheet } from 'react-native';
import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import DetailTextField from './DetailTextField';

test('a text that takes several lines is read from the left', async () => {
  await openAlone(<DetailTextField label="地址" value="文一西路" />);
  const text = () => screen.getByText('文一西路');
  const align = () => StyleSheet.flatten(text().props.style).textAlign;
  const measure = (height: number) => fireEventAsync(text(), 'layout', { nativeEvent: { layout: { height } } });
  await measure(52);
  expect(align()).toBe('right');
  await measure(75);
  expect(align()).toBe('left');
});
