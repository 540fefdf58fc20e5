import Funnel from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { SideDrawer } from '~/components/dialogs/SideDrawer';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { SearchButtonBar } from '~/components/search/SearchButtonBar';
import type { OnRow } from '~/components/table/tableProps';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { BluePage } from '~/screens/Payment/Plan/shared/BluePage';
import type { SettlementSheet } from '~/services/Payment/settlement';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { type SettlementFilter, SettlementFilterPanel } from './SettlementFilterPanel';
import { SettlementTable } from './SettlementTable';

const open: OnRow<SettlementSheet> = ({ id }) => ({ onPress: () => push('SettlementDetail', { id }) });

/** The project's settlement sheets. */
export default function SettlementManage({ route }: ScreenProps<'SettlementManage'>) {
  const { projectId } = route.params;
  const { settlementListStore } = useStores().settlementManageStore;
  const [filter, setFilter] = useState<SettlementFilter>({});
  const [isFiltering, setFiltering] = useState(false);
  const isNarrowed = Object.values(filter).some(Boolean);
  useHeaderButton(isNarrowed ? '已筛选' : '筛选', () => setFiltering(true), {
    color: whiteColor,
    icon: isNarrowed ? undefined : Funnel,
  });

  return (
    <BluePage>
      <SearchButtonBar dark radius text="请输入供应商名称" onPress={() => push('SettlementSearch', { projectId })} />
      <SettlementTable store={settlementListStore} params={{ ...filter, projectId }} onRow={open} />
      <SideDrawer visible={isFiltering} onClose={() => setFiltering(false)}>
        <SettlementFilterPanel
          projectId={projectId}
          value={filter}
          onConfirm={(chosen) => {
            setFilter(chosen);
            setFiltering(false);
          }}
        />
      </SideDrawer>
    </BluePage>
  );
}
