import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { DataList } from '~/components/lists/DataList';
import { withLoading } from '~/components/states/withLoading';
import { Text } from '~/components/text/Text';
import { navigate, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { postIdOf } from '~/stores/PermissionManagerStore';
import { useStores } from '~/stores/useStores';
import { dangerColor, dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';

const personOf = ({ route }: ScreenProps<'ModifyPermission'>) => {
  const { projectId, userId } = route.params.data;
  return { projectId, userId };
};

/** Changes which posts a person has. Nothing can be done before that person's own posts have come. */
export default withLoading(
  ({ permissionManagerStore }) => permissionManagerStore.userPermissionLoading,
  ({ permissionManagerStore }, props: ScreenProps<'ModifyPermission'>) =>
    permissionManagerStore.getByProjectUserId(personOf(props)),
)(
  observer(function ModifyPermission(props) {
    const { permissionManagerStore: store } = useStores();
    const posts = store.getPositionIdNames.slice();
    const { userName } = store.userPermission;
    const [toDelete, setToDelete] = useState<number>();
    const closeQuestion = () => setToDelete(undefined);

    useEffect(() => () => store.forgetPerson(), [store]);

    const remove = () => {
      store.setPositionIdNames(posts.filter((_, index) => index !== toDelete));
      closeQuestion();
    };
    const submit = async () => {
      await store.editPostPermission({ ...personOf(props), positionIds: posts.map(postIdOf) });
      Toast.show('岗位添加成功！');
      onBack(props.navigation);
    };
    const add = () =>
      navigate('AddPosition', {
        projectId: personOf(props).projectId,
        checkedList: posts,
        checkedCallback: (picked) => store.setPositionIdNames(picked),
      });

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
          renderRow={({ item, index, last }) => (
            <View style={[styles.row, !last && styles.line]}>
              <Text style={styles.post}>{item.positionName}</Text>
              <TouchableOpacity style={styles.delete} onPress={() => setToDelete(index)} accessibilityRole="button">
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
  }),
);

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
