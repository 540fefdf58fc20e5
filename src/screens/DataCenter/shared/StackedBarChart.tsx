import { useMemo, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { Row } from '~/components/layout/Row';
import { figureSize } from '~/components/table/figures';
import { Text } from '~/components/text/Text';
import { whiteColor } from '~/theme/colors';
import { sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { BOX_HEIGHT, type PlacedPart, type Point, placeParts, type StackedBar } from './stackedBars';

interface StackedBarChartProps {
  list: readonly StackedBar[];
  /** Writes every number with two decimals. */
  isFormat?: boolean;
  unit?: string;
}

const HEIGHT = 340;
const BAR_WIDTH = 60;
/** Between a bar and the chart's middle. */
const INSET = 6;
const BAR_MIDDLE = INSET + BAR_WIDTH / 2;
/** From the chart's middle to a callout. */
const BESIDE_BAR = INSET + BAR_WIDTH + 14;
const LINES_WIDTH = 130;
const ink = '#121212';

/** Two bars of two parts side by side, each part with a callout on the outer side. */
export function StackedBarChart({ list, isFormat, unit }: StackedBarChartProps) {
  const placed = useMemo(() => placeParts(list), [list]);
  const write = (figure: StackedBar['count']) => (isFormat ? formatNumber(figure, '0,0.00', '-') : (figure ?? '-'));
  const [width, setWidth] = useState(0);
  const roomForCount = width ? width / 2 - BESIDE_BAR : undefined;
  const unitText = unit ? <Text style={styles.unit}>{unit}</Text> : null;

  return (
    <View>
      <Row
        style={list.some(({ ratio }) => ratio) && styles.withRatio}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {list.map(({ title, key, count, ratio }, i) => {
          const [inner, outer] = i === 1 ? ['left', 'right'] : ['right', 'left'];
          return (
            <View key={title ?? key ?? i} style={styles.half}>
              <View style={[styles.bar, { [inner]: 0 }]}>
                {placed[i].map(({ height, color }, at) => (
                  <View key={at} style={{ width: BAR_WIDTH, height, backgroundColor: color }} />
                ))}
              </View>
              <Elbows parts={placed[i]} isMirrored={i === 1} />
              {/* Above the lines, which pass there when the bar is low. */}
              <View style={[styles.bar, { [inner]: 0, bottom: sumOf(placed[i], 'height') }]}>
                <Text
                  style={[styles.total, { fontSize: figureSize(String(write(count)), BAR_WIDTH + 2 * INSET, 16) }]}
                  numberOfLines={1}
                  adjustsFontSizeToFit
                >
                  {write(count)}
                  {unitText}
                </Text>
              </View>
              {placed[i].map(({ label, value, desc, boxBottom }, at) => (
                <View key={at} style={[styles.box, { bottom: boxBottom, [inner]: BESIDE_BAR, [outer]: 0 }]}>
                  <Text style={styles.label}>{label}</Text>
                  <Text
                    style={[styles.count, { fontSize: figureSize(String(write(value)), roomForCount, 20) }]}
                    numberOfLines={1}
                    adjustsFontSizeToFit
                  >
                    {write(value)}
                    {unitText}
                  </Text>
                  {desc ? <Text note>{desc}</Text> : null}
                </View>
              ))}
              {ratio && (
                <Row style={styles.ratio}>
                  {ratio.icon ? <Image source={ratio.icon} style={styles.icon} /> : null}
                  <Text style={styles.unit}>{ratio.title}</Text>
                  <Text style={styles.percent}>{write(ratio.num)}%</Text>
                </Row>
              )}
            </View>
          );
        })}
      </Row>
      <Row style={styles.titles}>
        {list.map(({ title, key }, i) => (
          <View key={title ?? key ?? i} style={[styles.titleBox, i > 0 && styles.second]}>
            <Text style={styles.title}>{title}</Text>
          </View>
        ))}
      </Row>
    </View>
  );
}

function Elbows({ parts, isMirrored }: { parts: readonly PlacedPart[]; isMirrored: boolean }) {
  const draw = ([x, y]: Point): Point => [isMirrored ? BAR_MIDDLE + x : LINES_WIDTH - BAR_MIDDLE - x, HEIGHT - y];
  return (
    <View style={[styles.lines, isMirrored ? { left: 0 } : { right: 0 }]}>
      <Svg width={LINES_WIDTH} height={HEIGHT}>
        {parts.map(({ elbow }, at) => {
          const [start, corner, end] = elbow.map(draw);
          const path = `M${start} L${towards(corner, start)} Q${corner} ${towards(corner, end)} L${end}`;
          return (
            <G key={at}>
              <Path d={path} fill="none" stroke={ink} strokeWidth={1} strokeDasharray="3 2" />
              <Circle cx={start[0]} cy={start[1]} r={2} fill={ink} />
            </G>
          );
        })}
      </Svg>
    </View>
  );
}

/** Where the rounding of a corner begins on the leg to that point. */
const towards = (corner: Point, point: Point) =>
  corner.map((from, axis) => from + Math.max(-5, Math.min(5, point[axis] - from)));

const styles = StyleSheet.create({
  withRatio: { marginTop: 24 },
  half: { flex: 1, height: HEIGHT },
  bar: { position: 'absolute', bottom: 0, width: BAR_WIDTH + 2 * INSET, alignItems: 'center' },
  total: { backgroundColor: whiteColor, lineHeight: 21, fontWeight: '500', color: ink },
  unit: { fontSize: 10 },
  lines: { position: 'absolute', top: 0 },
  box: {
    position: 'absolute',
    height: BOX_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 1,
    borderWidth: 1,
    borderColor: ink,
    borderRadius: 3,
  },
  label: { fontSize: 14, fontWeight: '500', textAlign: 'center' },
  count: { fontWeight: '600', color: ink },
  ratio: { position: 'absolute', left: 54, bottom: HEIGHT + 6.5, alignItems: 'center', gap: 2 },
  icon: { width: 14, height: 17 },
  percent: { fontSize: 13 },
  titles: { justifyContent: 'center', paddingVertical: 8, borderBottomWidth: 3, borderBottomColor: '#cdcdcd' },
  titleBox: { width: 88, alignItems: 'center' },
  second: { borderLeftWidth: 1, borderLeftColor: '#bababa' },
  title: { maxWidth: 72, fontSize: 16, fontWeight: '500', color: ink, textAlign: 'center' },
});
