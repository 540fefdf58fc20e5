import { useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType, StyleSheet } from 'react-native';

export interface ThumbnailImageProps extends Omit<ImageProps, 'src' | 'source' | 'defaultSource'> {
  /** Address of a remote picture; it wins over `source`. */
  src?: string | null;
  source?: ImageSourcePropType;
  /** Shown while the picture loads and where there is none. */
  defaultSource?: ImageSourcePropType;
  small?: boolean;
  large?: boolean;
  /** Thumbnails are round unless they are square. */
  square?: boolean;
  circular?: boolean;
}

export function ThumbnailImage({
  src,
  source,
  defaultSource,
  small,
  large,
  square,
  circular,
  style,
  ...rest
}: ThumbnailImageProps) {
  const [broken, setBroken] = useState<string>();
  const picture = src && src !== broken ? { uri: src } : source || defaultSource;
  return (
    <Image
      resizeMode="cover"
      {...rest}
      source={picture}
      defaultSource={defaultSource as ImageProps['defaultSource']}
      onError={() => src && setBroken(src)}
      style={[
        styles.normal,
        small && styles.small,
        large && styles.large,
        (circular || !square) && styles.round,
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  normal: { width: 56, height: 56 },
  small: { width: 36, height: 36 },
  large: { width: 80, height: 80 },
  round: { borderRadius: 80 },
});
