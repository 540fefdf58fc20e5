import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import scanIcon from '~/assets/home/ic_home_scan.png';
import selectIcon from '~/assets/home/ic_home_select.png';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { useHasBeen } from '~/components/hooks/useHasBeen';
import { Text } from '~/components/text/Text';
import type { ProjectInfo } from '~/native/records';
import { useInvitationScan } from '~/screens/Common/Scanner/shared/useInvitationScan';
import type { BannerItem } from '~/services/Workbench/home';
import { useStores } from '~/stores/useStores';
import { BannerCarousel } from './BannerCarousel';
import { ProjectSwitchModal } from './ProjectSwitchModal';

interface ProjectHomeHeaderProps {
  project: ProjectInfo;
  banners: readonly BannerItem[];
  onSelectProject: (project: ProjectInfo) => void;
}

/** The current project, which opens the switch to another, and the scanner, which joins one. */
export const ProjectHomeHeader = observer(function ProjectHomeHeader({
  project,
  banners,
  onSelectProject,
}: ProjectHomeHeaderProps) {
  const { homeStore } = useStores();
  const [switching, setSwitching] = useState(false);
  const { invitation, scan, join, close } = useInvitationScan({
    refusal: '请扫描Vorrim内部二维码',
    onJoined: onSelectProject,
  });

  const isInvited = invitation.isOpen && Boolean(invitation.projectName);
  const hasSwitched = useHasBeen(switching);
  const hasInvitation = useHasBeen(isInvited);

  const openSwitch = () => {
    homeStore.fetchHomeProjects();
    setSwitching(true);
  };

  return (
    <View>
      <View style={styles.bar}>
        <TouchableOpacity style={styles.project} onPress={openSwitch} accessibilityRole="button">
          <Text style={styles.name} numberOfLines={1}>
            {project.projectName}
          </Text>
          <Image source={selectIcon} style={styles.arrow} />
        </TouchableOpacity>
        <TouchableOpacity style={styles.scan} onPress={scan} accessibilityRole="button" accessibilityLabel="扫一扫">
          <Image source={scanIcon} style={styles.scanIcon} />
        </TouchableOpacity>
      </View>
      {banners.length > 0 && <BannerCarousel data={banners} />}

      {hasSwitched && (
        <ProjectSwitchModal
          modalVisible={switching}
          value={homeStore.persionProjectList}
          loading={homeStore.projectsLoading}
          onRetry={() => homeStore.fetchHomeProjects()}
          projectId={project.projectId}
          onClose={() => setSwitching(false)}
          onSelect={(chosen) => {
            setSwitching(false);
            onSelectProject(chosen);
          }}
        />
      )}
      {hasInvitation && (
        <ConfirmDialog
          visible={isInvited}
          title={`确定加入${invitation.projectName}项目？`}
          leftText="取消"
          rightText="确定"
          onLeftClick={close}
          onRightClick={join}
          onClose={close}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  project: { flexShrink: 1, height: 44, flexDirection: 'row', alignItems: 'center', paddingLeft: 16, gap: 4 },
  name: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: '#333333' },
  arrow: { width: 16, height: 16 },
  scan: { width: 54, height: 44, alignItems: 'center', justifyContent: 'center' },
  scanIcon: { width: 22, height: 22 },
});
