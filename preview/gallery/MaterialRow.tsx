import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { Material } from './rows';

export const MaterialRow = ({ material }: { material: Material }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text numberOfLines={1}>{material.name}</Text>
      <Text note numberOfLines={1}>
        {material.specification} · {material.applicant}
      </Text>
    </View>
    <Text style={styles.count}>{material.count}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 12,
    backgroundColor: '#fff',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#ededed',
  },
  texts: { flex: 1, gap: 4 },
  count: { fontSize: 17 },
});
