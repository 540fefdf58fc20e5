import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';

interface SearchHistoryProps {
  terms: readonly string[];
  onPick: (term: string) => void;
  onClear: () => void;
}

export const SearchHistory = ({ terms, onPick, onClear }: SearchHistoryProps) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      <Text style={styles.title}>搜索历史</Text>
      <TouchableOpacity onPress={onClear} hitSlop={14} accessibilityRole="button">
        <Text style={styles.clear}>清除搜索历史</Text>
      </TouchableOpacity>
    </View>
    <View style={styles.terms}>
      {terms.map((term) => (
        <TouchableOpacity
          key={term}
          style={styles.term}
          hitSlop={6}
          onPress={() => onPick(term)}
          accessibilityRole="button"
        >
          <Text numberOfLines={1}>{term}</Text>
        </TouchableOpacity>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { padding: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 12 },
  title: { fontSize: 14, fontWeight: 'bold', color: '#333333' },
  clear: { fontSize: 12, color: '#787878' },
  terms: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, maxHeight: 110, overflow: 'hidden' },
  term: {
    height: 26,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 13,
    backgroundColor: '#F2F2F2',
  },
});
