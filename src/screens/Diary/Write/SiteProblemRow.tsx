import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '~/components/layout/Row';
import { ImageView } from '~/components/media/ImageView';
import { Text } from '~/components/text/Text';
import { ProblemFacts } from '~/screens/Diary/shared/ProblemFacts';
import { typeTextMap } from '~/screens/Diary/shared/problemTypes';
import { addressesOf } from '~/screens/Safety/shared/pictures';
import type { SiteProblem } from '~/services/Diary/diary';
import { dividerColor, grayTextColor, normalColor, noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { isSynchronised, synchronisedColor } from './diaryRules';

interface SiteProblemRowProps {
  item: SiteProblem;
  /** Its place in its section. */
  index: number;
  /** A saved diary is being changed. */
  update?: boolean;
  onDelete: (problem: SiteProblem) => void;
  /** Reads the order that it comes from. */
  onItem: (problem: SiteProblem) => void;
  onChange: (problem: SiteProblem) => void;
}

/** One problem of a diary that is being written. */
export function SiteProblemRow({ item, index, update, onDelete, onItem, onChange }: SiteProblemRowProps) {
  const isTaken = isSynchronised(item);
  const isFixed = item.isEditable === 0;
  return (
    <TouchableOpacity
      style={[styles.row, index > 0 && styles.next, isTaken && !update && styles.taken]}
      disabled={isFixed && !isTaken}
      onPress={() => (isTaken ? onItem(item) : onChange(item))}
    >
      <Text style={[styles.content, isFixed && styles.fixed]}>
        {`${index + 1}.`}
        <Text style={styles.type}>{`【${typeTextMap[item.type ?? 0] ?? typeTextMap[0]}】`}</Text>
        {item.content}
      </Text>
      <ImageView imageUrls={addressesOf(item.photos)} imageSpace={10} />
      <ProblemFacts problem={item} />
      {!isFixed && (
        <Row style={styles.actions}>
          <Action text="删除" color={noteColor} onPress={() => onDelete(item)} />
          {!isTaken && <Action text="编辑" color={primaryColor} onPress={() => onChange(item)} />}
        </Row>
      )}
    </TouchableOpacity>
  );
}

const Action = ({ text, color, onPress }: { text: string; color: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.action} onPress={onPress} accessibilityRole="button">
    <Text style={{ color }}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { padding: spaces.edge, paddingBottom: 0, gap: spaces.xs },
  next: { borderTopWidth: 1, borderTopColor: dividerColor },
  taken: { backgroundColor: synchronisedColor },
  content: { fontSize: fontSizes.body, lineHeight: 22, color: normalColor },
  fixed: { color: grayTextColor },
  type: { color: grayTextColor },
  actions: { justifyContent: 'flex-end' },
  action: { minWidth: touchSize, minHeight: touchSize, alignItems: 'center', justifyContent: 'center' },
});
