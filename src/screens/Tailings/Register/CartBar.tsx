import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { Text } from '~/components/text/Text';
import { TailingRow } from '~/screens/Tailings/shared/TailingRow';
import { useStores } from '~/stores/useStores';
import { grayColor, primaryColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces, touchSize } from '~/theme/sizes';
import { takeOut } from '~/utils/takeOut';

/** What has been picked: how much of it floats above the list, what it is shows a sheet. */
export const CartBar = observer(function CartBar({ onNext }: { onNext: () => void }) {
  const { cart } = useStores().tailingStore;
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const bar = {
    count: cart.ids.length,
    onNext() {
      close();
      onNext();
    },
  };
  return (
    <>
      <SafeAreaView edges={['bottom']} style={styles.floating}>
        <Bar {...bar} emptyText="请选择材料" onPressCount={() => setOpen(true)} onPressCart={() => setOpen(true)} />
      </SafeAreaView>
      <SheetPopWindow isVisible={isOpen} dismissCallBack={close}>
        <AccentSectionHeader
          label="已添加的材料"
          right={
            <Button transparent onPress={() => cart.clearSelected()}>
              清空
            </Button>
          }
        />
        <ScrollView style={styles.rows}>
          {cart.selectedList.map((item) => (
            <TailingRow
              key={item.id}
              item={item}
              mark={<RemoveMark name={item.tailingsName} onPress={() => cart.removeItem(item.id)} />}
            />
          ))}
        </ScrollView>
        <Bar {...bar} emptyText="去选择材料" onPressCart={close} isInSheet />
      </SheetPopWindow>
    </>
  );
});

export const RemoveMark = ({ name, onPress }: { name?: string | null; onPress: () => void }) => (
  <TouchableOpacity
    onPress={() => takeOut(onPress)}
    hitSlop={12}
    accessibilityRole="button"
    accessibilityLabel={`删除${name ?? ''}`}
  >
    <Trash2 size={20} color={grayColor} />
  </TouchableOpacity>
);

interface BarProps {
  count: number;
  emptyText: string;
  /** An empty cart doesn't open, but its sheet can always be closed. */
  isInSheet?: boolean;
  onPressCart: () => void;
  onPressCount?: () => void;
  onNext: () => void;
}

const Bar = ({ count, emptyText, isInSheet, onPressCart, onPressCount, onNext }: BarProps) => (
  <View style={styles.bar}>
    <TouchableOpacity
      style={[styles.cart, !count && styles.empty]}
      disabled={!count && !isInSheet}
      onPress={onPressCart}
      accessibilityRole="button"
      accessibilityLabel={isInSheet ? '收起已选材料' : '查看已选材料'}
    >
      <ShoppingCart size={24} color={whiteColor} />
    </TouchableOpacity>
    <TouchableOpacity style={styles.summary} disabled={!count || !onPressCount} onPress={onPressCount}>
      <Text style={styles.label}>
        已选择: <Text style={styles.count}>{count}</Text>
      </Text>
    </TouchableOpacity>
    {count ? (
      <Button rounded onPress={onNext} style={styles.next}>
        下一步
      </Button>
    ) : (
      <Text style={styles.hint}>{emptyText}</Text>
    )}
  </View>
);

const CART = 56;

const styles = StyleSheet.create({
  floating: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: spaces.edge,
    marginTop: spaces.m,
    marginBottom: spaces.edge,
    borderRadius: 24,
    backgroundColor: '#272C45',
  },
  cart: {
    width: CART,
    height: CART,
    // Rises above the bar.
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CART / 2,
    backgroundColor: primaryColor,
  },
  empty: { backgroundColor: '#676B7C' },
  summary: { flex: 1, minHeight: touchSize, justifyContent: 'center', paddingHorizontal: spaces.edge },
  label: { fontSize: fontSizes.body, color: whiteColor },
  count: { fontSize: fontSizes.title, fontFamily: DINProBoldFont, color: whiteColor },
  next: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: spaces.l },
  hint: { marginRight: spaces.m, fontSize: fontSizes.small, color: '#C9CCD6' },
  rows: { minHeight: 120, maxHeight: 360 },
});
