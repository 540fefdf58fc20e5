import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { Text } from '~/components/text/Text';
import { blackColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface GuideTipOverlayProps {
  isVisible: boolean;
  /** Where the copy of the control stands that the tip is about. */
  absoluteX: number;
  absoluteY: number;
  targetComponents: () => ReactNode;
  tipsText: string;
  buttonText: string;
  buttonCallBack: () => void;
  triangleStyle?: StyleProp<ViewStyle>;
  tipsStyle?: StyleProp<ViewStyle>;
  tipsAndButtonContainerStyle?: StyleProp<ViewStyle>;
}

/** Explains one control to who sees it for the first time. Only its button leads on. */
export const GuideTipOverlay = ({
  isVisible,
  absoluteX,
  absoluteY,
  targetComponents,
  tipsText,
  buttonText,
  buttonCallBack,
  triangleStyle,
  tipsStyle,
  tipsAndButtonContainerStyle,
}: GuideTipOverlayProps) => (
  <DialogLayer visible={isVisible} style={styles.layer}>
    <View style={[styles.place, { left: absoluteX, top: absoluteY }]}>
      {targetComponents()}
      <View style={[styles.tip, tipsAndButtonContainerStyle]}>
        <View style={styles.words}>
          <View style={[styles.triangle, triangleStyle]} />
          <View style={[styles.box, tipsStyle]}>
            <Text style={styles.text}>{tipsText}</Text>
          </View>
        </View>
        <TouchableOpacity style={styles.button} onPress={buttonCallBack} accessibilityRole="button">
          <Text style={styles.buttonText}>{buttonText}</Text>
        </TouchableOpacity>
      </View>
    </View>
  </DialogLayer>
);

const styles = StyleSheet.create({
  layer: { alignItems: 'stretch', justifyContent: 'flex-start' },
  place: { position: 'absolute', alignItems: 'flex-start' },
  tip: { alignItems: 'flex-end' },
  words: { marginTop: 8, marginLeft: 4 },
  triangle: {
    width: 0,
    height: 0,
    marginLeft: 12,
    borderWidth: 8,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: whiteColor,
  },
  box: { borderRadius: 8, padding: spaces.edge, backgroundColor: whiteColor },
  text: { fontSize: 14, color: blackColor },
  button: {
    minHeight: 44,
    marginTop: 18,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: whiteColor,
  },
  buttonText: { fontSize: 18, color: whiteColor },
});
