/*
 * Lists a project's flows with what has gone wrong in them so far, below a card of totals and a
 * chart. A single load feeds both the header and the rows, and each row is a block with a flow's
 * bars and its nodes. Two ways lead on from here: the figure for people opens the list of persons,
 * and a node opens its details.
 */
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Divider } from '~/components/layout/Dividers';
import { RefreshList } from '~/components/lists/RefreshList';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { HistoryFlow } from '~/services/Supervision/supervise';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { ExceptionNodeRow } from './ExceptionNodeRow';
import { FigureCard } from './FigureCard';
import { HorizontalBarList } from './HorizontalBarList';
import { StatisticChart } from './StatisticChart';

/** What has gone wrong in a project's flows so far. */
export function HistoryFlowTab({ projectId }: { projectId: string }) {
  const { superviseStore } = useStores();
  const load = useLoaded(() => superviseStore.fetchSupervisionHistory({ projectId }), projectId);
  const { summary, statistical, flowList } = load.data ?? {};
  return (
    <RefreshList
      load={load}
      data={flowList}
      rowKey="flowId"
      contentContainerStyle={styles.flows}
      renderHeader={
        <View style={styles.heading}>
          <FigureCard
            title="累计异常节点情况"
            list={[
              { label: '异常业务流(个)', value: summary?.flowCount },
              { label: '异常数(个）', value: summary?.nodeCount },
              {
                label: '异常人员(人）',
                value: summary?.userCount,
                // This handler makes the figure the one of the three with a chevron and a button
                // role.
                onPress: () => navigate('HistoryExceptionPersonList', { projectId }),
              },
            ]}
          />
          <StatisticChart statistical={statistical} barWidth={0.5} showNum={5} />
        </View>
      }
      renderRow={({ item }) => <Flow flow={item} projectId={projectId} />}
    />
  );
}

/**
 * A flow without nodes ends after its summary. The divider sits above each node, so it also parts
 * the first one from the summary. A node without an id takes its position as key. What is handed
 * on as data becomes the request of the next screen unchanged, so it needs the flow's id beside
 * the node's key; the name serves just as title.
 */
const Flow = ({ flow, projectId }: { flow: HistoryFlow; projectId: string }) => (
  <View style={styles.flow}>
    <View style={styles.summary}>
      <Text style={styles.name}>{flow.name || '-'}</Text>
      <Text style={styles.count}>{`${flow.count ?? 0}个异常节点`}</Text>
      <HorizontalBarList dataList={flow.statistical} />
    </View>
    {flow.nodes?.map((node, i) => (
      <View key={node.id ?? i}>
        <Divider />
        <ExceptionNodeRow
          node={node}
          onPress={() =>
            navigate('SingleDetailt', {
              data: { projectId, flowId: flow.flowId, nodeKey: node.nodeKey },
              title: node.name,
            })
          }
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  flows: { paddingTop: spaces.s, paddingBottom: spaces.l },
  heading: { backgroundColor: whiteColor },
  flow: { marginTop: 10, backgroundColor: whiteColor },
  summary: { gap: spaces.s, paddingTop: spaces.m, paddingBottom: 27, paddingHorizontal: 14 },
  name: { fontSize: 20, fontWeight: 'bold' },
  count: { fontSize: 14 },
});
