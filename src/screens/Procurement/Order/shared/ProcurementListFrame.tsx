import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FormValues } from '~/components/form/types';
import { PagedListView, type PagedRowsProps } from '~/components/lists/PagedListView';
import { whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { ListSearchHeader, type SearchField, type SortConfig } from './ListSearchHeader';

const PAUSE = 600;

interface ProcurementListFrameProps<Row> extends Omit<PagedRowsProps<Row>, 'params'> {
  searchParams: readonly SearchField[];
  sortConfig?: SortConfig;
  /** What the filters hold at first. */
  initParams?: FormValues;
}

/** A list of plans, orders or enquiries under its filters, which reach it once the person pauses. */
export function ProcurementListFrame<Row>({
  searchParams,
  sortConfig,
  initParams,
  ...list
}: ProcurementListFrameProps<Row>) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  // With all values, since a change that follows within the pause takes the place of this one.
  const search = (_: FormValues, all: FormValues) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => quietly(list.store.getSearchList(all)), PAUSE);
  };

  return (
    <View style={styles.page}>
      <ListSearchHeader
        searchParams={searchParams}
        store={list.store}
        sortConfig={sortConfig}
        initData={initParams}
        onValuesChange={search}
      />
      <PagedListView<Row> keyboardShouldPersistTaps="handled" {...list} params={initParams} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
