import { forwardRef } from 'react';
// biome-ignore lint/style/noRestrictedImports: the one place that wraps it
import { Text as NativeText, type TextProps as NativeTextProps, StyleSheet } from 'react-native';
import { textTheme, themeVariables } from '~/theme/variables';

type Look = 'note' | 'gray' | 'title' | 'light' | 'bold' | 'bolder' | 'large';

export interface TextProps extends NativeTextProps, Partial<Record<Look, boolean>> {}

/** Text that keeps its designed size whatever the phone's font size is. */
export const Text = forwardRef<NativeText, TextProps>(function Text(
  { note, gray, title, light, bold, bolder, large, style, ...rest },
  ref,
) {
  return (
    <NativeText
      ref={ref}
      allowFontScaling={false}
      {...rest}
      style={[
        styles.text,
        note && styles.note,
        gray && styles.gray,
        title && styles.title,
        light && styles.light,
        bold && styles.bold,
        bolder && styles.bolder,
        large && styles.large,
        style,
      ]}
    />
  );
});

const styles = StyleSheet.create(textTheme(themeVariables));
