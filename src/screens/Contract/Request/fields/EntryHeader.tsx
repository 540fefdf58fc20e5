import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { grayTextColor } from '~/theme/colors';
import { confirm } from '~/utils/feedback';

/** Heads one of several entries that are edited in place. */
export function EntryHeader({ title, onDelete }: { title: string; onDelete?: () => void }) {
  const [, run] = useRunning();
  const remove = async () => {
    await confirm('确认删除当前行么', undefined, { isDanger: true });
    onDelete?.();
  };
  return (
    <Row style={styles.header}>
      <Text style={styles.title}>{title}</Text>
      {onDelete && (
        <TouchableOpacity
          hitSlop={13}
          onPress={() => void run(remove)}
          accessibilityRole="button"
          accessibilityLabel={`删除${title}`}
        >
          <Trash size={18} color={grayTextColor} />
        </TouchableOpacity>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'space-between', paddingTop: 14 },
  title: { fontSize: 13, color: grayTextColor },
});
