/*
 * Fetches the people who have logs in a project and lists them by name. A tap replaces this screen
 * with that person's logs, passing on the project, the user's id and a title made from the name.
 * Since the screen is replaced rather than covered, going back from the logs doesn't return to
 * this choice.
 */
import { StyleSheet } from 'react-native';
import { FieldRow } from '~/components/form/FieldRow';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { dividerColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** Chooses whose logs of a project are read. */
export default function ConstructionLogPersonSelected({ route }: ScreenProps<'ConstructionLogPersonSelected'>) {
  const { projectId, projectName } = route.params;
  const { diaryStore } = useStores();
  // The project's id is also the load's key, so a different project brings its own list.
  const load = useLoaded(() => diaryStore.getConstructionLogPeopleList(projectId), projectId);

  return (
    <>
      <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
      <RefreshList
        load={load}
        data={load.data}
        rowKey="userId"
        ListEmptyComponent={<NoContentView textTips="暂无数据" />}
        renderRow={({ item: { userId, userName } }) => (
          <FieldRow
            label={userName || '-'}
            placeholder=""
            hasArrow
            extraStyle={styles.row}
            onPress={() => {
              // A row without an id still shows, with a dash if the name is missing too, but a tap
              // on it does nothing, as the next screen needs the id to narrow its logs.
              if (!userId) return;
              replaceScreen(route.key, 'ConstructionLogPersonList', {
                projectId,
                projectName,
                userId,
                userName: `${userName ?? ''}的日志`,
              });
            }}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: spaces.edge,
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
});
