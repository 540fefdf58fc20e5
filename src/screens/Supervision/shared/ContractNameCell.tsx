import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { linkColor } from '~/theme/colors';

interface ContractNameCellProps {
  data: { contractName?: string | null; partyBUnit?: string | null };
  onShowContract?: () => void;
}

export const ContractNameCell = ({ data, onShowContract }: ContractNameCellProps) => (
  <View style={styles.cell}>
    <TouchableOpacity hitSlop={8} onPress={() => onShowContract?.()} accessibilityRole="link">
      <Text style={styles.name}>{data.contractName ?? '-'}</Text>
    </TouchableOpacity>
    <Text style={styles.party}>{data.partyBUnit}</Text>
  </View>
);

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', gap: 2 },
  name: { fontSize: 16, fontWeight: '500', color: linkColor },
  party: { fontSize: 14, color: '#272C45' },
});
