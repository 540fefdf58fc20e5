import dayjs from 'dayjs';
import { action, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { floatLoading, type LoadingFlag, pageLoading } from '~/framework/loading';
import type { DaySheet, RegisterDayRecord } from '~/services/Machinery/machinery';
import { unlessExpected } from '~/utils/ApiClient';
import { getToday } from '~/utils/date';
import { Toast } from '~/utils/feedback';
import type { RootStore } from '../RootStore';

interface RegisterKind<Sheet> {
  blank: Sheet;
  list: (day: string, query: object) => Promise<readonly Sheet[] | null | undefined>;
  calendar: (query: object) => Promise<RegisterDayRecord[] | null>;
  /** Answers with the sheet's id. */
  save: (sheet: Sheet) => Promise<string | null | undefined>;
  remove: (query: { id: string }) => Promise<unknown>;
}

let lastKey = 0;

/** One sheet, wherever it stands in its list: cards, open editors and late answers hold on to this. */
export class SheetEntry<Sheet extends DaySheet> {
  readonly key = ++lastKey;
  @observableRef accessor sheet: Sheet;
  /** Holds entries that the service hasn't got. */
  isUnsent = false;

  constructor(sheet: Sheet) {
    this.sheet = sheet;
  }

  @action change(fields: Partial<Sheet> | DaySheet) {
    this.sheet = { ...this.sheet, ...fields };
    this.isUnsent = true;
  }

  /**
   * Takes the record as the service has it now. What was entered and not yet sent stays, but saving it takes back no
   * submission made elsewhere.
   */
  @action follow(record: Sheet) {
    const { status, isReconciled } = record;
    const isBegun = this.isUnsent || this.sheet.isEdit;
    this.sheet = isBegun ? { ...this.sheet, status, isReconciled } : record;
  }

  @action reopen() {
    this.sheet = { ...this.sheet, isEdit: true };
  }

  /** What was entered since `sent` went out is still to be sent. */
  @action acknowledge(sent: Sheet, fields: DaySheet) {
    this.isUnsent = this.sheet !== sent;
    this.sheet = { ...this.sheet, ...fields, isPlaceholder: false, isEdit: false };
  }
}

/** The sheets of one day of a register; each screen has its own. */
export class DayRegister<Sheet extends DaySheet> extends BaseStore {
  @observableRef accessor day = getToday();
  @observableRef accessor entries: readonly SheetEntry<Sheet>[] = [];
  @observableRef accessor loading: LoadingFlag;
  /** Counts the writes that change what the calendar shows. */
  @observableRef accessor revision = 0;
  private writes: Promise<unknown> = Promise.resolve();

  constructor(
    root: RootStore,
    private readonly projectId: string | undefined,
    private readonly kind: RegisterKind<Sheet>,
  ) {
    super(root);
  }

  /** Has a record of every day of these months: a day without one is still to be counted, and may have sheets. */
  calendar = async (months: string[]): Promise<RegisterDayRecord[]> => {
    const counted = (await this.kind.calendar({ projectId: this.projectId, months })) ?? [];
    const days = months.flatMap((month) =>
      Array.from(
        { length: dayjs(`${month}-01`).daysInMonth() },
        (_, i) => `${month}-${String(i + 1).padStart(2, '0')}`,
      ),
    );
    return [...days.map((jobDate) => ({ jobDate, quantity: 0 })), ...counted];
  };

  open(day: string) {
    if (day !== this.day) this.keep({ day, entries: [] });
    return this.load(day);
  }

  /** A save that is under way may yet take them along. */
  async hasUnsentEntries() {
    await this.writes;
    return this.entries.some(({ isUnsent }) => isUnsent);
  }

  @pageLoading('loading')
  private async load(day: string) {
    const { projectId } = this;
    const query = { projectId, userId: await this.root.getUserId() };
    let sheets: readonly Sheet[];
    let written: Promise<unknown>;
    // A list that was asked for before a save would bring back what the save has changed.
    do {
      written = this.writes;
      await written;
      sheets = (await this.kind.list(day, query)) ?? [];
    } while (written !== this.writes);
    // What is being filled in outlives a reload of its day, and so does an editor that is open in a card.
    const blanks = this.entries.filter(({ sheet }) => sheet.isPlaceholder);
    const records = sheets.map((sheet) => ({ ...sheet, isPlaceholder: false, isEdit: false }));
    const loaded = records.map(
      (record) => this.entries.find(({ sheet }) => sheet.id === record.id) ?? new SheetEntry(record),
    );
    const entries = blanks.length || loaded.length || day !== getToday() ? [...blanks, ...loaded] : [this.blank()];
    this.keep({ entries });
    // An overtaken load has kept nothing, and its records are out of date.
    if (this.entries === entries) for (const [index, entry] of loaded.entries()) entry.follow(records[index]);
  }

  /** Adds a blank sheet, unless there is one that was never saved: that one it hands back. */
  addBlank() {
    const open = this.entries.find(({ sheet }) => !sheet.id);
    if (!open) this.keep({ entries: [this.blank(), ...this.entries] });
    return open;
  }

  /** Sends the sheet as it is when its turn comes. It takes the `status` only once the service has. */
  @floatLoading
  async save(entry: SheetEntry<Sheet>, fields: Pick<DaySheet, 'status'> = {}) {
    await this.inTurn(async () => {
      const before = entry.sheet;
      const id = await this.kind.save({ ...before, ...fields });
      entry.acknowledge(before, { ...fields, id: id || before.id });
      if (!before.id || 'status' in fields) this.keep({ revision: this.revision + 1 });
    });
    // Without its id the card could neither change nor delete its record: the day's list has it.
    if (!entry.sheet.id) await this.load(this.day);
  }

  /** A remark that is still being typed is unsent when the person leaves. A failure has been told, and stays unsent. */
  async saveUnsent() {
    for (const entry of this.entries) if (entry.isUnsent) await this.save(entry).catch(unlessExpected);
  }

  async submit(entry: SheetEntry<Sheet>, fields?: Pick<DaySheet, 'status'>) {
    await this.save(entry, fields);
    Toast.show('提交成功');
  }

  @floatLoading
  async remove(entry: SheetEntry<Sheet>) {
    await this.inTurn(async () => {
      if (entry.sheet.id) await this.kind.remove({ id: entry.sheet.id });
      this.keep({ entries: this.entries.filter((one) => one !== entry), revision: this.revision + 1 });
    });
    await this.load(this.day);
  }

  private blank() {
    const { projectId } = this;
    return new SheetEntry<Sheet>({ ...this.kind.blank, status: 0, jobDate: this.day, projectId, isPlaceholder: true });
  }

  /** Two saves side by side would make two records of a blank sheet. */
  private inTurn(write: () => Promise<void>) {
    const done = this.writes.then(write);
    this.writes = done.catch(() => {});
    return done;
  }
}
