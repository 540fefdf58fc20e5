import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { useDeviceEvent } from '~/components/hooks/useDeviceEvent';
import { type Loaded, useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import type { ProjectInfo } from '~/native/records';
import { useStores } from '~/stores/useStores';
import { backgroundColor, statusBarWhiteColor } from '~/theme/colors';
import { isSameId } from '~/utils/ids';
import { OtherFunctionsGrid } from './OtherFunctionsGrid';
import { ProjectHomeHeader } from './ProjectHomeHeader';
import { QuickEntryBar } from './QuickEntryBar';
import { WaitingTaskCard } from './WaitingTaskCard';

/** Where a person starts inside a project: the current one, whoever has changed it. */
export default observer(function ProjectHomePage() {
  const stores = useStores();
  const { homeStore, projectId, projectName } = stores;
  const [isKnown, setKnown] = useState(Boolean(projectId));
  const { top } = useSafeAreaInsets();

  useEffect(() => {
    stores.whenProjectKnown.then(() => setKnown(true));
  }, [stores]);

  const subject = isKnown && { projectId };
  const entrances = useLoaded(async () => (subject ? homeStore.fetchHomeEntrance(subject) : []), subject);
  const banners = useLoaded(async () => (subject ? homeStore.fetchHomeBanner(subject) : []), subject);
  const todos = useLoaded(async () => (subject ? homeStore.fetchHomeCountDay({ complete: false }) : {}), subject);
  const load = () => {
    for (const { reload } of [entrances, banners, todos]) reload();
  };
  const loadOf = ({ loading, reload }: Loaded) => ({ flag: isKnown ? loading : 1, retry: reload }) as const;

  // The to-do shown here may just have been handled.
  useShownAgain(() => {
    if (!homeStore.needRefresh) return;
    homeStore.setRefresh(false);
    todos.reload();
  });

  // Somebody's posts were changed, maybe those of the signed-in person.
  useTagRefresh('PermissionTag', entrances.reload);
  useTagRefresh('CommonEntriesTag', entrances.reload);
  useDeviceEvent('onContainerDestroy', load);

  const select = (chosen: ProjectInfo) => {
    stores.changeProjectVersionProject(chosen);
    if (isSameId(chosen.id, projectId)) load();
  };

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <ScrollView
        style={styles.content}
        // The loading layer shows the progress, so the pull indicator goes at once.
        refreshControl={<RefreshControl refreshing={false} onRefresh={load} />}
      >
        <ProjectHomeHeader project={{ projectId, projectName }} banners={banners.data ?? []} onSelectProject={select} />
        <WaitingTaskCard data={todos.data ?? {}} load={loadOf(todos)} />
        <QuickEntryBar />
        <OtherFunctionsGrid data={entrances.data} load={loadOf(entrances)} />
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor },
  content: { flex: 1, backgroundColor: '#fff' },
});
