import { StyleSheet, View } from 'react-native';
import { blackColor } from '~/theme/colors';
import { Text } from '../text/Text';

export interface LabelValueItem {
  label: string;
  value?: string | number | null;
  /** 1 for a row that is shown. */
  type?: number;
  /** Of the value. */
  color?: string;
}

/** Labels with their values under each other; what has no value is left out. */
export const LabelValueList = ({ items }: { items: readonly LabelValueItem[] }) =>
  items.map(({ label, value, type, color = blackColor }, index) =>
    value ? (
      <View key={`${index} ${label}`}>
        <View style={styles.line} />
        {type === 1 && (
          <View style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <Text style={[styles.value, { color }]}>{value}</Text>
          </View>
        )}
      </View>
    ) : null,
  );

const styles = StyleSheet.create({
  line: { height: 0.5, marginHorizontal: 16, backgroundColor: '#E1E1E1' },
  row: { flexDirection: 'row', marginHorizontal: 16, marginVertical: 15 },
  label: { flex: 1, fontSize: 16, lineHeight: 22 },
  value: { maxWidth: '70%', marginLeft: 39, fontSize: 16, lineHeight: 22, fontWeight: '500', textAlign: 'right' },
});
