import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import scanIcon from '../../assets/home/ic_home_scan.png';
import selectIcon from '../../assets/home/ic_home_select.png';
import { ConfirmDialog } from '../../components/ConfirmDialog';
import { Text } from '../../components/Text';
import { hostModule } from '../../native/host';
import { isAndroid } from '../../native/platform';
import type { ProjectInfo } from '../../native/records';
import { navigate } from '../../navigation/navigate';
import { useStores } from '../../stores/useStores';
import { Toast } from '../../utils/feedback';
import { INVITATIONCODE } from '../../utils/invitations';
import { BannerCarousel } from './BannerCarousel';
import { ProjectSwitchModal } from './ProjectSwitchModal';

interface ProjectHomeHeaderProps {
  project: ProjectInfo;
  onSelectProject: (project: ProjectInfo) => void;
}

interface ScannedCode {
  key: string;
  params: Record<string, string>;
}

/** The current project, which opens the switch to another, and the scanner, which joins one. */
export const ProjectHomeHeader = observer(function ProjectHomeHeader({
  project,
  onSelectProject,
}: ProjectHomeHeaderProps) {
  const { homeStore, projectManagerStore } = useStores();
  const [switching, setSwitching] = useState(false);
  const [invitation, setInvitation] = useState({ token: '', projectName: '', open: false });
  const closeInvitation = () => setInvitation((last) => ({ ...last, open: false }));

  const openSwitch = () => {
    homeStore.fetchHomeProjects();
    setSwitching(true);
  };

  const readCode = async ({ key, params }: ScannedCode) => {
    if (key !== INVITATIONCODE) return Toast.show('请扫描Vorrim内部二维码');
    const { token } = params;
    if (!token) return;
    const info = await projectManagerStore.fetchInvitationInfo({ token });
    if (info?.projectName) setInvitation({ token, projectName: info.projectName, open: true });
  };

  const scan = async () => {
    if (isAndroid()) {
      const answer = await hostModule('PermissionModule')?.isCameraPermission?.();
      if (answer?.isPermission !== 'true') return;
    }
    navigate('QrcodeScanner', { onRead: readCode });
  };

  const join = async () => {
    closeInvitation();
    const joined = await projectManagerStore.fetchAddProject({ token: invitation.token });
    if (!joined) return;
    Toast.show(`成功加入${joined.name}项目`);
    onSelectProject(joined);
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
      {homeStore.homeBanner.length > 0 && <BannerCarousel data={homeStore.homeBanner} />}

      <ProjectSwitchModal
        modalVisible={switching}
        value={homeStore.persionProjectList}
        projectId={project.projectId}
        onClose={() => setSwitching(false)}
        onSelect={(chosen) => {
          setSwitching(false);
          onSelectProject(chosen);
        }}
      />
      <ConfirmDialog
        visible={invitation.open}
        title={`确定加入${invitation.projectName}项目？`}
        leftText="取消"
        rightText="确定"
        onLeftClick={closeInvitation}
        onRightClick={join}
        onClose={closeInvitation}
      />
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
