import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useProjectInFront } from '~/components/hooks/useProjectInFront';
import { SwipeActionList } from '~/components/lists/SwipeActionList';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import type { SubitemRecord } from '~/services/WorkingHours/subitem';
import { useStores } from '~/stores/useStores';
import { dividerColor, whiteColor } from '~/theme/colors';
import { ProjectsSubItemsAdd } from '~/utils/permissions';
import { SubitemRow } from './SubitemRow';
import { SubitemSearchBar } from './SubitemSearchBar';

const add = () => navigate('ProjectsSubItemsAdd');
const open = ({ id }: SubitemRecord) => navigate('ProjectsSubItemsDetail', { id });

/** The work of the project that is paid by quantity. */
export default observer(function ProjectsSubItems() {
  const { projectSubitems, permissionStore } = useStores();
  const projectId = useProjectInFront();
  const {
    data: list = [],
    isLoaded,
    loading,
    reload,
  } = useLoaded(() => projectSubitems.getSubitemList(projectId), projectId);
  useTagRefresh('ProjectSubItemsTag', reload);
  const mayAdd = permissionStore.checkPermission(ProjectsSubItemsAdd);
  useHeaderButton(mayAdd && '新增', add);
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  if (!list.length) {
    return (
      <EmptyView
        code="content"
        title="暂无施工分项"
        action={mayAdd && <Button onPress={add}>新增</Button>}
        refreshing={loading === 1}
        onRefresh={reload}
      />
    );
  }

  const remove = async (item: SubitemRecord) => {
    await projectSubitems.delSubitem(item);
    await reload();
  };
  return (
    <>
      <SubitemSearchBar
        data={list}
        renderItem={(item, searchValue, press) => (
          <SubitemRow item={item} searchValue={searchValue} onPress={press(open)} />
        )}
      />
      <SwipeActionList
        data={list}
        renderRow={({ item }) => <SubitemRow item={item} onPress={open} />}
        renderRight={(item) => [{ text: '删除', type: 'delete', onPress: () => remove(item) }]}
        refreshing={loading === 1}
        onRefresh={reload}
      />
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <Button transparent onPress={() => navigate('ProjectsSubItemsDeclare')} style={[styles.button, styles.line]}>
          工量申报
        </Button>
        <Button transparent onPress={() => navigate('ProjectsSubItemsHistory')} style={styles.button}>
          申报历史
        </Button>
      </SafeAreaView>
    </>
  );
});

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    backgroundColor: whiteColor,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  button: { flex: 1, minHeight: 52, borderRadius: 0 },
  line: { borderRightWidth: StyleSheet.hairlineWidth, borderRightColor: dividerColor },
});
