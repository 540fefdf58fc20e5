import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { blackColor, normalColor, primaryColor } from '~/theme/colors';
import { tabContainerTheme, themeVariables } from '~/theme/variables';
import { Text } from '../text/Text';

type StyleList<Style> = readonly StyleProp<Style>[];

/** What a tab view tells its tab bar; the lists hold one style a tab. */
export interface TabBarProps {
  /** The headings. */
  tabs: readonly ReactNode[];
  activeTab: number;
  goToPage: (index: number) => void;
  containerWidth: number;
  /** The page that is shown, with fractions while the person swipes. */
  scrollValue?: Pick<Animated.Value, 'interpolate'>;
  tabStyle?: StyleList<ViewStyle>;
  activeTabStyle?: StyleList<ViewStyle>;
  textStyle?: StyleList<TextStyle>;
  activeTextStyle?: StyleList<TextStyle>;
  /** Around headings that are no plain text. */
  tabHeaderStyle?: StyleList<ViewStyle>;
}

interface TabDrawing {
  heading: ReactNode;
  index: number;
  isActive: boolean;
  goToPage: (index: number) => void;
  /** To be called when the tab is laid out, so that the underline finds it. */
  onLayout: (event: LayoutChangeEvent) => void;
  tabStyle?: StyleProp<ViewStyle>;
  activeTabStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  tabHeaderStyle?: StyleProp<ViewStyle>;
  tabFontSize: number;
  itemWidth?: number;
}

export interface UnderlineTabBarProps extends TabBarProps {
  /** Large titles. */
  main?: boolean;
  /** As wide as the active title without one. */
  underlineWidth?: number;
  underlineStyle?: StyleProp<ViewStyle>;
  /** Of every tab; otherwise they share the width. */
  itemWidth?: number;
  /** Tabs as wide as their titles, from the left. */
  isLeft?: boolean;
  transparent?: boolean;
  hideBorder?: boolean;
  /** What stands at the right end of the bar. */
  renderRight?: () => ReactNode;
  rightStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the row of tabs. */
  tabContainerStyle?: StyleProp<ViewStyle>;
  tabItemStyle?: StyleProp<ViewStyle>;
  /** The underline jumps instead of following the finger. */
  hideAnimate?: boolean;
  /** Draws a tab in place of the bar. */
  renderTab?: (tab: TabDrawing) => ReactNode;
}

/** The headings of a tab view, with a line under the one that is shown. */
export const UnderlineTabBar = observer(function UnderlineTabBar(props: UnderlineTabBarProps) {
  const { tabs, activeTab, containerWidth, scrollValue, main, itemWidth, isLeft, transparent, renderRight } = props;
  const [rightWidth, setRightWidth] = useState(0);
  const [measured, setMeasured] = useState<Readonly<Record<number, LayoutRectangle>>>({});

  const slotWidth = itemWidth ?? (containerWidth - (renderRight ? rightWidth : 0)) / tabs.length;
  const titleWidth = measured[activeTab] ? measured[activeTab].width - 10 : 0;
  const lineWidth = props.underlineWidth ?? (main ? 30 : titleWidth);
  const lineStarts = tabs.map((_, i) => {
    const { x, width } = isLeft ? (measured[i] ?? { x: 0, width: 0 }) : { x: slotWidth * i, width: slotWidth };
    return x + (width - lineWidth) / 2;
  });
  const isShown = isLeft ? Boolean(measured[activeTab]) : containerWidth > 0;

  return (
    <View style={[styles.bar, transparent ? styles.clear : !props.hideBorder && styles.border, props.containerStyle]}>
      <View
        style={[
          styles.tabs,
          !itemWidth && styles.fill,
          isLeft && styles.left,
          transparent && styles.clear,
          props.tabContainerStyle,
        ]}
        accessibilityRole="tablist"
      >
        {tabs.map((heading, index) => {
          const tab: TabDrawing = {
            heading,
            index,
            isActive: index === activeTab,
            goToPage: props.goToPage,
            onLayout: ({ nativeEvent: { layout } }) => setMeasured((others) => ({ ...others, [index]: layout })),
            tabStyle: props.tabStyle?.[index],
            activeTabStyle: props.activeTabStyle?.[index],
            textStyle: props.textStyle?.[index] ?? (main && styles.mainTitle),
            activeTextStyle: props.activeTextStyle?.[index] ?? (main && styles.activeMainTitle),
            tabHeaderStyle: props.tabHeaderStyle?.[index],
            tabFontSize: themeVariables.tabFontSize,
            itemWidth,
          };
          if (props.renderTab) return <Fragment key={index}>{props.renderTab(tab)}</Fragment>;
          const width = isLeft ? styles.own : itemWidth ? { width: itemWidth } : styles.stretched;
          return <Tab key={index} {...tab} transparent={transparent} style={[width, props.tabItemStyle]} />;
        })}
        {isShown && (
          <Animated.View
            testID="underline"
            style={[
              styles.underline,
              { width: lineWidth, height: main ? 5 : 2 },
              {
                transform: [{ translateX: follow(lineStarts, activeTab, props.hideAnimate ? undefined : scrollValue) }],
              },
              props.underlineStyle,
            ]}
          />
        )}
      </View>
      {renderRight && (
        <View
          style={[styles.right, itemWidth ? styles.fill : undefined, props.rightStyle]}
          onLayout={({ nativeEvent: { layout } }) => setRightWidth(layout.width)}
        >
          {renderRight()}
        </View>
      )}
    </View>
  );
});

