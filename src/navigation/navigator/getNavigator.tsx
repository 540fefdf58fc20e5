import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import {
  type ComponentType,
  createContext,
  useContext,
  useEffect,
  useInsertionEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { BackHandler, Platform, StyleSheet } from 'react-native';
import { HeaderBackButton } from '~/components/headers/HeaderBackButton';
import { useDrawn } from '~/components/hooks/useDrawn';
import { settings } from '~/settings';
import { backgroundColor, dividerColor } from '~/theme/colors';
import type { HeaderOptions, HeaderProps, OptionsOf } from '~/theme/headers';
import { parseRecord } from '~/utils/links';
import { getInitRoute } from '../lookup';
import {
  currentNavigator,
  holdNavigation,
  leaveModule,
  NavigationHelper,
  type Navigator,
  openShowings,
  setNav,
} from '../navigate';
import { createModalLayers } from './ModalLayers';
import type { AppRoutes, RouteSource } from './RouteSource';
import { stackRules } from './stackRules';
import { workspaces } from './workspaces';

/** What every screen of the main stack looks like unless it says otherwise. */
const stackConfig: HeaderOptions = {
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
  },
  cardStyle: { flex: 1 },
};

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: backgroundColor } };

const NO_PARAMS = {};
/** Where a start path leads that this version doesn't know. */
const FALLBACK_ROUTE = 'UpdatePage';

export interface NavigatorProps {
  /** Called with the screen that is shown now. */
  onScreen?: (name: string) => void;
}

/** Whether a showing can begin there before the other routes are known. */
export const isWorkspace = (path: string) => Object.hasOwn(workspaces, path);

/**
 * The navigator of one showing, with a stack of its own that begins where the host wants. One that begins elsewhere than
 * at a workspace needs the routes to be loaded.
 */
export function getNavigator(
  source: RouteSource,
  path: string,
  params?: object | string,
): ComponentType<NavigatorProps> {
  const startRoute = isWorkspace(path) ? path : (getInitRoute(source.loaded?.main ?? {}, path) ?? FALLBACK_ROUTE);
  const mainRules = stackRules(parseRecord<object>(params));
  const modalRules = stackRules();
  const Main = createStackNavigator();
  const Modals = createModalLayers();

  const Routes = createContext<AppRoutes['main']>(workspaces);

  const MainStack = () => (
    <Main.Navigator
      initialRouteName={startRoute}
      UNSTABLE_router={mainRules}
      screenOptions={(props) => screenOptions(stackConfig, props)}
      screenListeners={({ navigation }) => ({
        focus: () => {
          NavigationHelper.navigation = navigation;
        },
      })}
    >
      {Object.entries(useContext(Routes)).map(([name, { screen, options }]) => (
        <Main.Screen
          key={name}
          name={name}
          component={screen}
          options={options && ((props) => screenOptions(options, props))}
          initialParams={NO_PARAMS}
        />
      ))}
    </Main.Navigator>
  );

  return function Showing({ onScreen }) {
    const routes = useRoutes(source, isWorkspace(path));
    const navigator = useShowingNavigator(routes !== undefined);
    const tellScreen = () => {
      const route = navigator.current?.getCurrentRoute();
      if (route) onScreen?.(route.name);
    };
    return (
      <Routes value={routes?.main ?? workspaces}>
        <NavigationContainer
          ref={navigator}
          theme={theme}
          navigationInChildEnabled
          documentTitle={{ enabled: false }}
          onReady={tellScreen}
          onStateChange={tellScreen}
        >
          <Modals.Navigator UNSTABLE_router={modalRules}>
            <Modals.Screen name="root" component={MainStack} />
            {Object.entries(routes?.modal ?? {}).map(([name, { screen }]) => (
              <Modals.Screen key={name} name={name} component={screen} initialParams={NO_PARAMS} />
            ))}
          </Modals.Navigator>
        </NavigationContainer>
      </Routes>
    );
  };
}

/** The routes, for a showing that begins at a workspace once that has been drawn. */
function useRoutes(source: RouteSource, canWait: boolean) {
  const [routes, setRoutes] = useState(canWait ? undefined : source.loaded);
  const isDrawn = useDrawn();
  useEffect(() => {
    if (!isDrawn || routes) return;
    source.load().then(setRoutes, (error) =>
      // Thrown while drawing, so that it ends like any other crash.
      setRoutes(() => {
        throw error;
      }),
    );
  }, [source, isDrawn, routes]);
  return routes;
}

/** Makes a showing's navigator the one that code navigates on, until the showing closes. */
function useShowingNavigator(isComplete: boolean) {
  const navigator = useRef<Navigator>(null);
  const release = useRef<ReturnType<typeof holdNavigation>>(undefined);
  const [helperBelow] = useState(() => NavigationHelper.navigation);

  // Before any effect of the start screen.
  useInsertionEffect(() => {
    release.current = holdNavigation();
    return () => void release.current?.();
  }, []);

  // Listeners are asked newest first: this one after the showing's own, and before those of a hidden showing.
  useLayoutEffect(() => {
    if (Platform.OS === 'web') return;
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => {
      if (openShowings() < 2 || currentNavigator() !== navigator.current) return false;
      leaveModule();
      return true;
    });
    return () => backKey.remove();
  }, []);

  useEffect(() => {
    const own = navigator.current;
    const forget = own && setNav(own);
    return () => {
      if (currentNavigator() === own) NavigationHelper.navigation = helperBelow;
      forget?.();
    };
  }, [helperBelow]);

  useEffect(() => {
    if (isComplete) for (const step of release.current?.() ?? []) step();
  }, [isComplete]);

  return navigator;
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
