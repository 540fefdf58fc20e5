import { ScrollView, StyleSheet } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { ProfileCard } from './ProfileCard';
import { ProjectLinks } from './ProjectLinks';
import { UnitsCard } from './UnitsCard';

/** A project's profile, for the company also with the ways to its people, attendance, material and cameras. */
export default function ProjectDetail({ route }: ScreenProps<'ProjectDetail'>) {
  const root = useStores();
  const { projectId } = useFormProject(route.params);
  const { data, loading, reload } = useLoaded(() => root.projectStore.fetchProjectDetail(projectId), projectId);
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() =>
        data && (
          <ScrollView contentContainerStyle={styles.page}>
            <ProfileCard profile={data} />
            <UnitsCard units={data.unitsVOS} />
            {root.identity === 'COMPANY' && <ProjectLinks projectId={projectId} />}
          </ScrollView>
        )
      }
    </LoadState>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 24 } });
