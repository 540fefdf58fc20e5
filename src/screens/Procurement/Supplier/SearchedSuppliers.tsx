import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchInput } from '~/components/search/SearchInput';
import type { PagedListStore } from '~/framework/PagedListStore';
import type { SupplierRecord } from '~/services/Procurement/supplier';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { isDisabled, withMainContact } from './rules';
import { SupplierRow } from './SupplierRow';

interface SearchedSuppliersProps {
  store: PagedListStore<SupplierRecord>;
  noun: string;
  chosenId?: string;
  /** Whether those that can't be chosen are grey. */
  marksDisabled?: boolean;
  onPress: (supplier: SupplierRecord) => void;
}

/** Suppliers with their contacts, under a field that searches them by name. */
export function SearchedSuppliers({ store, noun, chosenId, marksDisabled, onPress }: SearchedSuppliersProps) {
  const [text, setText] = useState('');
  return (
    <>
      <View style={styles.search}>
        <SearchInput
          placeholder={`搜索${noun}`}
          backgroundColor={newBackgroundColor}
          value={text}
          onChangeText={setText}
        />
      </View>
      <View style={styles.list}>
        <PagedListView
          store={store}
          params={{ name: text || undefined }}
          rowKey="supplierId"
          keyboardShouldPersistTaps="handled"
          emptyTitle={`暂无${noun}`}
          emptyProps={{ note: `快去添加${noun}吧～` }}
          extraData={`${chosenId} ${text}`}
          renderRow={({ item }) => (
            <SupplierRow
              hasContact
              supplier={item}
              search={text}
              isChosen={item.supplierId === chosenId}
              isGrey={marksDisabled && isDisabled(item) && item.supplierId !== chosenId}
              onPress={() => onPress(withMainContact(item))}
            />
          )}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  search: { paddingVertical: spaces.s, backgroundColor: whiteColor },
  list: { flex: 1 },
});
