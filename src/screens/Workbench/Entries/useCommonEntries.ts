import { useState } from 'react';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { AllCommons, type CommonKind, type EntranceGroup, type EntranceItem } from '~/services/Workbench/workbench';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';

const NONE: readonly EntranceItem[] = [];

/** The common entries of one kind as the person edits them. A save replaces them all, so it needs them loaded. */
export function useCommonEntries(kind: CommonKind) {
  const stores = useStores();
  const { workBenchStore } = stores;

  const fetchSaved = async () => {
    if (kind === AllCommons.Approval) return { entries: await workBenchStore.fetchApprovalCommonEntrance() };
    if (kind === AllCommons.Company) return { entries: await workBenchStore.fetchCompanyCommonList() };
    const projectId = await stores.getProjectId();
    // Without a project the service would answer with the company's entries, and save over them.
    return projectId ? { projectId, entries: await workBenchStore.fetchCommonList({ projectId }) } : undefined;
  };
  const saved = useLoaded<{ projectId?: string; entries: readonly EntranceItem[] } | undefined>(fetchSaved, kind);
  const [edit, setEdit] = useState<{ of: unknown; entries: readonly EntranceItem[]; isSaved?: boolean }>();
  const isEdited = edit !== undefined && edit.of === saved.data;
  const selection = (isEdited ? edit.entries : saved.data?.entries) ?? NONE;
  const isUnsaved = () => isEdited && !edit.isSaved;
  useLeaveGuard(() => isUnsaved() && confirmLoss(), { mayHoldWork: isUnsaved });
  const setSelection = (entries: readonly EntranceItem[]) => setEdit({ of: saved.data, entries });

  return {
    saved,
    canEdit: Boolean(saved.data),
    selection,
    setSelection,
    add: (entry: EntranceItem) => setSelection([...selection, entry]),
    remove: ({ resId }: EntranceItem) => setSelection(selection.filter((one) => one.resId !== resId)),
    async save() {
      const list = selection.flatMap(({ resId }) => resId ?? []);
      if (kind === AllCommons.Approval) await workBenchStore.fetchEditApprovalCommonEntrance({ list });
      else await workBenchStore.fetchEditCommonEntrance({ projectId: saved.data?.projectId, list });
      Toast.show('常用编辑完成');
      setEdit((now) => now && { ...now, isSaved: now.entries === selection });
      stores.tagStore.tag('CommonEntriesTag');
    },
  };
}

/** All functions of one kind, in their groups. */
export function useEntryGroups(kind: CommonKind) {
  const stores = useStores();
  const { workBenchStore } = stores;
  return useLoaded<readonly EntranceGroup[]>(async () => {
    if (kind === AllCommons.Approval) return workBenchStore.fetchApprovalEntranceList();
    if (kind === AllCommons.Company) return workBenchStore.fetchEntranceList();
    const projectId = await stores.getProjectId();
    return projectId ? workBenchStore.fetchEntranceList({ projectId }) : [];
  }, kind);
}
