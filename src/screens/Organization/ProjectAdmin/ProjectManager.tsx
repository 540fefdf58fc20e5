import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SwitchToggle } from '~/components/controls/SwitchToggle';
import type { InputDialogRef } from '~/components/dialogs/InputDialog';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Divider, SectionGap } from '~/components/layout/Dividers';
import { NoNetworkView } from '~/components/states/NoNetworkView';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { backgroundColor, grayTextColor } from '~/theme/colors';
import { refuse } from '~/utils/feedback';
import { CountBadge } from './CountBadge';
import { ManageRow } from './ManageRow';
import { NameInputDialog } from './NameInputDialog';
import { ProjectSummary } from './ProjectSummary';
import { ReviewTip } from './ReviewTip';

/** Where a project is administered: the current one at first, then any other the person administers. */
export default observer(function ProjectManager() {
  const stores = useStores();
  const { projectManagerStore } = stores;
  const [chosen, selectedProject] = useState<string>();
  const [, run] = useRunning();
  const nameDialog = useRef<InputDialogRef>(null);

  const managed = useFormProject({ projectId: chosen }).projectId;
  const {
    data: view,
    loading,
    reload,
  } = useLoaded(() => projectManagerStore.fetchProjectManage({ projectId: managed }), managed);
  useShownAgain(reload);
  const switchProject = () => navigate('ProjectSwitch', { selectedProject });

  if (!view) {
    return (
      <>
        {chosen && loading !== 1 ? <ManageRow label="切换项目" onPress={switchProject} /> : null}
        <NoNetworkView title={failureOf(loading)?.message} isLoading={loading === 1} onRefresh={reload} />
      </>
    );
  }

  const projectId = managed ?? '';
  const isReviewing = view.type === 1;
  const waiting = view.approveCount ?? 0;

  const toggleReview = () =>
    run(async () => {
      await projectManagerStore.addOrCancel({ projectId, type: isReviewing ? 2 : 1 });
      await reload();
    });
  const rename = async (text: string) => {
    const name = text.trim() || refuse('项目名称不能为空');
    await projectManagerStore.editProjectName({ id: projectId, name });
    await Promise.all([stores.renameProject(projectId, name), reload()]);
  };

  return (
    <ScrollView style={styles.page}>
      <FocusStatusBar barStyle="dark-content" />
      <SectionGap />
      <ProjectSummary view={view} onSwitch={switchProject} />
      <SectionGap />
      <ManageRow label="项目名称" onPress={() => nameDialog.current?.show()}>
        <Text style={styles.name}>{view.pojectName}</Text>
      </ManageRow>
      <Divider />
      <ManageRow label="邀请成员确认">
        <SwitchToggle value={isReviewing} onValueChange={toggleReview} accessibilityLabel="邀请成员确认" />
      </ManageRow>
      <ReviewTip />
      {isReviewing && (
        <ManageRow label="待审核成员" onPress={() => navigate('MembersReviewed', { projectId })}>
          {waiting > 0 && <CountBadge number={waiting} />}
        </ManageRow>
      )}
      <Divider />
      <ManageRow
        label="成员管理"
        onPress={() => navigate('PeopleManage', { projectId, projectName: view.pojectName ?? undefined })}
      />
      <Divider />
      <ManageRow label="权限管理" onPress={() => navigate('PermissionManagerPlus', { projectId })} />

      <NameInputDialog
        ref={nameDialog}
        dataKey={projectId}
        title="修改项目名称"
        placeholder="请输入你要修改的项目名称"
        defaultValue={view.pojectName ?? ''}
        onConfirm={rename}
      />
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor },
  name: { flexShrink: 1, fontSize: 16, color: grayTextColor, textAlign: 'right' },
});
