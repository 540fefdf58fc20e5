import Check from 'lucide-react-native/icons/check';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface ChoiceRowProps {
  label?: string | null;
  note?: string | null;
  selected: boolean;
  onPress: () => void;
}

/** A contract, team or subcontract project to choose. */
export const ChoiceRow = ({ label, note, selected, onPress }: ChoiceRowProps) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button" accessibilityState={{ selected }}>
    <View style={styles.texts}>
      <Text style={[styles.label, selected && styles.chosen]}>{label ?? '-'}</Text>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </View>
    {selected && <Check size={20} color={primaryColor} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    minHeight: 52,
    marginHorizontal: spaces.edge,
    paddingVertical: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 16, fontWeight: '500' },
  chosen: { color: primaryColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
