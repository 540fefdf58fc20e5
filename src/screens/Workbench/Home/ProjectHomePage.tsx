import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { DeviceEventEmitter, RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { getProjectInfo } from '~/native/NativeBridge';
import type { ProjectInfo } from '~/native/records';
import { useStores } from '~/stores/useStores';
import { backgroundColor, statusBarWhiteColor } from '~/theme/colors';
import { OtherFunctionsGrid } from './OtherFunctionsGrid';
import { ProjectHomeHeader } from './ProjectHomeHeader';
import { QuickEntryBar } from './QuickEntryBar';
import { WaitingTaskCard } from './WaitingTaskCard';

/** Where a person starts inside a project. */
export default observer(function ProjectHomePage() {
  const stores = useStores();
  const { homeStore } = stores;
  const [project, setProject] = useState<ProjectInfo>();
  const { top } = useSafeAreaInsets();

  const load = useCallback(() => {
    if (!project) return;
    const { projectId } = project;
    homeStore.fetchHomeEntrance({ projectId });
    homeStore.fetchHomeCountDay({ complete: false });
    homeStore.fetchHomeBanner({ projectId });
  }, [homeStore, project]);

  useEffect(() => {
    // The person may have chosen another one meanwhile.
    getProjectInfo().then((current) => setProject((chosen) => chosen ?? current));
  }, []);

  useEffect(load, [load]);

  // The to-do shown here may just have been handled.
  useShownAgain(() => {
    if (!homeStore.needRefresh) return;
    homeStore.setRefresh(false);
    homeStore.fetchHomeCountDay({ complete: false });
  });

  // Somebody's posts were changed, maybe those of the signed-in person.
  useTagRefresh('PermissionTag', () => {
    if (project) homeStore.fetchHomeEntrance({ projectId: project.projectId });
  });

  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener('onContainerDestroy', load);
    return () => subscription.remove();
  }, [load]);

  /** Makes a project the current one, for the host, the stores and this page. */
  const selectProject = (chosen: ProjectInfo) => {
    stores.changeProjectVersionProject(chosen);
    setProject({ ...chosen, projectId: chosen.id, projectName: chosen.name });
  };

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <ScrollView
        style={styles.content}
        // The loading layer shows the progress, so the pull indicator goes at once.
        refreshControl={<RefreshControl refreshing={false} onRefresh={load} />}
      >
        <ProjectHomeHeader project={project ?? {}} onSelectProject={selectProject} />
        <WaitingTaskCard data={homeStore.countDayData} load={{ flag: homeStore.countDayLoading, retry: load }} />
        <QuickEntryBar />
        <OtherFunctionsGrid data={homeStore.quicklyEntrances} load={{ flag: homeStore.entranceLoading, retry: load }} />
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor },
  content: { flex: 1, backgroundColor: '#fff' },
});
