import ApertureIcon from 'lucide-react-native/icons/aperture';
import CameraIcon from 'lucide-react-native/icons/camera';
import NotebookPenIcon from 'lucide-react-native/icons/notebook-pen';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useTagRefresh } from '~/components/hooks/tagRefresh';
import { type Loaded, useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { Chevron } from '~/components/layout/Chevron';
import { IconTile } from '~/components/media/IconTile';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { UnreadBadge } from '~/components/text/UnreadBadge';
import { ProjectSelectModal } from '~/screens/DataCenter/shared/ProjectSelectModal';
import { useFocusedCompanyInfo } from '~/screens/DataCenter/shared/useFocusedCompanyInfo';
import { mayUseWaterCamera } from '~/screens/Workbench/Home/shared/mayUseWaterCamera';
import { CompanyHeader } from '~/screens/Workbench/shared/CompanyHeader';
import type { EntranceItem } from '~/services/Workbench/workbench';
import { useStores } from '~/stores/useStores';
import { viewAllTile } from '~/stores/Workbench/WorkBenchStore';
import { newBackgroundColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { uriPrefix } from '~/utils/links';
import { quietly } from '~/utils/quietly';
import { EntryTile, entryKey, openEntry } from './entries';

/** The functions that the person uses most, of the company and of one project. */
export default function WorkbenchTab() {
  const { companyInfo, setCompanyInfo } = useFocusedCompanyInfo();
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <CompanyHeader hasSearch onChange={setCompanyInfo} />
      {companyInfo.companyId ? <WorkbenchBody key={companyInfo.companyId} /> : null}
    </View>
  );
}

const allOfCompany = viewAllTile('workbench/allFeature?type=company&maxNum=11');
const allOfProject = viewAllTile('workbench/allFeature?type=project&maxNum=20');

const WorkbenchBody = observer(function WorkbenchBody() {
  const stores = useStores();
  const { workBenchStore, mainStore, projectId } = stores;
  const [isRefreshing, refresh] = useRunning();

  const company = useLoaded(() => {
    quietly(stores.getAppInfo(), mainStore.fetchMomentHasPermission());
    return workBenchStore.fetchCompanyCommonList();
  });
  const project = useLoaded(async () => (projectId ? workBenchStore.fetchCommonList({ projectId }) : []), projectId);
  const reload = () => Promise.allSettled([company.reload(), project.reload(), mainStore.reloadWorkspace()]);
  useTagRefresh('CommonEntriesTag', () => {
    company.reload();
    project.reload();
  });

  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => refresh(reload)} />}
    >
      <WorkbenchQuickEntries />
      <EntranceGrid entries={[...(company.data ?? []), allOfCompany]} load={company} onRetry={reload} />
      <ProjectSwitchBar onChosenAgain={project.reload} />
      <EntranceGrid entries={[...(project.data ?? []), allOfProject]} load={project} onRetry={reload} />
    </ScrollView>
  );
});

interface EntranceGridProps {
  entries: readonly EntranceItem[];
  load: Loaded;
  onRetry: () => void;
}

const EntranceGrid = ({ entries, load, onRetry }: EntranceGridProps) => (
  <View style={styles.card}>
    <View style={styles.grid}>
      {entries.map((entry) => (
        <TouchableOpacity
          key={entryKey(entry)}
          style={styles.cell}
          onPress={() => openEntry(entry)}
          accessibilityRole="button"
        >
          <EntryTile entry={entry} />
        </TouchableOpacity>
      ))}
    </View>
    {!load.isLoaded && <RetryLine loading={load.loading} onRetry={onRetry} />}
  </View>
);

const quickEntries = [
  { title: '记事情', path: 'recordThings/index', icon: NotebookPenIcon, color: '#3A79EF' },
  { title: '工地圈', path: 'circle/index', icon: ApertureIcon, color: '#33A06F', hasUnread: true },
  { title: 'Vorrim相机', path: 'custom/waterCamera', icon: CameraIcon, color: '#E07B2E', needsCamera: true },
];

const WorkbenchQuickEntries = observer(function WorkbenchQuickEntries() {
  const { redirect, mainStore } = useStores();
  const { show, unReadCount } = mainStore.momentHasPermission;
  const height = (90 * useScreenSize().width) / 375;
  const open = async (path: string, needsCamera?: boolean) => {
    if (!needsCamera || (await mayUseWaterCamera())) redirect(uriPrefix + path);
  };
  return (
    <View style={styles.quickEntries}>
      {quickEntries.map(({ title, path, icon, color, hasUnread, needsCamera }) => (
        <TouchableOpacity
          key={path}
          style={[styles.quickEntry, { height }]}
          onPress={() => open(path, needsCamera)}
          accessibilityRole="button"
        >
          <View>
            <IconTile icon={icon} color={color} size={41} />
            {hasUnread && show ? <UnreadBadge count={unReadCount} style={styles.unread} /> : null}
          </View>
          <Text style={styles.quickTitle}>{title}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
});

const ProjectSwitchBar = observer(function ProjectSwitchBar({ onChosenAgain }: { onChosenAgain: () => void }) {
  const { mainStore } = useStores();
  const { projectInfo, offeredProjects } = mainStore;
  const [isOpen, setOpen] = useState(false);
  if (!offeredProjects.length) return null;
  return (
    <>
      <TouchableOpacity style={styles.bar} onPress={() => setOpen(true)} accessibilityRole="button">
        <Text style={styles.project} numberOfLines={2}>
          {projectInfo.fullName || projectInfo.name}
        </Text>
        <Text style={styles.switch}>切换</Text>
        <Chevron color={primaryColor} />
      </TouchableOpacity>
      <ProjectSelectModal
        visible={isOpen}
        list={offeredProjects}
        selectedValue={projectInfo.id}
        onClose={() => setOpen(false)}
        onSelect={(project) => {
          const isCurrent = project.id === projectInfo.id;
          mainStore.switchProject(project);
          if (isCurrent) onChosenAgain();
        }}
      />
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  content: { gap: 8, paddingBottom: 24 },
  card: { marginHorizontal: 8, paddingVertical: 8, borderRadius: 12, backgroundColor: whiteColor },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '25%', paddingBottom: 8 },
  quickEntries: { flexDirection: 'row', backgroundColor: whiteColor },
  quickEntry: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6 },
  quickTitle: { fontSize: 13, color: normalColor },
  unread: { position: 'absolute', top: -6, left: 31 },
  bar: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  project: { flex: 1, marginRight: 12, fontSize: 15, fontWeight: 'bold', color: primaryColor },
  switch: { fontSize: 14, color: primaryColor },
});
