import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { Divider, Spacer } from '~/components/layout/Dividers';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { Text } from '~/components/text/Text';
import { useStores } from '~/stores/useStores';
import { noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { nothingFound } from './nothingFound';
import { PersonPostRow } from './PersonPostRow';

interface PersonPostTabProps {
  projectId?: string;
  /** The people load again when it changes. */
  tabIndex: number;
}

const WITHOUT_POST = 1;
const EVERYBODY = 2;

/** The people of the project with their posts. */
export function PersonPostTab({ projectId, tabIndex }: PersonPostTabProps) {
  const { memberListStore } = useStores().permissionManagerStore;
  const [isPosition, setIsPosition] = useState(EVERYBODY);
  const params = { projectId, isPosition };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the list view loads when the parameters change
  useEffect(() => {
    if (!tabIndex) return;
    const hasSearched = memberListStore.params.namePhone !== undefined;
    const load = hasSearched ? memberListStore.initList(params) : memberListStore.refreshList();
    load.catch(() => {
      // The list view tells of it.
    });
  }, [tabIndex]);

  return (
    <>
      <Divider />
      <SearchEntryBar
        white
        text="搜索人员名称"
        remote
        store={memberListStore}
        searchKey="namePhone"
        initParams={params}
        renderItem={({ item }, _, press) => <PersonPostRow person={item} press={press} />}
        listProps={nothingFound}
      />
      <Spacer height={6} />
      <View style={styles.header}>
        <Text style={styles.hint}>管理员拥有所有权限无需分配</Text>
        <CheckBox
          checked={isPosition === WITHOUT_POST}
          onPress={(checked) => setIsPosition(checked ? WITHOUT_POST : EVERYBODY)}
        >
          <Text style={styles.filter}>查看未分配岗位人员</Text>
        </CheckBox>
      </View>
      <PagedListView
        store={memberListStore}
        params={params}
        renderRow={({ item }) => <PersonPostRow person={item} />}
        ListFooterComponent={<Spacer height={100} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaces.s,
    minHeight: touchSize,
    paddingHorizontal: spaces.edge,
    backgroundColor: whiteColor,
  },
  hint: { flexShrink: 1, fontSize: fontSizes.small, color: noteColor },
  filter: { marginLeft: spaces.xs, fontSize: fontSizes.note },
});
