import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { typedQuantity } from '~/screens/Tailings/shared/quantity';
import { JoinedTexts, Remark, TailingRow } from '~/screens/Tailings/shared/TailingRow';
import { useStores } from '~/stores/useStores';
import { grayTextColor, normalColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { RemoveMark } from './CartBar';

interface OutQuantityCardProps {
  id: string;
  onRemove: (id: string) => void;
}

/** One tailing of the cart, and how much of it leaves. */
export const OutQuantityCard = observer(function OutQuantityCard({ id, onRemove }: OutQuantityCardProps) {
  const { tailingStore } = useStores();
  const { cart } = tailingStore;
  const item = cart.getItem(id);
  const isKnown = item?.number != null;
  const { data: found } = useLoaded(
    async () => (isKnown ? undefined : tailingStore.getTailingDetail(id)),
    [id, isKnown],
  );
  if (!item) return null;
  const stock = item.number ?? found?.number;
  const { tailingsName, changeNumber, unit, model, brand, remark } = item;
  const type = (text: string) =>
    cart.editMaterialItem(id, { changeNumber: typedQuantity(text, cart.getItem(id)?.changeNumber) });
  return (
    <TailingRow item={item} mark={<RemoveMark name={tailingsName} onPress={() => onRemove(id)} />}>
      <Row style={styles.quantity}>
        <View>
          <Text style={styles.label}>出库量</Text>
          {stock != null && <Text style={styles.stock}>{`库存 ${stock}`}</Text>}
        </View>
        <AppTextInput
          style={styles.input}
          value={changeNumber ?? ''}
          onChangeText={type}
          placeholder="请输入出库量"
          keyboardType="numeric"
          accessibilityLabel={`${tailingsName ?? ''}出库量`}
        />
        {unit ? <Text style={styles.label}>{unit}</Text> : null}
      </Row>
      <JoinedTexts texts={[model, brand]} />
      <Remark text={remark} />
    </TailingRow>
  );
});

const styles = StyleSheet.create({
  quantity: { alignItems: 'center', gap: spaces.s },
  label: { fontSize: fontSizes.body, color: normalColor },
  stock: { fontSize: fontSizes.note, color: grayTextColor },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: touchSize,
    paddingHorizontal: spaces.s,
    borderRadius: 4,
    textAlign: 'right',
    backgroundColor: '#F4F5F6',
  },
});
