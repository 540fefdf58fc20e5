import BookUser from 'lucide-react-native/icons/book-user';
import ListFilter from 'lucide-react-native/icons/list-filter';
import Plus from 'lucide-react-native/icons/plus';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import noPeople from '~/assets/empty/pic_default_user.png';
import { PopoverMenu } from '~/components/dialogs/PopoverMenu';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { type PagedListHandle, PagedListView } from '~/components/lists/PagedListView';
import { Avatar } from '~/components/media/Avatar';
import type { BottomSelectRef } from '~/components/pickers/BottomSelectModal';
import { LoadState } from '~/components/states/LoadState';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { TeamPicker } from '~/screens/Workforce/shared/TeamPicker';
import type { PreInputWorker } from '~/services/Workforce/worker';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

/** Workers who are entered into the project before they come to the site. */
export default observer(function WorkersEntry({ navigation }: ScreenProps<'WorkersEntry'>) {
  const { preInput, projectId } = useStores();
  const [workerState, setWorkerState] = useState(0);
  const list = useRef<PagedListHandle>(null);
  const teams = useRef<BottomSelectRef>(null);
  const { data: counts, isLoaded, loading, reload } = useLoaded(() => preInput.getWorkerCount(), projectId);
  useTagRefresh('WorkerEntryTag', () => {
    reload();
    list.current?.handleRefresh();
  });
  useLayoutEffect(
    () => navigation.setOptions({ headerRight: () => <AddMenu onLibrary={() => teams.current?.show()} /> }),
    [navigation],
  );

  const filters = [
    { value: 0, label: `全部(${counts?.totalCount ?? 0})` },
    { value: 1, label: `已进场(${counts?.inCount ?? 0})` },
    { value: 2, label: `未进场(${counts?.notInCount ?? 0})` },
  ];
  const entered = (
    <>
      <View style={styles.project}>
        <Text style={styles.label}>项目名称</Text>
        <Text style={styles.projectName}>{counts?.projectName || '-'}</Text>
      </View>
      <Row style={styles.head}>
        <Text bold>已录入人员</Text>
        <PopoverMenu actions={filters} onSelect={(value) => setWorkerState(value ?? 0)}>
          <Row style={styles.filter}>
            <Text style={styles.filterText}>{filters[workerState].label}</Text>
            <ListFilter size={16} color={primaryColor} />
          </Row>
        </PopoverMenu>
      </Row>
      <PagedListView
        ref={list}
        store={preInput.workerPageStore}
        params={{ workerState }}
        rowKey="workerId"
        emptySource={noPeople}
        emptyTitle="您尚未预录入工人"
        renderRow={({ item }) => <EntryRow worker={item} />}
      />
    </>
  );
  return (
    <View style={styles.page}>
      {isLoaded ? entered : <LoadState loading={loading} onRefresh={reload} />}
      {/* The header offers the library also while the page loads. */}
      <TeamPicker warpRef={teams} onSelect={(groupInfo) => navigate('WorkersEntrySelectWorkers', { groupInfo })} />
    </View>
  );
});

const AddMenu = ({ onLibrary }: { onLibrary: () => void }) => (
  <PopoverMenu
    actions={[
      { label: '新增工人', icon: UserPlus, onSelect: () => navigate('WorkersEntryAdd') },
      { label: '从工人库选择', icon: BookUser, onSelect: onLibrary },
    ]}
  >
    <View style={styles.add} accessible accessibilityLabel="录入工人">
      <Plus size={24} color={primaryColor} />
    </View>
  </PopoverMenu>
);

const EntryRow = ({ worker }: { worker: PreInputWorker }) => (
  <TouchableOpacity
    style={styles.row}
    onPress={() => navigate('WorkersEntryDetail', { workerId: worker.workerId })}
    accessibilityRole="button"
  >
    <Avatar small isAvatar src={worker.headPhoto} />
    <View style={styles.names}>
      <Text style={styles.name}>{worker.name || '-'}</Text>
      <Text style={styles.label}>{worker.teamName}</Text>
    </View>
    <FormatStatus types="approachStates" type={worker.approachState}>
      {worker.approachStateText}
    </FormatStatus>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  add: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  project: { padding: spaces.m, backgroundColor: whiteColor },
  label: { fontSize: fontSizes.small, color: grayTextColor },
  projectName: { marginTop: spaces.xs, fontSize: 20, lineHeight: 26, fontWeight: 'bold' },
  head: { alignItems: 'center', justifyContent: 'space-between', paddingLeft: spaces.m },
  filter: { alignItems: 'center', minHeight: touchSize, paddingHorizontal: spaces.m },
  filterText: { marginRight: spaces.xs, color: primaryColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingHorizontal: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  names: { flex: 1, marginHorizontal: spaces.edge },
  name: { fontSize: 16 },
});
