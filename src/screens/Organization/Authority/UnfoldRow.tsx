import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import down from '~/assets/ic_arrow_down_circle.png';
import { Text } from '~/components/text/Text';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

/** Tells what is left out of a list, and shows it when it is pressed. */
export const UnfoldRow = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <Text style={styles.text}>{text}</Text>
    <Image source={down} style={styles.arrow} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.xs,
    paddingRight: spaces.m,
  },
  text: { fontSize: fontSizes.body, color: grayTextColor },
  arrow: { width: 16, height: 16 },
});
