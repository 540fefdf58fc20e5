import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';

export interface FooterItem {
  btnText: string;
  /** One of lucide-react-native/icons. */
  icon: ComponentType<{ size?: number; color?: string }>;
  onPress: () => unknown;
}

/** A foot of equal cells, each an icon above its text. */
export function ApprovalFooterBar({ items }: { items?: readonly FooterItem[] | null }) {
  if (!items?.length) return null;
  return (
    <SafeAreaView edges={['bottom']} style={styles.bar}>
      {items.map(({ btnText, icon: Icon, onPress }) => (
        <TouchableOpacity key={btnText} style={styles.cell} onPress={() => onPress()} accessibilityRole="button">
          <Icon size={22} color={grayTextColor} />
          <Text style={styles.text}>{btnText}</Text>
        </TouchableOpacity>
      ))}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
    backgroundColor: whiteColor,
  },
  cell: { flex: 1, height: 80, alignItems: 'center', justifyContent: 'center', gap: 6 },
  text: { fontSize: fontSizes.body, color: grayTextColor },
});
