import { memo, type ReactNode, useContext, useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { StickyColumnCell } from '~/components/table/StickyColumnCell';
import { TableScrollContext } from '~/components/table/TableScrollContext';
import { Text } from '~/components/text/Text';
import { TooltipText } from '~/components/text/TooltipText';
import { dayOf } from '~/screens/Schedule/shared/days';
import type { ScheduleDelay, ScheduleMatter } from '~/services/Schedule/schedule';
import { placeText, statusOf, stepped } from './bars';
import { hatching } from './hatching';
import type { ShownNode } from './scheduleFilter';
import { COLUMN_WIDTH, FIXED_WIDTH, ROW_HEIGHT, type TimeAxis } from './TimeAxis';

/** What lies over a row's cells, cut off where the names begin. */
const ChartWindow = ({ children }: { children: ReactNode }) => {
  const { width } = useScreenSize();
  return <StickyColumnCell style={[styles.window, { width: width - FIXED_WIDTH }]}>{children}</StickyColumnCell>;
};

interface ScheduleBarTextProps {
  record: ScheduleMatter;
  axis: TimeAxis;
}

/** How a matter stands, on its bar as long as that is in sight. */
export const ScheduleBarText = memo(function ScheduleBarText({ record, axis }: ScheduleBarTextProps) {
  const scroll = useContext(TableScrollContext);
  const { width } = useScreenSize();
  const look = useMemo(() => {
    const status = statusOf(record, axis);
    if (!status || !scroll) return undefined;
    const { left, filled } = placeText(record, status, axis, width);
    const offset = scroll.scrollWidth;
    return {
      ...status,
      left: offset.interpolate(left),
      color: filled
        ? offset.interpolate(
            stepped(0, [
              [filled.from, -LINE],
              [filled.to, 0],
            ]),
          )
        : 0,
    };
  }, [record, axis, width, scroll]);

  if (!look) return null;
  return (
    <Animated.View style={[styles.label, { transform: [{ translateX: look.left }] }]}>
      <Animated.View style={{ transform: [{ translateY: look.color }] }}>
        <Text style={[styles.text, { color: look.outside }]}>{look.text}</Text>
        <Text style={[styles.text, { color: look.inside }]} accessibilityElementsHidden importantForAccessibility="no">
          {look.text}
        </Text>
      </Animated.View>
    </Animated.View>
  );
});

/** Where an extension of the period lies on the chart. */
function stripeOf({ defermentStartDate, defermentFinishDate, defermentDay }: ScheduleDelay, axis: TimeAxis) {
  const start = dayOf(defermentStartDate);
  if (!start) return undefined;
  const from = axis.indexOf(start);
  const finish = dayOf(defermentFinishDate);
  const length = axis.scale === 1 ? (defermentDay ?? 0) : finish ? axis.indexOf(finish) - from : 0;
  return { left: Math.max(from, 0) * COLUMN_WIDTH, width: Math.max(length, 1) * COLUMN_WIDTH };
}

interface ScheduleDelayStripesProps {
  delayList: readonly ScheduleDelay[];
  axis: TimeAxis;
  hasRemark?: boolean;
}

/** The extensions of the construction period, across all rows. */
export const ScheduleDelayStripes = memo(function ScheduleDelayStripes({
  delayList,
  axis,
  hasRemark,
}: ScheduleDelayStripesProps) {
  const scroll = useContext(TableScrollContext);
  const left = useMemo(() => scroll && Animated.multiply(scroll.scrollWidth, -1), [scroll]);
  return (
    <Animated.View style={[styles.chart, { transform: [{ translateX: left ?? 0 }] }]}>
      {delayList.map((delay, at) => {
        const stripe = stripeOf(delay, axis);
        return (
          stripe && (
            <View key={delay.id ?? at} style={[styles.stripe, stripe, hatching(stripe.width, ROW_HEIGHT, lines)]}>
              {hasRemark && (
                <Text numberOfLines={1} style={styles.remark}>
                  {delay.remark}
                </Text>
              )}
            </View>
          )
        );
      })}
    </Animated.View>
  );
});

interface RowLayersProps extends ScheduleDelayStripesProps {
  /** Missing in the table's header. */
  matter?: ScheduleMatter;
}

export const RowLayers = memo(function RowLayers({ matter, ...stripes }: RowLayersProps) {
  return (
    <ChartWindow>
      {stripes.delayList.length > 0 && <ScheduleDelayStripes {...stripes} />}
      {matter && <ScheduleBarText record={matter} axis={stripes.axis} />}
    </ChartWindow>
  );
});

/** Heads the matters of a node, and stays in view sideways. */
export const ScheduleNodeRow = memo(function ScheduleNodeRow({ node }: { node: ShownNode }) {
  const { width } = useScreenSize();
  return (
    <View style={styles.node}>
      <StickyColumnCell hasSplit style={styles.nodeName}>
        <TooltipText numberOfLines={2} style={styles.nodeText}>
          {`${node.index + 1}/${node.totalLength}·${node.name ?? ''}`}
        </TooltipText>
      </StickyColumnCell>
      <StickyColumnCell style={[styles.nodeTime, { width: width - FIXED_WIDTH }]}>
        <Text style={styles.hours}>{`${node.projectTime ?? '-'}个工时`}</Text>
      </StickyColumnCell>
    </View>
  );
});

const LINE = 18;
const lines = { turned: 110, line: 0.5, gap: 9.5, color: 'rgba(18,18,18,0.1)' };

const styles = StyleSheet.create({
  window: { position: 'absolute', left: FIXED_WIDTH, top: 0, bottom: 0, overflow: 'hidden', pointerEvents: 'none' },
  chart: { position: 'absolute', left: 0, top: 0, bottom: 0 },
  label: {
    position: 'absolute',
    left: 0,
    top: (ROW_HEIGHT - LINE) / 2,
    width: 150,
    height: LINE,
    paddingLeft: 20,
    overflow: 'hidden',
  },
  text: { height: LINE, fontSize: 13, lineHeight: LINE, fontWeight: '500' },
  stripe: {
    position: 'absolute',
    top: 0,
    height: ROW_HEIGHT,
    overflow: 'hidden',
    backgroundColor: 'rgba(239, 136, 57, 0.04)',
  },
  remark: { fontSize: 15, textAlign: 'center' },
  node: { height: ROW_HEIGHT, flexDirection: 'row', backgroundColor: '#F1F6FF' },
  nodeName: { width: FIXED_WIDTH, height: ROW_HEIGHT, justifyContent: 'center', backgroundColor: '#F1F6FF' },
  nodeText: { marginLeft: 8, fontSize: 17, lineHeight: 21, fontWeight: '600' },
  nodeTime: { height: ROW_HEIGHT, justifyContent: 'center' },
  hours: { marginRight: 20, textAlign: 'right' },
});
