import type { ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { later } from '~/framework/later';
import { loadFeatureStores } from '~/stores/RootStore';
import { primaryColor } from '~/theme/colors';
import type { RouteConfig } from './types';

// biome-ignore lint/suspicious/noExplicitAny: each screen knows its own parameters
type Load = () => Promise<{ default: ComponentType<any> }>;

/** A route whose screen's module loads when it is first shown. */
export const route = <Params,>(
  load: Load,
  config: NoInfer<Omit<RouteConfig<Params>, 'screen'>> = {},
): RouteConfig<Params> => ({
  ...config,
  screen: later(async () => {
    const [module] = await Promise.all([load(), loadFeatureStores()]);
    return module;
  }, Opening),
});

/** Stands in place of what is on its way. */
export function Opening() {
  return (
    <View style={styles.opening}>
      <ActivityIndicator color={primaryColor} />
    </View>
  );
}

const styles = StyleSheet.create({ opening: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
