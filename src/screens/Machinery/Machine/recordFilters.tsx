import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EditorProps, FieldItem } from '~/components/filter/fields';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchInput } from '~/components/search/SearchInput';
import { Text } from '~/components/text/Text';
import type { MachineStat } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { MachineDateFilter } from './MachineDateFilter';

const kinds = {
  机械: { store: 'filterMechanicalStore', name: 'materialName', key: 'supplierMaterial' },
  供应商: { store: 'filterSupplierStore', name: 'supplierName', key: 'supplierId' },
} as const;

/** A filter by the machines or the suppliers that have sheets. */
function listFilter(kind: keyof typeof kinds): FieldItem {
  const { store, name, key } = kinds[kind];
  function FilterList({ value, onChange }: EditorProps) {
    const [text, setText] = useState('');
    const row = (label: string, stat?: MachineStat) => (
      <Text
        style={[styles.row, stat?.[key] === value?.[key] && styles.chosen]}
        accessibilityRole="button"
        onPress={() => onChange(stat)}
      >
        {label}
      </Text>
    );
    return (
      <View style={styles.panel}>
        <SearchInput placeholder={`搜索${kind}`} value={text} onChangeText={setText} />
        {row(`全部${kind}`)}
        <PagedListView
          store={useStores().machineTeamStore[store]}
          params={{ [name]: text || undefined }}
          keyboardShouldPersistTaps="handled"
          extraData={value}
          renderRow={({ item }) => row(item[name] ?? '-', item)}
        />
      </View>
    );
  }
  return {
    key,
    label: `选择${kind}`,
    comType: 'auto',
    component: FilterList,
    keys: [name, key],
    dealValue: (stat) => ({ [name]: stat?.[name], [key]: stat?.[key] }),
    dealShowValue: (stat) => stat[name],
  };
}

export const recordFilters: FieldItem[] = [
  {
    key: 'dates',
    label: '选择日期',
    comType: 'auto',
    component: MachineDateFilter,
    keys: ['startDate', 'endDate'],
    dealShowValue: (span) => span.join('-'),
  },
  listFilter('机械'),
  listFilter('供应商'),
];

const styles = StyleSheet.create({
  panel: { height: 360, paddingTop: spaces.s, backgroundColor: whiteColor },
  row: { padding: spaces.edge, fontSize: fontSizes.body },
  chosen: { color: primaryColor },
});
