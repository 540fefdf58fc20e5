import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { feedback } from '~/utils/feedback';
import { Text } from '../text/Text';

/** The short messages that are to be seen now. */
export const Toasts = observer(function Toasts() {
  return (['top', 'center', 'bottom'] as const).map((position) => {
    const toasts = feedback.toasts.filter((toast) => toast.position === position);
    if (!toasts.length) return null;
    return (
      <View key={position} style={[styles.toasts, styles[position]]} pointerEvents="none">
        {toasts.map((toast) => (
          <View key={toast.key} style={styles.toast} accessibilityLiveRegion="polite">
            <Text style={styles.toastText}>{toast.text}</Text>
          </View>
        ))}
      </View>
    );
  });
});

const styles = StyleSheet.create({
  toasts: { ...StyleSheet.absoluteFill, zIndex: 10000, alignItems: 'center', paddingHorizontal: 40 },
  top: { justifyContent: 'flex-start', paddingTop: 100 },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end', paddingBottom: 100 },
  toast: {
    backgroundColor: 'rgba(0,0,0,0.78)',
    borderRadius: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    marginVertical: 4,
  },
  toastText: { color: '#fff', fontSize: 15, lineHeight: 21, textAlign: 'center' },
});
