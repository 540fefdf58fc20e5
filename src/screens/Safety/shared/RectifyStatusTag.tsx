import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { dangerColor, grayTextColor, whiteColor } from '~/theme/colors';

interface RectifyStatusTagProps {
  labelText?: string | null;
  /** 0 open, 1 done, anything else closed. */
  status?: number | null;
  style?: StyleProp<ViewStyle>;
}

/** How far a rectification order is, for the corner of its card. */
export function RectifyStatusTag({ labelText, status, style }: RectifyStatusTagProps) {
  const color = status === 0 || status === 1 ? whiteColor : grayTextColor;
  const backgroundColor = status === 0 ? dangerColor : status === 1 ? '#008230' : '#E5E5E5';
  return (
    <View style={[styles.tag, { backgroundColor }, style]}>
      <Text style={[styles.text, { color }]}>{labelText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    width: 42,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 8,
  },
  text: { fontSize: 12 },
});
