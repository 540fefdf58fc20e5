import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLoaded } from '../../components/hooks/useLoaded';
import { LoadState } from '../../components/states/LoadState';
import type { ScreenProps } from '../../navigation/ScreenProps';
import { useStores } from '../../stores/useStores';
import { ProfileCard } from './ProfileCard';
import { ProjectLinks } from './ProjectLinks';
import { UnitsCard } from './UnitsCard';

/** A project's profile, for the company also with the ways to its people, attendance, material and cameras. */
export default function ProjectDetail({ route }: ScreenProps<'ProjectDetail'>) {
  const root = useStores();
  // Held, so that the screen stays with its project.
  const [id] = useState<Promise<string | undefined>>(async () => route.params.projectId || root.getProjectId());
  const { data, loading, reload } = useLoaded(async () => {
    const projectId = await id;
    return { projectId, profile: await root.projectStore.fetchProjectDetail(projectId) };
  });
  return (
    <LoadState loading={loading} onRefresh={reload}>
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
