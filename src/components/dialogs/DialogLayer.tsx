import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isIOS } from '~/native/platform';
import { SlideModal, type SlideModalProps } from './SlideModal';

export interface DialogLayerProps extends Pick<SlideModalProps, 'visible' | 'animationType' | 'onRequestClose'> {
  /** A tap beside the content. */
  onPressBackdrop?: () => void;
  /** The phone took the layer away by itself; not called when `visible` was turned off. */
  onDismiss?: () => void;
  backdropColor?: string;
  /** Keeps the content above the keyboard. */
  avoidKeyboard?: boolean;
  /** Of the whole layer: places the content, which is centred otherwise. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A dimmed layer over the screen with a dialog or sheet in it. */
export function DialogLayer({
  visible,
  animationType,
  onRequestClose,
  onPressBackdrop,
  onDismiss,
  backdropColor = 'rgba(0,0,0,0.6)',
  avoidKeyboard = false,
  style,
  children,
}: DialogLayerProps) {
  return (
    <SlideModal
      visible={visible}
      animationType={animationType}
      onRequestClose={onRequestClose}
      onDismiss={visible ? onDismiss : undefined}
    >
      <KeyboardAvoidingView
        behavior="padding"
        enabled={avoidKeyboard && !isIOS()}
        style={[styles.layer, { backgroundColor: backdropColor }, style]}
      >
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={onPressBackdrop}
          accessible={Boolean(onPressBackdrop)}
          accessibilityLabel="关闭"
        />
        {avoidKeyboard && isIOS() ? (
          // Around the content alone, so that it rises no further than it must.
          <KeyboardAvoidingView behavior="position" style={styles.rising} contentContainerStyle={styles.rising}>
            {children}
          </KeyboardAvoidingView>
        ) : (
          children
        )}
      </KeyboardAvoidingView>
    </SlideModal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  rising: { width: '100%', alignItems: 'center', pointerEvents: 'box-none' },
});
