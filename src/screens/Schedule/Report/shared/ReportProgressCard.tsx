/*
 * Draws two cards from the report data: the totals of the plan with a strip of its nodes, and the
 * figures of this week with badges for late ones. Figure and NodeStep do the drawing and hold no
 * state. Each step of the strip draws its own piece of the connecting line and needs the following
 * node for its color.
 */
import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { NodeState, ScheduleReportData } from '~/services/Schedule/schedule';
import { dividerColor, grayTextColor, noteColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';
import { stripOf } from './nodeStrip';
import { ReportCard } from './ReportCard';

/** What is done of the plan, and what has happened this week. */
export function ReportProgressCard({ reportData }: { reportData: ScheduleReportData }) {
  const { scheduleMattersTotal, scheduleMattersDone, weekBegin, weekDefermentBegin, weekDone, weekDelayed } =
    reportData;
  // An absent list counts as empty, and without nodes the strip is left out altogether.
  const nodes = stripOf(reportData.scheduleStatusList ?? []);
  // The last node has no follower and is passed as its own `next`, so its line runs out in its own
  // color.
  return (
    <>
      <ReportCard title="项目进度">
        <Row style={styles.figures}>
          <Figure value={scheduleMattersTotal} label="总事项" />
          <View style={styles.divider} />
          <Figure value={scheduleMattersDone} label="已完成" />
        </Row>
        {nodes.length > 0 && (
          <Row style={styles.strip}>
            {nodes.map((node, at) => (
              <NodeStep key={at} node={node} next={nodes[at + 1] ?? node} />
            ))}
          </Row>
        )}
      </ReportCard>
      <ReportCard title="本周概况">
        <Row style={styles.figures}>
          <Figure value={weekBegin} label="新开始" badge="超期" late={weekDefermentBegin} />
          <View style={styles.divider} />
          <Figure value={weekDone} label="已完成" badge="延期" late={weekDelayed} />
        </Row>
      </ReportCard>
    </>
  );
}

interface FigureProps {
  value: number | null | undefined;
  label: string;
  /** Says how many of them are late, where there are any. */
  badge?: string;
  /**
   * Null, undefined and 0 all leave the badge away.
   */
  late?: number | null;
}

/**
 * With `badge` "超期" and `late` 3 the badge reads "超期3". It is positioned absolutely from the right
 * edge of the number, so the number stays centered with or without it.
 */
const Figure = ({ value, label, badge, late }: FigureProps) => (
  <View style={styles.figure}>
    <View>
      <Text style={styles.number}>{value ?? 0}</Text>
      {Number(late) > 0 && (
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{`${badge}${late}`}</Text>
        </View>
      )}
    </View>
    <Text style={styles.label}>{label}</Text>
  </View>
);

/**
 * Type 2 is orange, 3 is green, and everything else, null included, is gray.
 */
const colorOf = ({ scheduleStatusType }: NodeState) =>
  ({ 2: '#FF7F3C', 3: '#33C669' })[Number(scheduleStatusType)] ?? '#999999';

/**
 * The right half of the line takes the color of the next node, whose left half has that color too,
 * so the line between two dots is of one color. A node of type 3 before one of type 2 gives a
 * green dot, then an orange line into an orange dot.
 */
function NodeStep({ node, next }: { node: NodeState; next: NodeState }) {
  const color = colorOf(node);
  const text = [styles.node, node.scheduleStatusType === 1 && styles.waiting];
  return (
    <View style={styles.step}>
      <Text numberOfLines={1} style={text}>
        {node.nodeName || '-'}
      </Text>
      <Row style={styles.connector}>
        <View style={[styles.half, { backgroundColor: color }]} />
        <View style={[styles.dot, { backgroundColor: color }]} />
        <View style={[styles.half, { backgroundColor: colorOf(next) }]} />
      </Row>
      <Text numberOfLines={1} style={text}>
        {node.scheduleStatus || '-'}
      </Text>
    </View>
  );
}

/**
 * The steps share the width equally and their connectors stretch across it, so neighboring halves
 * meet without a gap; both halves of a connector are equally wide, which keeps the dot in the
 * middle.
 */
const styles = StyleSheet.create({
  figures: { alignItems: 'center', paddingVertical: spaces.s },
  figure: { flex: 1, alignItems: 'center', gap: spaces.xs },
  number: { fontSize: 28, lineHeight: 36, fontFamily: DINProBoldFont },
  label: { fontSize: fontSizes.note, color: grayTextColor },
  divider: { width: 1, height: 32, backgroundColor: dividerColor },
  badge: {
    position: 'absolute',
    left: '100%',
    top: -4,
    marginLeft: 2,
    paddingHorizontal: 6,
    borderRadius: 8,
    borderBottomLeftRadius: 0,
    backgroundColor: '#FF1515',
  },
  badgeText: { width: 38, fontSize: 11, lineHeight: 16, color: whiteColor, textAlign: 'center' },
  strip: { marginTop: spaces.m },
  step: { flex: 1, alignItems: 'center', gap: spaces.s },
  connector: { alignSelf: 'stretch', alignItems: 'center' },
  half: { flex: 1, height: 2 },
  dot: { width: 16, height: 16, borderRadius: 8 },
  node: { fontSize: fontSizes.note, paddingHorizontal: 2 },
  waiting: { color: noteColor },
});
