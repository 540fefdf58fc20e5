import Building from 'lucide-react-native/icons/building';
import Building2 from 'lucide-react-native/icons/building-2';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Factory from 'lucide-react-native/icons/factory';
import Hotel from 'lucide-react-native/icons/hotel';
import School from 'lucide-react-native/icons/school';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { TransferRow } from '~/services/Tailings/tailing';
import { grayColor, grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { TailingStateTag } from './TailingStateTag';

/** Pictures of projects, in turn. */
const pictures = [
  [Building2, '#3A79EF'],
  [Hotel, '#EF8839'],
  [School, '#09A857'],
  [Factory, '#7A5FD0'],
  [Building, '#2E9C9C'],
] as const;

interface TransferOrderRowProps {
  item: TransferRow;
  index: number;
  onPress: () => void;
}

/** A transfer order with the project at its other end. */
export function TransferOrderRow({ item, index, onPress }: TransferOrderRowProps) {
  const [Picture, color] = pictures[index % pictures.length];
  return (
    <TouchableOpacity style={styles.card} activeOpacity={0.7} onPress={onPress} accessibilityRole="button">
      <View style={[styles.picture, { backgroundColor: `${color}1A` }]}>
        <Picture size={28} color={color} strokeWidth={1.5} />
      </View>
      <View style={styles.facts}>
        <Row style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {item.projectName || '-'}
          </Text>
          <ChevronRight size={18} color={grayColor} />
        </Row>
        <Row style={styles.line}>
          <Text style={styles.note}>{`调拨材料: ${item.number ?? '-'}种`}</Text>
          <TailingStateTag typeText={item.stateText} />
        </Row>
        <TransferTime of={item} />
      </View>
    </TouchableOpacity>
  );
}

type Timed = Pick<TransferRow, 'inOutTime' | 'inOutTimeText'>;

export const TransferTime = ({ of: { inOutTime, inOutTimeText } }: { of: Timed }) => (
  <Text style={styles.note}>{`${inOutTimeText || '时间'}：${formatDate(inOutTime) || '-'}`}</Text>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    marginTop: spaces.edge,
    marginHorizontal: spaces.edge,
    padding: spaces.edge,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  picture: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center', borderRadius: 26 },
  facts: { flex: 1, gap: spaces.xs },
  line: { alignItems: 'center', justifyContent: 'space-between', gap: spaces.s },
  name: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold', color: normalColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
