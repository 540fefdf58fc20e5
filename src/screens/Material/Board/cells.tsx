import CircleAlert from 'lucide-react-native/icons/circle-alert';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { ColorLabelTag } from '~/components/text/ColorLabelTag';
import { Text } from '~/components/text/Text';
import type { BoardMaterialRow } from '~/services/Material/materialBoard';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { exceeds } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';

export const alertColor = '#E80000';
const NONE = '- -';

/** The board's tables have lines between their rows only. */
export const tableLook = {
  bordered: false,
  borderedVertical: true,
  borderColor: dividerColor,
  scrollX: false,
  style: { marginHorizontal: spaces.s },
  headerStyle: { backgroundColor: whiteColor },
};

export const StackedColumnTitle = ({ topTitle, bottomTitle }: { topTitle: string; bottomTitle: string }) => (
  <View style={styles.pair}>
    <Text style={styles.title}>{topTitle}</Text>
    <Text style={styles.title}>{bottomTitle}</Text>
  </View>
);

export const BoardMaterialNameCell = ({ row, hasBadge = true }: { row: BoardMaterialRow; hasBadge?: boolean }) => (
  <TwoLines note={`规格：${row.specification || row.specificationType || '无'}`}>
    {hasBadge && Number(row.source) !== 1 && <ColorLabelTag labelText="外" color="#FF7D00" />}
    <Text style={styles.name}>{row.materialName || row.name || '-'}</Text>
  </TwoLines>
);

export const NameNoteCell = ({ name, note }: { name: unknown; note: string }) => (
  <TwoLines note={note}>
    <Text style={styles.name}>{String(name || '-')}</Text>
  </TwoLines>
);

const TwoLines = ({ note, children }: { note: string; children: ReactNode }) => (
  <View style={styles.lines}>
    <Row style={styles.heading}>{children}</Row>
    <Text style={styles.note}>{note}</Text>
  </View>
);

export function QuantityPairCell({ row: { consumption, sumReceiptCount, unit } }: { row: BoardMaterialRow }) {
  const line = (count: typeof consumption) => (Number(count) ? { text: String(count), unit } : { text: NONE });
  return (
    <View style={styles.pair}>
      <Line {...line(consumption)} />
      <Line {...line(sumReceiptCount)} alert={exceeds(sumReceiptCount, consumption) && '超量'} />
    </View>
  );
}

export const PricePairCell = ({ row }: { row: BoardMaterialRow }) => (
  <StackedPriceCell
    top={row.actualPrice}
    bottom={row.settlementPrice}
    alert={exceeds(row.settlementPrice, row.actualPrice) && '超价'}
  />
);

export const StackedPriceCell = ({ top, bottom, alert }: { top: unknown; bottom: unknown; alert?: string | false }) => (
  <View style={styles.pair}>
    <Line text={formatNumber(top) || NONE} />
    <Line text={formatNumber(bottom) || NONE} alert={alert} />
  </View>
);

const Line = ({ text, unit, alert }: { text: string; unit?: string | null; alert?: string | false }) => (
  <Row style={styles.line}>
    {alert ? <CircleAlert size={14} color={alertColor} accessibilityLabel={alert} /> : null}
    <Text style={[styles.figure, Boolean(alert) && styles.red]}>
      {text}
      <Text style={styles.note}>{unit}</Text>
    </Text>
  </Row>
);

const styles = StyleSheet.create({
  pair: { alignSelf: 'stretch', alignItems: 'flex-end', gap: 2 },
  title: { fontSize: 14, fontWeight: 'bold' },
  lines: { alignSelf: 'stretch', gap: 2 },
  heading: { alignItems: 'flex-start' },
  name: { flexShrink: 1, fontSize: 14, fontWeight: '600' },
  note: { fontSize: fontSizes.small, color: grayTextColor },
  line: { alignItems: 'center', gap: spaces.xs },
  figure: { flexShrink: 1, fontSize: 14, textAlign: 'right' },
  red: { color: alertColor },
});
