import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';
import { Text } from '../text/Text';
import { StickyBlock } from './StickyBlock';

test('a block moves with the page only until it reaches the top', () => {
  const scrollY = new Animated.Value(0);
  const onHeight = jest.fn();
  render(
    <StickyBlock scrollY={scrollY} onHeight={onHeight}>
      <Text>本月</Text>
    </StickyBlock>,
  );
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { x: 0, y: 100, width: 375, height: 40 } } });
  expect(onHeight).toHaveBeenCalledWith(100);

  const shifts = [0, 80, 100, 101, 350].map((offset) => {
    act(() => scrollY.setValue(offset));
    return StyleSheet.flatten(screen.root.props.style).transform[0].translateY;
  });
  expect(shifts).toEqual([0, 0, 0, 1, 250]);
});
