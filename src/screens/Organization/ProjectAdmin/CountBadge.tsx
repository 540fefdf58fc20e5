import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';

export const CountBadge = ({ number }: { number: number }) => (
  <View style={styles.circle}>
    <Text style={styles.number}>{number}</Text>
  </View>
);

const styles = StyleSheet.create({
  circle: {
    minWidth: 18,
    height: 18,
    paddingHorizontal: 3,
    borderRadius: 9,
    backgroundColor: '#FF1515',
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: 12, fontWeight: 'bold', color: whiteColor },
});
