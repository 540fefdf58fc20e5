import PlusCircleIcon from 'lucide-react-native/icons/circle-plus';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Text } from '~/components/text/Text';
import { dividerColor, primaryColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { alertColor } from './colors';

interface CardTitleBarProps {
  title?: string | null;
  /** The card can be chosen for the home page, and has been. */
  edit?: boolean;
  isAdd?: boolean;
  onAdd?: () => void;
  /** Opens what lies behind the card. */
  move?: () => void;
}

export const CardTitleBar = ({ title, edit, isAdd, onAdd, move }: CardTitleBarProps) => (
  <View style={styles.bar}>
    <Text style={styles.title} numberOfLines={2} accessibilityRole="header">
      {title}
    </Text>
    {edit && <AddMark name={title} isAdded={isAdd} onAdd={onAdd} />}
    {!edit && move && (
      <TouchableOpacity style={styles.more} onPress={move} accessibilityRole="button" accessibilityLabel="更多">
        <Text style={styles.moreText}>更多</Text>
        <Chevron color={primaryColor} />
      </TouchableOpacity>
    )}
  </View>
);

interface AddMarkProps {
  /** What is added. */
  name?: string | null;
  isAdded?: boolean;
  onAdd?: () => void;
  small?: boolean;
}

export const AddMark = ({ name, isAdded, onAdd, small }: AddMarkProps) =>
  isAdded ? (
    <Text style={[styles.added, small && styles.smallAdded]}>已添加</Text>
  ) : (
    <TouchableOpacity
      style={!small && styles.add}
      onPress={onAdd}
      hitSlop={small ? 12 : undefined}
      accessibilityRole="button"
      accessibilityLabel={`添加${name ?? ''}`}
    >
      <PlusCircleIcon size={20} color={primaryColor} />
    </TouchableOpacity>
  );

const styles = StyleSheet.create({
  bar: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
  },
  title: { flex: 1, fontSize: 20, fontWeight: 'bold' },
  more: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', paddingLeft: 12 },
  moreText: { color: primaryColor },
  added: {
    paddingHorizontal: 6,
    lineHeight: 20,
    borderRadius: 2,
    fontSize: 12,
    color: alertColor,
    backgroundColor: '#FFCFCF',
  },
  smallAdded: { paddingHorizontal: 3, lineHeight: 16, fontSize: 10 },
  add: { width: touchSize, minHeight: touchSize, alignItems: 'flex-end', justifyContent: 'center' },
});
