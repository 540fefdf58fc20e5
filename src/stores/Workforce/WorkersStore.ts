import { action, computed, observableRef } from 'mobx';
import { BaseStore } from '~/framework/BaseStore';
import { confirmAndLoading, floatLoading } from '~/framework/loading';
import * as service from '~/services/Workforce/worker';
import { BLACKLISTED, STARRED, type WorkerRecord } from '~/services/Workforce/worker';
import { quietly } from '~/utils/quietly';

type Workers = readonly WorkerRecord[];

const nameOf = (worker?: WorkerRecord) => worker?.name || '该用户';

const byLetter = (a: WorkerRecord, b: WorkerRecord) => {
  const [one, other] = [a.firstPinYin ?? '', b.firstPinYin ?? ''];
  return one < other ? -1 : one > other ? 1 : 0;
};

function byFirstLetter(workers: Workers) {
  const sections: { title: string; data: WorkerRecord[] }[] = [];
  for (const worker of workers) {
    const title = worker.firstPinYin ?? '';
    const last = sections.at(-1);
    if (last?.title === title) last.data.push(worker);
    else sections.push({ title, data: [worker] });
  }
  return sections;
}

/** The person's own library of workers, and who isn't to be employed again. */
export class WorkersStore extends BaseStore {
  /** By the first letter of their names. */
  @observableRef accessor workersList: Workers = [];
  @observableRef accessor blacklist: Workers = [];
  /** `STARRED` shows only those; null shows all. */
  @observableRef accessor workerType: number | null = null;
  /** Whose page is open: the actions work on him when they are given nobody. */
  @observableRef accessor selectedWorkerItem: WorkerRecord | null = null;

  /** Those of the list that the star filter lets through, in one section for each first letter. */
  sectionsOf(workers: Workers) {
    const { workerType } = this;
    return byFirstLetter(workerType === null ? workers : workers.filter(({ type }) => type === workerType));
  }

  @computed get sectionWorkerList() {
    return this.sectionsOf(this.workersList);
  }

  @action toggleStarFilter() {
    this.workerType = this.workerType === null ? STARRED : null;
  }

  @action selectWorker(worker: WorkerRecord | null) {
    this.selectedWorkerItem = worker;
  }

  async getWorkerList() {
    await this.keepNewest('workersList', this.askForWorkers(1), []);
  }

  /** Those of the library who can be entered into the current project. */
  getEnterableWorkers() {
    return this.askForWorkers(2);
  }

  private async askForWorkers(type: number): Promise<Workers> {
    const answer = await service.getWorkersList(await this.inProject({ type }));
    return [...(answer?.list ?? [])].sort(byLetter);
  }

  async getBlacklist() {
    const list = service.getBlacklist().then((answer) => answer?.list);
    await this.keepNewest('blacklist', list, []);
  }

  async getTeamWorkerList(params: Parameters<typeof service.getTeamWorkerList>[0]) {
    return (await service.getTeamWorkerList(params))?.list ?? [];
  }

  async getWorkerInfo(baseId?: string) {
    return (await service.getWorkerInfo(baseId)) ?? {};
  }

  @floatLoading
  async batchAdd(workers: Workers) {
    await service.batchAdd(workers.map(({ baseId }) => baseId));
    this.root.tagStore.tag('WorkerListTag');
  }

  @floatLoading
  async changeStar(worker?: WorkerRecord) {
    const { baseId, type } = this.actedOn(worker);
    const isPlain = !type;
    await (isPlain ? service.addStar : service.removeStar)({ baseId });
    const changed = { type: isPlain ? STARRED : 0 };
    if (!worker) return this.changeSelected(baseId, changed, 'WorkerListTag');
    this.changeLibrary(this.workersList.map((one) => (one.baseId === baseId ? { ...one, ...changed } : one)));
  }

  @confirmAndLoading((worker?: WorkerRecord) => `确定要将${nameOf(worker)}移入黑名单么`)
  async addBlack(worker?: WorkerRecord) {
    const { baseId } = this.actedOn(worker);
    await service.addBlacklist({ baseId });
    if (worker) this.changeLibrary(without(this.workersList, worker));
    else this.changeSelected(baseId, { type: BLACKLISTED }, 'WorkerListTag', 'WorkerBlackListTag');
  }

  @confirmAndLoading((worker?: WorkerRecord) => `你确定要将${nameOf(worker)}删除么，删除后不可恢复`, true)
  async deleteWorker(worker?: WorkerRecord) {
    const acted = this.actedOn(worker);
    await service.deleteWorker({ baseId: acted.baseId });
    if (worker) {
      this.changeLibrary(without(this.workersList, worker));
      this.changeBlacklist(without(this.blacklist, worker));
    } else this.root.tagStore.tags('WorkerListTag', 'WorkerBlackListTag');
  }

  @confirmAndLoading((worker?: WorkerRecord) => `你确定要将${nameOf(worker)}移除黑名单么？`)
  async removeBlack(worker?: WorkerRecord) {
    const { baseId } = this.actedOn(worker);
    await service.removeBlacklist({ baseId });
    if (worker) {
      this.changeBlacklist(without(this.blacklist, worker));
      this.root.tagStore.tag('WorkerListTag');
    } else this.changeSelected(baseId, { type: 0 }, 'WorkerListTag', 'WorkerBlackListTag');
  }

  /** Shows a change at once. A load that began before it doesn't know of it: a new one takes its place. */
  private changeLibrary(workersList: Workers) {
    this.keep({ workersList });
    quietly(this.getWorkerList());
  }

  private changeBlacklist(blacklist: Workers) {
    this.keep({ blacklist });
    quietly(this.getBlacklist());
  }

  private actedOn(worker: WorkerRecord | undefined) {
    const acted = worker ?? this.selectedWorkerItem;
    if (!acted) throw new Error('no worker is selected');
    return acted;
  }

  /** Another worker's page may have been opened meanwhile. */
  private changeSelected(
    baseId: string,
    fields: Partial<WorkerRecord>,
    ...tags: ('WorkerListTag' | 'WorkerBlackListTag')[]
  ) {
    const { selectedWorkerItem: selected } = this;
    if (selected?.baseId === baseId) this.keep({ selectedWorkerItem: { ...selected, ...fields } });
    this.root.tagStore.tags(...tags);
  }
}

const without = (workers: Workers, { baseId }: WorkerRecord) => workers.filter((one) => one.baseId !== baseId);
