/*
 * Draws stacked bars over a labelled axis, with the titles beneath. The scaling yields the axis
 * labels and a height for every part, and the bars are laid over the axis in a box whose bottom
 * meets the base line. Tapping a bar opens a menu with its parts and their values, so the chart
 * itself writes no numbers beside the bars.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { PopoverMenu } from '~/components/dialogs/PopoverMenu';
import { Text } from '~/components/text/Text';
import { dividerColor, normalColor, noteColor } from '~/theme/colors';
import { scaleBars } from './axis';

export interface Bar {
  title: string;
  /** Top first. */
  children: readonly {
    /**
     * Serves as the key within a bar, so it must not occur twice there.
     */
    label: string;
    /**
     * A missing value is listed as 0 in the menu.
     */
    value: number | string | null | undefined;
    color: string;
    icon?: ComponentType<{ size?: number; color?: string }>;
  }[];
}

interface AxisStackedBarChartProps {
  list: readonly Bar[];
  /** Steps of the axis. */
  lineNum?: number;
}

/** Stacked bars on one axis; a bar tells of its parts when it is tapped. */
export function AxisStackedBarChart({ list, lineNum = 3 }: AxisStackedBarChartProps) {
  // Heights are read by bar and then by part, so both must keep the order of the list. The label
  // at index lineNum gets the dark base line: with 3 steps that is the fourth.
  const { labels, heights } = scaleBars(list, lineNum);
  return (
    <View style={styles.chart}>
      <View style={styles.axis}>
        {labels.map((label, i) => (
          <View key={i} style={styles.step}>
            <Text style={styles.label} numberOfLines={1} adjustsFontSizeToFit>
              {label}
            </Text>
            <View style={[styles.line, i === lineNum && styles.base]} />
          </View>
        ))}
      </View>
      <View style={styles.bars}>
        {list.map(({ title, children }, at) => (
          <PopoverMenu
            key={title}
            wrap
            noDividing
            placement="top"
            actions={children.map(({ label, value, icon }) => ({ label, value: value ?? 0, icon }))}
          >
            <View accessibilityLabel={title}>
              {children.map(({ label, color }, i) => (
                <View key={label} style={[styles.part, { height: heights[at][i], backgroundColor: color }]} />
              ))}
            </View>
          </PopoverMenu>
        ))}
      </View>
      <View style={styles.titles}>
        {list.map(({ title }) => (
          <Text key={title} style={styles.title}>
            {title}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The distance from the top line to the base line. The axis is 154 + 24 = 178 high and each step
 * 24, with its line in the middle, so the lines run from 12 to 166. The box of bars is 154 + 12 =
 * 166 high, which puts their feet on the base line.
 */
const PLOT = 154;
/**
 * Half the height of a step; the axis and the bars both use it, so they stay aligned if it
 * changes.
 */
const SPACE = 12;
/**
 * The bars and titles start 8 further right, which matches the gap between a label and its line.
 */
const LABEL_WIDTH = 40;

const styles = StyleSheet.create({
  chart: { marginHorizontal: 16 },
  axis: { height: PLOT + 2 * SPACE, justifyContent: 'space-between' },
  step: { height: 2 * SPACE, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { width: LABEL_WIDTH, fontSize: 12, textAlign: 'right', color: noteColor },
  line: { flex: 1, height: 1, backgroundColor: dividerColor },
  base: { backgroundColor: normalColor },
  bars: {
    position: 'absolute',
    top: 0,
    left: LABEL_WIDTH + 8,
    right: 0,
    height: PLOT + SPACE,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-around',
  },
  part: { width: 35 },
  titles: { flexDirection: 'row', justifyContent: 'space-around', marginLeft: LABEL_WIDTH + 8, paddingVertical: 8 },
  title: { fontSize: 16, fontWeight: '500', color: noteColor },
});
