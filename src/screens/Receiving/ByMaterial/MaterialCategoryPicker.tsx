import { StyleSheet, View } from 'react-native';
import { type FormProject, useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Spacer } from '~/components/layout/Dividers';
import { SearchableList } from '~/components/search/SearchableList';
import { LoadState } from '~/components/states/LoadState';
import { navigate, push, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { type MaterialCategoryNode, SourceType } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { FloatingSwitchButton } from './FloatingSwitchButton';

/** One level of the project's material categories. The first is also where receiving begins. */
export default function MaterialCategoryPicker({ route: { key, params } }: ScreenProps<'SelectMaterialCategory'>) {
  const isFirstLevel = !params.title;
  const level = { project: useFormProject(params), onPick: params.onPick };
  useHeaderButton(isFirstLevel && '草稿箱', () => navigate('ReceivingDraftList', { receiptType: SourceType.MATERIAL }));
  return (
    <View style={styles.page}>
      {params.data ? <Level {...level} nodes={params.data} /> : <FirstLevel {...level} />}
      {isFirstLevel && !params.onPick && (
        <FloatingSwitchButton btnText="供应商收料" onPress={() => replaceScreen(key, 'SupplierList')} />
      )}
    </View>
  );
}

interface FirstLevelProps extends Pick<ScreenProps<'SelectMaterialCategory'>['route']['params'], 'onPick'> {
  project: FormProject;
}

function FirstLevel(level: FirstLevelProps) {
  const { projectId } = level.project;
  const { receivingMaterialStore: store } = useStores();
  const { data = [], loading, reload } = useLoaded(() => store.fetchMaterialCategoryTree(projectId));
  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => <Level {...level} nodes={data} />}
    </LoadState>
  );
}

interface LevelProps extends FirstLevelProps {
  nodes: readonly MaterialCategoryNode[];
}

function Level({ nodes, project, onPick }: LevelProps) {
  const open = ({ id, child, searchStr: title }: MaterialCategoryNode & { searchStr: string }) => {
    if (child?.length) push('SelectMaterialCategory', { ...project, data: child, title, onPick });
    else push('SearchMaterialList', { ...project, id, title, onPick });
  };
  return (
    <SearchableList
      hasArrow
      data={nodes.map((node) => ({ ...node, searchStr: node.title || '-' }))}
      emptyText="暂无材料"
      footer={<Spacer height={120} />}
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
