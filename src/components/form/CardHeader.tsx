import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { brightBlueColor } from '~/theme/colors';
import { Text } from '../text/Text';

/** The title of a card of fields, with a way to remove it. */
export const CardHeader = ({ title, onDelete }: { title?: string; onDelete?: () => void }) => (
  <View style={styles.header}>
    <Text style={styles.title}>{title}</Text>
    {onDelete && (
      <TouchableOpacity onPress={() => onDelete()} hitSlop={12} accessibilityRole="button">
        <Text style={styles.delete}>删除</Text>
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 15, paddingBottom: 8 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: brightBlueColor },
  delete: { marginLeft: 16, fontSize: 16, color: brightBlueColor },
});
