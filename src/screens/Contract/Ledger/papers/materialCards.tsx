import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DashLine, Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { ContractMaterialLine } from '~/services/Contract/contract';
import { dangerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { exceeds } from '~/utils/amounts';
import { warningsOf } from './sections';

const measure = (figure: ContractMaterialLine['quantity'], unit?: string | null) =>
  figure || figure === 0 ? `${figure}${unit ?? ''}` : '-';

export const MaterialLineCard = (line: ContractMaterialLine) => (
  <Card line={line}>
    <Row style={styles.apart}>
      <Text style={styles.text}>本期采购价: {measure(line.unitPriceTax, '元')}</Text>
      <Text style={styles.text}>合同量: {measure(line.quantity, line.unit)}</Text>
    </Row>
    <DashLine />
  </Card>
);

export function MaterialPriceCompareCard(line: ContractMaterialLine) {
  const { overPrice, overQuantity } = warningsOf(line);
  const isBeyondRest = exceeds(line.quantity, line.surplusAvailableQuantity);
  return (
    <Card line={line}>
      <DashLine />
      <Row style={styles.apart}>
        <Figure value={measure(line.unitPriceTax, '元')} caption="本期采购价" isRed={Boolean(overPrice)} />
        <Figure
          value={measure(line.quantity, line.unit)}
          caption="本期合同量"
          isRed={isBeyondRest}
          style={styles.right}
        />
      </Row>
      <Row style={[styles.apart, styles.bid]}>
        <Figure value={measure(line.actualPrice || null, '元')} caption="投标价" />
        <Warning text={overPrice} />
      </Row>
      <DashLine />
      <Warning text={overQuantity} />
    </Card>
  );
}

const Card = ({ line, children }: { line: ContractMaterialLine; children: ReactNode }) => (
  <View style={styles.card}>
    <Text style={styles.name}>{[line.materialName, line.specification].filter(Boolean).join('/')}</Text>
    {children}
    <Row>
      <Figure value={measure(line.consumption, line.unit)} caption="预算量" style={styles.column} />
      <Figure
        value={measure(line.surplusAvailableQuantity || null, line.unit)}
        caption="剩余采购量"
        style={styles.column}
      />
    </Row>
    <Divider />
    <Text style={styles.total}>合计 ￥{measure(line.totalPriceTax)}</Text>
  </View>
);

interface FigureProps {
  value: string;
  caption: string;
  isRed?: boolean;
  style?: StyleProp<ViewStyle>;
}

const Figure = ({ value, caption, isRed, style }: FigureProps) => (
  <View style={style}>
    <Text style={[styles.figure, isRed && styles.red]}>{value}</Text>
    <Text style={styles.caption}>{caption}</Text>
  </View>
);

const Warning = ({ text }: { text?: string }) =>
  text ? (
    <Row style={styles.warning}>
      <TriangleAlert size={14} color={dangerColor} />
      <Text style={[styles.caption, styles.red]}>{text}</Text>
    </Row>
  ) : null;

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderRadius: 8, backgroundColor: whiteColor, boxShadow: '0 1px 6px rgba(0,0,0,0.12)' },
  name: { paddingLeft: 8, borderLeftWidth: 3, borderColor: primaryColor, fontSize: 15, fontWeight: 'bold' },
  apart: { flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  text: { fontSize: 14 },
  column: { flex: 1, alignItems: 'center' },
  right: { alignItems: 'flex-end' },
  figure: { fontSize: 15, fontWeight: 'bold' },
  caption: { fontSize: 12, color: grayTextColor },
  red: { color: dangerColor },
  bid: { padding: 8, borderRadius: 4, backgroundColor: '#FFF6F5' },
  warning: { alignItems: 'center', gap: 4, padding: 4, borderRadius: 4, backgroundColor: '#FFE4E2' },
  total: { fontSize: 15, fontWeight: 'bold', textAlign: 'right' },
});
