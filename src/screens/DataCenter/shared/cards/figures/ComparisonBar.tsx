import { StyleSheet, View } from 'react-native';
import Svg, { Polygon, Rect } from 'react-native-svg';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { SliceData } from '~/services/DataCenter/dashboard';
import { primaryColor, whiteColor } from '~/theme/colors';
import { CompareNum } from '~/utils/amounts';
import { SectionTitle } from './SectionTitle';
import { writeFigure } from './writeFigure';

interface ComparisonBarProps {
  data: Pick<SliceData, 'leftNum' | 'rightNum' | 'unit' | 'leftText' | 'rightText'> & { title?: string | null };
  noLine?: boolean;
  isFormat?: boolean;
}

const HEIGHT = 24;
const JOINT = 5;
const rightColor = '#F81212';

/** Two figures against each other; the larger has the longer half. */
export function ComparisonBar({ data, noLine, isFormat }: ComparisonBarProps) {
  const { title, leftNum, rightNum, unit, leftText, rightText } = data;
  const order = CompareNum(leftNum, rightNum) ?? 0;
  return (
    <View>
      <SectionTitle name={title} noLine={noLine} />
      <Row>
        <View style={[styles.half, styles.left, order > 0 ? styles.larger : styles.rest]}>
          <Text style={styles.num} numberOfLines={1}>
            {writeFigure(leftNum, isFormat)}
            <Text style={styles.unit}>{unit}</Text>
          </Text>
        </View>
        <Svg width={JOINT} height={HEIGHT}>
          <Rect width={JOINT} height={HEIGHT} fill={rightColor} />
          <Polygon points={jointOf(order)} fill={primaryColor} />
        </Svg>
        <View style={[styles.half, styles.right, order < 0 ? styles.larger : styles.rest]}>
          <Text style={styles.num} numberOfLines={1}>
            {writeFigure(rightNum, isFormat)}
            <Text style={styles.unit}>{unit}</Text>
          </Text>
        </View>
      </Row>
      <Row style={styles.texts}>
        <Text>{leftText}</Text>
        <Text>{rightText}</Text>
      </Row>
    </View>
  );
}

/** The left half's part of the joint, which leans away from the larger half. */
function jointOf(order: number) {
  if (order < 0) return `0,0 ${JOINT},${HEIGHT} 0,${HEIGHT}`;
  if (order > 0) return `0,0 ${JOINT},0 0,${HEIGHT}`;
  return `0,0 ${JOINT / 2},0 ${JOINT / 2},${HEIGHT} 0,${HEIGHT}`;
}

const styles = StyleSheet.create({
  half: { height: HEIGHT, justifyContent: 'center', paddingHorizontal: 8 },
  // On a small phone it gives way to the other's figure.
  larger: { width: 200, flexShrink: 1 },
  rest: { flexGrow: 1 },
  left: { alignItems: 'flex-end', borderTopLeftRadius: 12, borderBottomLeftRadius: 12, backgroundColor: primaryColor },
  right: { borderTopRightRadius: 12, borderBottomRightRadius: 12, backgroundColor: rightColor },
  num: { color: whiteColor, fontWeight: '600' },
  unit: { color: whiteColor, fontSize: 12 },
  texts: { justifyContent: 'space-between', marginTop: 10, marginBottom: 12 },
});
