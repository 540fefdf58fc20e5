import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { type HeldPost, postIdOf } from '~/stores/Organization/PermissionManagerStore';
import { useStores } from '~/stores/useStores';
import { dangerColor, dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

/** Changes which posts a person has. Nothing can be done before that person's own posts have come. */
export default function ModifyPermission({ route }: ScreenProps<'ModifyPermission'>) {
  const { permissionManagerStore: store } = useStores();
  const { projectId, userId } = route.params.data;
  const person = useLoaded(() => store.getByProjectUserId({ projectId, userId }), { projectId, userId });
  const [chosen, setChosen] = useState<readonly HeldPost[]>();
  const [toDelete, setToDelete] = useState<HeldPost>();
  const noteChange = useUnsavedWork();
  const save = useSaving();
  if (!person.data) return <LoadState loading={person.loading} onRefresh={person.reload} />;

  const { userName, positionIdNames } = person.data;
  const posts = chosen ?? positionIdNames ?? [];
  const closeQuestion = () => setToDelete(undefined);
  const choose = (next: readonly HeldPost[]) => {
    noteChange();
    setChosen(next);
  };
  const remove = () => {
    choose(posts.filter((post) => post !== toDelete));
    closeQuestion();
  };
  const submit = () =>
    save({
      send: () => store.editPostPermission({ projectId, userId, positionIds: posts.map(postIdOf) }),
      done: '岗位添加成功！',
    });
  const add = () => navigate('AddPosition', { projectId, checkedList: posts, checkedCallback: choose });

  return (
    <>
      <DataList
        data={posts}
        keyExtractor={postIdOf}
        contentContainerStyle={styles.list}
        ListEmptyComponent={null}
        hasEmpty={false}
        renderHeader={
          <View style={styles.header}>
            <Text style={styles.name}>{userName}</Text>
            <Text style={styles.caption}>已分配岗位</Text>
          </View>
        }
        renderRow={({ item, last }) => (
          <View style={[styles.row, !last && styles.line]}>
            <Text style={styles.post}>{item.positionName}</Text>
            <TouchableOpacity style={styles.delete} onPress={() => setToDelete(item)} accessibilityRole="button">
              <Text style={styles.deleteText}>删除</Text>
            </TouchableOpacity>
          </View>
        )}
        ListFooterComponent={
          <TouchableOpacity style={[styles.row, styles.add]} onPress={add} accessibilityRole="button">
            <CirclePlus size={20} color={primaryColor} />
            <Text style={styles.addText}>添加岗位</Text>
          </TouchableOpacity>
        }
      />
      <FooterButton text="提交" onPress={submit} />
      <ConfirmDialog
        visible={toDelete !== undefined}
        title="是否要删除权限？"
        content={`提交后，${userName ?? ''}将失去该岗位带来的权限`}
        rightText="删除"
        checkBackgroundAway={false}
        onLeftClick={closeQuestion}
        onRightClick={remove}
        onClose={closeQuestion}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: spaces.l },
  header: { padding: spaces.m, gap: spaces.xs },
  name: { fontSize: 20, fontWeight: 'bold' },
  caption: { fontSize: fontSizes.body, color: grayTextColor },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spaces.m,
    backgroundColor: whiteColor,
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  post: { flex: 1, paddingVertical: spaces.edge, fontSize: 16 },
  delete: { minHeight: touchSize, justifyContent: 'center', paddingHorizontal: spaces.m },
  deleteText: { fontSize: fontSizes.body, color: dangerColor },
  add: { marginTop: spaces.s, gap: spaces.s },
  addText: { fontSize: 16, color: primaryColor },
});
