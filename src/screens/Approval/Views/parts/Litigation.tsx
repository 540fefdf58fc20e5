import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { excessColor } from '~/theme/colors';
import type { Fields } from './values';

/** Follows the name of a contract that is before a court. */
export const Litigation = ({ contract }: { contract: Fields<'isLitigation'> }) =>
  contract.isLitigation === 1 ? <Text style={styles.mark}>(存在诉讼)</Text> : null;

const styles = StyleSheet.create({
  mark: { fontSize: 14, color: excessColor },
});
