import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { DialogLayer } from './DialogLayer';

export interface BasePopWindowProps {
  visible?: boolean;
  /** Asks to close; the caller turns `visible` off. */
  dismissCallBack?: () => void;
  children?: ReactNode;
  modalStyle?: StyleProp<ViewStyle>;
  /** Places the card, which is centred otherwise. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the card. */
  contentStyle?: StyleProp<ViewStyle>;
}

/** A white card over the dimmed screen, above the keyboard. */
export const BasePopWindow = ({
  visible,
  dismissCallBack,
  children,
  modalStyle,
  containerStyle,
  contentStyle,
}: BasePopWindowProps) => (
  <DialogLayer
    visible={visible}
    avoidKeyboard
    backdropColor="rgba(0,0,0,0.4)"
    onPressBackdrop={dismissCallBack}
    onRequestClose={dismissCallBack}
    style={[modalStyle, containerStyle]}
  >
    <View style={[styles.card, contentStyle]}>{children}</View>
  </DialogLayer>
);

const styles = StyleSheet.create({
  card: { width: '80%', paddingVertical: 3, backgroundColor: whiteColor, borderRadius: 8 },
});
