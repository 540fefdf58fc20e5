import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadState } from '../../components/LoadState';
import { useLoaded } from '../../components/useLoaded';
import { useStores } from '../../stores/useStores';
import type { ScreenProps } from '../../theme/headers';
import { ProfileCard } from './ProfileCard';
import { ProjectLinks } from './ProjectLinks';
import { UnitsCard } from './UnitsCard';

/** A project's profile, for the company also with the ways to its people, attendance, material and cameras. */
export default function ProjectDetail({ route }: ScreenProps) {
  const root = useStores();
  const [projectId] = useState<string | undefined>(route.params?.projectId ?? root.projectId);
  const { data: profile, loading, reload } = useLoaded(() => root.projectStore.fetchProjectDetail(projectId));
  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() =>
        profile && (
          <ScrollView contentContainerStyle={styles.page}>
            <ProfileCard profile={profile} />
            <UnitsCard units={profile.unitsVOS} />
            {root.identity === 'COMPANY' && <ProjectLinks projectId={projectId} />}
          </ScrollView>
        )
      }
    </LoadState>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 24 } });
