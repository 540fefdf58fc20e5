import { StyleSheet } from 'react-native';
import { brightBlueColor, normalColor } from '~/theme/colors';
import { UnderlineTabBar, type UnderlineTabBarProps } from '../layout/UnderlineTabBar';

type PickerTabBarProps = UnderlineTabBarProps;

/** The headings of a picker's pages at the left, with its button at the right. */
export const PickerTabBar = ({ underlineStyle, ...bar }: PickerTabBarProps) => (
  <UnderlineTabBar
    {...bar}
    isLeft={!bar.itemWidth}
    textStyle={bar.tabs.map((_, i) => [styles.text, bar.textStyle?.[i]])}
    activeTextStyle={bar.tabs.map((_, i) => [styles.activeText, bar.activeTextStyle?.[i]])}
    underlineStyle={[styles.underline, underlineStyle]}
  />
);

export const pickerBlue = brightBlueColor;

const styles = StyleSheet.create({
  text: { color: normalColor },
  activeText: { color: pickerBlue },
  underline: { backgroundColor: pickerBlue },
});
