import { StyleSheet, TouchableOpacity } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Text } from '~/components/text/Text';
import { dividerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export const StockPickRow = ({ name, onPress }: { name?: string | null; onPress: () => void }) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <Text style={styles.name}>{name?.trim() || '-'}</Text>
    <Chevron />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spaces.m,
    borderBottomWidth: 0.5,
    borderColor: dividerColor,
    backgroundColor: whiteColor,
  },
  name: { flex: 1, fontSize: fontSizes.body },
});
