/*
 * Draws one fixed row for each company in the notification store, with a filter button and a
 * search bar above. The loader fills the store, and the rows are counted from the store's list,
 * not from what the hook returns. The filter is local state that goes to the panel and comes back
 * from it on confirmation.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Chevron } from '~/components/layout/Chevron';
import { DataList } from '~/components/lists/DataList';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { BluePage } from '~/screens/Payment/Plan/shared/BluePage';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor } from '~/theme/colors';
import { RecordFilter } from './RecordFilter';

interface Filter {
  kind?: string;
  /**
   * RecordFilter accepts a filter that fits its optional month fields. TypeScript rejects a type
   * that shares no property with such an all-optional one, so this field gives the two something
   * in common. Its type admits no date, and the screen doesn't ask for months.
   */
  startDate?: undefined;
}

/**
 * Serves both as the first state and as what a reset confirms, so the two are the same object.
 */
const NO_FILTER: Filter = {};
/**
 * The word is label and value at once, so choosing the first chip means the kind "采购超量" itself,
 * not a number.
 */
const kinds = ['采购超量', '采购超价', '收料超量'].map((kind) => ({ label: kind, value: kind }));

/** The form of the list of material exceptions, which the service doesn't answer yet: each company stands for one. */
export default observer(function DataCenterMaterialException() {
  const { notificationStore } = useStores();
  const { loading, reload } = useLoaded(() => notificationStore.fetchAllCompanyList());
  const [filter, setFilter] = useState(NO_FILTER);
  return (
    <BluePage>
      <RecordFilter
        groups={[{ key: 'kind', title: '异常筛选', options: kinds }]}
        value={filter}
        empty={NO_FILTER}
        onConfirm={setFilter}
      />
      <SearchEntryBar dark radius remote text="请输入材料名称" searchKey="projectName" />
      <LoadState loading={loading} onRefresh={reload}>
        {() => (
          <DataList
            data={notificationStore.companyList}
            emptyCode="content"
            renderRow={() => (
              <View style={styles.row}>
                <View>
                  <Text>螺纹钢筋</Text>
                  <Text style={styles.note}>Φ20以内/单位 t</Text>
                </View>
                <Chevron />
              </View>
            )}
          />
        )}
      </LoadState>
    </BluePage>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
  },
  note: { marginTop: 4, fontSize: 13, color: grayTextColor },
});
