import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { dividerColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';

const Bar = ({ text, onSure, children }: { text: string; onSure?: () => void; children: ReactNode }) => (
  <SafeAreaView edges={['bottom']} style={styles.ground}>
    <Row style={styles.bar}>
      {children}
      <Button large rounded onPress={onSure} style={styles.button}>
        {text}
      </Button>
    </Row>
  </SafeAreaView>
);

export const SelectConfirmBar = ({ num, onSure }: { num: number; onSure?: () => void }) => (
  <Bar text="确定" onSure={onSure}>
    <Text>
      已选 <Text style={styles.count}>{num}</Text> 项
    </Text>
  </Bar>
);

interface SelectedCountBarProps {
  selectedList: readonly MaterialRow[];
  /** Opens or closes the sheet of what is ticked. */
  onShow: () => void;
  isShow?: boolean;
  onSure?: () => void;
}

export function SelectedCountBar({ selectedList, onShow, isShow = false, onSure }: SelectedCountBarProps) {
  const Arrow = isShow ? ChevronUp : ChevronDown;
  return (
    <Bar text="选好了" onSure={onSure}>
      <TouchableOpacity style={styles.show} onPress={onShow} accessibilityRole="button">
        <Text style={[styles.count, styles.bold]}>已选择: {selectedList.length}项</Text>
        <Arrow size={18} color={primaryColor} />
      </TouchableOpacity>
    </Bar>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: whiteColor, borderTopWidth: 1, borderTopColor: dividerColor },
  bar: { height: 66, alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: spaces.edge },
  button: { width: 140, alignSelf: 'center' },
  count: { fontSize: 16, fontWeight: '500', color: primaryColor },
  bold: { fontWeight: 'bold' },
  show: { flexDirection: 'row', alignItems: 'center', minHeight: touchSize, gap: spaces.xs },
});
