import { useState } from 'react';
import { Image, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import arrowDown from '~/assets/arrow_down.png';
import arrowUp from '~/assets/arrow_up.png';
import selected from '~/assets/ic_problem_select.png';
import unselected from '~/assets/ic_problem_unselect.png';
import { FooterButton } from '~/components/controls/FooterButton';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { useFollowing } from '~/components/hooks/useFollowing';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SearchStrip } from '~/screens/Inquiry/shared/SearchStrip';
import type { InquiryCategoryNode } from '~/services/Inquiry/categoryInquiry';
import { useStores } from '~/stores/useStores';
import { dividerColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { matching, toggled } from './categoryTree';

/** Moves one material into a category. */
export default function CategorySelect({ route: { key, params } }: ScreenProps<'CategorySelect'>) {
  const { inquiryStore: store } = useStores();
  const { material, isLast, onRefresh } = params;
  const { projectId } = useFormProject(params);
  const { data, loading, reload } = useLoaded(() => store.fetchSelectCategorys());
  const [tree, setTree] = useFollowing(data);
  const [text, setText] = useState('');
  const [leaf, setLeaf] = useState<InquiryCategoryNode>();
  const [isAllDone, setAllDone] = useState(false);

  if (!tree) return <LoadState loading={loading} onRefresh={reload} />;

  const press = (node: InquiryCategoryNode) =>
    node.child?.length ? setTree(toggled(tree, node)) : setLeaf(node.id === leaf?.id ? undefined : node);
  const leave = () => closeScreen(key);
  const move = async () => {
    if (!leaf?.id || !leaf.description) return Toast.show('请选择分类');
    await store.fetchInquiryCategorys({
      projectId,
      supplierMaterialList: [material.supplierMaterial],
      inquirySubjectId: leaf.id,
      inquirySubjectName: leaf.title,
      number: leaf.description,
    });
    if (isLast) setAllDone(true);
    else {
      Toast.show('分类成功');
      leave();
    }
    onRefresh?.();
  };

  return (
    <View style={styles.page}>
      <SearchStrip height={36} placeholder="请输入关键字查询" value={text} onChangeText={setText} />
      <ScrollView keyboardShouldPersistTaps="handled">
        <Branches nodes={matching(tree, text)} chosenId={leaf?.id} onPress={press} />
      </ScrollView>
      <FooterButton text="确定" subText={leaf?.title ? `已选：${leaf.title}` : undefined} onPress={move} />
      <ConfirmDialog
        visible={isAllDone}
        title="已完成全部分类，可以进行确认"
        onlyText="我知道了"
        onOnlyClick={leave}
        onClose={leave}
      />
    </View>
  );
}

interface BranchesProps {
  nodes: readonly InquiryCategoryNode[];
  parentItem?: InquiryCategoryNode;
  chosenId?: string;
  onPress: (node: InquiryCategoryNode) => void;
}

function Branches({ nodes, parentItem, chosenId, onPress }: BranchesProps) {
  return nodes.map((one) => {
    const node = { ...one, parentItem };
    const isGroup = Boolean(node.child?.length);
    const isChosen = node.id === chosenId;
    return (
      <View key={node.id}>
        <TouchableOpacity
          style={[styles.row, isGroup && styles.group]}
          onPress={() => onPress(node)}
          accessibilityRole={isGroup ? 'button' : 'radio'}
          accessibilityState={isGroup ? { expanded: Boolean(node.isOpen) } : { checked: isChosen }}
        >
          <Image
            source={isGroup ? (node.isOpen ? arrowUp : arrowDown) : isChosen ? selected : unselected}
            style={styles.mark}
            resizeMode="contain"
          />
          <Text style={[styles.title, isGroup && styles.bold]}>{node.title}</Text>
        </TouchableOpacity>
        {node.isOpen && node.child ? (
          <View style={styles.children}>
            <Branches nodes={node.child} parentItem={node} chosenId={chosenId} onPress={onPress} />
          </View>
        ) : null}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: spaces.edge, paddingHorizontal: spaces.m },
  group: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  mark: { width: 20, height: 20 },
  title: { flex: 1, fontSize: 16 },
  bold: { fontWeight: 'bold' },
  children: { paddingLeft: spaces.l },
});
