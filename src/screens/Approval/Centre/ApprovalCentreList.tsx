import { useState } from 'react';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import { PagedListView } from '~/components/lists/PagedListView';
import { push } from '~/navigation/navigate';
import type { ApprovalListItem } from '~/services/Approval/approval';
import { NewPageTypeEnum, type PageType } from '~/stores/Approval/NewApprovalStore';
import { useStores } from '~/stores/useStores';
import { quietly } from '~/utils/quietly';
import { ApprovalListCard } from './ApprovalListCard';
import { ANY, type ApprovalFilter } from './shared/ApprovalFilterDrawer';

interface ApprovalCentreListProps {
  pageType?: PageType;
  filter: ApprovalFilter;
  /** Sent as `finished`. */
  approvalTab?: number;
}

export function ApprovalCentreList({ pageType = NewPageTypeEnum.Todo, filter, approvalTab }: ApprovalCentreListProps) {
  const { homeStore, newApprovalStore } = useStores();
  const [store] = useState(() => newApprovalStore.getAprovalPageStore(pageType));
  const [opened, setOpened] = useState<readonly string[]>([]);

  const { type, status, project, startTime, endTime } = filter;
  const projectId = project === ANY ? undefined : project;
  const dates = pageType === NewPageTypeEnum.Copy ? { startTime, endTime } : undefined;

  const onDetailChanged = () => {
    quietly(store.refreshList());
    if (pageType === NewPageTypeEnum.Todo) quietly(newApprovalStore.fetchNewApprovalTypes({ projectId }));
  };
  // Not every form in which an approval is started again tells its caller.
  useShownAgain(() => homeStore.needRefresh && quietly(store.refreshList()));
  const open = useStable(({ processId }: ApprovalListItem) => {
    setOpened([...opened, processId]);
    push('ApprovalDetail', { processId, onDetailChanged });
  });

  return (
    <PagedListView
      store={store}
      params={{ type, finished: approvalTab, status, projectId, ...dates }}
      rowKey="processId"
      emptyTitle="暂无数据"
      extraData={opened}
      renderRow={({ item }) => (
        <ApprovalListCard item={item} pageType={pageType} wasOpened={opened.includes(item.processId)} onPress={open} />
      )}
    />
  );
}
