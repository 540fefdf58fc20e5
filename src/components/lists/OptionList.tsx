import { memo, type ReactNode, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ImageSourcePropType,
  type ImageStyle,
  type ListRenderItem,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { dividerColor, primaryColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { isEmpty } from '~/utils/objects';
import { SearchInput } from '../search/SearchInput';
import { EmptyView, type EmptyViewProps } from '../states/EmptyView';
import { Text } from '../text/Text';

// biome-ignore lint/suspicious/noExplicitAny: the records are the caller's
type Item = any;

export interface OptionListProps<T = Item> extends Omit<FlatListProps<T>, 'data' | 'renderItem'> {
  list?: readonly T[] | null;
  /** The chosen record. */
  value?: T;
  /** Gets the tapped record, or nothing for "全部". */
  onChange?: (record?: T) => void;
  /** What is shown of a record. */
  labelKey?: string;
  /** What tells one record from another. */
  rowKey?: string | ((record: T) => unknown);
  /** Searched besides the label. */
  searchExtraKeys?: readonly string[];
  placeholder?: string;
  isShowSearchInput?: boolean;
  autoFocus?: boolean;
  searchStyle?: StyleProp<ViewStyle>;
  isShowAll?: boolean;
  isCenterAlign?: boolean;
  renderItem?: ListRenderItem<T>;
  emptyCode?: string;
  emptyTitle?: ReactNode;
  emptySource?: ImageSourcePropType;
  emptyImgStyle?: StyleProp<ImageStyle>;
  emptyProps?: EmptyViewProps;
}

/** One record out of many, with a search box and a first row that takes the choice back. */
export function OptionList<T extends object = Item>({
  list,
  value,
  onChange,
  labelKey = 'name',
  rowKey = 'id',
  searchExtraKeys = [],
  placeholder,
  isShowSearchInput = true,
  autoFocus = true,
  searchStyle,
  isShowAll = true,
  isCenterAlign,
  renderItem,
  style,
  emptyCode,
  emptyTitle,
  emptySource,
  emptyImgStyle,
  emptyProps,
  ...rest
}: OptionListProps<T>) {
  const [search, setSearch] = useState('');
  const read = (record: T | undefined, key: string) => (record as Item)?.[key];
  const identify = (record: T) => (typeof rowKey === 'function' ? rowKey(record) : read(record, rowKey));
  const chosen = isEmpty(value) ? undefined : identify(value as T);
  const rows = (list ?? []).filter(
    (record) =>
      record &&
      (!search || [...searchExtraKeys, labelKey].some((key) => String(read(record, key) ?? '').includes(search))),
  );
  const isNamed = emptyCode || emptyTitle || emptySource;

  return (
    <View style={styles.box}>
      {isShowSearchInput && (
        <SearchInput
          height={40}
          backgroundColor="white"
          style={[styles.search, searchStyle]}
          placeholder={placeholder}
          autoFocus={autoFocus}
          onChangeText={setSearch}
        />
      )}
      <FlatList
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        ListHeaderComponent={
          isShowAll ? (
            <OptionRow text="全部" isChosen={isEmpty(value)} isCenterAlign={isCenterAlign} onPress={onChange} />
          ) : undefined
        }
        ListEmptyComponent={
          <EmptyView
            {...(rest as object)}
            code={isNamed ? emptyCode : 'table'}
            title={isNamed ? emptyTitle : search ? `没有找到“${search}”` : '暂无数据'}
            source={emptySource}
            imgStyle={emptyImgStyle}
            {...emptyProps}
          />
        }
        {...rest}
        style={[styles.list, style]}
        data={rows}
        extraData={rest.extraData ?? value}
        keyExtractor={(record, index) => String(identify(record) ?? '') || String(index)}
        renderItem={
          renderItem ??
          (({ item }) => (
            <OptionRow
              text={read(item, labelKey)}
              record={item}
              isChosen={chosen !== undefined && identify(item) === chosen}
              isCenterAlign={isCenterAlign}
              onPress={onChange}
            />
          ))
        }
      />
    </View>
  );
}

interface OptionRowProps {
  text: string;
  record?: Item;
  isChosen: boolean;
  isCenterAlign?: boolean;
  onPress?: (record?: Item) => void;
}

const OptionRow = memo(function OptionRow({ text, record, isChosen, isCenterAlign, onPress }: OptionRowProps) {
  return (
    <TouchableOpacity
      style={styles.row}
      onPress={() => onPress?.(record)}
      accessibilityRole="button"
      accessibilityState={{ selected: isChosen }}
    >
      <Text style={[isCenterAlign && styles.centered, isChosen && styles.chosen]}>{text}</Text>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  box: { flexShrink: 1, backgroundColor: 'white' },
  search: { marginVertical: spaces.s, marginHorizontal: spaces.edge },
  list: { flexGrow: 0, minHeight: 200, maxHeight: 400 },
  row: {
    minHeight: touchSize,
    justifyContent: 'center',
    marginHorizontal: spaces.edge,
    paddingVertical: spaces.edge,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  centered: { textAlign: 'center' },
  chosen: { color: primaryColor, fontWeight: '500' },
});
