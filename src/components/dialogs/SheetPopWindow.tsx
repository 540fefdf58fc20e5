import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { whiteColor } from '~/theme/colors';
import { DialogLayer } from './DialogLayer';

interface SheetPopWindowProps {
  isVisible?: boolean;
  /** Asks to close; the caller turns `isVisible` off. */
  dismissCallBack?: () => void;
  children?: ReactNode;
  /** Of the layer behind the sheet. */
  appendModalStyles?: StyleProp<ViewStyle>;
  appendViewStyles?: StyleProp<ViewStyle>;
  avoidKeyboard?: boolean;
  /** Keeps quiet when the phone takes the sheet away by itself. */
  notSetOnDismiss?: boolean;
}

/** A sheet at the foot of the screen. */
export const SheetPopWindow = ({
  isVisible,
  dismissCallBack,
  children,
  appendModalStyles,
  appendViewStyles,
  avoidKeyboard,
  notSetOnDismiss,
}: SheetPopWindowProps) => (
  <DialogLayer
    visible={isVisible}
    animationType="fade"
    avoidKeyboard={avoidKeyboard}
    onPressBackdrop={dismissCallBack}
    onRequestClose={dismissCallBack}
    onDismiss={notSetOnDismiss ? undefined : dismissCallBack}
    style={[styles.layer, appendModalStyles]}
  >
    <Animated.View style={[styles.sheet, rising, appendViewStyles]}>
      <SafeAreaView edges={['bottom']} style={styles.content}>
        {children}
      </SafeAreaView>
    </Animated.View>
  </DialogLayer>
);

const rising = { animationName: { from: { transform: [{ translateY: 400 }] } }, animationDuration: 250 } as const;

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: { width: '100%', backgroundColor: whiteColor },
  content: { flexShrink: 1 },
});
