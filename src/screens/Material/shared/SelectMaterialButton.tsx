import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';

interface SelectMaterialButtonProps {
  text?: string;
  /** Across. */
  size?: number;
  onPress?: () => void;
  /** Of the strip around the button. */
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The round button under a table that opens a picker. Its text stands in two lines. */
export function SelectMaterialButton({
  text = '选择材料',
  size = 70,
  onPress,
  containerStyle,
  textStyle,
  style,
}: SelectMaterialButtonProps) {
  const half = Math.floor(text.length / 2);
  return (
    <View style={[styles.strip, containerStyle]}>
      <TouchableOpacity
        style={[styles.button, { width: size, height: size, borderRadius: size / 2 }, style]}
        onPress={() => onPress?.()}
        accessibilityRole="button"
        accessibilityLabel={text}
      >
        <Text style={[styles.text, textStyle]}>{text.slice(0, half)}</Text>
        <Text style={[styles.text, textStyle]}>{text.slice(half)}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { alignItems: 'center', paddingVertical: 13, backgroundColor: whiteColor },
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: primaryColor },
  text: { fontSize: 18, lineHeight: 20, fontWeight: 'bold', color: whiteColor },
});
