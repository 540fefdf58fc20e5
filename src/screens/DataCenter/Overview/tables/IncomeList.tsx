/*
 * Shows a project's income and spending on two tab pages built from one component. Each entry of
 * kinds supplies the store, filter fields and columns of a page, and Records combines them with
 * the project. The pages share no filter or list, so narrowing one leaves the other as it was.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterBar } from '~/components/filter/FilterBar';
import type { FieldItem } from '~/components/filter/fields';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHasBeen } from '~/components/hooks/useHasBeen';
import { TabView } from '~/components/layout/TabView';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { FundsRecord } from '~/services/DataCenter/projectData';
import type { DataCenterStore } from '~/stores/DataCenter/DataCenterStore';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { expenditureColumns, incomeColumns } from '../overviewColumns';

/** The service sends the sum of all as the first row. */
const place: TableColumn<FundsRecord> = {
  title: '序号',
  key: 'place',
  width: 42,
  fixed: true,
  align: 'center',
  // Index 0 is falsy and gets the label for the total. The row after it has index 1, so the
  // numbering starts at 1 without any offset.
  render: (_, __, index) => (index ? index : <Text style={styles.total}>总计</Text>),
};

/**
 * The store type is taken from getIncomePageStore, so the payment store has to fit that type as
 * well.
 */
interface Kind {
  heading: string;
  getList: (store: DataCenterStore) => ReturnType<DataCenterStore['getIncomePageStore']>;
  fields: readonly FieldItem[];
  columns: readonly TableColumn<FundsRecord>[];
}

/**
 * The order matters: the screen opens page 1 for type 2 and page 0 for anything else, so income
 * must stay first and spending second.
 */
const kinds: readonly Kind[] = [
  {
    heading: '项目收入',
    getList: (store) => store.getIncomePageStore(),
    fields: [{ key: 'dates', label: '起止时间', comType: 'date', keys: ['startDate', 'endDate'] }],
    columns: [place, ...incomeColumns],
  },
  {
    heading: '项目支出',
    getList: (store) => store.getPaymentPageStore(),
    fields: [
      { key: 'contractName', label: '合同名称', comType: 'input' },
      { key: 'supplierName', label: '交易对手', comType: 'input' },
    ],
    columns: [place, ...expenditureColumns],
  },
];

/** All that a project has earned and spent. */
export default function IncomeList({ route }: ScreenProps<'IncomeList'>) {
  // Type is passed through Number below, so the text "2" from a link opens the spending page just
  // as the number does.
  const { projectId } = useFormProject(route.params);
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <TabView
        locked
        initialPage={Number(route.params.type) === 2 ? 1 : 0}
        pages={kinds.map((kind) => ({
          heading: kind.heading,
          content: (isActive) => <Records {...kind} projectId={projectId} isActive={isActive} />,
        }))}
      />
    </View>
  );
}

/**
 * Names only the dates, because they are the only values read singly. The contract and supplier
 * names of the spending page travel along in the spread.
 */
type Filter = { startDate?: string; endDate?: string };

function Records({ getList, fields, columns, projectId, isActive }: Kind & { projectId?: string; isActive: boolean }) {
  const { dataCenterStore } = useStores();
  // Each page asks for its store once per mount and keeps it over later renders.
  const [list] = useState(() => getList(dataCenterStore));
  const [filter, setFilter] = useState<Filter>({});
  // The list is not mounted before its page has been active, so a page nobody opens does not load
  // its rows.
  const hasOpened = useHasBeen(isActive);
  // A start date turns both into the pair dates, such as ["2024-01-01", "2024-01-31"], next to the
  // separate values. Without a start date, dates is undefined even if an end date is set.
  const { startDate, endDate } = filter;
  return (
    <View style={styles.page}>
      <FilterBar fields={fields} onConfirm={setFilter} />
      {hasOpened && (
        <PagedListView
          store={list}
          params={{ projectId, ...filter, dates: startDate ? [startDate, endDate] : undefined }}
          columns={columns}
          hasSideBorder
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  total: { fontWeight: 'bold' },
});
