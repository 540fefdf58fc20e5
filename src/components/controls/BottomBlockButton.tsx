import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { primaryColor, whiteColor } from '~/theme/colors';
import { Button } from './Button';

interface BottomBlockButtonProps {
  text?: string;
  onPress?: () => void;
  /** Looks as if it could not be pressed when false; a press still arrives, to say what is missing. */
  isClick?: boolean;
  /** White with a blue outline. */
  white?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  safeAreaViewStyle?: StyleProp<ViewStyle>;
}

/** The one button at the foot of a screen. */
export const BottomBlockButton = ({
  text,
  onPress,
  isClick = true,
  white,
  style,
  textStyle,
  containerStyle,
  safeAreaViewStyle,
}: BottomBlockButtonProps) => (
  <SafeAreaView edges={['bottom']} style={safeAreaViewStyle}>
    <View style={[styles.strip, containerStyle]}>
      <Button
        block
        rounded
        onPress={onPress}
        style={[styles.button, !isClick && styles.faded, white && styles.white, style]}
        textStyle={[styles.text, white && styles.whiteText, textStyle]}
      >
        {text}
      </Button>
    </View>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  strip: { height: 78, paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: '#F7F7F7' },
  button: { flex: 1, marginVertical: 10, backgroundColor: '#3A79EFFF' },
  faded: { backgroundColor: '#3A79EF88' },
  white: { backgroundColor: whiteColor, borderWidth: 1, borderColor: '#3A79EF' },
  text: { fontSize: 18, fontWeight: 'bold', color: whiteColor },
  whiteText: { color: primaryColor },
});
