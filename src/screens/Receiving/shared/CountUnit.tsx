import { StyleSheet } from 'react-native';
import { AlertMark } from '~/components/controls/AlertMark';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';

interface CountUnitProps {
  unit?: string | null;
  isRed?: boolean;
  onAlert?: () => void;
}

/** The line under a received quantity: the mark of an over-receipt, and the unit. */
export const CountUnit = ({ unit, isRed, onAlert }: CountUnitProps) => (
  <Row style={styles.line}>
    {isRed && <AlertMark onPress={() => onAlert?.()} />}
    <Text note style={styles.unit}>
      {unit}
    </Text>
  </Row>
);

const styles = StyleSheet.create({
  line: { alignItems: 'center', minHeight: 18 },
  unit: { flex: 1, textAlign: 'right' },
});
