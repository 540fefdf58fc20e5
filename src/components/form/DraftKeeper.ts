import equal from 'fast-deep-equal';
import { type DraftBoxEntry, type DraftKey, delDraftBox, editDraftBox } from '~/services/draftBox';
import { Toast } from '~/utils/feedback';
import { plainCopy } from '~/utils/plainCopy';
import { firstReports } from './firstReports';
import type { FormValues } from './types';

const SAVE_AFTER = 60_000;

/** Keeps one form's draft on the service: a minute after the last change, and when the person leaves it or the app. */
export class DraftKeeper {
  key: DraftKey = {};
  excludeKeys: readonly string[] = [];
  draftId?: string;
  /** The form as it is, and as it was when last saved or untouched. */
  private latest?: FormValues;
  private baseline?: FormValues;
  private timer?: ReturnType<typeof setTimeout>;
  private saving = Promise.resolve();
  isSubmitted = false;

  change(formInfo: FormValues) {
    clearTimeout(this.timer);
    const wasSaved = equal(this.latest, this.baseline);
    this.latest = this.snapshot(formInfo);
    // What fields bring with them is no work of the person's that could get lost.
    if (wasSaved && firstReports.isRunning()) this.baseline = this.latest;
    this.timer = setTimeout(() => this.save(), SAVE_AFTER);
  }

  /** Goes on with a draft: it is the form now, and later changes overwrite it. */
  take({ id, formInfo }: DraftBoxEntry) {
    clearTimeout(this.timer);
    this.draftId = id;
    this.latest = this.snapshot(formInfo);
    this.baseline = this.latest;
  }

  remove(id: string) {
    delDraftBox(id).catch(() => {});
    if (id === this.draftId) this.draftId = undefined;
  }

  submit() {
    this.isSubmitted = true;
    clearTimeout(this.timer);
    if (this.draftId) this.remove(this.draftId);
  }

  leave() {
    clearTimeout(this.timer);
    this.save();
  }

  without(formInfo: FormValues) {
    return Object.fromEntries(Object.entries(formInfo).filter(([key]) => !this.excludeKeys.includes(key)));
  }

  private snapshot(formInfo: FormValues) {
    const kept = Object.entries(this.without(plainCopy(formInfo ?? {})));
    return Object.fromEntries(kept.filter(([, value]) => value !== undefined && value !== null));
  }

  /** One after the other, so that the second save overwrites the draft of the first. */
  private save() {
    this.saving = this.saving.then(() => this.send()).catch(() => {});
  }

  private async send() {
    const { latest, draftId } = this;
    if (this.isSubmitted || !latest || equal(latest, this.baseline)) return;
    const id = await editDraftBox({ ...this.key, formInfo: latest, id: draftId });
    if (this.isSubmitted) {
      this.remove(id);
      return;
    }
    // Meanwhile the person may have deleted this draft or gone on with another.
    if (this.draftId !== draftId) return;
    this.baseline = latest;
    this.draftId = id;
    Toast.show('自动保存成功', { position: Toast.positions.TOP });
  }
}
