import { StyleSheet, View } from 'react-native';
import { ImageGrid } from '~/components/media/ImageGrid';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { addressesOf } from '~/screens/Safety/shared/pictures';
import type { RectifyMessage } from '~/services/Safety/rectify';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

interface RectifyTimelineProps {
  list: readonly RectifyMessage[];
  isFromApprovalDetail?: boolean;
}

const blue = '#1677FFFF';
const orange = '#F5A623FF';
const red = '#FA5741FF';

const isPending = (entry: RectifyMessage | undefined) =>
  entry?.messageType === 'waiting' || entry?.messageType === 'inProcess';

const linkColors: Record<string, string> = { processSuccess: blue, processFail: red };

/** What has happened to an order, step by step. */
export const RectifyTimeline = ({ list, isFromApprovalDetail }: RectifyTimelineProps) =>
  list.map((entry, index) => (
    <View key={index} style={styles.entry}>
      {list.length > 1 && (
        <View style={styles.rail}>
          <View style={[styles.ring, { borderColor: isPending(entry) ? orange : blue }]} />
          {index < list.length - 1 && (
            <View style={[styles.line, { backgroundColor: isPending(list[index + 1]) ? '#E5E5E5FF' : blue }]} />
          )}
        </View>
      )}
      <Entry entry={entry} hasLink={!isFromApprovalDetail} />
    </View>
  ));

function Entry({ entry, hasLink }: { entry: RectifyMessage; hasLink: boolean }) {
  const { messageType, messageTypeText, createTime, creatorName, message, photos, processId } = entry;
  const time = messageType === 'waiting' ? '' : formatDate(createTime, 'MM.DD HH:mm');
  const linkColor = linkColors[messageType ?? ''];
  return (
    <View style={styles.body}>
      <Text style={styles.head}>{[time, messageTypeText].filter(Boolean).join(' ')}</Text>
      <Text style={styles.text}>
        {creatorName ? `${creatorName}：` : ''}
        <Text style={[styles.text, isPending(entry) && { color: orange }]}>{message}</Text>
      </Text>
      {linkColor && hasLink && processId ? (
        <Text
          style={[styles.link, { color: linkColor }]}
          accessibilityRole="link"
          onPress={() => push('ApprovalDetail', { processId })}
        >
          {'查看审批详情 >'}
        </Text>
      ) : null}
      <ImageGrid imageUrls={addressesOf(photos)} style={styles.photos} />
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: spaces.s },
  rail: { width: 12, alignItems: 'center', paddingTop: 4 },
  ring: { width: 12, height: 12, borderRadius: 6, borderWidth: 2 },
  line: { flex: 1, width: 2, marginBottom: -4 },
  body: { flex: 1, paddingBottom: spaces.m },
  head: { fontSize: fontSizes.note, lineHeight: 20, color: grayTextColor },
  text: { fontSize: fontSizes.body, lineHeight: 22 },
  link: { alignSelf: 'flex-start', paddingVertical: spaces.s, fontSize: fontSizes.body },
  photos: { marginTop: spaces.s },
});
