/*
 * Draws people as tiles of one width that wrap into rows, each an avatar above a name, and a
 * matching tile for adding somebody. The tiles keep no state: presses go to the parent, which owns
 * the list.
 */
import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { WorkerRecord } from '~/services/Workforce/worker';
import { grayColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';

interface PersonTileProps {
  item: WorkerRecord;
  /** A cross shows that a press takes the person out. */
  hasEdit?: boolean;
  onPress?: (item: WorkerRecord) => void;
}

/**
 * The whole tile takes the press; the cross is only a sign. With `hasEdit` the call to `onPress`
 * is handed to takeOut instead of being made directly. Without `onPress` the tile is disabled and
 * has no button role, and a null or empty name shows as a dash.
 */
export const PersonTile = ({ item, hasEdit = false, onPress }: PersonTileProps) => (
  <TouchableOpacity
    style={styles.tile}
    disabled={!onPress}
    onPress={() => (hasEdit ? takeOut(() => onPress?.(item)) : onPress?.(item))}
    accessibilityRole={onPress ? 'button' : undefined}
    accessibilityLabel={hasEdit ? `移除${item.name ?? ''}` : undefined}
  >
    <Avatar isAvatar src={item.headPhoto} style={styles.box} />
    {hasEdit && (
      <View style={styles.cross}>
        <X size={12} color={whiteColor} />
      </View>
    )}
    <Text numberOfLines={1} style={styles.name}>
      {item.name || '-'}
    </Text>
  </TouchableOpacity>
);

/**
 * It shares the tile and box styles with PersonTile, so that it lines up with the people beside
 * it.
 */
export const AddTile = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity style={styles.tile} onPress={onPress} accessibilityRole="button">
    <View style={[styles.box, styles.add]}>
      <Plus size={24} color={grayColor} />
    </View>
    <Text style={styles.name}>添加</Text>
  </TouchableOpacity>
);

export const PersonTiles = ({ children }: { children: ReactNode }) => <View style={styles.tiles}>{children}</View>;

/**
 * The 48 wide box is centred in the 68 wide tile and so spans 10 to 58, while the cross spans 46
 * to 64: it overlaps the avatar's right edge by 12. A change to one of these widths moves the
 * cross against the corner.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: spaces.s, paddingBottom: spaces.edge },
  tile: { width: 68, alignItems: 'center', paddingVertical: spaces.s },
  box: { width: 48, height: 48, borderRadius: 4 },
  add: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#F4F4F4' },
  cross: {
    position: 'absolute',
    top: 2,
    right: 4,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: grayColor,
  },
  name: { marginTop: spaces.xs, fontSize: fontSizes.small, color: grayTextColor },
});
