import type { FormValues } from '~/components/form/types';
import { picturesOf } from '~/screens/Safety/shared/pictures';
import type { DiaryEntry, DiaryHeadInfo, PlanActualRow, SentDiaryEntry, SiteProblem } from '~/services/Diary/diary';
import { overlaid } from '~/utils/objects';
import { numbered, withProblem } from './problemRules';

interface DiaryValues {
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
    contentInfo: { content, photos: picturesOf(photos) },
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
  const { workerProblem, machineryProblem, otherProblem, ...rest } = record ?? {};
  return { ...rest, ...(values as DiaryValues), projectId, ...headInfo, ...values.contentInfo, id };
}

export const isSynchronised = ({ isSynch }: { isSynch?: number | null }) => isSynch === 1;

/** The ground of what wasn't entered by hand. */
export const synchronisedColor = '#FDF3EB';

/** What a day brings into its diaries: who was counted, and which orders were taken over. */
export type DayRows = Pick<DiaryValues, 'workerProblems' | 'machineryProblems' | 'otherProblems'>;

const sift = (values: FormValues, isWanted: (row: { isSynch?: number | null }) => boolean): DayRows => ({
  workerProblems: (values.workerProblems ?? []).filter(isWanted),
  machineryProblems: (values.machineryProblems ?? []).filter(isWanted),
  otherProblems: (values.otherProblems ?? []).filter(isWanted),
});

export const broughtBy = (values: FormValues) => sift(values, isSynchronised);

/** What was entered by hand is true on any day. */
export const withoutDay = (values: FormValues) => sift(values, (row) => !isSynchronised(row));

export const dayRowsOf = (counted: readonly PlanActualRow[]): DayRows => {
  const rows = counted.map((row) => ({ ...row, isSynch: 1 }));
  return {
    workerProblems: rows.filter(({ type }) => type !== 2),
    machineryProblems: rows.filter(({ type }) => type === 2),
    otherProblems: [],
  };
};

/** The day's rows above those entered by hand; an order that was taken over meanwhile stays. */
export function withDay(values: FormValues, day: DayRows): DayRows {
  const own = withoutDay(values);
  return {
    workerProblems: [...day.workerProblems, ...own.workerProblems],
    machineryProblems: [...day.machineryProblems, ...own.machineryProblems],
    otherProblems: day.otherProblems.reduce(withProblem, values.otherProblems ?? []),
  };
}

const itemOf = ({ originalId, name }: PlanActualRow) => originalId || name;

/** Without a work type's or machine's rows of the headcount; those entered by hand stay. */
export const withoutCounted = (rows: readonly PlanActualRow[], deleted: PlanActualRow) =>
  rows.filter((row) => !isSynchronised(row) || itemOf(row) !== itemOf(deleted));
