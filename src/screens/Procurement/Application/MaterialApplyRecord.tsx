import ChevronDown from 'lucide-react-native/icons/chevron-down';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import CircleX from 'lucide-react-native/icons/circle-x';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import { GroupHeader } from '~/components/lists/GroupHeader';
import { PagedListView } from '~/components/lists/PagedListView';
import { pickerType } from '~/components/pickers/picker';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { UnderlineTabs } from '~/screens/Procurement/Order/shared/ListSearchHeader';
import type { ApplicationMonths, ApplicationRow } from '~/services/Procurement/materialApply';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { quietly } from '~/utils/quietly';

const tabs = [
  { label: '全部', value: '' },
  { label: '已通过', value: 3 },
  { label: '审核中', value: 1 },
  { label: '已拒绝', value: 2 },
];

/** What has been applied for in a project, month by month. */
export default observer(function MaterialApplyRecord({ route, navigation }: ScreenProps<'MaterialApplyRecord'>) {
  const page = tabs[Number(route.params.page)] ? Number(route.params.page) : 0;
  const { materialInfo } = useStores();
  const { recordStore, recordSearchStore } = materialInfo;
  const [auditStatus, setAuditStatus] = useState(tabs[page].value);
  const [applyUserName, setApplyUserName] = useState('');
  const projectId = route.params.projectId ?? materialInfo.project?.projectId;
  const query = { projectId, auditStatus, applyUserName };

  const getUsers = () => materialInfo.getApplyUsers(projectId);
  const { data: users } = useLoaded(getUsers, projectId);
  const here = useHere();
  const [, run] = useRunning();
  useShownAgain(() => quietly(recordStore.refreshList()));

  const selectPerson = useStable(() =>
    run(async () => {
      const names = (users ?? (await here(getUsers()))).flatMap((user) => user.applyUserName || []);
      const picked = await pickerType({
        pickerTitleText: '申请人',
        selectedValue: applyUserName,
        pickerData: [{ label: '所有申请人', value: '' }, ...names.map((name) => ({ label: name, value: name }))],
      }).catch(() => undefined);
      if (picked) setApplyUserName(picked.value);
    }),
  );
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <TouchableOpacity style={styles.person} onPress={selectPerson} accessibilityRole="button">
          <Text numberOfLines={1} style={styles.personName}>
            {applyUserName || '申请人'}
          </Text>
          <ChevronDown size={16} color={whiteColor} />
        </TouchableOpacity>
      ),
    });
  }, [navigation, applyUserName, selectPerson]);

  return (
    <View style={styles.page}>
      <SearchEntryBar
        white
        radius
        remote
        text="请输入材料名称"
        store={recordSearchStore}
        searchKey="materialName"
        initParams={{ ...query, auditStatus: '' }}
        listProps={{ ...tableOf(recordSearchStore), tableFooter: <View style={styles.end} /> }}
      />
      <UnderlineTabs tabs={tabs} value={auditStatus} underlineWidth={20} onChange={setAuditStatus} />
      <PagedListView store={recordStore} params={query} {...tableOf(recordStore)} />
    </View>
  );
});

const marks = [
  undefined,
  { Icon: CircleMinus, color: '#f8aa1e' },
  { Icon: CircleX, color: '#e80101' },
  { Icon: CircleCheck, color: '#33a856' },
];

function AuditMark({ auditStatus, auditStatusText }: ApplicationRow) {
  const mark = marks[Number(auditStatus)];
  return (
    <View style={styles.mark}>
      {mark && <mark.Icon size={13} color={mark.color} />}
      <Text style={[styles.markText, mark && { color: mark.color }]}>{auditStatusText}</Text>
    </View>
  );
}

const columns: TableColumn<ApplicationRow>[] = [
  { title: '日期', dataIndex: 'applyTime', width: 60, render: (time) => formatDate(time, 'DD日') as string },
  { title: '申请人', dataIndex: 'applyUserName', width: 85 },
  { title: '状态', width: 77, render: (_, row) => <AuditMark {...row} /> },
  { title: '申请材料', dataIndex: 'materialNames', flex: 1, ellipsis: 1 },
];

const monthOf = (row?: ApplicationRow) => formatDate(row?.applyTime, 'YYYY-MM');

const tableOf = (store: PagedListStore<ApplicationRow, ApplicationMonths>) => ({
  columns,
  sticky: true,
  groupRender(row: ApplicationRow, index: number, rows: readonly ApplicationRow[]) {
    if (!row.applyTime || monthOf(row) === monthOf(rows[index - 1])) return null;
    const count = store.restResult.month?.find(({ subMonth }) => subMonth === monthOf(row))?.monthCount;
    return <GroupHeader title={`${formatDate(row.applyTime, 'YYYY年MM月')}${count == null ? '' : `(${count})`}`} />;
  },
  onRow: ({ id, processId }: ApplicationRow) => ({
    onPress: () =>
      processId ? push('ApprovalDetail', { processId }) : push('MaterialApplyApply', { id, isDetail: true }),
  }),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  person: { flexDirection: 'row', alignItems: 'center', height: touchSize, paddingHorizontal: spaces.edge },
  personName: { maxWidth: 80, fontSize: fontSizes.body, color: whiteColor },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  markText: { fontSize: fontSizes.note },
  end: { height: 100 },
});
