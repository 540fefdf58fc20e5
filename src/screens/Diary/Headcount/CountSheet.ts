import { action, computed, observable, observableRef, runInAction } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import type { PlanActualRow } from '~/services/Diary/diary';
import type { CountedPart } from '~/services/Diary/headcount';
import type { RootStore } from '~/stores/RootStore';
import { sumOf } from '~/utils/amounts';
import type { CountKind } from './countKinds';
import { asNamed, inTemplateOrder, isCounted, itemOf, type Merge } from './countRules';

/** One row, wherever it stands. A cell reads only its own, so that typing redraws that row and the totals. */
export class CountLine {
  @observableRef accessor row: PlanActualRow = {};

  /** Tells lines apart: ids repeat where a work type was counted at several parts. */
  constructor(readonly key: string) {}
}

export type AmountField = 'planAmount' | 'actualAmount';

interface SheetSettings {
  kind: CountKind;
  projectId?: string;
  merge?: Merge;
}

/** What is counted of one kind at one part. Each form has its own. */
export class CountSheet extends BaseStore {
  @observable accessor position = '';
  @observableRef accessor lines: readonly CountLine[] = [];
  /** Of the templates. */
  @observableRef accessor loading: LoadingFlag;
  @observable accessor needsHint = false;
  /** Holds something that was entered and neither kept nor sent. */
  isChanged = false;
  readonly kind: CountKind;
  readonly projectId?: string;
  private readonly merge: Merge;
  private wasHintShown = false;

  constructor(root: RootStore, { kind, projectId, merge = inTemplateOrder }: SheetSettings, given?: CountedPart) {
    super(root);
    this.kind = kind;
    this.projectId = projectId;
    this.merge = merge;
    this.begin(given);
  }

  /** Starts over with these. */
  @action begin({ position, itemList }: CountedPart = {}) {
    this.position = position ?? '';
    this.show(itemList ?? []);
    this.isChanged = false;
  }

  get rows() {
    return this.lines.map(({ row }) => row);
  }

  get counted(): CountedPart {
    return { position: this.position, itemList: this.rows };
  }

  @computed get totalPlan() {
    return sumOf(this.rows, 'planAmount');
  }

  @computed get totalActual() {
    return sumOf(this.rows, 'actualAmount');
  }

  /** Completes the rows that stay with what the person counts day by day; what is typed meanwhile stays. */
  @pageLoading('loading')
  async complete(stays: (row: PlanActualRow) => boolean = isCounted, wasRenamed = false) {
    const { items, needsHint } = await this.kind.loadTemplates(this.root.diaryStore, this.projectId);
    runInAction(() => {
      this.needsHint = needsHint && !this.wasHintShown;
      const rows = this.rows.filter(stays);
      this.show(this.merge(wasRenamed ? asNamed(rows, items) : rows, items));
    });
  }

  /** For what can't begin without the templates. */
  @floatLoading
  completeFirst() {
    return this.complete();
  }

  @action choosePart(position: string | undefined) {
    this.position = position ?? '';
    this.isChanged = true;
  }

  @action change(line: CountLine, row: PlanActualRow) {
    line.row = row;
    this.isChanged = true;
  }

  @action drop(isDropped: (row: PlanActualRow) => boolean) {
    this.show(this.rows.filter((row) => !isDropped(row)));
    this.isChanged = true;
  }

  @action hideHint() {
    this.needsHint = false;
    this.wasHintShown = true;
  }

  markHintRead() {
    return this.root.diaryStore.changeKnowTemplate({ type: this.kind.type, projectId: this.projectId });
  }

  private show(rows: readonly PlanActualRow[]) {
    const known = new Map(this.lines.map((line) => [line.key, line]));
    const seen = new Map<string, number>();
    this.lines = rows.map((row) => {
      const count = seen.get(itemOf(row)) ?? 0;
      seen.set(itemOf(row), count + 1);
      const key = `${itemOf(row)} ${count}`;
      const line = known.get(key) ?? new CountLine(key);
      line.row = row;
      return line;
    });
  }
}
