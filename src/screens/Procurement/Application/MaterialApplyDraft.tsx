import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ApplicationRow } from '~/services/Procurement/materialApply';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { formatDate } from '~/utils/date';
import { quietly } from '~/utils/quietly';

const columns: TableColumn<ApplicationRow>[] = [
  {
    title: '保存日期',
    dataIndex: 'gmtCreate',
    width: 135,
    render: (time) => formatDate(time, 'YYYY年MM月DD日') as string,
  },
  { title: '使用班组', dataIndex: 'subjectName', width: 77 },
  { title: '材料明细', dataIndex: 'materialNames', flex: 1, ellipsis: 1 },
];

/** The applications that were saved and not yet submitted. */
export default observer(function MaterialApplyDraft({ route }: ScreenProps<'MaterialApplyDraft'>) {
  const { onRefresh } = route.params;
  const { materialInfo } = useStores();
  const { draftStore } = materialInfo;
  useShownAgain(() => quietly(draftStore.refreshList()));

  const open = ({ id }: ApplicationRow) => {
    if (!onRefresh) return push('MaterialApply', { draftId: id });
    navigate('MaterialApply');
    onRefresh(id);
  };

  return (
    <View style={styles.page}>
      <PagedListView store={draftStore} columns={columns} onRow={(row) => ({ onPress: () => open(row) })} />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
