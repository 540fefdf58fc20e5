import { StyleSheet, View } from 'react-native';
import { type FieldItem, FilterBar } from '~/components/filter/FilterBar';
import { useHasBeen } from '~/components/hooks/useHasBeen';
import { PagedListView, type PagedTableProps } from '~/components/lists/PagedListView';
import { whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';

/** A paged table under its filters. While `frozen` from the start, it isn't there yet. */
export function FilteredTable<Row>({
  fields,
  frozen,
  ...table
}: PagedTableProps<Row> & { fields: readonly FieldItem[] }) {
  if (!useHasBeen(!frozen)) return null;
  return (
    <View style={styles.page}>
      <FilterBar fields={fields} onConfirm={(filters) => quietly(table.store.getSearchList(filters))} />
      <PagedListView<Row> {...table} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
