import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { FooterButton } from '~/components/controls/FooterButton';
import { Spacer } from '~/components/layout/Dividers';
import { DataList } from '~/components/lists/DataList';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { withLoading } from '~/components/states/withLoading';
import { Text } from '~/components/text/Text';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { Press } from '~/screens/Common/Search/routes';
import type { ProjectPost } from '~/services/position';
import { useStores } from '~/stores/useStores';
import { dividerColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { nothingFound } from './nothingFound';
import type { AuthorityRouteParams } from './routes';

const paramsOf = ({ route }: ScreenProps<'AddPosition'>): AuthorityRouteParams['AddPosition'] => route.params;

/** Chooses posts among those of the project. */
export default withLoading(
  ({ permissionManagerStore }) => permissionManagerStore.positionListLoading,
  async ({ permissionManagerStore, projectId: current }, props: ScreenProps<'AddPosition'>) => {
    const { projectId = current, checkedList = [] } = paramsOf(props);
    await permissionManagerStore.getPositionList({ projectId });
    permissionManagerStore.initCheckedList(checkedList);
  },
)(
  observer(function AddPosition(props) {
    const { permissionManagerStore: store } = useStores();
    const { checkedCallback } = paramsOf(props);

    const toggle = ({ id }: ProjectPost) => store.checkItem(store.positionList.findIndex((post) => post.id === id));
    const renderRow = (post: ProjectPost, press?: Press) => (
      <TouchableOpacity
        style={styles.row}
        onPress={() => (press ? press(toggle)(post) : toggle(post))}
        accessibilityRole="button"
      >
        <CheckBox checked={post.checked} />
        <Text style={styles.name}>{post.positionName}</Text>
      </TouchableOpacity>
    );
    const confirm = () => {
      if (!checkedCallback) return;
      checkedCallback(store.getAllChecked);
      onBack(props.navigation);
    };

    return (
      <>
        <SearchEntryBar<ProjectPost>
          white
          text="搜索岗位"
          data={store.positionList}
          filterFuc={({ positionName }, text) => positionName?.includes(text)}
          renderItem={({ item }, _, press) => renderRow(item, press)}
          listProps={nothingFound}
        />
        <Spacer height={15} />
        <DataList
          data={store.positionList}
          renderRow={({ item }) => renderRow(item)}
          emptyCode="content"
          style={styles.list}
        />
        <FooterButton text="确认添加" onPress={confirm} />
      </>
    );
  }),
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    paddingHorizontal: spaces.m,
    backgroundColor: whiteColor,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  name: { flex: 1, paddingVertical: spaces.edge, fontSize: 16 },
});
