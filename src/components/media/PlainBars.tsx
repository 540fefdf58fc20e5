import { ScrollView, View } from 'react-native';
import { Text } from '../text/Text';
import type { BarChartViewProps } from './BarChartView';

/** The host's chart takes the opacity first: #AARRGGBB. */
const toPlain = (color: string | undefined) => color?.replace(/^#(..)(.{6})$/, '#$2$1');

/** Draws the bars as the host's view does, to be moved sideways when there are many. */
export function PlainBars({ paragram, data = paragram?.data ?? [], style }: BarChartViewProps) {
  const { barWidth = 0.5, showNum = 6, barColor = '#3A79EF', barTextColor = '#333', xAxisTextColor } = paragram ?? {};
  const highest = Math.max(...data.map((bar) => bar.value || 0), 1);
  return (
    <ScrollView horizontal style={style} contentContainerStyle={{ minWidth: '100%' }}>
      {data.map((bar, index) => (
        <View key={index} style={{ width: 360 / showNum, justifyContent: 'flex-end', alignItems: 'center' }}>
          <Text style={{ color: toPlain(barTextColor), fontSize: paragram?.barTextFont }}>{bar.value}</Text>
          <View
            style={{
              width: `${barWidth * 100}%`,
              height: `${(Math.max(bar.value || 0, 0) / highest) * 70}%`,
              backgroundColor: toPlain(bar.color ?? barColor),
            }}
          />
          <Text style={{ color: toPlain(xAxisTextColor), fontSize: paragram?.xAxisTextSize ?? 12 }}>{bar.time}</Text>
        </View>
      ))}
    </ScrollView>
  );
}
