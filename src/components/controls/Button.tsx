import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Text } from '../text/Text';

export interface ButtonProps {
  /** The text, or whatever else the button shows. */
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** In the main colour, as a button is unless it says otherwise. */
  primary?: boolean;
  /** Light grey with dark text, for what isn't the main action. */
  light?: boolean;
  /** An outline in place of the filling. */
  bordered?: boolean;
  /** Neither filling nor outline. */
  transparent?: boolean;
  /** Fully round ends. */
  rounded?: boolean;
  /** As wide as what it lies in. */
  block?: boolean;
  large?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function Button({
  children,
  onPress,
  disabled,
  primary,
  light = false,
  bordered,
  transparent,
  rounded,
  block,
  large,
  style,
  textStyle,
}: ButtonProps) {
  const isPlain = light && !primary;
  const color = isPlain ? lightGrey : primaryColor;
  const isText = Children.toArray(children).every((child) => typeof child !== 'object');
  const isFilled = !bordered && !transparent;
  return (
    <TouchableOpacity
      style={[
        styles.button,
        large && styles.large,
        rounded && styles.rounded,
        block && styles.block,
        isFilled && { backgroundColor: color },
        bordered && { borderWidth: 1, borderColor: color },
        disabled && styles.disabled,
        style,
      ]}
      disabled={disabled}
      onPress={() => onPress?.()}
      hitSlop={4}
      accessibilityRole="button"
    >
      {isText ? (
        <Text
          style={[
            styles.text,
            large && styles.largeText,
            { color: isPlain ? normalColor : isFilled ? whiteColor : primaryColor },
            textStyle,
          ]}
        >
          {children}
        </Text>
      ) : (
        children
      )}
    </TouchableOpacity>
  );
}

const lightGrey = '#f4f4f4';

const styles = StyleSheet.create({
  button: {
    minHeight: touchSize,
    paddingHorizontal: spaces.m,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
  },
  large: { minHeight: 50 },
  rounded: { borderRadius: 50 },
  block: { alignSelf: 'stretch' },
  disabled: { opacity: 0.5 },
  text: { fontSize: fontSizes.body, textAlign: 'center' },
  largeText: { fontSize: fontSizes.title, fontWeight: '500' },
});
