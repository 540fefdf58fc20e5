import { StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { AmountSummary } from '~/screens/Diary/shared/AmountSummary';
import { EmptyHint } from '~/screens/Diary/shared/EmptyHint';
import { PlanActualTable } from '~/screens/Diary/shared/PlanActualTable';
import type { PlanActualRow, PlanActualTotals } from '~/services/Diary/diary';
import { spaces } from '~/theme/sizes';
import { SummaryTitle } from './SummaryTitle';

const kinds = {
  people: { type: 1, empty: '今日无人员数据', unitOf: () => '人' },
  machines: { type: 2, empty: '今日无机械数据', unitOf: ({ unit }: PlanActualRow) => unit },
};

interface PlanActualBlockProps {
  title: string;
  kind: keyof typeof kinds;
  totals?: PlanActualTotals | null;
  /** Behind the two sums. */
  unit?: string;
  rowHeight?: number;
  onPressName: (row: PlanActualRow) => void;
  isOld?: boolean;
}

/** The people or the machines of a day: how many were planned, and how many came. */
export function PlanActualBlock({ title, kind, totals, unit, rowHeight, onPressName, isOld }: PlanActualBlockProps) {
  const { type, empty, unitOf } = kinds[kind];
  const { totalPlanAmount, totalActualAmount, problemList } = totals ?? {};
  const sum = { unit: unit ?? (kind === 'people' ? '人' : ''), isDelete: isOld, style: isOld && styles.old };
  return (
    <View style={styles.block}>
      <SummaryTitle isOld={isOld} text={title} />
      {problemList?.length ? (
        <>
          <Row style={styles.totals}>
            <AmountSummary {...sum} title="计划" number={totalPlanAmount} />
            <AmountSummary {...sum} title="实际" number={totalActualAmount} line />
          </Row>
          <View style={isOld && styles.old}>
            <PlanActualTable
              rows={problemList}
              unitOf={unitOf}
              rowHeight={rowHeight}
              onPressName={(row) => onPressName({ ...row, type: row.type ?? type })}
              isDelete={isOld}
            />
          </View>
        </>
      ) : (
        <EmptyHint content={empty} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: spaces.edge },
  totals: { paddingHorizontal: spaces.edge, paddingBottom: spaces.s },
  old: { opacity: 0.3 },
});
