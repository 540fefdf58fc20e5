import { StyleSheet, View } from 'react-native';
import { CountVeil, PictureTile } from '~/components/media/PictureTile';
import { handlePreviewImage } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { noteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { addressOf } from '~/utils/files';

export const CalledCountCell = ({ item }: { item: MaterialRow }) => (
  <View style={styles.count}>
    <Text style={styles.label}>
      叫料：<Text style={styles.text}>{`${item.calledCount ?? '-'} ${item.unit ?? ''}`}</Text>
    </Text>
    {Number(item.excessCount) ? <Text style={styles.excess}>{`超出合同${item.excessCount}`}</Text> : null}
  </View>
);

/** The first photo, which opens them all. */
export function PhotoCountThumb({ images }: { images?: readonly (string | { url: string })[] | null }) {
  if (!images?.length) return null;
  return (
    <PictureTile src={addressOf(images[0])} size={36} onPress={() => handlePreviewImage(images)}>
      {images.length > 1 && <CountVeil count={images.length} />}
    </PictureTile>
  );
}

const styles = StyleSheet.create({
  count: { alignSelf: 'flex-start' },
  label: { fontSize: 14, color: noteColor },
  text: { fontSize: 14 },
  excess: { fontSize: fontSizes.small, color: '#FF1C1CFF' },
});
