import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { primaryColor } from '~/theme/colors';

/** Covers its parent while something runs. */
export function LoadingOverlay({ loading }: { loading?: boolean }) {
  if (!loading) return null;
  return (
    <View style={styles.layer} accessibilityLabel="加载中" accessibilityRole="progressbar">
      <ActivityIndicator size="large" color={primaryColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    backgroundColor: 'rgba(255,255,255,0.2)',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
