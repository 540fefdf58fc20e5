import type { FormValues } from '~/components/form/types';
import type { DiaryEntry, DiaryHeadInfo, PlanActualRow, SentDiaryEntry, SiteProblem } from '~/services/diary';
import { overlaid } from '~/utils/objects';
import { numbered } from './problemRules';

export interface DiaryValues {
  headInfo: DiaryHeadInfo;
  position?: string | null;
  contentInfo: Pick<SentDiaryEntry, 'content' | 'photos'>;
  workerProblems: readonly PlanActualRow[];
  machineryProblems: readonly PlanActualRow[];
  otherProblems: readonly SiteProblem[];
}

/** What the form starts with: nothing but its head, or the diary that is to be changed. */
export function startOf(record: DiaryEntry | null | undefined, known: DiaryHeadInfo): DiaryValues {
  const { projectName, date, weather, lowTemperature, highTemperature, position, content, photos } = record ?? {};
  return {
    headInfo: overlaid(known, { projectName, date, weather, lowTemperature, highTemperature }),
    position,
    contentInfo: { content, photos },
    workerProblems: record?.workerProblem?.problemList ?? [],
    machineryProblems: record?.machineryProblem?.problemList ?? [],
    otherProblems: numbered(record?.otherProblem?.problemList ?? []),
  };
}

/** A diary as it is sent. What the form doesn't show of the record goes back as it came. */
export function buildEntry(
  record: DiaryEntry | null | undefined,
  { headInfo, ...values }: FormValues,
  { id, projectId }: { id?: string; projectId?: string },
): SentDiaryEntry {
  const { workerProblem, machineryProblem, otherProblem, isEdit, ...rest } = record ?? {};
  return { ...rest, ...(values as DiaryValues), projectId, ...headInfo, ...values.contentInfo, id };
}

export const isSynchronised = ({ isSynch }: { isSynch?: number | null }) => isSynch === 1;

const byHand = <Row extends { isSynch?: number | null }>(rows: readonly Row[] | null | undefined) =>
  (rows ?? []).filter((row) => !isSynchronised(row));

/** On another day others were counted, and other orders raised. */
export const withoutDay = ({ workerProblems, machineryProblems, otherProblems }: FormValues) => ({
  workerProblems: byHand<PlanActualRow>(workerProblems),
  machineryProblems: byHand<PlanActualRow>(machineryProblems),
  otherProblems: byHand<SiteProblem>(otherProblems),
});

/** The day's headcount above what was entered by hand. */
export function withCounted({ workerProblems, machineryProblems }: FormValues, counted: readonly PlanActualRow[]) {
  const rows = counted.map((row) => ({ ...row, isSynch: 1 }));
  return {
    workerProblems: [...rows.filter(({ type }) => type !== 2), ...byHand<PlanActualRow>(workerProblems)],
    machineryProblems: [...rows.filter(({ type }) => type === 2), ...byHand<PlanActualRow>(machineryProblems)],
  };
}

const itemOf = ({ originalId, name }: PlanActualRow) => originalId || name;

/** Without a work type's or machine's rows of the headcount; those entered by hand stay. */
export const withoutCounted = (rows: readonly PlanActualRow[], deleted: PlanActualRow) =>
  rows.filter((row) => !isSynchronised(row) || itemOf(row) !== itemOf(deleted));
