import { NavigationContainer, type NavigationState, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { type ComponentType, useEffect, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { HeaderBackButton } from '../../components/headers/HeaderBackButton';
import { settings } from '../../settings';
import { dividerColor } from '../../theme/colors';
import type { HeaderOptions, HeaderProps, OptionsOf } from '../../theme/headers';
import { parseRecord } from '../../utils/links';
import { getInitRoute, joinRoutes } from '../lookup';
import { NavigationHelper, type Navigator, setNav } from '../navigate';
import type { RouteMap } from '../types';
import { createModalLayers } from './ModalLayers';
import { modalRoutes } from './modalRoutes';
import { workspaces } from './workspaces';

/** What every screen of the main stack looks like unless it says otherwise. */
export const stackConfig: HeaderOptions = {
  headerBackTitle: '返回',
  headerTintColor: '#000',
  headerTitleAlign: 'center',
  headerTitleAllowFontScaling: false,
  headerStyle: {
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    elevation: 0,
    shadowColor: dividerColor,
  },
  headerTitleStyle: {
    fontSize: 17,
    color: '#000000',
    fontWeight: 'bold',
    marginLeft: Platform.OS === 'android' ? -30 : 0,
  },
  cardStyle: { flex: 1 },
};

const NO_PARAMS = {};
/** Where a start path leads that this version doesn't know. */
const FALLBACK_ROUTE = 'UpdatePage';

export interface NavigatorProps {
  /** Called with the screen that is shown now. */
  onScreen?: (name: string) => void;
}

/** The navigator of one showing, with a stack of its own that begins where the host wants. */
export function getNavigator(
  routeTable: RouteMap,
  path?: string,
  params?: object | string,
): ComponentType<NavigatorProps> {
  const routes: RouteMap = joinRoutes({ routeTable, workspaces });
  const startRoute = getInitRoute(routes, path) ?? FALLBACK_ROUTE;
  const startParams = parseRecord<object>(params);
  const Main = createStackNavigator();
  const Modals = createModalLayers();

  const MainStack = () => (
    <Main.Navigator
      initialRouteName={startRoute}
      UNSTABLE_router={returnToOpenRoutes}
      screenOptions={(props) => screenOptions(stackConfig, props)}
      screenListeners={({ navigation }) => ({
        focus: () => {
          NavigationHelper.navigation = navigation;
        },
      })}
    >
      {Object.entries(routes).map(([name, { screen, options }]) => (
        <Main.Screen
          key={name}
          name={name}
          component={screen}
          options={options && ((props) => screenOptions(options, props))}
          initialParams={name === startRoute ? startParams : NO_PARAMS}
        />
      ))}
    </Main.Navigator>
  );

  return function Showing({ onScreen }) {
    const navigator = useRef<Navigator>(null);
    useEffect(() => (navigator.current ? setNav(navigator.current) : undefined), []);
    const tellScreen = () => {
      const route = navigator.current?.getCurrentRoute();
      if (route) onScreen?.(route.name);
    };
    return (
      <NavigationContainer
        ref={navigator}
        navigationInChildEnabled
        documentTitle={{ enabled: false }}
        onReady={tellScreen}
        onStateChange={tellScreen}
      >
        <Modals.Navigator UNSTABLE_router={returnToOpenRoutes}>
          <Modals.Screen name="root" component={MainStack} />
          {Object.entries(modalRoutes).map(([name, { screen }]) => (
            <Modals.Screen key={name} name={name} component={screen} initialParams={NO_PARAMS} />
          ))}
        </Modals.Navigator>
      </NavigationContainer>
    );
  };
}

/** `headerBackImage` is a word or picture for our own back button, not one of the navigator's options. */
function screenOptions(options: OptionsOf, props: object): StackNavigationOptions {
  const { headerBackImage, ...rest } =
    typeof options === 'function' ? options(props as HeaderProps) : (options as HeaderOptions);
  return {
    ...still(),
    headerLeft: ({ canGoBack, onPress }) => (
      <HeaderBackButton canGoBack={canGoBack} onPress={onPress} backImage={headerBackImage} />
    ),
    ...rest,
  };
}

const still = (): StackNavigationOptions => (settings.animations ? {} : { animation: 'none' });

interface NavigateAction {
  type: string;
  payload?: object;
}

/** `navigate` goes back to a route that is on the stack already instead of opening it again. */
const returnToOpenRoutes = (original: {
  // biome-ignore lint/suspicious/noExplicitAny: passed through as it comes
  getStateForAction(state: any, action: any, options: any): any;
}) => ({
  getStateForAction: (state: NavigationState<ParamListBase>, action: NavigateAction, options: object) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ),
});
