import type { PlanActualRow } from '~/services/Diary/diary';
import type { CountedPart } from '~/services/Diary/headcount';
import { isSameId } from '~/utils/ids';
import { COUNT_WORKER_MACHINE_DRAFT, getItem, setItem } from '~/utils/storage';
import { countedPart } from './countRules';

/** Whose unfinished headcount it is. */
export interface DraftOwner {
  userId?: string;
  projectId?: string;
  /** The day that was counted. */
  currentDate: string;
}

interface CountDraft extends DraftOwner {
  countAddWorkerPosition: string;
  countAddWorkerList: readonly PlanActualRow[];
  countAddMachinePosition: string;
  countAddMachineList: readonly PlanActualRow[];
}

interface Headcount {
  worker: CountedPart;
  machine: CountedPart;
}

const isOf =
  ({ userId, projectId }: DraftOwner) =>
  (draft: CountDraft) =>
    draft.userId === userId && isSameId(draft.projectId, projectId);

/** Those of the day. A former one is of no use to anybody. */
async function draftsOf({ currentDate }: DraftOwner) {
  const kept = await getItem<readonly CountDraft[]>(COUNT_WORKER_MACHINE_DRAFT);
  return Array.isArray(kept) ? (kept as CountDraft[]).filter((draft) => draft.currentDate === currentDate) : [];
}

export async function readDraft(owner: DraftOwner): Promise<Headcount | undefined> {
  const draft = (await draftsOf(owner)).find(isOf(owner));
  return (
    draft && {
      worker: { position: draft.countAddWorkerPosition, itemList: draft.countAddWorkerList },
      machine: { position: draft.countAddMachinePosition, itemList: draft.countAddMachineList },
    }
  );
}

/** Keeps it in place of the owner's former one, or drops that. Tells whether it was stored. */
export async function keepDraft(owner: DraftOwner, headcount?: Headcount) {
  const isOwn = isOf(owner);
  const drafts = (await draftsOf(owner)).filter((draft) => !isOwn(draft));
  if (headcount) {
    const [worker, machine] = [countedPart(headcount.worker), countedPart(headcount.machine)];
    drafts.push({
      ...owner,
      countAddWorkerPosition: worker.position ?? '',
      countAddWorkerList: worker.itemList ?? [],
      countAddMachinePosition: machine.position ?? '',
      countAddMachineList: machine.itemList ?? [],
    });
  }
  return setItem(COUNT_WORKER_MACHINE_DRAFT, drafts);
}
