import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';

interface RoleTagProps {
  labelText: string;
  color: string;
  /** Lies under the tag's own look: good for a margin. */
  style?: StyleProp<ViewStyle>;
}

export const RoleTag = ({ labelText, color, style }: RoleTagProps) => (
  <View style={[style, styles.tag, { borderColor: color }]}>
    <Text style={[styles.text, { color }]}>{labelText}</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    width: 60,
    height: 22,
    borderRadius: 1,
    borderWidth: 0.5,
    backgroundColor: whiteColor,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: 14 },
});
