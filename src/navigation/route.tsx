import { type ComponentType, lazy, Suspense } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { primaryColor } from '../theme/colors';
import type { RouteConfig } from './types';

// biome-ignore lint/suspicious/noExplicitAny: each screen knows its own parameters
type Load = () => Promise<{ default: ComponentType<any> }>;

/** A route whose screen's module loads when it is first shown. */
export function route(load: Load, config: Omit<RouteConfig, 'screen'> = {}): RouteConfig {
  const Loaded = lazy(load);
  const Screen = (props: object) => (
    <Suspense fallback={<Opening />}>
      <Loaded {...props} />
    </Suspense>
  );
  return { ...config, screen: Screen };
}

function Opening() {
  return (
    <View style={styles.opening}>
      <ActivityIndicator color={primaryColor} />
    </View>
  );
}

const styles = StyleSheet.create({ opening: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
