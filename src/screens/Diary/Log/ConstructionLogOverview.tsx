/*
 * Lists projects in two tabs and offers a search by project name above them. Each tab and the
 * search own a separate paged store, so their pages and results don't mix. The tab's index ties
 * together its heading, its store and the filter sent with its requests.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabView } from '~/components/layout/TabView';
import type { RowInfo } from '~/components/lists/DataListRow';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import type { ConstructionLogOverviewItem } from '~/services/Diary/constructionLog';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { LogProjectRow } from './LogProjectRow';

/**
 * The order carries meaning: index 0 is sent as isCompleted 0 and index 1 as isCompleted 1.
 */
const tabs = ['未结档项目', '已结档项目'];

/** How far the logs of all projects are kept. */
export default function ConstructionLogOverview() {
  const { diaryStore } = useStores();
  // The initializer runs once, so the stores survive renders. Of the three, the first serves the
  // search and the rest match the tabs.
  const [[found, ...lists]] = useState(() =>
    Array.from({ length: 1 + tabs.length }, () => diaryStore.getConstructionLogOverviewPageStore()),
  );
  return (
    <View style={styles.page}>
      <SearchEntryBar
        text="输入关键字或词搜索"
        remote
        store={found}
        searchKey="projectName"
        renderItem={({ item }: RowInfo<ConstructionLogOverviewItem>) => <LogProjectRow project={item} hasState />}
      />
      <TabView
        pages={tabs.map((heading, isCompleted) => ({
          heading,
          // A tab out of view is frozen.
          content: (isActive) => (
            <PagedListView
              store={lists[isCompleted]}
              params={{ isCompleted }}
              frozen={!isActive}
              emptyTitle="没有施工记录"
              emptyCode="content"
              renderRow={({ item }) => <LogProjectRow project={item} />}
            />
          ),
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
