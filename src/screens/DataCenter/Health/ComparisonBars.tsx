/*
 * Draws a list of stacked bars with their totals, and below a bar an optional percentage. The
 * largest total in the list sets the scale, and each coloured part takes its share of the full
 * width from it. With totals of 100 (80 and 20) and 50, the parts are 80%, 20% and 50% wide.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { grayTextColor } from '~/theme/colors';
import { decimal, isMissing, sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';

type Figure = number | string | null | undefined;

/**
 * The title is also the React key, so it must be unique within a list.
 */
export interface ComparedBar {
  title: string;
  /**
   * num is already a percentage: 12.5 is shown with a % behind it and isn't multiplied. The icon
   * takes the colour of the bar's first part.
   */
  ratio?: { icon: ComponentType<{ size?: number; color?: string }>; title: string; num: Figure };
  children: readonly { value: Figure; color: string }[];
}

/** Two or three amounts below each other, all to the same scale. */
export function ComparisonBars({ list }: { list: readonly ComparedBar[] }) {
  // The leading 0 covers an empty list, for which Math.max alone would give -Infinity, and lists
  // with negative totals only.
  const largest = Math.max(0, ...list.map(({ children }) => sumOf(children, 'value')));
  // With no positive total every part has width 0 instead of a division by zero. A negative value
  // is raised to 0, as a width can't be negative.
  const share = (value: Figure) => (largest > 0 ? Math.max(decimal(value).div(largest).toNumber(), 0) : 0);
  return (
    <View style={styles.list}>
      {list.map(({ title, ratio, children }) => (
        <View key={title} style={styles.bar}>
          <Row style={styles.head}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.count}>
              {children.every(({ value }) => isMissing(value)) ? '-' : formatNumber(sumOf(children, 'value'))}
            </Text>
          </Row>
          <Row style={styles.track}>
            {children.map(({ value, color }, i) => (
              <View key={i} style={{ width: `${100 * share(value)}%`, backgroundColor: color }} />
            ))}
          </Row>
          {ratio && (
            <Row style={styles.part}>
              <ratio.icon size={14} color={children[0]?.color} />
              <Text style={styles.note}>
                {ratio.title}
                {formatNumber(ratio.num)}%
              </Text>
            </Row>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
  bar: { gap: 6 },
  head: { alignItems: 'baseline', justifyContent: 'space-between' },
  title: { fontWeight: '500' },
  count: { fontSize: 17, fontWeight: 'bold' },
  track: { height: 16, borderRadius: 3, overflow: 'hidden', backgroundColor: '#F2F4F7' },
  part: { alignItems: 'center', gap: 4 },
  note: { fontSize: 13, color: grayTextColor },
});
