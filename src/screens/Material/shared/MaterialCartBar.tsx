import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dangerColor, dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';

interface MaterialCartBarProps {
  /** How many materials the cart holds. */
  num?: number;
  onSubmit?: () => void;
  onShow?: () => void;
}

/** The foot of a screen on which materials are put into a cart. */
export function MaterialCartBar({ num = 0, onSubmit, onShow }: MaterialCartBarProps) {
  const isFilled = num > 0;
  return (
    <SafeAreaView edges={['bottom']} style={styles.ground}>
      <Row style={styles.bar}>
        <TouchableOpacity
          style={styles.show}
          disabled={!isFilled}
          onPress={() => onShow?.()}
          accessibilityRole="button"
        >
          <View style={[styles.cart, !isFilled && styles.grey]}>
            <ShoppingCart size={22} color={whiteColor} />
            {isFilled && <Text style={styles.badge}>{num}</Text>}
          </View>
          <Text style={styles.note}>{isFilled ? '点击查看购物车详情' : '已选择0种材料'}</Text>
        </TouchableOpacity>
        <Button rounded disabled={!isFilled} onPress={onSubmit} style={[styles.button, !isFilled && styles.grey]}>
          {isFilled ? '选好了' : '确认材料'}
        </Button>
      </Row>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: whiteColor, borderTopWidth: 1, borderTopColor: dividerColor },
  bar: { height: 61, alignItems: 'center', gap: spaces.s, paddingHorizontal: spaces.edge },
  show: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spaces.edge },
  cart: {
    width: touchSize,
    height: touchSize,
    borderRadius: touchSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primaryColor,
  },
  grey: { backgroundColor: '#A8ABB3' },
  badge: {
    position: 'absolute',
    top: -3,
    right: -6,
    minWidth: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    textAlign: 'center',
    color: whiteColor,
    backgroundColor: dangerColor,
  },
  note: { flexShrink: 1, fontSize: 14, color: grayTextColor },
  button: { width: 112, alignSelf: 'center' },
});
