import { type ReactNode, useMemo, useState } from 'react';
import { type StyleProp, type TextStyle, useWindowDimensions, type ViewStyle } from 'react-native';
import { TabView as Pages } from 'react-native-tab-view';
import { settings } from '~/settings';
import { type TabBarProps, UnderlineTabBar } from './UnderlineTabBar';

interface TabPage {
  /** A text or an element. */
  heading: ReactNode;
  /** As a function it is told whether the page is the one that is shown. */
  content: ReactNode | ((isActive: boolean) => ReactNode);
}

export interface TabViewProps {
  pages: readonly TabPage[];
  initialPage?: number;
  /** Moves the tabs from code, together with `onChangeTab`. */
  page?: number;
  onChangeTab?: (change: { i: number }) => void;
  /** Tabs change by tapping only, not by swiping. */
  locked?: boolean;
  renderTabBar?: (bar: TabBarProps) => ReactNode;
  tabStyle?: StyleProp<ViewStyle>;
  activeTabStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  tabHeaderStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side under a bar of headings. */
export function TabView({
  pages,
  initialPage = 0,
  page,
  onChangeTab,
  locked,
  renderTabBar = (bar) => <UnderlineTabBar {...bar} />,
  style,
  ...looks
}: TabViewProps) {
  const { width } = useWindowDimensions();
  const [chosen, setChosen] = useState(initialPage);
  const index = page ?? chosen;
  const count = pages.length;
  const routes = useMemo(() => Array.from({ length: count }, (_, i) => ({ key: String(i) })), [count]);

  const change = (i: number) => {
    if (i === index) return;
    setChosen(i);
    onChangeTab?.({ i });
  };
  const forEach = <Style,>(one: Style) => pages.map(() => one);

  return (
    <Pages
      navigationState={{ index, routes }}
      onIndexChange={change}
      swipeEnabled={!locked}
      animationEnabled={settings.animations}
      initialLayout={{ width }}
      style={style}
      renderScene={({ route }) => {
        const { content } = pages[Number(route.key)];
        return typeof content === 'function' ? content(Number(route.key) === index) : content;
      }}
      renderTabBar={({ position, layout, jumpTo }) =>
        renderTabBar({
          tabs: pages.map(({ heading }) => heading),
          activeTab: index,
          goToPage: (i) => jumpTo(String(i)),
          containerWidth: layout.width,
          scrollValue: position,
          tabStyle: forEach(looks.tabStyle),
          activeTabStyle: forEach(looks.activeTabStyle),
          textStyle: forEach(looks.textStyle),
          activeTextStyle: forEach(looks.activeTextStyle),
          tabHeaderStyle: forEach(looks.tabHeaderStyle),
        })
      }
    />
  );
}
