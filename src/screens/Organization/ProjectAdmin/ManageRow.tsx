import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { grayColor, normalColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { RowFrame } from './RowFrame';

interface ManageRowProps {
  label: string;
  /** What stands at the right. */
  children?: ReactNode;
  /** Without one the row only tells something. */
  onPress?: () => void;
}

/** One thing to set or to open. */
export const ManageRow = ({ label, children, onPress }: ManageRowProps) => (
  <RowFrame style={styles.row} onPress={onPress}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.right}>{children}</View>
    {onPress && <ChevronRight size={18} color={grayColor} />}
  </RowFrame>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 59,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: 15,
    backgroundColor: whiteColor,
  },
  label: { fontSize: 16, color: normalColor },
  right: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
