import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchHeader } from '~/components/search/SearchHeader';
import { EmptyView } from '~/components/states/EmptyView';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { dividerColor, newBackgroundColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';

/** Searches a list as the person types; it shows all of it at first. */
export default function MyWaitToDoListSearch({ navigation, route }: ScreenProps<'MyWaitToDoListSearch'>) {
  const { itemStore, itemRow, searchString, placeholder = '请输入搜索的待办内容', timer } = route.params;
  const [text, setText] = useState<string>();

  // What was opened from here may have been handled.
  useShownAgain(() => itemStore && quietly(itemStore.refreshList()));

  return (
    <View style={styles.page}>
      <SearchHeader
        placeholder={placeholder}
        inputStyle={styles.input}
        onChangeText={setText}
        onCancel={() => onBack(navigation)}
      />
      {itemStore ? (
        <PagedListView
          store={itemStore}
          params={{ [searchString]: text, ...(timer !== undefined && { timer }) }}
          renderRow={itemRow}
          emptyCode="search"
          emptyTitle="无数据"
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
        />
      ) : (
        <EmptyView code="search" title="无数据" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  input: { borderWidth: 1, borderColor: dividerColor },
});
