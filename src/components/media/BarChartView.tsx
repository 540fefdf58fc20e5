import { requireNativeComponent, StyleSheet, type ViewProps } from 'react-native';
import { hasHostView } from '~/native/host';
import { PlainBars } from './PlainBars';

export interface Bar {
  /** The text under the bar. */
  time: string;
  label?: string;
  value: number;
  color?: string;
}

export interface BarChartViewProps extends ViewProps {
  paragram?: {
    data: readonly Bar[];
    /** The part of its place that a bar fills. */
    barWidth?: number;
    /** How many bars are seen at once. */
    showNum?: number;
    barColor?: string;
    barTextColor?: string;
    barTextFont?: number;
    xAxisTextSize?: number;
    xAxisTextColor?: string;
  };
  /** On Android, the bars without further settings. */
  data?: readonly Bar[];
}

const BarChart = requireNativeComponent<BarChartViewProps>('BarChart');

/** The bar chart that the host draws, or plain bars where it can't. */
export function BarChartView({ style, ...rest }: BarChartViewProps) {
  const Chart = hasHostView('BarChart') ? BarChart : PlainBars;
  return <Chart {...rest} style={[styles.chart, style]} />;
}

const styles = StyleSheet.create({ chart: { height: 210 } });
