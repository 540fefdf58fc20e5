import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity } from 'react-native';
import plainArrow from '~/assets/ic_arrow_white_left.png';
import whiteArrow from '~/assets/icon_navbar_back_white.png';
import { noteColor } from '~/theme/colors';
import { Text } from '../text/Text';

type Press = () => void;

/** What screens that draw their own header put into it. */
export const HeaderButtons = {
  getLeftBackButton: (onPress?: Press) => (
    <LeftButton onPress={onPress}>
      <Arrow source={whiteArrow} />
    </LeftButton>
  ),

  getBlackLeftBackButton: (onPress?: Press) => (
    <LeftButton onPress={onPress}>
      <Arrow source={plainArrow} color="black" />
    </LeftButton>
  ),

  getLeftBackButtonWithText: (onPress?: Press, color = 'black', text = '', subText?: string) => (
    <LeftButton onPress={onPress}>
      <Arrow source={plainArrow} color={color} />
      {text ? (
        <Text numberOfLines={1} style={[styles.text, { color }]}>
          {text}
        </Text>
      ) : null}
      {subText ? (
        <Text numberOfLines={1} style={styles.subText}>
          {subText}
        </Text>
      ) : null}
    </LeftButton>
  ),

  getLeftBackText: (onPress?: Press, color = 'black', text = '') => (
    <LeftButton onPress={onPress} label={text}>
      <Text style={{ fontSize: 17, color }}>{text}</Text>
    </LeftButton>
  ),

  getRightButton: (text: string, onPress?: Press, color = '#FFFFFF') => (
    <TouchableOpacity style={styles.right} onPress={() => onPress?.()} accessibilityRole="button">
      <Text style={{ fontSize: 15, color }}>{text}</Text>
    </TouchableOpacity>
  ),
};

const LeftButton = ({
  onPress,
  label = '返回',
  children,
}: {
  onPress?: Press;
  label?: string;
  children: ReactNode;
}) => (
  <TouchableOpacity
    style={styles.left}
    onPress={() => onPress?.()}
    accessibilityRole="button"
    accessibilityLabel={label}
  >
    {children}
  </TouchableOpacity>
);

const Arrow = ({ source, color }: { source: ImageSourcePropType; color?: string }) => (
  <Image source={source} style={[styles.arrow, color ? { tintColor: color } : undefined]} />
);

const styles = StyleSheet.create({
  left: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    minWidth: 44,
    minHeight: 44,
    padding: 8,
    paddingLeft: 12,
    backgroundColor: 'transparent',
  },
  arrow: { width: 11, height: 20 },
  text: { flexShrink: 1, marginLeft: 10, fontSize: 22, fontWeight: 'bold' },
  subText: { flexShrink: 0, marginLeft: 4, marginTop: 6, fontSize: 16, color: noteColor },
  right: { minWidth: 44, minHeight: 44, paddingRight: 10, alignItems: 'center', justifyContent: 'center' },
});
