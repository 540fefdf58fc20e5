import FunnelIcon from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { SideDrawer } from '~/components/dialogs/SideDrawer';
import { ChipFilterPanel } from '~/components/filter/ChipFilterPanel';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import { failureOf } from '~/framework/loading';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { WorkType } from '~/services/DataCenter/companyBoard';
import { useStores } from '~/stores/useStores';
import { statusBarBlueColor, whiteColor } from '~/theme/colors';
import { columnsWaitWork } from './boardColumns';

interface Filter {
  type?: WorkType['key'];
}

/** All that waits for somebody in a project. */
export default function WaitDealWork({ route }: ScreenProps<'WaitDealWork'>) {
  const { projectId } = useFormProject(route.params);
  const { companyBoardStore } = useStores();
  const [filter, setFilter] = useState<Filter>({});
  const [isFiltering, setFiltering] = useState(false);
  const query = { projectId, ...filter };
  const works = useLoaded(() => companyBoardStore.fetchProjectWaitWork(query), query);
  // An approval may have been decided meanwhile.
  useShownAgain(works.reload);
  const types = useLoaded(() => companyBoardStore.fetchFilterBusinessMetadata({ projectId }), projectId);
  const options = types.data?.map(({ title, key }) => ({ label: title ?? '', value: key })) ?? [];
  const openFilter = () => {
    if (failureOf(types.loading)) types.reload();
    setFiltering(true);
  };
  useHeaderButton('筛选', openFilter, { icon: FunnelIcon, color: whiteColor });

  return (
    <PrimaryBox>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      {works.data ? (
        <DataTable
          hasEmpty
          scrollY
          emptyCode="content"
          emptyTitle="暂无记录"
          rowKey={(_, index) => index}
          columns={columnsWaitWork(`工作(${works.data.count ?? 0})`)}
          dataSource={works.data.data}
          refreshing={works.loading === 1}
          onRefresh={works.reload}
          onRow={({ processId }) => (processId ? { onPress: () => push('ApprovalDetail', { processId }) } : null)}
        />
      ) : (
        <LoadState loading={works.loading} onRefresh={works.reload} />
      )}
      <SideDrawer visible={isFiltering} onClose={() => setFiltering(false)}>
        <ChipFilterPanel<Filter>
          groups={[{ key: 'type', title: '工作类型', options, noAll: true }]}
          // The first type, "全部", is the one in force until another is chosen.
          value={{ type: filter.type ?? options[0]?.value }}
          empty={{ type: options[0]?.value }}
          onConfirm={(chosen) => {
            if (filter.type !== undefined || chosen.type !== options[0]?.value) setFilter(chosen);
            setFiltering(false);
          }}
        />
      </SideDrawer>
    </PrimaryBox>
  );
}
