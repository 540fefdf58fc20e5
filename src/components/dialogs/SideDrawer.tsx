import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { whiteColor } from '~/theme/colors';
import { DialogLayer } from './DialogLayer';

interface SideDrawerProps {
  visible: boolean;
  /** A tap beside it, or the phone's back key; the caller turns `visible` off. */
  onClose: () => void;
  /** Made anew at each opening. */
  children: ReactNode;
}

/** A panel that slides in from the right over the dimmed screen. */
export const SideDrawer = ({ visible, onClose, children }: SideDrawerProps) => (
  <DialogLayer
    visible={visible}
    animationType="fade"
    backdropColor="rgba(0,0,0,0.4)"
    onPressBackdrop={onClose}
    onRequestClose={onClose}
    style={styles.layer}
  >
    <Animated.View style={[styles.drawer, sliding]}>
      <SafeAreaView edges={['top', 'bottom']} style={styles.content}>
        {children}
      </SafeAreaView>
    </Animated.View>
  </DialogLayer>
);

const sliding = { animationName: { from: { transform: [{ translateX: 340 }] } }, animationDuration: 250 } as const;

const styles = StyleSheet.create({
  layer: { alignItems: 'flex-end' },
  drawer: { flex: 1, width: '85%', maxWidth: 340, backgroundColor: whiteColor },
  content: { flex: 1 },
});
