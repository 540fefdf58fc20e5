import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { whiteColor } from '~/theme/colors';
import { qrPath } from './qrPath';

interface QrCodeProps {
  value: string;
  size: number;
}

/** Draws a text as a QR code, with the white rim that belongs to it. */
export function QrCode({ value, size }: QrCodeProps) {
  const { width, path } = useMemo(() => qrPath(value), [value]);
  return (
    <Svg
      width={size}
      height={size}
      viewBox={`0 0 ${width} ${width}`}
      style={styles.ground}
      accessibilityRole="image"
      accessibilityLabel="二维码"
    >
      <Path d={path} fill="#000" />
    </Svg>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: whiteColor } });
