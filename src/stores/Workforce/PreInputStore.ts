import { BaseStore } from '~/framework/BaseStore';
import { confirmAndLoading, floatLoading } from '~/framework/loading';
import type { EnteredWorker, PreInputWorker, WorkerRecord } from '~/services/Workforce/worker';
import * as service from '~/services/Workforce/worker';
import { confirm } from '~/utils/feedback';

const ON_BLACKLIST = 1;

/** The workers entered into a project before they come to the site. */
export class PreInputStore extends BaseStore {
  readonly workerPageStore = this.pagedInProject<PreInputWorker>(service.preInputWorkerPage);

  async getWorkerCount() {
    return (await service.preInputWorkerCount(await this.root.getProjectId())) ?? {};
  }

  @floatLoading
  async addWorker(worker: EnteredWorker) {
    const answer = await service.isInBlacklist(worker.idCard);
    if (answer?.flag === ON_BLACKLIST) await confirm('该工人存在于您黑名单中， 是否继续添加');
    const added = await service.preInputAddWorker(await this.inProject(worker));
    this.root.tagStore.tag('WorkerEntryTag');
    return added;
  }

  @floatLoading
  async editWorker(worker: EnteredWorker & { workerId: string }) {
    const edited = await service.preInputEditWorker(await this.inProject(worker));
    this.root.tagStore.tags('WorkerEntryDetailTag', 'WorkerEntryTag');
    return edited;
  }

  /** Enters workers of the library. */
  @floatLoading
  async preBatchAdd(teamId: string | null | undefined, workers: readonly WorkerRecord[]) {
    await service.preInputBatchAdd(
      workers.map(({ baseId }) => baseId),
      teamId,
    );
    this.root.tagStore.tag('WorkerEntryTag');
  }

  /** Nothing for who is no longer entered. */
  async getPreWorkerInfo(workerId: string): Promise<PreInputWorker | undefined> {
    const info = await service.preInputWorkerInfo(workerId);
    return info ? { ...info, workerId: info.workerId || workerId } : undefined;
  }

  @confirmAndLoading('是否将该工人从项目中移除', true)
  async removePreWorker(workerId: string) {
    await service.preInputRemoveWorker(workerId);
    this.root.tagStore.tag('WorkerEntryTag');
  }
}
