import { ScrollView, StyleSheet, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { Avatar } from '~/components/media/Avatar';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { FlowNodeQuery } from '~/services/Supervision/supervise';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, newBackgroundColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { ExceptionText } from './ExceptionText';

export default function ExceptionTodayDetail({ route: { params } }: ScreenProps<'ExceptionTodayDetail'>) {
  const { superviseStore } = useStores();
  const { projectId } = useFormProject(params);
  const query = { projectId, today: true, flowId: params.flowId, nodeKey: params.title };
  return (
    <View style={styles.page}>
      <Text style={styles.heading}>异常人员</Text>
      <People query={query} />
      <Text style={[styles.heading, styles.second]}>异常清单</Text>
      <PagedListView
        white
        store={superviseStore.todayFlowNodeListStore}
        params={query}
        renderRow={({ item: { message, timeFormat } }) => (
          <Row style={styles.row}>
            <Text style={styles.dot}>·</Text>
            <View style={styles.message}>
              <ExceptionText message={message} />
              <Text style={styles.time}>{timeFormat}</Text>
            </View>
          </Row>
        )}
      />
    </View>
  );
}

function People({ query }: { query: FlowNodeQuery }) {
  const { superviseStore } = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(() => superviseStore.fetchFlowNodePerson(query), query);
  return (
    <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.people}>
      {!isLoaded && <RetryLine loading={loading} onRetry={reload} />}
      {isLoaded && !data?.length && <Text style={styles.time}>暂无数据</Text>}
      {data?.map(({ userId, avatar, username }, i) => (
        <View key={userId ?? i} style={styles.person}>
          <Avatar circular isAvatar src={avatar} style={styles.avatar} />
          <Text style={styles.name} numberOfLines={1}>
            {username || '-'}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  heading: {
    padding: spaces.edge,
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
    fontSize: 20,
    fontWeight: 'bold',
    backgroundColor: whiteColor,
  },
  second: { marginTop: spaces.s },
  strip: { height: 105, flexGrow: 0, backgroundColor: whiteColor },
  people: { minWidth: '100%', alignItems: 'center', gap: spaces.m, paddingHorizontal: spaces.edge },
  person: { width: 64, alignItems: 'center', gap: spaces.xs },
  avatar: { width: 50, height: 50 },
  name: { fontSize: 14 },
  row: { gap: spaces.s, padding: spaces.edge },
  dot: { fontSize: 20, fontWeight: 'bold', lineHeight: 30 },
  message: { flex: 1 },
  time: { fontSize: fontSizes.note, color: grayTextColor },
});
