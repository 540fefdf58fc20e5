/*
 * Loads today's supervision answer for one project and draws it as a single list: the summary
 * becomes the figure card in the header, and each flow becomes a block with its exception nodes.
 * Figures and rows come from the same load, so a refresh renews them together. A tap on the number
 * of people opens the list of persons for the project, a tap on a node opens its detail with the
 * flow's id.
 */
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Divider } from '~/components/layout/Dividers';
import { RefreshList } from '~/components/lists/RefreshList';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { ExceptionNodeRow } from './ExceptionNodeRow';
import { FigureCard } from './FigureCard';

/** What has gone wrong in a project's flows today. */
export function TodayFlowTab({ projectId }: { projectId: string }) {
  const { superviseStore } = useStores();
  const load = useLoaded(() => superviseStore.fetchSupervisionToday({ projectId }), projectId);
  // Without data both names are undefined, so the card gets undefined figures and the list no
  // rows, and nothing is read from a missing answer.
  const { summary, flows } = load.data ?? {};
  return (
    <RefreshList
      load={load}
      data={flows}
      rowKey="flowId"
      contentContainerStyle={styles.flows}
      renderHeader={
        <FigureCard
          title="今日业务流程使用情况"
          date={`(${formatDate(new Date(), 'MM月DD日')})`}
          list={[
            { label: '异常业务流(个)', value: summary?.flowCount },
            { label: '异常数(个）', value: summary?.nodeCount },
            {
              label: '异常人员(人）',
              value: summary?.userCount,
              // Of the three figures only this one leads anywhere; the others have no handler.
              onPress: () => navigate('ToDayExceptionPersonList', { projectId }),
            },
          ]}
        />
      }
      renderRow={({ item: { flowId, name, nodes } }) => (
        <View style={styles.flow}>
          <Text style={styles.name}>{name || '-'}</Text>
          {nodes?.map((node, i) => (
            <View key={node.name ?? i}>
              <Divider />
              <ExceptionNodeRow
                node={node}
                onPress={() => navigate('ExceptionTodayDetail', { title: node.name ?? '', projectId, flowId })}
              />
            </View>
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  flows: { paddingTop: spaces.s, paddingBottom: spaces.l },
  flow: { marginTop: 17, backgroundColor: whiteColor },
  name: { minHeight: 50, paddingHorizontal: 14, fontSize: 18, lineHeight: 50, fontWeight: 'bold' },
});
