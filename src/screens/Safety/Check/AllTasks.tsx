import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SafetyTaskStatusTag } from '~/screens/Safety/shared/SafetyTaskStatusTag';
import { useStores } from '~/stores/useStores';
import { grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Everything that a project has checked, with how often it was. */
export default observer(function AllTasks({ route }: ScreenProps<'AllTasks'>) {
  const { allTasksStore } = useStores().safetyStore;
  const { projectId } = useFormProject(route.params);
  return (
    <PagedListView
      store={allTasksStore}
      params={{ projectId }}
      contentContainerStyle={styles.list}
      renderRow={({ item: { id, name, status, checkTimes } }) => (
        <TouchableOpacity
          style={styles.card}
          onPress={() => navigate('TasksList', { id, name: name ?? '', projectId })}
          accessibilityRole="button"
        >
          <View style={styles.head}>
            <SafetyTaskStatusTag type={status} />
            <Text style={styles.name}>{name || '-'}</Text>
          </View>
          <Text style={styles.times}>{`已检查${checkTimes ?? 0}次`}</Text>
        </TouchableOpacity>
      )}
    />
  );
});

const styles = StyleSheet.create({
  list: { padding: spaces.edge },
  card: { marginBottom: spaces.s, padding: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  head: { flexDirection: 'row', gap: spaces.s },
  name: { flex: 1, fontSize: fontSizes.body, lineHeight: 20, fontWeight: 'bold' },
  times: { marginTop: spaces.s, fontSize: fontSizes.note, color: grayTextColor },
});
