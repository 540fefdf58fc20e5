import equal from 'fast-deep-equal';
import { type DraftBoxEntry, type DraftKey, delDraftBox, editDraftBox } from '~/services/draftBox';
import { Toast } from '~/utils/feedback';
import { plainCopy } from '~/utils/plainCopy';
import { quietly } from '~/utils/quietly';
import { firstReports } from './firstReports';
import type { FormValues } from './types';
import { type UnsentDraft, unsentDrafts } from './unsentDrafts';

const SAVE_AFTER = 60_000;

export type OfferedDraft = DraftBoxEntry | UnsentDraft;

const savedIdOf = (draft: OfferedDraft) => ('isUnsent' in draft ? draft.savedAs : draft.id);

let drafts = 0;
const newKey = () => `${Date.now()}-${++drafts}`;

/**
 * Keeps one form's draft on the service: a minute after the last change, and when the person leaves it or the app. What the
 * service can't take stays on the phone.
 */
export class DraftKeeper {
  key: DraftKey = {};
  excludeKeys: readonly string[] = [];
  /** Whose drafts these are. */
  getOwner: () => Promise<string> = async () => '';
  /** Names the draft on the phone. Another draft has another one. */
  private phoneKey = newKey();
  /** The service's ids, by that name. */
  private readonly ids = new Map<string, string | undefined>();
  /** The form as it is, and as it was when last saved or untouched. */
  private latest?: FormValues;
  private baseline?: FormValues;
  private timer?: ReturnType<typeof setTimeout>;
  private saving = Promise.resolve();
  isSubmitted = false;

  get draftId() {
    return this.ids.get(this.phoneKey);
  }

  open() {
    unsentDrafts.inUse.add(this.phoneKey);
    return () => {
      this.leave();
      this.saving.then(() => unsentDrafts.inUse.delete(this.phoneKey));
    };
  }

  change(formInfo: FormValues) {
    clearTimeout(this.timer);
    const wasSaved = equal(this.latest, this.baseline);
    this.latest = this.snapshot(formInfo);
    // What fields bring with them is no work of the person's that could get lost.
    if (wasSaved && firstReports.isRunning()) this.baseline = this.latest;
    this.timer = setTimeout(() => this.save(), SAVE_AFTER);
  }

  /** Saves what was typed as a draft of its own before another one is taken; answers nothing when there is nothing to save. */
  setAside(next: OfferedDraft) {
    clearTimeout(this.timer);
    if (!this.latest || equal(this.latest, this.baseline)) return;
    if (next.id === this.phoneKey) this.begin(newKey());
    else if (this.draftId && this.draftId === savedIdOf(next)) this.ids.delete(this.phoneKey);
    this.save();
    this.begin(newKey());
    return this.saving;
  }

  /** Goes on with a draft: it is the form now, and later changes overwrite it. */
  take(draft: OfferedDraft) {
    clearTimeout(this.timer);
    this.begin('isUnsent' in draft ? draft.id : newKey());
    this.ids.set(this.phoneKey, savedIdOf(draft));
    this.latest = this.snapshot(draft.formInfo);
    this.baseline = this.latest;
  }

  remove(draft: OfferedDraft) {
    const id = savedIdOf(draft);
    if (id) quietly(delDraftBox(id));
    if ('isUnsent' in draft) this.forget(draft.id);
    if (draft.id === this.phoneKey || (id && id === this.draftId)) this.begin(newKey());
  }

  submit() {
    this.isSubmitted = true;
    clearTimeout(this.timer);
    this.forget(this.phoneKey);
    if (this.draftId) quietly(delDraftBox(this.draftId));
    this.ids.delete(this.phoneKey);
  }

  leave() {
    clearTimeout(this.timer);
    this.save();
  }

  without(formInfo: FormValues) {
    return Object.fromEntries(Object.entries(formInfo).filter(([key]) => !this.excludeKeys.includes(key)));
  }

  private begin(phoneKey: string) {
    unsentDrafts.inUse.delete(this.phoneKey);
    this.phoneKey = phoneKey;
    unsentDrafts.inUse.add(phoneKey);
  }

  private async forget(phoneKey: string) {
    await unsentDrafts.drop(await this.getOwner(), phoneKey);
  }

  private snapshot(formInfo: FormValues) {
    const kept = Object.entries(this.without(plainCopy(formInfo ?? {})));
    return Object.fromEntries(kept.filter(([, value]) => value !== undefined && value !== null));
  }

  /** One after the other, so that the second save overwrites the draft of the first. */
  private save() {
    const { latest, phoneKey, key } = this;
    if (latest) this.saving = this.saving.then(() => this.send({ ...key, formInfo: latest }, phoneKey)).catch(() => {});
  }

  private async send(draft: DraftKey & { formInfo: FormValues }, phoneKey: string) {
    const { formInfo } = draft;
    const isCurrent = () => this.phoneKey === phoneKey;
    if (this.isSubmitted || (isCurrent() && equal(formInfo, this.baseline))) return;
    const savedAs = this.ids.get(phoneKey);
    let id: string;
    try {
      id = await editDraftBox({ ...draft, id: savedAs });
    } catch {
      if (this.isSubmitted) return;
      const isKept = await unsentDrafts.keep(await this.getOwner(), { ...draft, id: phoneKey, savedAs });
      if (isKept) Toast.show('草稿已保存在手机上', { position: Toast.positions.TOP });
      return;
    }
    this.forget(phoneKey);
    if (this.isSubmitted) {
      quietly(delDraftBox(id));
      return;
    }
    this.ids.set(phoneKey, id);
    // Meanwhile the person may have deleted this draft or gone on with another.
    if (!isCurrent()) return;
    this.baseline = formInfo;
    Toast.show('自动保存成功', { position: Toast.positions.TOP });
  }
}
