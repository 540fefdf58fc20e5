import { forwardRef } from 'react';
// biome-ignore lint/style/noRestrictedImports: the one place that wraps it
import { TextInput as NativeTextInput, StyleSheet, type TextInputProps } from 'react-native';
import { normalColor, placeholderTextColor } from '../../theme/colors';

export type { TextInputProps };
export type TextInputRef = NativeTextInput;

/** A text input that keeps its designed size whatever the phone's font size is. */
export const TextInput = forwardRef<NativeTextInput, TextInputProps>(function TextInput({ style, ...rest }, ref) {
  return (
    <NativeTextInput
      ref={ref}
      allowFontScaling={false}
      placeholderTextColor={placeholderTextColor}
      underlineColorAndroid="transparent"
      {...rest}
      style={[styles.input, style]}
    />
  );
});

const styles = StyleSheet.create({
  input: { fontSize: 15, color: normalColor, padding: 0 },
});
