import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface SpinnerOverlayProps {
  color?: string;
  size?: 'small' | 'large';
  msg?: string;
}

/** Covers its parent while something is awaited. */
export const SpinnerOverlay = ({ color = whiteColor, size = 'large', msg }: SpinnerOverlayProps) => (
  <View style={[StyleSheet.absoluteFill, styles.layer]}>
    <View style={styles.box}>
      <ActivityIndicator color={color} size={size} />
      {msg ? <Text style={[styles.message, { color }]}>{msg}</Text> : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.15)' },
  box: { padding: spaces.m, gap: spaces.s, borderRadius: 8, backgroundColor: 'rgba(0,0,0,0.7)' },
  message: { fontSize: fontSizes.body },
});
