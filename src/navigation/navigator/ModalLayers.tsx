import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { settings } from '~/settings';
import { whiteColor } from '~/theme/colors';

type State = StackNavigationState<ParamListBase>;
// biome-ignore lint/complexity/noBannedTypes: layers have no options and no events of their own
type Settings = DefaultNavigatorOptions<ParamListBase, string | undefined, State, {}, {}, unknown>;

/** Screens that rise over the first one, which stays as it is below them. */
function Layers(options: Settings) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, options);
  return (
    <NavigationContent>
      {state.routes.map(({ key }, i) => {
        const isCovered = i < state.routes.length - 1;
        const screen = descriptors[key].render();
        return i === 0 ? (
          <View key={key} style={styles.base} aria-hidden={isCovered}>
            {screen}
          </View>
        ) : (
          <RisingLayer key={key} isCovered={isCovered}>
            {screen}
          </RisingLayer>
        );
      })}
    </NavigationContent>
  );
}

export const createModalLayers = createNavigatorFactory(Layers);

function RisingLayer({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  const { height } = useWindowDimensions();
  const [below] = useState(() => new Animated.Value(settings.animations ? height : 0));

  useEffect(() => {
    if (!settings.animations) return;
    const rise = Animated.timing(below, {
      toValue: 0,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    rise.start();
    return () => rise.stop();
  }, [below]);

  return (
    <Animated.View style={[styles.layer, { transform: [{ translateY: below }] }]} aria-hidden={isCovered}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  base: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: whiteColor },
});
