import type { Ref } from 'react';
import { TextInput, type TextInputProps, type TextInputRef } from './TextInput';

export interface AppTextInputProps extends TextInputProps {
  /** Receives the input, to focus or blur it. */
  warpRef?: Ref<TextInputRef>;
}

/** The text input of every screen: names, codes and numbers need no help from the keyboard. */
export const AppTextInput = ({ warpRef, ...rest }: AppTextInputProps) => (
  <TextInput
    ref={warpRef}
    keyboardAppearance="light"
    autoCorrect={false}
    autoComplete="off"
    autoCapitalize="none"
    {...rest}
  />
);
