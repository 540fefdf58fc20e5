import { getRootStore } from '~/stores/RootStore';

interface Named {
  projectId?: string | null;
  projectName?: string | null;
}

/** The project that a receipt belongs to: that of the first record to name one, else the current one. */
export async function projectOf(...records: readonly (Named | null | undefined)[]) {
  const stores = getRootStore();
  const projectId = records.find((one) => one?.projectId)?.projectId ?? (await stores.getProjectId());
  const named = [...records, stores].find((one) => one?.projectName && (one.projectId || projectId) === projectId);
  return { projectId, projectName: named?.projectName ?? undefined };
}
