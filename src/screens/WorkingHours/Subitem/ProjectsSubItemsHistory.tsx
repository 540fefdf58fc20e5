import ListFilter from 'lucide-react-native/icons/list-filter';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PopoverMenu } from '~/components/dialogs/PopoverMenu';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, spaces, touchSize } from '~/theme/sizes';
import { approvalStates } from '~/utils/labels';
import { formatNumber } from '~/utils/number';
import { DeclarationList } from './DeclarationList';

const ALL = '';
const statuses: { label: string; value: string | number }[] = [
  { label: '全部', value: ALL },
  ...approvalStates.map(({ label, value }) => ({ label, value })),
];

/** All declarations of the project, and the money of those that have been approved. */
export default function ProjectsSubItemsHistory() {
  const { projectSubitems } = useStores();
  const [status, setStatus] = useState<string | number>(ALL);
  const [name, setName] = useState('');
  const { data: total, isLoaded, loading, reload } = useLoaded(() => projectSubitems.getDeclareTotal());
  useShownAgain(reload);
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;

  return (
    <>
      <Row style={styles.total}>
        <Text>总通过资金</Text>
        <Text style={styles.figure}>{`${formatNumber(total, '0,0.[0000]', '0')}元`}</Text>
      </Row>
      <SearchEntryBar
        text="输入施工分项名称搜索"
        remote
        defaultValue={name}
        onSubmit={setName}
        renderRight={() => (
          <PopoverMenu selectedIcon actions={statuses} onSelect={(value) => setStatus(value ?? ALL)}>
            <Row style={styles.filter}>
              <Text style={styles.filterText}>{statuses.find(({ value }) => value === status)?.label}</Text>
              <ListFilter size={16} color={primaryColor} />
            </Row>
          </PopoverMenu>
        )}
      />
      <DeclarationList params={{ status, name }} />
    </>
  );
}

const styles = StyleSheet.create({
  total: {
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: spaces.m,
    backgroundColor: whiteColor,
  },
  figure: { fontFamily: DINProBoldFont, fontSize: 20, lineHeight: 26 },
  filter: { alignItems: 'center', minHeight: touchSize, marginVertical: -8, paddingRight: spaces.s },
  filterText: { marginRight: spaces.xs, color: primaryColor },
});
