import Search from 'lucide-react-native/icons/search';
import X from 'lucide-react-native/icons/x';
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { isIOS } from '~/native/platform';
import type { CostSubject } from '~/services/Expense/invoice';
import { dividerColor, grayColor, normalColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { HeaderWithCancelTitle } from '../../dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '../../dialogs/SheetPopWindow';
import { Row } from '../../layout/Row';
import { DataList } from '../../lists/DataList';
import { SearchInput } from '../../search/SearchInput';
import { Text } from '../../text/Text';
import { getLeaves } from './costCategories';

interface ChoiceProps {
  /** The top categories. */
  categoryList?: readonly CostSubject[] | null;
  /** Asks to close, after a choice too. */
  onClose: () => void;
  onChange: (category: CostSubject) => void;
  /** Gets the way to the category from the top. */
  onSelectList?: (path: readonly CostSubject[]) => void;
}

interface CostCategoryPickerProps extends ChoiceProps {
  visible?: boolean;
}

/** A cost category, found by going down the tree or by a search. */
export const CostCategoryPicker = ({ visible, ...choice }: CostCategoryPickerProps) => (
  <SheetPopWindow isVisible={visible} dismissCallBack={choice.onClose} avoidKeyboard>
    <Choice {...choice} />
  </SheetPopWindow>
);

function Choice({ categoryList, onClose, onChange, onSelectList }: ChoiceProps) {
  const [isSearching, setSearching] = useState(false);
  const [path, setPath] = useState<readonly CostSubject[]>([]);

  const choose = (chosen: readonly CostSubject[]) => {
    onChange(chosen[chosen.length - 1]);
    onSelectList?.(chosen);
    onClose();
  };
  const open = (category: CostSubject) => {
    const next = [...path, category];
    if (category.children?.length) setPath(next);
    else choose(next);
  };

  if (isSearching) {
    return <LeafSearch categoryList={categoryList ?? []} onChoose={choose} onCancel={() => setSearching(false)} />;
  }
  return (
    <>
      <HeaderWithCancelTitle title="请选择成本分类" dismissCallBack={onClose} />
      <TouchableOpacity
        style={styles.search}
        onPress={() => setSearching(true)}
        accessibilityRole="button"
        accessibilityLabel="搜索"
      >
        <Search size={20} color={normalColor} />
      </TouchableOpacity>
      <ScrollView horizontal style={styles.crumbs} showsHorizontalScrollIndicator={false}>
        {[...path, undefined].map((category, index) => (
          <TouchableOpacity
            key={index}
            style={styles.crumb}
            onPress={() => setPath(path.slice(0, index))}
            accessibilityRole="button"
          >
            <Text style={!category && styles.current}>{category?.name ?? '请选择'}</Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
      <DataList
        // Each level starts at its top.
        key={path.length}
        data={path.length ? path[path.length - 1].children : categoryList}
        renderRow={({ item }) => (
          <TouchableOpacity style={styles.row} onPress={() => open(item)} accessibilityRole="button">
            <Text style={styles.name}>{item.name}</Text>
          </TouchableOpacity>
        )}
        style={styles.list}
      />
    </>
  );
}

interface LeafSearchProps {
  categoryList: readonly CostSubject[];
  onChoose: (path: readonly CostSubject[]) => void;
  onCancel: () => void;
}

function LeafSearch({ categoryList, onChoose, onCancel }: LeafSearchProps) {
  const [term, setTerm] = useState('');
  const leaves = useMemo(() => getLeaves(categoryList), [categoryList]);
  return (
    <>
      <Row style={styles.bar}>
        <SearchInput autoFocus value={term} onChangeText={setTerm} placeholder="请输入" style={styles.input} />
        {term ? (
          <TouchableOpacity
            style={styles.clear}
            onPress={() => setTerm('')}
            hitSlop={8}
            accessibilityRole="button"
            accessibilityLabel="清空"
          >
            <X size={16} color={grayColor} />
          </TouchableOpacity>
        ) : null}
        <TouchableOpacity style={styles.cancel} onPress={onCancel} accessibilityRole="button">
          <Text style={styles.name}>取消</Text>
        </TouchableOpacity>
      </Row>
      <DataList
        data={leaves.filter(({ desc }) => desc.includes(term))}
        keyExtractor={({ node }) => node.id}
        keyboardShouldPersistTaps="handled"
        renderRow={({ item }) => (
          <TouchableOpacity style={styles.row} onPress={() => onChoose(item.path)} accessibilityRole="button">
            <Text style={styles.name}>{item.desc}</Text>
          </TouchableOpacity>
        )}
        style={styles.list}
      />
    </>
  );
}

const LIST_HEIGHT = isIOS() ? 500 : 300;

const styles = StyleSheet.create({
  search: { position: 'absolute', top: 3, right: spaces.xs, padding: spaces.edge },
  crumbs: { flexGrow: 0, flexShrink: 0, paddingHorizontal: spaces.xs },
  crumb: { minHeight: touchSize, justifyContent: 'center', paddingHorizontal: spaces.s },
  current: { color: primaryColor },
  list: { height: LIST_HEIGHT, flexGrow: 0, flexShrink: 1 },
  row: {
    minHeight: touchSize,
    justifyContent: 'center',
    marginHorizontal: spaces.edge,
    paddingVertical: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  name: { fontSize: fontSizes.body },
  bar: { alignItems: 'center', height: 50 },
  input: { flex: 1, marginHorizontal: spaces.edge, paddingRight: touchSize },
  clear: { position: 'absolute', right: 76 },
  cancel: { height: touchSize, justifyContent: 'center', paddingRight: spaces.edge, width: 48 },
});
