import { StyleSheet, View } from 'react-native';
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
  useHeaderButton(isFirstLevel && '草稿箱', () => navigate('ReceivingDraftList', { receiptType: SourceType.MATERIAL }));
  return (
    <View style={styles.page}>
      {params.data ? <Level nodes={params.data} params={params} /> : <FirstLevel params={params} />}
      {isFirstLevel && !params.onPick && (
        <FloatingSwitchButton btnText="供应商收料" onPress={() => replaceScreen(key, 'SupplierList')} />
      )}
    </View>
  );
}

type Params = ScreenProps<'SelectMaterialCategory'>['route']['params'];

function FirstLevel({ params }: { params: Params }) {
  const { receivingMaterialStore: store } = useStores();
  const { data = [], loading, reload } = useLoaded(() => store.fetchMaterialCategoryTree(params.projectId));
  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => <Level nodes={data} params={params} />}
    </LoadState>
  );
}

interface LevelProps {
  nodes: readonly MaterialCategoryNode[];
  params: Params;
}

function Level({ nodes, params: { projectId, onPick } }: LevelProps) {
  const open = ({ id, child, searchStr: title }: MaterialCategoryNode & { searchStr: string }) => {
    if (child?.length) push('SelectMaterialCategory', { data: child, title, projectId, onPick });
    else push('SearchMaterialList', { id, title, projectId, onPick });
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