const follow = (starts: readonly number[], activeTab: number, scrollValue: TabBarProps['scrollValue']) =>
  scrollValue && starts.length > 1
    ? scrollValue.interpolate({ inputRange: starts.map((_, i) => i), outputRange: [...starts], extrapolate: 'clamp' })
    : starts[activeTab];

function Tab(props: TabDrawing & { transparent?: boolean; style: StyleProp<ViewStyle> }) {
  const { heading, index, isActive, transparent, tabFontSize } = props;
  const isText = typeof heading === 'string' || typeof heading === 'number';
  return (
    <TouchableOpacity
      style={[styles.tab, props.style]}
      activeOpacity={0.8}
      onPress={() => props.goToPage(index)}
      onLayout={props.onLayout}
      accessibilityRole="tab"
      accessibilityState={{ selected: isActive }}
    >
      <View
        style={[
          styles.heading,
          isText ? (isActive ? props.activeTabStyle : props.tabStyle) : props.tabHeaderStyle,
          transparent && styles.clear,
        ]}
      >
        {isText ? (
          <Text
            numberOfLines={1}
            style={[
              styles.title,
              { fontSize: isActive && transparent ? tabFontSize + 1 : tabFontSize },
              isActive && styles.activeTitle,
              isActive ? props.activeTextStyle : props.textStyle,
            ]}
          >
            {heading}
          </Text>
        ) : (
          heading
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: { ...tabContainerTheme(themeVariables), alignItems: 'center', backgroundColor: themeVariables.tabDefaultBg },
  border: { borderBottomWidth: 1 },
  clear: { backgroundColor: 'transparent' },
  tabs: { flexDirection: 'row', alignSelf: 'stretch', backgroundColor: '#fff' },
  fill: { flex: 1 },
  left: { paddingHorizontal: 5, justifyContent: 'flex-start' },
  tab: { justifyContent: 'center' },
  stretched: { flex: 1, paddingHorizontal: 8 },
  // Long titles shorten, those of two characters stay whole. Neighbours overlap by what the underline leaves free.
  own: { flexShrink: 1, minWidth: 62, paddingHorizontal: 15, marginHorizontal: -5 },
  heading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginHorizontal: 1, fontWeight: '500' },
  activeTitle: { color: primaryColor },
  mainTitle: { fontSize: 18, fontWeight: '400', color: normalColor },
  activeMainTitle: { fontSize: 20, fontWeight: '600', color: blackColor },
  underline: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    backgroundColor: themeVariables.topTabBarActiveBorderColor,
  },
  right: { alignSelf: 'stretch', alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 12 },
});
