/*
 * Shows one flow node in two tabs: a filterable, paged table of its exceptions and a table of the
 * people configured for it. The screen builds one node object from the route and the project and
 * hands it to both. Exceptions are read from a page store in the shared data store, to which the
 * filter bar also speaks, whereas the people are loaded by a hook inside their own tab.
 */
import { StyleSheet, View } from 'react-native';
import picture from '~/assets/empty/pic_default_content.png';
import { FilterBar } from '~/components/filter/FilterBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Spacer } from '~/components/layout/Dividers';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { PagedListView } from '~/components/lists/PagedListView';
import { LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { brightBlueColor, dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { quietly } from '~/utils/quietly';
import { exceptionColumns, exceptionFilters, personColumns, queryOf } from './exceptionColumns';

/** What went wrong at one node of a flow, and who is responsible for it. */
export default function SuperviseExceptionList({ route: { params } }: ScreenProps<'SuperviseExceptionList'>) {
  // As hasOrder is compared by its string form, both true and 'true' count as yes, while false,
  // 'false' and undefined count as no.
  const { type, nodeType, hasOrder } = params;
  const { projectId } = useFormProject(params);
  const node = { projectId, type, nodeType };
  return (
    <TabView
      renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={30} underlineStyle={styles.underline} />}
      textStyle={styles.title}
      activeTextStyle={styles.activeTitle}
      pages={[
        { heading: '流程异常', content: <Exceptions node={node} /> },
        { heading: '配置人员', content: <Personnel node={node} hasOrder={String(hasOrder) === 'true'} /> },
      ]}
    />
  );
}

/**
 * These fields pick the node: they go to the paged list as its params and to the personnel load as
 * its argument.
 */
interface Node {
  projectId?: string;
  type: string;
  nodeType?: string | null;
}

/**
 * Filter bar and list share nothing but the store, so confirmed filters reach the rows through it.
 * Each row is keyed by order id and reason, as in "o1 没有合同", so that pair has to be unique within
 * the list.
 */
function Exceptions({ node }: { node: Node }) {
  const { flowExceptionPageStore } = useStores().dataStore;
  return (
    <View style={styles.page}>
      <FilterBar
        fields={exceptionFilters}
        onConfirm={(filters) => quietly(flowExceptionPageStore.getSearchList(queryOf(filters)))}
      />
      <PagedListView
        store={flowExceptionPageStore}
        params={node}
        columns={exceptionColumns}
        borderColor={dividerColor}
        // A document can be wrong in two ways.
        rowKey={({ orderId, reason }) => `${orderId} ${reason}`}
        emptyTitle="暂无流程异常"
      />
    </View>
  );
}

function Personnel({ node, hasOrder }: { node: Node; hasOrder: boolean }) {
  const { dataStore } = useStores();
  // The value of loading is more than a yes or no: the table shows itself as refreshing for
  // exactly 1, while LoadState gets the value as it is. Both use the same reload, LoadState before
  // anything is loaded and the table afterwards.
  const { data, isLoaded, loading, reload } = useLoaded(() => dataStore.fetchFlowPersonnelList(node), node);
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  return (
    <DataTable
      hasEmpty
      scrollY
      columns={personColumns(hasOrder)}
      borderColor={dividerColor}
      dataSource={data}
      rowKey="userId"
      emptyTitle="暂无配置人员"
      emptySource={picture}
      refreshing={loading === 1}
      onRefresh={reload}
      style={styles.page}
      tableFooter={<Spacer height={20} />}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  underline: { height: 4, backgroundColor: brightBlueColor },
  title: { fontSize: 18, color: grayTextColor },
  activeTitle: { fontSize: 18, fontWeight: '500', color: brightBlueColor },
});
