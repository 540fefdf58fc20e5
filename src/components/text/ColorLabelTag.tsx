import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { Text } from './Text';

interface ColorLabelTagProps {
  labelText?: string;
  color?: string;
  /** Lies under the tag's own look: good for a margin. */
  style?: StyleProp<ViewStyle>;
}

export const ColorLabelTag = ({ labelText, color, style }: ColorLabelTagProps) => (
  <View style={[style, styles.tag, { backgroundColor: color }]}>
    <Text style={styles.text}>{labelText}</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { borderRadius: 2, paddingHorizontal: 3, paddingVertical: 1, marginRight: 2 },
  text: { color: whiteColor, fontSize: 12, textAlign: 'center' },
});
