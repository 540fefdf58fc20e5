import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { fontSizes } from '~/theme/sizes';
import { auditStates, TypeConfig } from './vocabulary';

export function PayRequestStatusBadge({ status }: { status?: number | null }) {
  const state = auditStates.find(({ value }) => value === status);
  if (!state) return null;
  return (
    <View style={[styles.badge, styles.status, { borderColor: state.color }]}>
      <Text style={[styles.text, { color: state.color }]}>{state.label}</Text>
    </View>
  );
}

export function PayTypeBadge({ type }: { type?: number | null }) {
  const look = TypeConfig[String(type)];
  if (!look) return null;
  return (
    <View style={[styles.badge, styles.type, { backgroundColor: look.bgColor }]}>
      <Text style={[styles.small, { color: look.color }]}>{look.typeText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { flexShrink: 0, justifyContent: 'center', borderRadius: 2 },
  status: { height: 24, paddingHorizontal: 6, borderWidth: 1 },
  type: { height: 18, paddingHorizontal: 4 },
  text: { fontSize: fontSizes.small },
  small: { fontSize: 11 },
});
