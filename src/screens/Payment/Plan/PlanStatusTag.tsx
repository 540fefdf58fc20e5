import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { fontSizes, spaces } from '~/theme/sizes';

const looks = [
  { color: '#FF6F18', Icon: Pencil },
  { color: '#09A857', Icon: CircleCheck },
  { color: '#FFAA1D', Icon: Clock },
  { color: '#E80000', Icon: CircleX },
];
const other = { color: '#272C45', Icon: CircleMinus };

export function PlanStatusTag({ type, typeText }: { type?: number | null; typeText?: string | null }) {
  const { color, Icon } = looks[type ?? -1] ?? other;
  return (
    <Row style={styles.tag}>
      <Icon size={13} color={color} />
      <Text style={[styles.text, { color }]}>{typeText || '-'}</Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  tag: { alignItems: 'center', gap: spaces.xs },
  text: { flexShrink: 1, fontSize: fontSizes.note, fontWeight: '500' },
});
