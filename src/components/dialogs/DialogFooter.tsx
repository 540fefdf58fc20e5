import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Row } from '../layout/Row';
import { Text } from '../text/Text';

interface DialogButton {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
}

interface DialogFooterProps {
  buttons: readonly DialogButton[];
  height?: number;
  /** Of the lines above and between the buttons. */
  line?: { color: string; width: number };
  /** Of every text. */
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The buttons of a dialog, side by side and parted by thin lines. */
export const DialogFooter = ({ buttons, height = 56, line = thinLine, textStyle, style }: DialogFooterProps) => (
  <Row style={[{ borderTopWidth: line.width, borderTopColor: line.color }, style]}>
    {buttons.map(({ text, textStyle: ownTextStyle, onPress }, i) => (
      <View key={i} style={[styles.part, i > 0 && { borderLeftWidth: line.width, borderLeftColor: line.color }]}>
        <TouchableOpacity style={[styles.button, { height }]} onPress={() => onPress?.()} accessibilityRole="button">
          <Text numberOfLines={1} style={[textStyle, ownTextStyle]}>
            {text}
          </Text>
        </TouchableOpacity>
      </View>
    ))}
  </Row>
);

const thinLine = { color: '#ECECEC', width: 0.5 };

const styles = StyleSheet.create({
  part: { flex: 1 },
  button: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
});
