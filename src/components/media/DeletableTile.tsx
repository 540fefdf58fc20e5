import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import badge from '~/assets/ic_del_img.png';
import newBadge from '~/assets/ic_picker_del.png';
import { takeOut } from '~/utils/takeOut';
import { PictureTile } from './PictureTile';

interface DeletableTileProps {
  src?: string | null;
  size: number;
  onPress: () => void;
  /** Without it there is no mark to delete. */
  onDelete?: () => void;
  isNew?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A thumbnail of a field, with a mark at its corner that takes it away. */
export const DeletableTile = ({ src, size, onPress, onDelete, isNew, style }: DeletableTileProps) => (
  <View style={style}>
    <PictureTile src={src} size={size} onPress={onPress} />
    {onDelete && (
      <TouchableOpacity
        style={styles.delete}
        hitSlop={aroundBadge}
        onPress={() => takeOut(onDelete)}
        accessibilityRole="button"
        accessibilityLabel="删除图片"
      >
        <Image source={isNew ? newBadge : badge} style={styles.badge} />
      </TouchableOpacity>
    )}
  </View>
);

// Large enough to hit, and mostly beside the picture, which opens on a tap.
const aroundBadge = { top: 16, right: 16, bottom: 10, left: 10 };

const styles = StyleSheet.create({
  delete: { position: 'absolute', top: -9, right: -9 },
  badge: { width: 18, height: 18 },
});
