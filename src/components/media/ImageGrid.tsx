import { useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PictureTile } from './PictureTile';
import { handlePreviewImage } from './previews';

interface ImageGridProps {
  imageUrls?: readonly string[] | null;
  /** Tiles in a row. */
  imageNumber?: number;
  spaceBetween?: number;
  /** Edge of a tile; without it the tiles fill the width. */
  imageSize?: number;
  /** Hears the edge of a tile. */
  measureComplete?: (edge: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Equal square pictures that fill the width, row by row. */
export function ImageGrid({
  imageUrls,
  imageNumber = 4,
  spaceBetween = 10,
  imageSize,
  measureComplete,
  style,
}: ImageGridProps) {
  const [measured, setMeasured] = useState<number>();
  const edge = imageSize ?? measured;
  if (!imageUrls?.length) return null;

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // While it is hidden it has no width.
    if (!layout.width) return;
    if (edge) measureComplete?.(edge);
    // Rounded down, so that a row never wraps early.
    else setMeasured(Math.floor(((layout.width - spaceBetween * (imageNumber - 1)) / imageNumber) * 100) / 100);
  };
  const rowOf = (count: number) => Math.ceil(count / imageNumber);

  return (
    <View style={[styles.grid, style]} onLayout={measure}>
      {edge
        ? imageUrls.map((url, index) => (
            <PictureTile
              key={`${index}-${url}`}
              src={url}
              size={edge}
              onPress={() => handlePreviewImage(imageUrls, index)}
              style={{
                marginRight: (index + 1) % imageNumber ? spaceBetween : 0,
                marginBottom: rowOf(index + 1) < rowOf(imageUrls.length) ? spaceBetween : 0,
              }}
            />
          ))
        : null}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
