import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { PagedListView } from '~/components/lists/PagedListView';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import type { MaterialCategory, MaterialRow } from '~/services/Material/material';
import { primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { PickerSearch } from './PickerSearch';
import { keyOfLine } from './SelectedMaterialSheet';
import { useAfterAdding } from './useAfterAdding';

interface CategoryListProps {
  placeholder?: string;
  /** The categories that hold a material of that name. */
  loadCategories: (search: string) => Promise<readonly MaterialCategory[] | null>;
  /** Whose categories they are: another one loads them anew. */
  subject?: unknown;
  store: PagedListStore<MaterialRow>;
  paramsOf: (subjectId: MaterialCategory['subjectId'], search: string) => object;
  renderRow: (item: MaterialRow) => ReactNode;
}

/** Categories on the left, and the materials of the chosen one on the right. */
export function CategoryList({ placeholder, loadCategories, subject, store, paramsOf, renderRow }: CategoryListProps) {
  const [search, setSearch] = useState('');
  const [tapped, setTapped] = useState<{ subjectId: MaterialCategory['subjectId']; search: string }>();
  const { data, isLoaded, loading, reload } = useLoaded(() => loadCategories(search), [subject, search]);
  const categories = (data ?? []).filter(({ countSize }) => countSize !== 0);
  const chosen =
    categories.find((one) => tapped?.search === search && one.subjectId === tapped.subjectId) ?? categories[0];
  useAfterAdding(() => {
    reload();
    if (chosen) quietly(store.refreshList());
  });

  return (
    <View style={styles.fill}>
      <PickerSearch isOnSubmit placeholder={placeholder} onSearch={setSearch} />
      {!isLoaded ? (
        <LoadState loading={loading} onRefresh={reload} />
      ) : !chosen && search ? (
        <EmptyView code="search" title="无结果" note="尝试其它搜索条件试试" bold />
      ) : (
        <Row style={styles.columns}>
          {chosen && (
            <View style={styles.categories}>
              <DataList
                data={categories}
                rowKey="subjectId"
                renderRow={({ item }) => (
                  <Category
                    name={item.name}
                    isChosen={item === chosen}
                    onPress={() => setTapped({ subjectId: item.subjectId, search })}
                  />
                )}
              />
            </View>
          )}
          <View style={styles.fill}>
            <PagedListView
              store={store}
              params={paramsOf(chosen?.subjectId, search)}
              keyExtractor={keyOfLine}
              keyboardShouldPersistTaps="handled"
              renderRow={({ item }) => renderRow(item)}
            />
          </View>
        </Row>
      )}
    </View>
  );
}

const Category = ({ name, isChosen, onPress }: MaterialCategory & { isChosen: boolean; onPress: () => void }) => (
  <TouchableOpacity
    style={[styles.category, isChosen && styles.chosen]}
    onPress={onPress}
    accessibilityRole="tab"
    accessibilityState={{ selected: isChosen }}
  >
    {isChosen && <View style={styles.mark} />}
    <Text bold={isChosen} style={isChosen && styles.blue}>
      {name || '未分类'}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  columns: { flex: 1, alignItems: 'stretch' },
  categories: { width: 120, backgroundColor: '#F1F2F4' },
  category: { minHeight: 52, justifyContent: 'center', padding: spaces.edge },
  chosen: { backgroundColor: whiteColor },
  mark: { position: 'absolute', left: 0, top: 16, bottom: 16, width: 3, backgroundColor: primaryColor },
  blue: { color: primaryColor },
});
