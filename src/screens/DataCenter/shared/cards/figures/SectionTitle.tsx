import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { dividerColor, primaryColor } from '~/theme/colors';
import { inkColor } from '../colors';

interface SectionTitleProps {
  name?: string | null;
  /** Leaves out the line above. */
  noLine?: boolean;
  isMargin?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const SectionTitle = ({ name, noLine, isMargin, style }: SectionTitleProps) => (
  <View style={[styles.row, !noLine && styles.line, isMargin && styles.margin, style]}>
    <View style={styles.bar} />
    <Text style={styles.name} accessibilityRole="header">
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 18, paddingBottom: 10 },
  line: { borderTopWidth: 1, borderTopColor: dividerColor },
  margin: { marginHorizontal: 15 },
  bar: { width: 4, height: 16, backgroundColor: primaryColor },
  name: { flex: 1, marginLeft: 6.4, fontSize: 17, fontWeight: 'bold', color: inkColor },
});
