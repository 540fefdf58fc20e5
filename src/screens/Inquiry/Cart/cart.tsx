import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { Text } from '~/components/text/Text';
import { dividerColor, grayColor, primaryColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces, touchSize } from '~/theme/sizes';

interface CartBarProps {
  count: number;
  /** The bar lies in the open sheet. */
  isOpen?: boolean;
  onToggle: () => void;
  doneText?: string;
  onDone: () => void;
}

export const CartBar = ({ count, isOpen, onToggle, doneText = '选好了', onDone }: CartBarProps) => (
  <SafeAreaView edges={isOpen ? [] : ['bottom']} style={styles.bar}>
    <TouchableOpacity style={styles.summary} disabled={!count && !isOpen} onPress={onToggle} accessibilityRole="button">
      <View style={[styles.cart, !count && styles.idle]}>
        <ShoppingCart size={22} color={whiteColor} />
      </View>
      <Text style={styles.label}>目前选择件数</Text>
      <Text style={styles.count}>{count}</Text>
    </TouchableOpacity>
    <Button rounded disabled={!count} onPress={onDone} style={[styles.button, !count && styles.idle]}>
      {count ? doneText : isOpen ? '去选择材料' : '请选择材料'}
    </Button>
  </SafeAreaView>
);

interface CartSheetProps extends Omit<CartBarProps, 'isOpen' | 'onToggle'> {
  visible: boolean;
  onClose: () => void;
  onClear: () => void;
  /** The rows. */
  children: ReactNode;
}

export const CartSheet = ({ visible, onClose, onClear, children, ...bar }: CartSheetProps) => (
  <SheetPopWindow avoidKeyboard isVisible={visible} dismissCallBack={onClose}>
    <AccentSectionHeader
      label="已添加的材料"
      right={
        <Button transparent onPress={onClear}>
          清空
        </Button>
      }
    />
    <ScrollView style={styles.rows} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
    <CartBar {...bar} isOpen onToggle={onClose} />
  </SheetPopWindow>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
    backgroundColor: whiteColor,
  },
  summary: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  cart: {
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: touchSize / 2,
    backgroundColor: primaryColor,
  },
  idle: { backgroundColor: grayColor },
  label: { fontSize: 14 },
  count: { fontSize: fontSizes.title, fontFamily: DINProBoldFont, color: primaryColor },
  button: { minWidth: 112, alignSelf: 'center' },
  rows: { minHeight: 120, maxHeight: 320 },
});
