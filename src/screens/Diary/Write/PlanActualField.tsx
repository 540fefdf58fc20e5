import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldRow } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { AmountSummary } from '~/screens/Diary/shared/AmountSummary';
import { EmptyHint } from '~/screens/Diary/shared/EmptyHint';
import { PersonnelDetailDialog, type ShownDetail } from '~/screens/Diary/shared/PersonnelDetailDialog';
import { PlanActualTable } from '~/screens/Diary/shared/PlanActualTable';
import { differenceOf, getDiffInfo, totalOf } from '~/screens/Diary/shared/planActualRows';
import type { PlanActualRow } from '~/services/Diary/diary';
import { useStores } from '~/stores/useStores';
import { dividerColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { confirm } from '~/utils/feedback';
import { isSynchronised, synchronisedColor, withoutCounted } from './diaryRules';

interface PlanActualFieldProps extends FieldComponentProps<readonly PlanActualRow[] | null> {
  projectId?: string | null;
  date?: string | null;
  /** Of the diary, once it is saved. */
  id?: string | null;
  /** Only to be read. */
  detail?: boolean;
}

interface Kind {
  /** As the service tells people from machines. */
  type: 1 | 2;
  viewType: 'worker' | 'machine';
  unit: string;
  empty: string;
}

const people: Kind = { type: 1, viewType: 'worker', unit: '人', empty: '今日无人员数据' };
const machines: Kind = { type: 2, viewType: 'machine', unit: '台', empty: '今日无机械数据' };

export const WorkerProblemsTable = (props: PlanActualFieldProps) => <PlanActualField {...props} kind={people} />;
export const MachineryProblemsTable = (props: PlanActualFieldProps) => <PlanActualField {...props} kind={machines} />;

/** The people or the machines of a day: how many were planned, and how many came. */
function PlanActualField({ kind, ...field }: PlanActualFieldProps & { kind: Kind }) {
  const { label, value, onChange, projectId, detail } = field;
  const rows = value ?? [];
  const [shown, show] = useAttendance(kind, field);
  // What the headcount brings while the editor is open stays beside what comes back from it.
  const takeOver = useStable((before: readonly PlanActualRow[], edited: readonly PlanActualRow[]) => {
    const arrived = rows.filter((row) => isSynchronised(row) && !before.includes(row));
    onChange?.([...arrived, ...edited]);
  });
  const edit = () =>
    push('WorkerProblemEdit', {
      originalList: rows,
      projectId: projectId ?? undefined,
      viewType: kind.viewType,
      confirmBack: (edited) => takeOver(rows, edited),
    });
  const [, run] = useRunning();
  const remove = (row: PlanActualRow) =>
    run(async () => {
      await confirm('从“点人员点机械”同步的内容仅支持删除，不可修改，是否删除该条数据？', '提示', {
        confirm: '删除',
        isDanger: true,
      });
      onChange?.(withoutCounted(rows, row));
    });

  if (!rows.length) {
    return detail ? (
      <View style={styles.empty}>
        <Text style={styles.label}>{label}</Text>
        <EmptyHint content={kind.empty} />
      </View>
    ) : (
      <FieldRow label={label} hasArrow placeholder="请输入" onPress={edit} />
    );
  }
  const isTinted = (row: PlanActualRow) => !detail && isSynchronised(row);
  const plan = totalOf(rows, 'planAmount');
  const actual = totalOf(rows, 'actualAmount');
  return (
    <View style={styles.table}>
      {detail ? (
        <Text style={styles.label}>{label}</Text>
      ) : (
        <FieldRow label={label} noBorder hasArrow value="修改" valueStyle={styles.link} onPress={edit} />
      )}
      <Row style={[styles.totals, detail && styles.inPaper]}>
        {plan ? <AmountSummary title="计划" number={plan} unit={kind.unit} /> : null}
        {actual ? <AmountSummary title="实际" number={actual} unit={kind.unit} line={Boolean(plan)} /> : null}
      </Row>
      <PlanActualTable
        rows={rows}
        differenceOf={(row) => getDiffInfo({ diffAmount: differenceOf(row) })}
        onPressName={show}
        onRow={(row) => (isTinted(row) ? { onPress: () => remove(row) } : undefined)}
        rowColor={(row) => (isTinted(row) ? synchronisedColor : undefined)}
      />
      <PersonnelDetailDialog item={shown} onClose={() => show(undefined)} />
    </View>
  );
}

/** Where on the site a row's people or machines were: as diaries say, or as they were counted. */
function useAttendance({ type, unit }: Kind, { projectId, date, id, detail }: PlanActualFieldProps) {
  const { diaryStore } = useStores();
  const [shown, setShown] = useState<ShownDetail>();
  const [, run] = useRunning();
  const load = async (row: PlanActualRow) => {
    const query = { projectId, searchType: 1, name: row.name, date, isPersonal: 1, diaryId: id };
    if (detail || id) return diaryStore.fetchDiaryPersonnelList(query);
    if (isSynchronised(row)) return diaryStore.fetchDiaryPersonalPersonnelList(query);
    return { name: row.name, actualAmount: row.actualAmount, list: [row] };
  };
  const show = (row: PlanActualRow | undefined) => {
    if (!row) return setShown(undefined);
    run(async () => setShown({ detail: await load(row), type, unit: type === 2 ? row.unit || unit : unit }));
  };
  return [shown, show] as const;
}

const styles = StyleSheet.create({
  empty: { borderBottomWidth: 1, borderBottomColor: dividerColor },
  table: { paddingBottom: spaces.edge },
  label: { padding: spaces.edge, fontSize: fontSizes.title, fontWeight: '500' },
  link: { color: primaryColor },
  totals: { paddingBottom: spaces.s },
  inPaper: { paddingHorizontal: spaces.edge },
});
