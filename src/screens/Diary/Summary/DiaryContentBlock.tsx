import { StyleSheet, View } from 'react-native';
import { AttachmentList } from '~/components/media/AttachmentList';
import { ImageStrip } from '~/components/media/ImageStrip';
import { Text } from '~/components/text/Text';
import { addressesOf } from '~/screens/Safety/shared/pictures';
import type { DiaryContentItem } from '~/services/Diary/diarySummary';
import { noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { oldLook } from './oldLook';

interface DiaryContentBlockProps {
  item: DiaryContentItem;
  /** When it was submitted, in words. */
  time: string;
  isOld?: boolean;
}

/** What one recorder wrote of the day. */
export function DiaryContentBlock({ item, time, isOld }: DiaryContentBlockProps) {
  const old = isOld && oldLook;
  return (
    <View style={styles.block}>
      <Text style={[styles.name, old]}>
        {item.recorderName || '-'} <Text style={styles.time}>{time}</Text>
      </Text>
      <Text style={[styles.text, old]}>
        {item.position ? <Text style={styles.position}>{`【${item.position}】`}</Text> : null}
        {item.content}
      </Text>
      <ImageStrip imageUrls={addressesOf(item.photos)} bothSidesSpace={4 * spaces.edge} isOld={isOld} />
      {item.accessories?.length ? (
        <AttachmentList
          title="附件"
          list={item.accessories}
          isOld={isOld}
          style={styles.files}
          titleStyle={styles.filesTitle}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: spaces.edge, paddingBottom: spaces.m, gap: spaces.xs },
  name: { fontSize: fontSizes.body, fontWeight: 'bold' },
  time: { fontSize: fontSizes.small, fontWeight: 'normal', color: noteColor },
  text: { fontSize: fontSizes.body, lineHeight: 22 },
  position: { fontWeight: 'bold' },
  files: { marginTop: 15, paddingHorizontal: 0, paddingBottom: 0 },
  filesTitle: { fontSize: fontSizes.body },
});
