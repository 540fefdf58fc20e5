import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { DiaryProblemCard } from '~/screens/Diary/shared/DiaryProblemCard';
import type { SiteProblem } from '~/services/Diary/diary';
import { dividerColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface SynchProblemItemProps {
  data: SiteProblem;
  isSelected: boolean;
  lastItem: boolean;
  onItemCheck: () => void;
}

/** An order that can be ticked, anywhere on its row. */
export const SynchProblemItem = ({ data, isSelected, lastItem, onItemCheck }: SynchProblemItemProps) => (
  <TouchableOpacity style={[styles.row, !lastItem && styles.ruled]} onPress={onItemCheck} activeOpacity={0.6}>
    <CheckBox checked={isSelected} onPress={onItemCheck} style={styles.box} />
    <View style={styles.card}>
      <DiaryProblemCard isStretch item={data} index={0} onItem={onItemCheck} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spaces.s, paddingHorizontal: spaces.edge },
  ruled: { borderBottomWidth: 1, borderBottomColor: dividerColor },
  box: { paddingVertical: spaces.m },
  card: { flex: 1 },
});
