import equal from 'fast-deep-equal';
import { action, computed, observable, observableRef } from 'mobx';
import type { ScheduleDate, ScheduleMatter, ScheduleNode } from '~/services/Schedule/schedule';
import { Toast } from '~/utils/feedback';
import { dayText, dayTime, durationOf } from './days';

const NAME_LENGTH = 50;

/** A text by which the nodes and matters of one plan are told apart while they have no id of the service. */
export function createEuniquenessId(length = 64) {
  const digits = String(Math.random()).slice(3).slice(0, length);
  return Number(`${digits}${Date.now()}`).toString(36);
}

/** A line of a plan as it is typed. What is typed lives here, for a row out of sight is unmounted. */
export class PlanRow {
  readonly key = createEuniquenessId();
  readonly kind: '节点' | '事项' = '事项';
  @observable accessor name: string;
  @observable accessor startDate: ScheduleDate;
  @observable accessor finishDate: ScheduleDate;
  /** It has kept the plan from being saved, and wasn't touched since. */
  @observable accessor isRefused = false;

  /** `source` is the record that the service has of it. */
  constructor(readonly source: ScheduleMatter | ScheduleNode = {}) {
    this.name = source.name ?? '';
    this.startDate = source.startDate ?? null;
    this.finishDate = source.finishDate ?? null;
  }

  @computed get projectTime() {
    return durationOf(this);
  }

  get isComplete() {
    return Boolean(this.name.trim() && this.startDate && this.finishDate);
  }

  get isBlank() {
    return !(this.name.trim() || this.startDate || this.finishDate);
  }

  /** Whether the name was taken. */
  @action rename(name: string) {
    if (name.length > NAME_LENGTH) {
      Toast.show(`${this.kind}名称最多支持${NAME_LENGTH}个字`);
      return false;
    }
    this.name = name;
    this.isRefused = false;
    return true;
  }

  @action setDays(startDate: ScheduleDate, finishDate: ScheduleDate) {
    this.startDate = startDate;
    this.finishDate = finishDate;
    this.isRefused = false;
  }
}

/** A node with the rows of its matters. */
export class NodeRow extends PlanRow {
  override readonly kind = '节点';
  @observableRef accessor data: readonly PlanRow[];

  constructor(source: ScheduleNode = {}, data: readonly PlanRow[] = []) {
    super(source);
    this.data = data;
  }

  @action setData(data: readonly PlanRow[]) {
    this.data = data;
  }

  get completeItems() {
    return this.data.filter(({ isComplete }) => isComplete);
  }
}

export const ROW_BATCH = 30;

export const blankRows = <Row extends PlanRow>(Kind: new () => Row, count = ROW_BATCH) =>
  Array.from({ length: count }, () => new Kind());

type Line = Pick<ScheduleNode, 'name' | 'startDate' | 'finishDate'>;

/** What a person enters of a node or a matter, in a form that can be compared. */
export const fieldsOf = ({ name, startDate, finishDate }: Line) => ({
  name: name?.trim() ?? '',
  startDate: dayTime(startDate),
  finishDate: dayTime(finishDate),
});

export const isAlike = (one: Line, other: Line) => equal(fieldsOf(one), fieldsOf(other));

export const hasSameActualDates = (one: ScheduleMatter, other: ScheduleMatter) =>
  dayText(one.actualStartDate) === dayText(other.actualStartDate) &&
  dayText(one.actualFinishDate) === dayText(other.actualFinishDate);

/** What the service is sent of a row, beside what it already holds. */
export const recordOf = ({ source, name, startDate, finishDate, projectTime }: PlanRow) => {
  const { mattersBOS: _, ...known } = source as ScheduleNode;
  return { ...known, name: name.trim(), startDate, finishDate, projectTime };
};

/** A node as it is handed to the plan it was made for. */
export interface NewNode {
  customNodeId: string;
  name: string;
  startDate: string;
  finishDate: string;
  projectId?: string;
  data: ScheduleMatter[];
}
