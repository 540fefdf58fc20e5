import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';

interface ProblemStatusTagProps {
  status?: number | null;
  style?: StyleProp<ViewStyle>;
}

/** Whether a problem has been put right. */
export const ProblemStatusTag = ({ status, style }: ProblemStatusTagProps) => (
  <View style={[styles.tag, { backgroundColor: status === 1 ? '#008230' : '#FF1515' }, style]}>
    <Text style={styles.text}>{status === 1 ? '已整改' : '未整改'}</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { width: 44, height: 18, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 12, lineHeight: 18, color: whiteColor },
});
