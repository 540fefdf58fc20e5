import { useState } from 'react';
import { Text, type TextProps } from './Text';

interface Box {
  text?: string;
  width?: number;
  height?: number;
  /** The largest size. */
  max?: number;
  /** The smallest size. */
  min?: number;
  /** As a multiple of the size. */
  lineHeight?: number;
  ellipsis?: boolean | number;
}

const isNarrow = (text: string) => [...text].every((letter) => letter <= 'ÿ');

/** The largest size and the number of lines at which a text fits its box. */
export function fitText({ text, width, height, max = 14, min = 8, lineHeight = 1.5, ellipsis }: Box) {
  if (!height) return { fontSize: max };
  if (!text || ellipsis === true || width === undefined) return { fontSize: max, numberOfLines: 1 };
  const count = isNarrow(text) ? text.length / 2 : [...text].length;
  if (Math.floor(count) <= Math.floor(width / max)) {
    return { fontSize: max, numberOfLines: Math.ceil(height / lineHeight / min) };
  }
  let fontSize = max;
  let numberOfLines = 1;
  while (fontSize > min && Math.ceil(count / numberOfLines) >= Math.floor(width / fontSize)) {
    numberOfLines = Math.max(numberOfLines, Math.ceil(height / fontSize / lineHeight));
    fontSize -= 0.5;
  }
  return { fontSize, numberOfLines };
}

interface AutoFitTextProps extends Omit<TextProps, 'children'>, Omit<Box, 'text'> {
  children?: string | number;
}

/** Text that gets smaller until it fits its box. Without a width it takes that of its place. */
export function AutoFitText({
  children,
  width,
  height,
  max,
  min,
  lineHeight,
  ellipsis,
  style,
  ...rest
}: AutoFitTextProps) {
  const [ownWidth, setOwnWidth] = useState<number>();
  const mustMeasure = width === undefined && ownWidth === undefined && height !== undefined && ellipsis !== true;
  const text = children === undefined ? undefined : String(children);
  const { fontSize, numberOfLines } = fitText({
    text,
    width: width ?? ownWidth,
    height,
    max,
    min,
    lineHeight,
    ellipsis,
  });
  return (
    <Text
      adjustsFontSizeToFit={numberOfLines !== undefined}
      minimumFontScale={0.6}
      onLayout={mustMeasure ? ({ nativeEvent }) => setOwnWidth(Math.floor(nativeEvent.layout.width)) : undefined}
      {...rest}
      numberOfLines={numberOfLines}
      style={[{ fontSize }, mustMeasure && { alignSelf: 'stretch' }, style]}
    >
      {children}
    </Text>
  );
}
