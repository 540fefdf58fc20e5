import { type DraftBoxEntry, type DraftKey, editDraftBox } from '~/services/draftBox';
import { getItem, setItem } from '~/utils/storage';

/** A draft that lies on the phone because the service couldn't be reached. Its `id` is the phone's own. */
export interface UnsentDraft extends DraftBoxEntry, DraftKey {
  /** The service's id, when it has an older state. */
  savedAs?: string;
  isUnsent: true;
}

const keyOf = (owner: string) => `unsentDrafts:${owner}`;
const read = async (owner: string) => (await getItem<UnsentDraft[]>(keyOf(owner))) ?? [];

let changes = Promise.resolve(true);
/** One after the other: each change writes the whole list. Tells whether the phone has taken it. */
const change = (owner: string, edit: (drafts: UnsentDraft[]) => UnsentDraft[]) => {
  changes = changes.then(async () => {
    const drafts = await read(owner);
    const edited = edit(drafts);
    return edited.length || drafts.length ? setItem(keyOf(owner), edited) : true;
  });
  return changes;
};

/** Those of forms that are open, which see to them by themselves. */
const inUse = new Set<string>();

let sending: Promise<unknown> = Promise.resolve();

/** What each person has typed and the service doesn't have yet. */
export const unsentDrafts = {
  inUse,

  keep: (owner: string, draft: Omit<UnsentDraft, 'isUnsent' | 'gmtModified'>) =>
    change(owner, (drafts) => [
      { ...draft, isUnsent: true, gmtModified: new Date().toISOString() },
      ...drafts.filter(({ id }) => id !== draft.id),
    ]),

  drop: (owner: string, id: string) => change(owner, (drafts) => drafts.filter((one) => one.id !== id)),

  /** Sends what it can, and answers with what stays. Two forms that open together send each draft once. */
  send(owner: string) {
    const run = sending.then(() => sendAll(owner));
    sending = run.catch(() => {});
    return run;
  },
};

async function sendAll(owner: string) {
  await changes;
  for (const { id, savedAs, type, projectId, formInfo } of await read(owner)) {
    if (inUse.has(id)) continue;
    try {
      await editDraftBox({ type, projectId, formInfo, id: savedAs });
    } catch {
      break;
    }
    await unsentDrafts.drop(owner, id);
  }
  return (await read(owner)).filter(({ id }) => !inUse.has(id));
}
