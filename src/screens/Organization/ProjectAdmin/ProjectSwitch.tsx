import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { InputDialogRef } from '~/components/dialogs/InputDialog';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Divider, SectionGap } from '~/components/layout/Dividers';
import { RefreshList } from '~/components/lists/RefreshList';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { AdminProjectItem } from '~/services/Organization/projectAdmin';
import { useStores } from '~/stores/useStores';
import { backgroundColor, grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { refuse } from '~/utils/feedback';
import { NameInputDialog } from './NameInputDialog';

/** The projects that the person administers, to choose one or create another. */
export default observer(function ProjectSwitch({ navigation, route }: ScreenProps<'ProjectSwitch'>) {
  const { projectManagerStore, userId } = useStores();
  const nameDialog = useRef<InputDialogRef>(null);
  const load = useLoaded(() => projectManagerStore.getMyAdminProjectList({ userId }), userId);

  const select = ({ id }: AdminProjectItem) => {
    const selectedProject = route.params.selectedProject;
    if (!selectedProject) return;
    selectedProject(id);
    navigation.goBack();
  };
  const create = async (name: string) => {
    const projectName = name.trim() || refuse('项目名称不能为空');
    await projectManagerStore.createProject({ userId, projectName });
    await load.reload();
  };

  return (
    <View style={styles.page}>
      <SectionGap />
      <RefreshList
        load={load}
        data={load.data}
        renderRow={({ item, last }) => <ProjectRow project={item} hasDivider={!last} onPress={() => select(item)} />}
        ListEmptyComponent={<View />}
        ListFooterComponent={
          <TouchableOpacity style={styles.create} onPress={() => nameDialog.current?.show()} accessibilityRole="button">
            <CirclePlus size={46} color={primaryColor} strokeWidth={1.2} />
            <Text style={styles.name}>创建项目</Text>
          </TouchableOpacity>
        }
      />
      <NameInputDialog ref={nameDialog} title="创建项目" placeholder="请输入你要创建的项目名称" onConfirm={create} />
    </View>
  );
});

interface ProjectRowProps {
  project: AdminProjectItem;
  hasDivider: boolean;
  onPress: () => void;
}

const ProjectRow = ({ project: { name, count }, hasDivider, onPress }: ProjectRowProps) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <View style={styles.texts}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.count}>{`成员人数：${count ?? 0}人`}</Text>
    </View>
    {hasDivider && <Divider style={styles.divider} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor },
  row: { paddingHorizontal: 15, backgroundColor: whiteColor },
  texts: { paddingVertical: spaces.edge, gap: spaces.xs },
  name: { fontSize: fontSizes.title, color: normalColor },
  count: { fontSize: fontSizes.note, color: grayTextColor },
  divider: { backgroundColor: '#F0F0F0' },
  create: {
    height: 68,
    marginTop: 20,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    backgroundColor: whiteColor,
  },
});
