import { useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { addressOf } from '~/utils/files';
import { MoreVeil, PictureTile } from './PictureTile';
import { handlePreviewImage } from './previews';

interface ImageViewProps {
  imageUrls?: readonly (string | { url: string })[] | null;
  /** Tiles in the row. */
  imageNum?: number;
  imageSpace?: number;
  /** Tiles of this edge, as many as fit. */
  isFixedWidth?: boolean;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** One row of pictures; the last one tells how many there are when not all fit. */
export function ImageView({
  imageUrls,
  imageNum = 4,
  imageSpace = 8,
  isFixedWidth = false,
  size = 0,
  style,
}: ImageViewProps) {
  const [width, setWidth] = useState<number>();
  if (!imageUrls?.length) return null;

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // While it is hidden it has no width.
    if (layout.width && (isFixedWidth || width === undefined)) setWidth(layout.width);
  };
  const filling = width === undefined ? 0 : (width - imageSpace * (imageNum - 1)) / imageNum;
  const edge = isFixedWidth ? size : filling;
  const count = isFixedWidth && width !== undefined ? Math.floor((width + imageSpace) / (size + imageSpace)) : imageNum;
  const hasMore = imageUrls.length > count;

  return (
    <View style={style} onLayout={measure}>
      <View style={[styles.row, { marginHorizontal: -imageSpace / 2, height: edge }]}>
        {imageUrls.slice(0, edge ? count : 0).map((image, index) => {
          const src = addressOf(image);
          return src ? (
            <PictureTile
              key={`${index}-${src}`}
              src={src}
              size={edge}
              radius={2}
              onPress={() => handlePreviewImage(imageUrls, index)}
              style={{ marginHorizontal: imageSpace / 2 }}
            >
              {hasMore && index === count - 1 && <MoreVeil total={imageUrls.length} color="rgba(0,0,0,0.5)" />}
            </PictureTile>
          ) : null;
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
