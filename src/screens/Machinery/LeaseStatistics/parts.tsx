import Store from 'lucide-react-native/icons/store';
import type { ReactNode } from 'react';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { FilterBar } from '~/components/filter/FilterBar';
import type { FieldItem } from '~/components/filter/fields';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn, TableProps } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import type { MaterialRow } from '~/services/Material/material';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export const itemFilter: FieldItem = { key: 'materialName', label: '租赁物', comType: 'input' };

export const nameColumn: TableColumn<MaterialRow> = {
  title: '租赁物名称',
  dataIndex: 'materialName',
  render: (_, row) => <MaterialNameCell data={row} hasTag={false} />,
};

/** An item can come twice, or without an id. */
export const byPlace = (_: unknown, index: number) => index;

export const orStroke = (figure: unknown) => (Number(figure) ? String(figure) : '/');

const dayKeys = ['startDate', 'endDate', 'start', 'end'];

/** A total is the query for the records behind it, which are to add up to it: so it names the days it was asked for. */
export function withDays<Item>(filters: object, rows: readonly Item[] | null | undefined) {
  const days = Object.fromEntries(Object.entries(filters).filter(([key]) => dayKeys.includes(key)));
  return rows?.map((row) => ({ ...row, ...days }));
}

interface FilteredProps<Answer> {
  fields: readonly FieldItem[];
  load: (filters: object) => Promise<Answer>;
  children: (answer: Answer | undefined) => ReactNode;
}

/** Figures under the filters that they were asked with, and never under others. */
export function Filtered<Answer>({ fields, load, children }: FilteredProps<Answer>) {
  const [filters, setFilters] = useState({});
  const { data, loading, reload } = useLoaded(() => load(filters), filters);
  return (
    <>
      <FilterBar fields={fields} onConfirm={setFilters} />
      <LoadState loading={loading} onRefresh={reload}>
        {() => children(data)}
      </LoadState>
    </>
  );
}

export const NoFigures = () => <EmptyView code="content" title="暂无统计数据" />;

interface LessorTablesProps<Item> extends Pick<TableProps<Item>, 'columns' | 'onRow'> {
  groups?: readonly { key?: string | null; data?: readonly Item[] | null }[];
}

/** A table for each lessor, under its name. */
export function LessorTables<Item>({ groups, ...table }: LessorTablesProps<Item>) {
  if (!groups?.length) return <NoFigures />;
  return (
    <FlatList
      data={groups}
      keyExtractor={(_, index) => String(index)}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <View>
          <Row style={styles.heading}>
            <Store size={18} color={primaryColor} />
            <Text bold style={styles.lessor}>
              {item.key || '-'}
            </Text>
          </Row>
          <DataTable {...table} dataSource={item.data} rowKey={byPlace} />
        </View>
      )}
    />
  );
}

export const Total = ({ children, isPlain }: { children: ReactNode; isPlain?: boolean }) => (
  <Text bold style={[styles.total, !isPlain && styles.link]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: spaces.edge, paddingBottom: spaces.m, gap: spaces.s },
  heading: { alignItems: 'center', gap: spaces.s, paddingVertical: spaces.edge },
  lessor: { flex: 1, fontSize: fontSizes.body },
  total: { fontSize: fontSizes.body },
  link: { color: primaryColor },
});
