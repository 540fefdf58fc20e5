/*
 * Turns statistics into bars for BarChartView, or draws nothing for a missing or empty list. Bar
 * width and number shown come from the caller, while colours and text sizes are fixed here.
 */
import { StyleSheet } from 'react-native';
import { type Bar, BarChartView } from '~/components/media/BarChartView';
import type { Statistic } from '~/services/Supervision/supervise';

interface StatisticChartProps {
  statistical?: readonly Statistic[] | null;
  barWidth: number;
  showNum: number;
}

/** How exceptions spread; nothing where there are none. */
export function StatisticChart({ statistical, ...sizes }: StatisticChartProps) {
  // Entries whose value is 0 or null still become bars, so a list of zeros does draw a chart.
  const data = getBarChartList(statistical);
  if (!data.length) return null;
  return <BarChartView paragram={{ data, ...sizes, ...looks }} style={styles.chart} />;
}

/** The host's chart takes the opacity first: #AARRGGBB. */
const getBarChartList = (statistical: StatisticChartProps['statistical']): Bar[] =>
  (statistical ?? []).map(({ label, value }) => ({
    time: label ?? '',
    label: label ?? '',
    value: value ?? 0,
    color: '#D95B8FF9',
  }));

/**
 * With the opacity first, #73000000 is black at 0x73, which is 115 of 255 or about 45 percent.
 */
const looks = {
  barColor: '#FF6F5F',
  barTextColor: '#FF6F5F',
  barTextFont: 16,
  xAxisTextSize: 12,
  xAxisTextColor: '#73000000',
};

const styles = StyleSheet.create({ chart: { marginTop: 14, marginLeft: 15, marginRight: 25, marginBottom: 32 } });
