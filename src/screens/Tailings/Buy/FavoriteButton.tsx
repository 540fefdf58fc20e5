import Star from 'lucide-react-native/icons/star';
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useRunning } from '~/components/hooks/useRunning';
import { Text } from '~/components/text/Text';
import type { TailingItem } from '~/services/Tailings/tailing';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, warningColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';

interface FavoriteButtonProps {
  item: TailingItem;
  /** Hears the new state. */
  onChange?: (favoriteState: 0 | 1) => void;
}

/** Keeps a tailing among the project's favourites, or no longer. */
export const FavoriteButton = observer(function FavoriteButton({ item, onChange }: FavoriteButtonProps) {
  const { tailingStore } = useStores();
  const [, run] = useRunning();
  const isFavorite = tailingStore.isFavorite(item);
  const toggle = async () => {
    if (isFavorite) await tailingStore.removeFavoriteTailing(item);
    else await tailingStore.favoriteTailing(item);
    Toast.show(isFavorite ? '取消成功' : '收藏成功');
    onChange?.(isFavorite ? 0 : 1);
  };
  const color = isFavorite ? warningColor : grayTextColor;
  return (
    <TouchableOpacity
      style={[styles.button, isFavorite && styles.kept]}
      hitSlop={8}
      onPress={() => void run(toggle)}
      accessibilityRole="button"
    >
      <Star size={14} color={color} fill={isFavorite ? color : 'none'} />
      <Text style={[styles.text, { color }]}>{isFavorite ? '已收藏' : '收藏'}</Text>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  button: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.s,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 14,
  },
  kept: { borderColor: '#FBE0CC', backgroundColor: '#FEF5EE' },
  text: { fontSize: fontSizes.note },
});
