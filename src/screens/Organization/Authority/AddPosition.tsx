import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { Spacer } from '~/components/layout/Dividers';
import { DataList } from '~/components/lists/DataList';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { Press } from '~/screens/Common/Search/routes';
import type { ProjectPost } from '~/services/Organization/authority';
import { postIdOf } from '~/stores/Organization/PermissionManagerStore';
import { useStores } from '~/stores/useStores';
import { dividerColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { nothingFound } from './nothingFound';
import type { AuthorityRouteParams } from './routes';

/** Chooses posts among those of the project. */
export default function AddPosition({ route }: ScreenProps<'AddPosition'>) {
  const { permissionManagerStore } = useStores();
  const { checkedList = [], checkedCallback }: AuthorityRouteParams['AddPosition'] = route.params;
  const { projectId } = useFormProject(route.params);
  const load = useLoaded(() => permissionManagerStore.getPositionList({ projectId }), projectId);
  const [before] = useState(() => checkedList.map(postIdOf));
  const [ticked, setTicked] = useState(before);
  const isChanged = () => ticked.length !== before.length || ticked.some((id) => !before.includes(id));
  useLeaveGuard(() => isChanged() && confirmLoss(), { mayHoldWork: isChanged });
  const posts = (load.data ?? []).map((post) => ({ ...post, checked: ticked.includes(post.id) }));

  const toggle = ({ id }: ProjectPost) =>
    setTicked((ids) => (ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]));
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
    const offered = new Set(posts.map(({ id }) => id));
    // Nobody loses a post that couldn't be unticked here.
    const notOffered = checkedList.filter((post) => !offered.has(postIdOf(post)));
    checkedCallback([...notOffered, ...posts.filter(({ checked }) => checked)]);
    closeScreen(route.key);
  };
  if (!load.isLoaded) return <LoadState loading={load.loading} onRefresh={load.reload} />;

  return (
    <>
      <SearchEntryBar<ProjectPost>
        white
        text="搜索岗位"
        data={posts}
        filterFuc={({ positionName }, text) => positionName?.includes(text)}
        renderItem={({ item }, _, press) => renderRow(item, press)}
        listProps={nothingFound}
      />
      <Spacer height={15} />
      <DataList data={posts} renderRow={({ item }) => renderRow(item)} emptyCode="content" style={styles.list} />
      <FooterButton text="确认添加" onPress={confirm} />
    </>
  );
}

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
