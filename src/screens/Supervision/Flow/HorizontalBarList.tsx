/*
 * Draws a labelled horizontal bar for each value, with labels in a left column and bars with their
 * figures in a right one. Bar lengths depend on the measured width of the right column, so the
 * first render shows labels alone, and the layout event then brings in the bars.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { Statistic } from '~/services/Supervision/supervise';
import { barLengths } from './barLengths';

/** Room for the figure behind a bar. */
const FIGURE = 56;

export function HorizontalBarList({ dataList }: { dataList?: readonly Statistic[] | null }) {
  // Stands above the early return because hooks must run on every render, even for an empty list.
  const [width, setWidth] = useState(0);
  if (!dataList?.length) return null;
  // A column 256 wide leaves 200 for the bars. Before measuring, the room comes out as -56, but
  // those lengths go unused because bars wait for a width above 0.
  const lengths = barLengths(
    dataList.map(({ value }) => value),
    width - FIGURE,
  );
  return (
    <Row style={styles.list}>
      <View style={styles.labels}>
        {dataList.map(({ label }, i) => (
          <Text key={i} style={styles.label} numberOfLines={1}>
            {label}
          </Text>
        ))}
      </View>
      <View style={styles.bars} onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)}>
        {width > 0 &&
          dataList.map(({ value }, i) => (
            <Row key={i} style={styles.line}>
              <View style={[styles.bar, { width: lengths[i] }]} />
              <Text style={styles.value}>{value ?? 0}</Text>
            </Row>
          ))}
      </View>
    </Row>
  );
}

/**
 * Labels and lines must keep the same height, here 30: the two columns are laid out separately,
 * and nothing else holds a label level with its bar.
 */
const styles = StyleSheet.create({
  list: { gap: 13 },
  labels: { maxWidth: '40%' },
  label: { height: 30, fontSize: 14, lineHeight: 30, textAlign: 'right' },
  bars: { flex: 1 },
  line: { height: 30, alignItems: 'center', gap: 6 },
  bar: { height: 15, backgroundColor: '#0090FF' },
  value: { fontSize: 16, fontWeight: 'bold', color: '#0090FF' },
});
