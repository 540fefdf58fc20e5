import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useAfterPause } from '~/components/hooks/useAfterPause';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { SearchHeader } from '~/components/search/SearchHeader';
import { NoContentView } from '~/components/states/NoContentView';
import { HighlightText } from '~/components/text/HighlightText';
import { Text } from '~/components/text/Text';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { blackColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { EntryIcon, openEntry } from './entries';

/** Finds a function by its name. */
export default function WorkbenchSearch({ navigation }: ScreenProps<'WorkbenchSearch'>) {
  const stores = useStores();
  const [text, setText] = useState('');
  const name = useAfterPause(text, 200);
  const found = useLoaded(
    async () =>
      stores.workBenchStore.fetchFeatureSearchList({ projectId: await stores.getProjectId(), name: name || undefined }),
    name,
  );

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <SearchHeader
        placeholder="请输入"
        cancleStyle={styles.cancel}
        onChangeText={setText}
        onCancel={() => onBack(navigation)}
      />
      {name && found.data ? (
        <Text style={styles.count}>{`搜索结果 ${found.data.length}个${name}相关的应用`}</Text>
      ) : null}
      <RefreshList
        load={found}
        data={found.data}
        rowKey="resId"
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<NoContentView textTips="暂无数据" />}
        renderRow={({ item }) => (
          <View style={styles.row}>
            <EntryIcon entry={item} size={24} />
            <View style={styles.body}>
              <HighlightText name={item.name} search={name} style={styles.name} />
            </View>
            <Button bordered rounded style={styles.open} textStyle={styles.openText} onPress={() => openEntry(item)}>
              打开
            </Button>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  cancel: { color: primaryColor },
  count: { paddingHorizontal: 16, paddingVertical: 8, fontSize: 13, color: grayTextColor },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  body: { flex: 1 },
  name: { fontSize: 16, color: blackColor },
  open: { height: 32, minHeight: 32, paddingVertical: 0, alignSelf: 'center' },
  openText: { fontSize: 14 },
});
