import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { Fragment, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { FooterButton } from '~/components/controls/FooterButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionGap } from '~/components/layout/Dividers';
import { SearchInput } from '~/components/search/SearchInput';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { SubjectNode } from '~/services/Contract/contract';
import { pathOf, searchTree } from '~/stores/Contract/contractTrees';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, dividerColor, grayTextColor, whiteColor } from '~/theme/colors';

export default function SelectSubject({ route }: ScreenProps<'SelectSubject'>) {
  const { callBack, initSelectList, projectId, subjectType = 4, maxDepth, pruning, isSingle } = route.params;
  const { contractStore } = useStores();
  const {
    data = [],
    loading,
    reload,
  } = useLoaded(
    () => contractStore.fetchSelectCategorys({ projectId, subjectType }, pruning ? maxDepth : undefined),
    projectId,
  );
  const [chosen, setChosen] = useState<readonly SubjectNode[]>(initSelectList ?? []);
  const [text, setText] = useState('');
  /** The ids down to the group that was opened last. */
  const [open, setOpen] = useState<readonly SubjectNode['id'][]>([]);

  const isChosen = ({ id }: SubjectNode) => chosen.some((one) => one.id === id);
  const toggle = (node: SubjectNode) => {
    if (isChosen(node)) setChosen(chosen.filter(({ id }) => id !== node.id));
    else setChosen(isSingle ? [node] : [...chosen, node]);
  };
  const answer = () => {
    callBack?.([...chosen]);
    closeScreen(route.key);
  };

  const draw = (node: SubjectNode, depth: number): ReactNode => {
    const indent = { paddingLeft: 16 + (depth - 1) * 28 };
    if (!node.children?.length || (maxDepth && depth >= maxDepth)) {
      return (
        <TouchableOpacity key={node.id} style={[styles.row, indent]} onPress={() => toggle(node)}>
          <CheckBox checked={isChosen(node)} />
          <Text style={styles.name}>{node.name}</Text>
        </TouchableOpacity>
      );
    }
    const isOpen = open[depth - 1] === node.id;
    const Arrow = isOpen ? ChevronUp : ChevronDown;
    return (
      <Fragment key={node.id}>
        <TouchableOpacity
          style={[styles.row, styles.group, indent]}
          onPress={() => setOpen(isOpen ? open.slice(0, depth - 1) : pathOf(node))}
          accessibilityRole="button"
          accessibilityState={{ expanded: isOpen }}
        >
          <Arrow size={20} color={grayTextColor} />
          <Text style={[styles.name, styles.bold]}>{node.name}</Text>
        </TouchableOpacity>
        {isOpen && node.children.map((child) => draw({ ...child, parentItem: node }, depth + 1))}
      </Fragment>
    );
  };
  const tree = text ? searchTree(data, text) : data;

  return (
    <View style={styles.page}>
      <SearchInput
        height={36}
        placeholder="请输入关键字查询"
        value={text}
        onChangeText={setText}
        backgroundColor={containerBackgroundColor}
        style={styles.search}
      />
      <SectionGap />
      <View style={styles.page}>
        <LoadState loading={loading} onRefresh={reload}>
          {() =>
            tree.length ? (
              <ScrollView keyboardShouldPersistTaps="handled">{tree.map((node) => draw(node, 1))}</ScrollView>
            ) : (
              <EmptyView code={text ? 'search' : 'content'} title="暂无数据" />
            )
          }
        </LoadState>
      </View>
      <FooterButton text="确定" onPress={answer} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  search: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', margin: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 64, paddingRight: 16 },
  group: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: dividerColor },
  name: { flex: 1, fontSize: 16 },
  bold: { fontWeight: 'bold' },
});
