import { createContext, type Ref, useContext, useEffect } from 'react';
// biome-ignore lint/style/noRestrictedImports: the one place that wraps it
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { normalColor, placeholderTextColor } from '~/theme/colors';

export type TextInputRef = TextInput;

export interface AppTextInputProps extends TextInputProps {
  /** Receives the input, to focus or blur it. */
  warpRef?: Ref<TextInputRef>;
}

/** Is told that something can be typed in it. */
export const InputPlace = createContext<(() => void) | undefined>(undefined);

/**
 * The text input of every screen. It keeps its size whatever the phone's font size is, and names, codes and
 * numbers need no help from the keyboard.
 */
export function AppTextInput({ warpRef, style, ...rest }: AppTextInputProps) {
  const tell = useContext(InputPlace);
  useEffect(() => tell?.(), [tell]);
  return (
    <TextInput
      ref={warpRef}
      allowFontScaling={false}
      placeholderTextColor={placeholderTextColor}
      underlineColorAndroid="transparent"
      keyboardAppearance="light"
      autoCorrect={false}
      autoComplete="off"
      autoCapitalize="none"
      {...rest}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({ input: { fontSize: 15, color: normalColor, padding: 0 } });
