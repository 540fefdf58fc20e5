import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useScreenSize } from '../hooks/useScreenSize';
import { MoreVeil, PictureTile, Veil } from './PictureTile';
import { handlePreviewImage } from './previews';

interface ImageStripProps {
  imageUrls?: readonly string[] | null;
  imageSize?: number;
  spaceBetween?: number;
  /** What the strip's surroundings take of the screen's width. */
  bothSidesSpace?: number;
  style?: StyleProp<ViewStyle>;
  /** Whether the pictures belong to a version that has been replaced. */
  isOld?: boolean;
}

/** One row of pictures, as many as the screen is wide. */
export function ImageStrip({
  imageUrls,
  imageSize = 54,
  spaceBetween = 10,
  bothSidesSpace = 0,
  style,
  isOld = false,
}: ImageStripProps) {
  const { width } = useScreenSize();
  if (!imageUrls?.length) return null;
  const count = Math.floor((width - bothSidesSpace - spaceBetween) / (imageSize + spaceBetween));
  const hasMore = imageUrls.length > count;
  return (
    <View style={[styles.strip, style]}>
      {imageUrls.slice(0, count).map((url, index) => (
        <PictureTile
          key={`${index}-${url}`}
          src={url}
          size={imageSize}
          onPress={() => handlePreviewImage(imageUrls, index)}
          style={{ marginRight: spaceBetween }}
        >
          {hasMore && index === count - 1 ? (
            <MoreVeil total={imageUrls.length} color={isOld ? '#FFFFFF4D' : '#0000004D'} isOld={isOld} />
          ) : (
            isOld && <Veil color="#FFFFFF99" />
          )}
        </PictureTile>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ strip: { flexDirection: 'row', marginTop: 10 } });
