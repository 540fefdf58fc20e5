import { useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useStable } from '~/components/hooks/useStable';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { OrderMaterialLine } from '~/services/Procurement/supplierOrder';
import { noteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { amountText, words } from './rules';

interface MaterialDetailDialogProps {
  visible: boolean;
  line: OrderMaterialLine;
  shipped: boolean;
  onClose: () => void;
}

const SWIPE = 60;

/** All that an order says of one material. A swipe in any direction closes it. */
export function MaterialDetailDialog({ visible, line, shipped, onClose }: MaterialDetailDialogProps) {
  const close = useStable(onClose);
  const [swipes] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > SWIPE,
      onPanResponderRelease: () => close(),
    }),
  );
  const parameters = [
    ['物料类目', line.category?.categoryName],
    ['品牌', line.brand],
    ['型号', line.materialCode],
    ['规格', line.specification],
    ['单位', line.unit],
  ];
  return (
    <SheetPopWindow isVisible={visible} dismissCallBack={onClose}>
      <View style={styles.body} {...swipes.panHandlers}>
        <Row style={styles.line}>
          <Text style={[styles.title, styles.fill]}>{line.materialName}</Text>
          {shipped && <Text style={styles.title}>{amountText(line)}</Text>}
        </Row>
        <Row style={styles.line}>
          <Text style={styles.note}>
            {shipped
              ? words('收货数量：', line.despatchQuantity, line.unit)
              : words('下单数量：', line.orderQuantity, line.unit)}
          </Text>
          {shipped && <Text style={styles.note}>{words(line.price ?? '-', '/', line.unit)}</Text>}
        </Row>
        <Text style={styles.heading}>物料参数</Text>
        {parameters.map(([label, value]) => (
          <Row key={label} style={styles.line}>
            <Text style={styles.note}>{label}</Text>
            <Text style={[styles.value, styles.fill]}>{value || '-'}</Text>
          </Row>
        ))}
        {line.remark ? (
          <>
            <Text style={styles.heading}>备注</Text>
            <Text style={styles.note}>{line.remark}</Text>
          </>
        ) : null}
        <Button block large rounded style={styles.button} onPress={onClose}>
          确定
        </Button>
      </View>
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  body: { gap: spaces.s, padding: spaces.m },
  line: { alignItems: 'center', justifyContent: 'space-between', gap: spaces.edge },
  fill: { flex: 1 },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  heading: { marginTop: spaces.edge, fontSize: fontSizes.body, fontWeight: 'bold' },
  note: { fontSize: 14, color: noteColor },
  value: { textAlign: 'right', fontSize: 14 },
  button: { marginTop: spaces.m },
});
