import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import type { ProjectStage } from '~/services/Organization/project';
import { useStores } from '~/stores/useStores';
import { dividerColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { ProjectStageCard } from './ProjectStageCard';

/** The projects of one stage, or with null all of them. */
export function ProjectTabList({ type }: { type: ProjectStage | null }) {
  const { projectStore } = useStores();
  const { data: projects, loading, reload } = useLoaded(() => projectStore.fetchProjectList(type));
  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => (
        <DataList
          data={projects}
          emptyCode="content"
          renderRow={({ item }) => <ProjectStageCard data={item} />}
          ItemSeparatorComponent={Line}
        />
      )}
    </LoadState>
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: spaces.edge, backgroundColor: dividerColor },
});
