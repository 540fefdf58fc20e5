import { observer } from 'mobx-react-lite';
import { memo, useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { Text } from '~/components/text/Text';
import type { WatermarkPhoto } from '~/services/SiteCircle/album';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface PhotoGridProps {
  images?: readonly WatermarkPhoto[] | null;
  spaceBetween: number;
  /** Says who took each photo, too. */
  hasName?: boolean;
  /** While photos are chosen: which ones are. */
  isSelected?: (key: string) => boolean;
  onPress: (photo: WatermarkPhoto) => void;
}

const IN_ROW = 3;

/** The photos of a day, three in a row. */
export const PhotoGrid = memo(function PhotoGrid({ images, spaceBetween, ...tile }: PhotoGridProps) {
  const [width, setWidth] = useState<number>();
  if (!images?.length) return null;
  const edge = width && Math.floor((width - spaceBetween * (IN_ROW - 1)) / IN_ROW);
  return (
    <View
      style={[styles.grid, { gap: spaceBetween }]}
      onLayout={({ nativeEvent: { layout } }) => layout.width && setWidth(layout.width)}
    >
      {edge ? images.map((photo, i) => <PhotoTile key={photo.key ?? i} photo={photo} edge={edge} {...tile} />) : null}
    </View>
  );
});

type TileProps = Pick<PhotoGridProps, 'hasName' | 'isSelected' | 'onPress'> & { photo: WatermarkPhoto; edge: number };

const PhotoTile = observer(function PhotoTile({ photo, edge, hasName, isSelected, onPress }: TileProps) {
  const { key, thumbnail, url, orgName, formatDate } = photo;
  const isTicked = isSelected?.(key) ?? false;
  const label = [hasName && orgName, formatDate].filter(Boolean).join(' ');
  return (
    <TouchableOpacity
      style={[styles.tile, { width: edge, height: edge }]}
      onPress={() => onPress(photo)}
      accessibilityRole="imagebutton"
      accessibilityLabel={`照片 ${label}`}
    >
      <Image source={{ uri: thumbnail || url || undefined }} style={styles.fill} />
      {isTicked && <View style={[styles.fill, styles.mask]} />}
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {isSelected && <CheckBox checked={isTicked} style={styles.box} />}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { borderRadius: 4, overflow: 'hidden', backgroundColor: '#E4E7EC' },
  fill: StyleSheet.absoluteFill,
  mask: { backgroundColor: '#00000066' },
  label: {
    paddingHorizontal: spaces.xs,
    paddingVertical: 2,
    fontSize: fontSizes.small,
    color: whiteColor,
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  box: { position: 'absolute', right: spaces.xs, bottom: spaces.xs },
});
