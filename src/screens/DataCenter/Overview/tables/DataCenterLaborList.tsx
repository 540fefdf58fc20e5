/*
 * Shows the labour declarations of one project as a paged table under a filter bar. The status
 * record from the route fills the bar and also seeds the first query; from then on each confirmed
 * filter replaces the old one and goes into the list's parameters.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterBar } from '~/components/filter/FilterBar';
import { type FieldItem, getSearchValue } from '~/components/filter/fields';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { SectionGap, Spacer } from '~/components/layout/Dividers';
import { PagedListView } from '~/components/lists/PagedListView';
import { pickerDate } from '~/components/pickers/picker';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { getToday } from '~/utils/date';
import { quietly } from '~/utils/quietly';
import { laborColumns } from '../overviewColumns';

/**
 * The values equal the tab keys 1 to 3 of the labour card, so both places ask the service for the
 * same states.
 */
export const statusList = [
  { value: 1, label: '待审核' },
  { value: 2, label: '已通过' },
  { value: 3, label: '已拒绝' },
];

const fields: readonly FieldItem[] = [
  { key: 'teamName', label: '派工班组', comType: 'input' },
  {
    key: 'gmtCreate',
    label: '用工日期',
    // The picker opens on the day already chosen, or on today, and allows no later day than today.
    // The field is set only once the picker's promise resolves.
    onPress: (day, setDay) =>
      quietly(pickerDate({ selectedValue: day || getToday(), maxDate: getToday() }).then(setDay)),
    // Changes only what is displayed, for example 2024-03-05 to 2024年03月05日; the stored day stays
    // as it was.
    dealShowValue: (day) => dayjs(day).format('YYYY年MM月DD日'),
  },
  {
    key: 'status',
    label: '状态',
    comType: 'list',
    list: statusList,
    labelKey: 'label',
    rowKey: 'value',
    isShowSearchInput: false,
  },
];

/** The day labour that a project has declared. */
export default function DataCenterLaborList({ route }: ScreenProps<'DataCenterLaborList'>) {
  const { projectId } = useFormProject(route.params);
  const { dataCenterStore } = useStores();
  // The initializer runs once per mount, so later renders keep the same store and its loaded
  // pages.
  const [list] = useState(() => dataCenterStore.getLaborPageStore());
  // Uses the same status and fields as the bar, so the first request agrees with what the bar
  // shows.
  const [filter, setFilter] = useState(() => getSearchValue(route.params.status, fields));
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <SectionGap />
      <FilterBar fields={fields} data={route.params.status} onConfirm={setFilter} />
      <PagedListView
        store={list}
        params={{ projectId, ...filter }}
        columns={laborColumns}
        hasSideBorder
        ListFooterComponent={<Spacer height={100} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
