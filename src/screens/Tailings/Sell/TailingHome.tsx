import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import PackagePlus from 'lucide-react-native/icons/package-plus';
import ShoppingBasket from 'lucide-react-native/icons/shopping-basket';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';

/** The start page of tailings, with what waits for the project. */
export default observer(function TailingHome() {
  const { tailingStore } = useStores();
  const { totalBuy, orderIngBuy } = tailingStore.tailingHint;
  const count = () => quietly(tailingStore.tailingManageHint());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, and then whenever the person is back
  useEffect(count, []);
  useShownAgain(count);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <EntryCard
        title="买尾料"
        note={totalBuy ? `${totalBuy}种材料可调入` : ''}
        picture={ShoppingBasket}
        color="#3A79EF"
        onPress={() => navigate('BuyTailingList')}
      />
      <EntryCard
        title="卖尾料"
        note="出库登记 | 增加尾料"
        picture={PackagePlus}
        color="#EF8839"
        onPress={() => navigate('TailingSellList')}
      />
      <EntryCard
        title="调拨记录"
        note={orderIngBuy ? `您有${orderIngBuy}张待入库单需处理` : ''}
        picture={ArrowLeftRight}
        color="#09A857"
        onPress={() => navigate('TailingRecord')}
      />
    </ScrollView>
  );
});

interface EntryCardProps {
  title: string;
  note: string;
  picture: ComponentType<{ size: number; color: string; strokeWidth: number }>;
  color: string;
  onPress: () => void;
}

const EntryCard = ({ title, note, picture: Picture, color, onPress }: EntryCardProps) => (
  <TouchableOpacity style={styles.card} activeOpacity={0.7} onPress={onPress} accessibilityRole="button">
    <View style={styles.texts}>
      <Row style={styles.heading}>
        <Text style={styles.title}>{title}</Text>
        <ChevronRight size={18} color={normalColor} />
      </Row>
      <Text style={styles.note}>{note}</Text>
    </View>
    <View style={[styles.picture, { backgroundColor: `${color}1A` }]}>
      <Picture size={36} color={color} strokeWidth={1.5} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { padding: spaces.edge, gap: spaces.edge },
  card: {
    height: 120,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.l,
    borderWidth: 1,
    borderColor: dividerColor,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  texts: { flex: 1, gap: spaces.s },
  heading: { alignItems: 'center', gap: spaces.xs },
  title: { fontSize: 22, fontWeight: 'bold', color: normalColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  picture: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center', borderRadius: 36 },
});
