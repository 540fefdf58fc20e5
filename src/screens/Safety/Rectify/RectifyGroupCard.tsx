import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { RectifyStatusTag } from '~/screens/Safety/shared/RectifyStatusTag';
import type { RectificationForm, RectifyGroup } from '~/services/Safety/rectify';
import { containerBackgroundColor, dividerColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { CountLine } from './CountLine';

interface RectifyGroupCardProps {
  data: RectifyGroup;
  lastItem?: boolean;
  /** Hears of each change to one of the orders. */
  onRefresh: () => unknown;
}

/** One person with the orders of today; a tap shows them. */
export function RectifyGroupCard({ data, lastItem, onRefresh }: RectifyGroupCardProps) {
  const [isExpanded, setExpanded] = useState(false);
  const Arrow = isExpanded ? ChevronUp : ChevronDown;
  return (
    <View>
      <TouchableOpacity
        style={[styles.head, !isExpanded && !lastItem && styles.divided]}
        onPress={() => setExpanded(!isExpanded)}
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
      >
        <Avatar isAvatar src={data.avatar} style={styles.avatar} />
        <View style={styles.fill}>
          <Text numberOfLines={1} style={styles.title}>
            {data.title || '-'}
          </Text>
          <CountLine total={data.totalCount} open={data.unrectifiredCount} />
        </View>
        <Arrow size={18} color={grayTextColor} />
      </TouchableOpacity>
      {isExpanded && (
        <View style={styles.tiles}>
          {data.formList?.map((order) => (
            <OrderTile key={order.id} order={order} onRefresh={onRefresh} />
          ))}
        </View>
      )}
    </View>
  );
}

const shortName = (name: string | null | undefined) =>
  name && name.length > 4 ? `${name.slice(0, 3)}...` : name || '-';

const OrderTile = ({ order, onRefresh }: { order: RectificationForm; onRefresh: () => unknown }) => (
  <TouchableOpacity
    style={styles.tile}
    onPress={() => navigate('RectifyDetails', { id: order.id, onRefresh })}
    accessibilityRole="button"
  >
    <View style={styles.tileHead}>
      <RectifyStatusTag labelText={order.statusText} status={order.status} />
      <Text style={styles.time}>{String(formatDate(order.createTime, 'HH:mm:ss') ?? '')}</Text>
    </View>
    <Text style={styles.name}>{`检查人：${shortName(order.proposerName)}`}</Text>
    <Text style={styles.name}>{`整改人：${shortName(order.rectifierName)}`}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, minHeight: touchSize, paddingVertical: spaces.s },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  avatar: { width: 36, height: 36 },
  fill: { flex: 1 },
  title: { fontSize: fontSizes.body, lineHeight: 22, fontWeight: 'bold' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s, paddingBottom: spaces.s },
  tile: {
    flexBasis: '45%',
    flexGrow: 1,
    maxWidth: '49%',
    paddingBottom: spaces.s,
    borderRadius: 4,
    backgroundColor: containerBackgroundColor,
  },
  tileHead: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: spaces.xs },
  time: { paddingRight: spaces.s, fontSize: fontSizes.small, color: grayTextColor },
  name: { paddingHorizontal: spaces.s, fontSize: fontSizes.note, lineHeight: 20 },
});
