/*
 * Shows amounts as a ring with a text in its middle. The host's native chart is used if the host
 * has that view; otherwise a ring of SVG circles takes the same props. Each circle draws one slice
 * as a single dash, turned to where the slice before it ended.
 */
import { requireNativeComponent, StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Text } from '~/components/text/Text';
import { hasHostView } from '~/native/host';
import { decimal, sumOf } from '~/utils/amounts';

interface PieChartViewProps extends ViewProps {
  data: readonly { value: number; name: string; color: string }[];
  centerText: string;
}

/**
 * Created once for the module, since React Native refuses to register one view name twice.
 */
const PieChart = requireNativeComponent<PieChartViewProps>('PieChart');

/** The ring that the host draws, or a plain one where it can't. */
export function PieChartView({ style, ...chart }: PieChartViewProps) {
  const Chart = hasHostView('PieChart') ? PieChart : PlainRing;
  return <Chart {...chart} style={[styles.chart, style]} />;
}

const RADIUS = 72;
/**
 * The circumference, about 452.4, is the length that all dashes share out.
 */
const LENGTH = 2 * Math.PI * RADIUS;
const SIZE = 190;

function PlainRing({ data, centerText, style }: PieChartViewProps) {
  const total = sumOf(data, 'value');
  // Sum of the dashes drawn so far. The map below changes it, so the slices must be handled in
  // order.
  let before = 0;
  return (
    <View style={[styles.ring, style]}>
      <Svg width={SIZE} height={SIZE}>
        {data.map(({ name, value, color }, i) => {
          // Values 1 and 3 give dashes of about 113.1 and 339.3. A circle's path begins at three
          // o'clock, so the offset of a quarter length moves the first slice to the top; the
          // second then has offset 0 and begins at three o'clock. A total of 0 gives empty dashes
          // instead of a division by zero.
          const share = total > 0 ? decimal(value).div(total).toNumber() * LENGTH : 0;
          const offset = before;
          before += share;
          return (
            <Circle
              key={`${name} ${i}`}
              cx={SIZE / 2}
              cy={SIZE / 2}
              r={RADIUS}
              fill="none"
              stroke={color}
              strokeWidth={32}
              strokeDasharray={`${share} ${LENGTH - share}`}
              strokeDashoffset={LENGTH / 4 - offset}
            />
          );
        })}
      </Svg>
      <Text style={styles.center} numberOfLines={1} adjustsFontSizeToFit>
        {centerText}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { height: 210 },
  ring: { alignItems: 'center', justifyContent: 'center' },
  center: { position: 'absolute', maxWidth: 104, fontSize: 18, fontWeight: 'bold' },
});
