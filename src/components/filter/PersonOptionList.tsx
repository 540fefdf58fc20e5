import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { OrganizationMember } from '~/services/Organization/organization';
import { OrganizationStore } from '~/stores/Organization/OrganizationStore';
import { useStores } from '~/stores/useStores';
import { type StoreListProps, StoreOptionList } from './StoreOptionList';

/** One person of the company or project. */
export const PersonOptionList = observer(function PersonOptionList(props: StoreListProps<OrganizationMember>) {
  const root = useStores();
  const [organizationStore] = useState(() => new OrganizationStore(root));
  const { projectId, type } = props;
  return (
    <StoreOptionList
      placeholder="搜索人员"
      {...props}
      list={organizationStore.organizationDataList}
      loading={organizationStore.organizationUserListLoading}
      load={() => organizationStore.fetchOrganizationUserList({ projectId, type })}
      setList={(list) => organizationStore.setOrgData(list)}
      labelKey="userName"
      rowKey="userId"
    />
  );
});
