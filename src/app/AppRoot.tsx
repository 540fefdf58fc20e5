import { observer } from 'mobx-react-lite';
import { Component, type ComponentType, type ErrorInfo, type PropsWithChildren, useEffect, useState } from 'react';
import { Dimensions, KeyboardAvoidingView, Linking, Platform, StatusBar, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { showLayer } from '~/components/dialogs/overlays';
import { OverlayHost } from '~/components/dialogs/SlideModal';
import { later } from '~/framework/later';
import { hostModule } from '~/native/host';
import { isEdgeToEdge } from '~/native/screen';
import { findPublicRoute } from '~/navigation/lookup';
import type { NavigatorProps } from '~/navigation/navigator/getNavigator';
import type { RouteSource } from '~/navigation/navigator/RouteSource';
import type { RootStore } from '~/stores/RootStore';
import { StoreProvider, useStores } from '~/stores/useStores';
import { parseLink } from '~/utils/links';
import { hasJustTakenOut } from '~/utils/takeOut';
import { analytics } from './analytics';
import { CrashPage } from './CrashPage';
import { reportCrash } from './crashReports';
import { useProjectRights, useShowing } from './showings';

interface AppRootProps {
  routes: RouteSource;
  Navigator: ComponentType<NavigatorProps>;
  store: RootStore;
  uriPrefix: string;
}

/** One showing of the module. */
export class AppRoot extends Component<AppRootProps, { error: boolean }> {
  state = { error: false };
  private links?: { remove(): void };

  static getDerivedStateFromError() {
    return { error: true };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    const { store } = this.props;
    reportCrash(error, {
      errorInfo: componentStack,
      os: Platform.OS,
      company: store.getRootCompanyInfo(),
      project: store.getRootProjectInfo(),
    });
  }

  componentDidMount() {
    if (Platform.OS === 'android') hostModule('SplashScreen')?.hide?.();
    analytics.start();
    this.links = Linking.addEventListener('url', ({ url }) => this.openLink(url));
  }

  componentWillUnmount() {
    this.links?.remove();
  }

  /** Only what the module knows: the host has seen the link already. */
  private async openLink(url: string) {
    const { routes, uriPrefix, store } = this.props;
    if (!url.startsWith(uriPrefix)) return;
    const { main } = await routes.load();
    if (findPublicRoute(main, parseLink(url.slice(uriPrefix.length)).path)) store.redirect(url);
  }

  render() {
    const { Navigator, store } = this.props;
    if (this.state.error) return <CrashPage />;
    return (
      <StoreProvider value={store}>
        <SafeAreaProvider initialMetrics={firstMetrics}>
          {Platform.OS === 'ios' && <StatusBar animated hidden={false} translucent={false} barStyle="dark-content" />}
          {/* The second tap on a cross is for nothing that has moved there meanwhile, such as the button that adds one. */}
          <View
            style={styles.fill}
            onTouchEnd={() => analytics.click()}
            onStartShouldSetResponderCapture={hasJustTakenOut}
          >
            <AboveKeyboard>
              <Navigator onScreen={(name) => analytics.showScreen(name)} />
            </AboveKeyboard>
          </View>
          <AfterFirstFrame>
            <LaterOverlays />
          </AfterFirstFrame>
          <OverlayHost />
        </SafeAreaProvider>
      </StoreProvider>
    );
  }
}

/** Android makes no room for the keyboard in a window that reaches behind its bars. */
function AboveKeyboard({ children }: PropsWithChildren) {
  if (Platform.OS !== 'android' || !isEdgeToEdge()) return children;
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      {children}
    </KeyboardAvoidingView>
  );
}

/** What shows nothing yet doesn't hold up the first screen. */
function AfterFirstFrame({ children }: PropsWithChildren) {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => setDrawn(true), []);
  return isDrawn && children;
}

const ImageViewerHost = later(() => import('./ImageViewerHost'));
const ShareSheet = later(() => import('./ShareSheet'));

/** Loaded when first needed, so that they don't delay the first screen. */
const LaterOverlays = observer(function LaterOverlays() {
  const { previewStore, commonStore } = useStores();
  useProjectRights();
  if (!useShowing()) return null;
  return (
    <>
      {previewStore.imageVisible && <Above shown={ImageViewerHost} />}
      {commonStore.shareVisible && <Above shown={ShareSheet} />}
    </>
  );
});

/** Inside the topmost open layer, beside which an iPhone would not show another. */
function Above({ shown: Shown }: { shown: ComponentType }) {
  useEffect(() => showLayer(() => <Shown />), [Shown]);
  return null;
}

/** Nothing is drawn without any; they are measured anew right after. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
