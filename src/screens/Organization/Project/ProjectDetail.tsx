import { ScrollView, StyleSheet } from 'react-native';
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
  const { data, loading, reload } = useLoaded(async () => {
    const projectId = route.params.projectId || (await root.getProjectId());
    return { projectId, profile: await root.projectStore.fetchProjectDetail(projectId) };
  }, route.params.projectId);
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data?.profile)}>
      {() =>
        data && (
          <ScrollView contentContainerStyle={styles.page}>
            <ProfileCard profile={data.profile} />
            <UnitsCard units={data.profile.unitsVOS} />
            {root.identity === 'COMPANY' && <ProjectLinks projectId={data.projectId} />}
          </ScrollView>
        )
      }
    </LoadState>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 24 } });
