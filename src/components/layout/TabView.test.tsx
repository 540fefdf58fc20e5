import { fireEvent, fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';
import { Text } from '../text/Text';
import { TabView } from './TabView';
import { UnderlineTabBar, type UnderlineTabBarProps } from './UnderlineTabBar';

const bar = { tabs: ['全部', '工程记录', '安全'], activeTab: 0, goToPage: () => {}, containerWidth: 375 };

function underline() {
  const { width, height, transform } = StyleSheet.flatten(screen.getByTestId('underline').props.style);
  return { width, height, x: transform[0].translateX };
}

test.each<[string, Partial<UnderlineTabBarProps>, object]>([
  ['centred under a large title', { main: true }, { x: 47.5, width: 30, height: 5 }],
  ['halfway while swiping', { main: true, scrollValue: new Animated.Value(0.5) }, { x: 110, width: 30, height: 5 }],
  [
    'at the active tab when it jumps',
    { activeTab: 2, hideAnimate: true, underlineWidth: 25 },
    { x: 300, width: 25, height: 2 },
  ],
  ['under tabs of fixed width', { itemWidth: 100, activeTab: 1, underlineWidth: 20 }, { x: 140, width: 20, height: 2 }],
])('the underline stands %s', async (_, props, expected) => {
  await renderAsync(<UnderlineTabBar {...bar} {...props} />);
  expect(underline()).toEqual(expected);
});

test('with tabs as wide as their titles, the underline stands in the middle of the measured one', async () => {
  await renderAsync(<UnderlineTabBar {...bar} isLeft activeTab={1} underlineWidth={20} />);
  const place = (tab: number, x: number, width: number) =>
    fireEvent(screen.getAllByRole('tab')[tab], 'layout', { nativeEvent: { layout: { x, y: 0, width, height: 50 } } });
  place(0, 0, 62);
  place(1, 52, 92);
  expect(underline()).toEqual({ x: 88, width: 20, height: 2 });
});

test('tabs share the whole width again when the slot beside them goes', async () => {
  await renderAsync(<UnderlineTabBar {...bar} main renderRight={() => <Text>筛选</Text>} />);
  const slot = screen.getByText('筛选').parent?.parent;
  fireEvent(slot as never, 'layout', { nativeEvent: { layout: { x: 300, y: 0, width: 75, height: 50 } } });
  expect(underline().x).toBe(35);
  await screen.rerenderAsync(<UnderlineTabBar {...bar} main />);
  expect(underline().x).toBe(47.5);
});

test('a tapped heading shows its page, once told to the caller', async () => {
  const onChangeTab = jest.fn();
  await renderAsync(
    <TabView
      onChangeTab={onChangeTab}
      pages={['待采购', '已采购'].map((heading) => ({
        heading,
        content: (isActive) => <Text>{`${heading}${isActive ? '显示' : '隐藏'}`}</Text>,
      }))}
    />,
  );
  expect(screen.getByText('待采购显示')).toBeTruthy();
  await fireEventAsync.press(screen.getByText('已采购'));
  expect(screen.getByText('已采购显示')).toBeTruthy();
  expect(onChangeTab.mock.calls).toEqual([[{ i: 1 }]]);
});
