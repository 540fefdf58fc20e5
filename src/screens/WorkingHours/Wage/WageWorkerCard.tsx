import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { grayColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface WageWorkerCardProps {
  left: ReactNode;
  right: ReactNode;
  /** Folded to the first. */
  lines?: readonly string[];
}

/** A worker's pay with what it follows from. */
export function WageWorkerCard({ left, right, lines = [] }: WageWorkerCardProps) {
  const [isOpen, setOpen] = useState(false);
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  return (
    <View style={styles.card}>
      <Row style={styles.head}>
        <Row style={styles.left}>{left}</Row>
        <Row style={styles.right}>{right}</Row>
      </Row>
      {lines.length > 0 && (
        <Row style={styles.body}>
          <View style={styles.lines}>
            {(isOpen ? lines : lines.slice(0, 1)).map((line, index) => (
              <Text key={index} style={styles.line}>
                {line}
              </Text>
            ))}
          </View>
          {lines.length > 1 && (
            <TouchableOpacity
              hitSlop={12}
              onPress={() => setOpen(!isOpen)}
              accessibilityRole="button"
              accessibilityLabel={isOpen ? '收起' : '展开'}
            >
              <Arrow size={18} color={grayColor} />
            </TouchableOpacity>
          )}
        </Row>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: spaces.s, padding: spaces.edge, backgroundColor: whiteColor },
  head: { alignItems: 'center', minHeight: 36 },
  left: { flex: 1, flexWrap: 'wrap', alignItems: 'center', gap: spaces.s },
  right: { alignItems: 'center', justifyContent: 'flex-end' },
  body: { marginTop: spaces.xs },
  lines: { flex: 1, gap: 2 },
  line: { fontSize: fontSizes.small, color: grayTextColor },
});
