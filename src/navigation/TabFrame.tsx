import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentType, createElement } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../components/Text';
import type { TabConfig } from './types';

interface TabLook {
  iconSize: number;
  label: TextStyle;
  selectedLabel: TextStyle;
  bar?: BottomTabNavigationOptions['tabBarStyle'];
}

/** A bottom-tab navigator over `tabs`; it opens on the first of them. */
export function createTabFrame(tabs: Readonly<Record<string, TabConfig>>, look: TabLook): ComponentType {
  const Tab = createBottomTabNavigator();
  const names = Object.keys(tabs);

  return function TabFrame() {
    // The tabs of a frame never change, so neither does the number of these calls.
    const visible = names.map((name) => tabs[name].useVisible?.() ?? true);
    return (
      <Tab.Navigator screenOptions={{ headerShown: false, tabBarStyle: look.bar, tabBarLabelPosition: 'below-icon' }}>
        {names.map((name, i) => (
          <Tab.Screen
            key={name}
            name={name}
            component={tabs[name].screen}
            options={{
              ...tabOptions(tabs[name], look),
              ...(!visible[i] && { tabBarItemStyle: { display: 'none' } }),
            }}
          />
        ))}
      </Tab.Navigator>
    );
  };
}

function tabOptions(tab: TabConfig, look: TabLook): BottomTabNavigationOptions {
  return {
    title: tab.title,
    tabBarAccessibilityLabel: tab.title,
    tabBarIcon: ({ focused }) =>
      createElement(tab.iconCom ?? TabIcon, {
        source: focused ? tab.selectedIcon : tab.icon,
        size: look.iconSize,
      }),
    tabBarLabel: ({ focused }) => <TabLabel style={[look.label, focused && look.selectedLabel]}>{tab.title}</TabLabel>,
  };
}

const TabIcon = ({ source, size }: { source: ImageSourcePropType; size: number }) => (
  <Image source={source} style={{ width: size, height: size }} />
);

const TabLabel = ({ style, children }: { style: StyleProp<TextStyle>; children: string }) => (
  <Text style={style} numberOfLines={1}>
    {children}
  </Text>
);
