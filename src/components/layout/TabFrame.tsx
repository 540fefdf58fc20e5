import {
  CommonActions,
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ComponentType, useEffect, useRef } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TabConfig } from '~/navigation/types';
import { dividerColor, whiteColor } from '~/theme/colors';
import { useStable } from '../hooks/useStable';
import { Text } from '../text/Text';

interface TabLook {
  iconSize: number;
  label: TextStyle;
  selectedLabel: TextStyle;
  bar?: StyleProp<ViewStyle>;
}

type State = TabNavigationState<ParamListBase>;
// biome-ignore lint/complexity/noBannedTypes: tabs have no options
type Settings = DefaultNavigatorOptions<ParamListBase, string | undefined, State, {}, Events, unknown>;
type Events = { tabPress: { data: undefined; canPreventDefault: true } };

interface TabSettings {
  /** The tab shown first, if it isn't the first of the bar. */
  initialRouteName?: string;
  /** Where the phone's back key leads from another tab: to the first one unless this is 'none', which leaves them. */
  backBehavior?: 'firstRoute' | 'none';
}

/**
 * Screens side by side with a bar below. React Navigation's own tabs would take a third of the time in which the
 * module starts.
 */
export function createTabFrame(
  tabs: Readonly<Record<string, TabConfig>>,
  look: TabLook,
  settings?: TabSettings,
): ComponentType {
  function Frame(given: Settings) {
    const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(TabRouter, given);
    const { bottom } = useSafeAreaInsets();
    const opened = useRef(new Set<string>()).current;
    opened.add(state.routes[state.index].key);

    // The company that the person has switched to may not grant the tab that is open.
    const granted = useRef<Record<string, boolean | undefined>>({}).current;
    const noteGrant = useStable((name: string, isGranted: boolean | undefined) => {
      granted[name] = isGranted;
      const open = state.routes[state.index].name;
      const first = state.routes.find((route) => granted[route.name] ?? !tabs[route.name].useVisible);
      if (granted[open] === false && first)
        navigation.dispatch({ ...CommonActions.navigate(first.name), target: state.key });
    });

    const select = ({ key, name }: State['routes'][number], isSelected: boolean) => {
      const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
      if (isSelected || event.defaultPrevented) return;
      navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
    };

    return (
      <NavigationContent>
        {state.routes.map(({ key }, i) =>
          opened.has(key) ? (
            <View key={key} style={i === state.index ? styles.shown : styles.hidden}>
              {descriptors[key].render()}
            </View>
          ) : null,
        )}
        <View style={[styles.bar, { paddingBottom: bottom }]} accessibilityRole="tablist">
          <View style={[styles.buttons, look.bar]}>
            {state.routes.map((route, i) => (
              <TabButton
                key={route.key}
                name={route.name}
                tab={tabs[route.name]}
                look={look}
                isSelected={i === state.index}
                onPress={() => select(route, i === state.index)}
                onGrant={noteGrant}
              />
            ))}
          </View>
        </View>
      </NavigationContent>
    );
  }

  const Tab = createNavigatorFactory(Frame)();
  return () => (
    <Tab.Navigator {...settings}>
      {Object.entries(tabs).map(([name, { screen }]) => (
        <Tab.Screen key={name} name={name} component={screen} />
      ))}
    </Tab.Navigator>
  );
}

interface TabButtonProps {
  name: string;
  tab: TabConfig;
  look: TabLook;
  isSelected: boolean;
  onPress: () => void;
  onGrant: (name: string, isGranted: boolean | undefined) => void;
}

function TabButton({ name, tab, look, isSelected, onPress, onGrant }: TabButtonProps) {
  const { useVisible = useAlways } = tab;
  const isGranted = useVisible();
  useEffect(() => onGrant(name, isGranted), [name, isGranted, onGrant]);
  if (!isGranted) return null;
  const Icon = tab.iconCom ?? TabIcon;
  return (
    <TouchableOpacity
      style={styles.button}
      onPress={onPress}
      hitSlop={{ bottom: 5 }}
      accessibilityRole="tab"
      accessibilityState={{ selected: isSelected }}
      accessibilityLabel={tab.title}
    >
      <Icon source={isSelected ? tab.selectedIcon : tab.icon} size={look.iconSize} />
      {!tab.isIconOnly && (
        <Text style={[look.label, isSelected && look.selectedLabel]} numberOfLines={1}>
          {tab.title}
        </Text>
      )}
    </TouchableOpacity>
  );
}

const useAlways = () => true;

const TabIcon = ({ source, size }: { source: ImageSourcePropType; size: number }) => (
  <Image source={source} style={{ width: size, height: size }} />
);

const styles = StyleSheet.create({
  shown: { flex: 1 },
  hidden: { display: 'none' },
  bar: { backgroundColor: whiteColor },
  buttons: {
    height: 56,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
    backgroundColor: whiteColor,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
});
