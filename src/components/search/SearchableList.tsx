import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { blackColor, dividerColor, grayColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import type { TextInputRef } from '../controls/AppTextInput';
import { DataList } from '../lists/DataList';
import { EmptyView } from '../states/EmptyView';
import { HighlightText } from '../text/HighlightText';
import { Text } from '../text/Text';
import { SearchInput } from './SearchInput';

/** A record with the text that is shown and searched. */
interface SearchableRow {
  searchStr?: string | null;
}

interface SearchableListProps<Row extends SearchableRow> {
  data: readonly Row[];
  onPress: (row: Row) => void;
  rowKey?: string;
  placeholder?: string;
  /** Shown when there are no records at all. */
  emptyText?: string;
  /** Whether a row leads on to another page. */
  hasArrow?: boolean;
  footer?: ReactElement;
}

/** Records to choose from, under a bar that finds some of them by their text. */
export function SearchableList<Row extends SearchableRow>({
  data,
  onPress,
  rowKey,
  placeholder = '搜索',
  emptyText = '暂无数据',
  hasArrow,
  footer,
}: SearchableListProps<Row>) {
  const [text, setText] = useState('');
  const input = useRef<TextInputRef>(null);
  const [isFocused, setFocused] = useState(false);
  const term = text.trim().toLowerCase();
  const found = term ? data.filter(({ searchStr }) => searchStr?.toLowerCase().includes(term)) : data;

  const cancel = () => {
    setText('');
    input.current?.blur();
  };

  return (
    <>
      <View style={styles.bar}>
        <SearchInput
          warpRef={input}
          value={text}
          placeholder={placeholder}
          onChangeText={setText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.input}
          backgroundColor={whiteColor}
        />
        {(isFocused || text !== '') && (
          <TouchableOpacity onPress={cancel} style={styles.cancel} accessibilityRole="button">
            <Text style={styles.cancelText}>取消</Text>
          </TouchableOpacity>
        )}
      </View>
      <DataList
        data={found}
        rowKey={rowKey}
        extraData={term}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderRow={({ item }) => (
          <TouchableOpacity style={styles.row} onPress={() => onPress(item)} accessibilityRole="button">
            <View style={styles.name}>
              <HighlightText name={item.searchStr} search={term} style={styles.text} foundStyle={styles.found} />
            </View>
            {hasArrow && <ChevronRight size={20} color={grayColor} />}
          </TouchableOpacity>
        )}
        ListEmptyComponent={
          term ? <EmptyView code="search" title="暂无搜索内容" /> : <Text style={styles.empty}>{emptyText}</Text>
        }
        ListFooterComponent={footer}
        style={styles.list}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 50, backgroundColor: '#F4F4F4' },
  input: { flex: 1, marginHorizontal: spaces.edge, borderWidth: 0 },
  cancel: { minWidth: touchSize, minHeight: touchSize, justifyContent: 'center', paddingRight: spaces.edge },
  cancelText: { fontSize: fontSizes.body, color: normalColor },
  list: { flex: 1, backgroundColor: whiteColor },
  row: {
    minHeight: 41,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  name: { flex: 1 },
  text: { fontSize: fontSizes.body, color: blackColor },
  found: { color: '#0069c0' },
  empty: { paddingVertical: 60, textAlign: 'center', color: normalColor },
});
