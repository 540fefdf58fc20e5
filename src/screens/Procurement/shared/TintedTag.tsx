import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { fontSizes, spaces } from '~/theme/sizes';

/** A status on a pale ground of its own colour, which is given as "#rrggbb". Nothing without a text. */
export const TintedTag = ({ text, color }: { text?: string; color: string }) =>
  text ? <Text style={[styles.tag, { color, backgroundColor: `${color}1F` }]}>{text}</Text> : null;

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: spaces.s,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: fontSizes.small,
  },
});
