import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { OrderMaterialLine, SupplierOrder } from '~/services/Procurement/supplierOrder';
import { noteColor, primaryColor, warningColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';
import { MaterialDetailDialog } from './MaterialDetailDialog';
import { Band, LineRow } from './parts';
import { amountText, isShipped, kindOf, words } from './rules';

interface OrderMaterialBlockProps {
  order: SupplierOrder;
  /** Sets what was received against what was shipped. */
  isReceipt?: boolean;
}

/** The lines of an order, each of which opens its details. */
export function OrderMaterialBlock({ order, isReceipt }: OrderMaterialBlockProps) {
  const [shown, setShown] = useState<{ line?: OrderMaterialLine; visible: boolean }>({ visible: false });
  const shipped = isShipped(order.orderBaseInfo?.orderStatus);
  const hasPrices = shipped && !isReceipt;
  return (
    <>
      <Band title="物料信息" />
      {order.orderMaterialList?.map((line) => {
        const [first, second] = quantitiesOf(line, isReceipt ? 'received' : shipped ? 'shipped' : 'ordered');
        return (
          <LineRow
            key={line.id}
            name={line.materialName}
            notes={hasPrices ? [kindOf(line)] : [kindOf(line), words('规格型号:', line.specification)]}
            footer={hasPrices && <Price line={line} />}
          >
            <Text style={styles.quantity}>{first}</Text>
            {second ? <Text style={styles.note}>{second}</Text> : null}
            <TouchableOpacity hitSlop={14} onPress={() => setShown({ line, visible: true })} accessibilityRole="button">
              <Text style={styles.link}>查看更多</Text>
            </TouchableOpacity>
          </LineRow>
        );
      })}
      {shown.line && (
        <MaterialDetailDialog
          visible={shown.visible}
          line={shown.line}
          shipped={shipped}
          onClose={() => setShown({ ...shown, visible: false })}
        />
      )}
    </>
  );
}

function quantitiesOf(line: OrderMaterialLine, stage: 'ordered' | 'shipped' | 'received') {
  const { unit, orderQuantity, despatchQuantity, receivedQuantity } = line;
  return {
    ordered: [words('下单数量：', orderQuantity, unit)],
    shipped: [words('发货数量：', despatchQuantity, unit), words('下单数量:', orderQuantity, unit)],
    received: [words('实收数量：', receivedQuantity, unit), words('发货数量:', despatchQuantity, unit)],
  }[stage];
}

const Price = ({ line }: { line: OrderMaterialLine }) => (
  <Row style={styles.price}>
    <Text style={styles.amount}>{line.type === 1 ? '浮动价格' : amountText(line)}</Text>
    {line.type === 0 && <Text style={styles.note}>{words(line.price ?? '-', '元/', line.unit)}</Text>}
  </Row>
);

const styles = StyleSheet.create({
  quantity: { fontSize: 14 },
  note: { fontSize: fontSizes.note, color: noteColor },
  link: { fontSize: fontSizes.note, color: primaryColor },
  price: { alignItems: 'center', flexWrap: 'wrap', columnGap: spaces.s },
  amount: { fontSize: fontSizes.body, fontFamily: DINProBoldFont, color: warningColor },
});
