import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { Text } from '~/components/text/Text';
import { SafetyTaskStatusTag } from '~/screens/Safety/shared/SafetyTaskStatusTag';
import type { SafetyCheckTask } from '~/services/Safety/safety';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface CheckItemSummaryProps {
  value: Partial<SafetyCheckTask>;
  /** How far the check is, in place of when it is due. */
  isStatus?: boolean;
}

/** A plan's check item above its form or history. A reported problem has none. */
export function CheckItemSummary({ value, isStatus }: CheckItemSummaryProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  if (value.type !== 0) return null;
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        {isStatus && <SafetyTaskStatusTag type={value.status} />}
        <Text style={styles.title}>{value.name || value.checkName || '-'}</Text>
      </View>
      <View style={styles.line}>
        <TouchableOpacity style={styles.link} onPress={() => setOpen(true)} accessibilityRole="button">
          <Text style={styles.linkText}>检查项说明</Text>
          <ChevronRight size={16} color={primaryColor} />
        </TouchableOpacity>
        {!isStatus && <Text style={styles.note}>{value.todoRemark}</Text>}
      </View>
      <ConfirmDialog
        visible={isOpen}
        title="检查项说明"
        content={value.remark || '暂无说明'}
        onlyText="确定"
        onOnlyClick={close}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: spaces.s, paddingHorizontal: spaces.edge, paddingTop: spaces.m, backgroundColor: whiteColor },
  line: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  title: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  link: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center' },
  linkText: { fontSize: fontSizes.note, color: primaryColor },
  note: { flex: 1, fontSize: fontSizes.note, textAlign: 'right', color: grayTextColor },
});
