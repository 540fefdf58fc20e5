import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { spaces } from '~/theme/sizes';
import type { StatusTable } from './statuses';
import { ApproveStatusEnums, findEnumsByStatus } from './statuses';

interface CallMaterialStatusBadgeProps {
  status: unknown;
  statusEnums?: StatusTable;
  style?: StyleProp<ViewStyle>;
}

export function CallMaterialStatusBadge({
  status,
  statusEnums = ApproveStatusEnums,
  style,
}: CallMaterialStatusBadgeProps) {
  const found = findEnumsByStatus(status, statusEnums);
  if (!found) return null;
  return (
    <Row style={[styles.badge, style]}>
      <found.icon size={24} color={found.color} />
      <Text style={styles.text}>{found.text}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', gap: spaces.s },
  text: { fontSize: 20, fontWeight: 'bold' },
});
