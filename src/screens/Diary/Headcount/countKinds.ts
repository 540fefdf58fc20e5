import type { CatalogueAnswer, WorkerMachineItem } from '~/services/Diary/headcount';
import type { DiaryStore } from '~/stores/Diary/DiaryStore';

/** What a diary counts: people by their work types, or machines. */
export type ListType = 'worker' | 'machine';

interface Templates {
  /** What the person counts day by day. */
  items: readonly WorkerMachineItem[];
  /** Whether he has still to hear where they come from. */
  needsHint: boolean;
}

export interface CountKind {
  listType: ListType;
  /** What the service calls it. */
  type: 1 | 2;
  /** The people or machines, and how one tells them apart. */
  subject: string;
  itemName: string;
  unit: string;
  hint: string;
  loadTemplates: (diary: DiaryStore, projectId?: string) => Promise<Templates>;
  loadCatalogue: (diary: DiaryStore, projectId?: string) => Promise<readonly WorkerMachineItem[]>;
  choose: (diary: DiaryStore, chosen: { projectId?: string; idNameAddBOS: WorkerMachineItem[] }) => Promise<unknown>;
  add: (diary: DiaryStore, item: WorkerMachineItem, projectId?: string) => Promise<CatalogueAnswer | null>;
  change: (diary: DiaryStore, item: WorkerMachineItem, projectId?: string) => Promise<CatalogueAnswer | null>;
  remove: (diary: DiaryStore, item: WorkerMachineItem, projectId?: string) => Promise<CatalogueAnswer | null>;
}

export const countKinds: Record<ListType, CountKind> = {
  worker: {
    listType: 'worker',
    type: 1,
    subject: '人员',
    itemName: '工种',
    unit: '人',
    hint: '系统根据您的项目属性，为您自动匹配下列常用工种，您可直接填写需要记录的工种数据，也可以对其进行删除和添加。',
    loadTemplates: async (diary, projectId) => {
      const { workTypeUserVOS, flag } = await diary.fetchListByUserWork({ projectId });
      return { items: workTypeUserVOS ?? [], needsHint: Boolean(flag) };
    },
    loadCatalogue: (diary, projectId) => diary.fetchProjectListByUserWork({ projectId }),
    choose: (diary, chosen) => diary.managerUserWorkerList(chosen),
    add: (diary, { name }, projectId) => diary.addProjectWorkerName(name ?? '', projectId),
    change: (diary, item, projectId) => diary.changeWorkerItem({ ...item, projectId }),
    remove: (diary, item, projectId) => diary.deleteWorkerItem({ ...item, projectId }),
  },
  machine: {
    listType: 'machine',
    type: 2,
    subject: '机械',
    itemName: '机械',
    unit: '台',
    hint: '系统根据您的项目属性，为您自动匹配下列机械，您可直接填写需要记录的机械数据，也可以对其进行删除和添加。',
    loadTemplates: async (diary, projectId) => {
      const { machineTemplateVOS, flag } = await diary.fetchMachineListByUser({ projectId });
      return { items: machineTemplateVOS ?? [], needsHint: Boolean(flag) };
    },
    loadCatalogue: (diary, projectId) => diary.fetchMachineListByProject({ projectId }),
    choose: (diary, chosen) => diary.managerUserMachineList(chosen),
    add: (diary, item, projectId) => diary.addProjectMachineItem({ ...item, projectId }),
    change: (diary, item, projectId) => diary.changeMachineItem({ ...item, projectId }),
    remove: (diary, item, projectId) => diary.deleteMachineItem({ ...item, projectId }),
  },
};

/** Whatever isn't machines is people. */
export const countKindOf = (listType?: string | null) => countKinds[listType === 'machine' ? 'machine' : 'worker'];
