import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MapPin from 'lucide-react-native/icons/map-pin';
import { useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { NoContentView } from '~/components/states/NoContentView';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { RectifyGroup, RectifyGrouping } from '~/services/Safety/rectify';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { CountLine } from './CountLine';
import { RectifyGroupCard } from './RectifyGroupCard';
import { RectifyGroupSwitch } from './RectifyGroupSwitch';

/** The same for a person wherever the group stands; two people can share a name. */
const keyIn = (groups: readonly RectifyGroup[], place: number) => {
  const { title } = groups[place];
  return `${title} ${groups.slice(0, place).filter((group) => group.title === title).length}`;
};

/** A project's orders of today by person, and how many there are altogether. */
export default function RectifyOverview() {
  const { rectifyStore } = useStores();
  const { projectId, projectName } = useFormProject();
  const [groupBy, setGroupBy] = useState<RectifyGrouping>('proposer');
  const today = useLoaded(() => rectifyStore.fetchRectifyTodayList({ groupBy, projectId }), groupBy);
  const total = useLoaded(() => rectifyStore.fetchRectifyTotal({ projectId }));
  const reload = () => {
    today.reload();
    total.reload();
  };
  const regroup = (chosen: RectifyGrouping) => {
    if (chosen === groupBy) return;
    setGroupBy(chosen);
    total.reload();
  };
  const groups = today.data?.todayList ?? [];

  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={today.isLoaded && today.loading === 1} onRefresh={reload} />}
      >
        <View style={styles.project}>
          <MapPin size={16} color={primaryColor} />
          <Text style={styles.projectName}>{projectName || '-'}</Text>
        </View>
        <View style={styles.card}>
          <View style={styles.head}>
            <View style={styles.fill}>
              <Text style={styles.title}>今日整改单</Text>
              <CountLine total={today.data?.totalCount} open={today.data?.unrectifiedCount} />
            </View>
            <RectifyGroupSwitch initData={groupBy} callBack={regroup} />
          </View>
          {groups.map((group, index) => (
            <RectifyGroupCard
              key={`${groupBy} ${keyIn(groups, index)}`}
              data={group}
              lastItem={index === groups.length - 1}
              onRefresh={reload}
            />
          ))}
          {!groups.length && today.isLoaded && (
            <NoContentView
              textTips="今日无问题整改单"
              style={styles.empty}
              imageStyle={styles.emptyPicture}
              textStyle={styles.emptyText}
            />
          )}
          <RetryLine loading={today.loading} onRetry={today.reload} />
        </View>
        <TouchableOpacity
          style={[styles.card, styles.head]}
          accessibilityRole="button"
          onPress={() => navigate('RectifyList', { onRefresh: reload })}
        >
          <View style={styles.fill}>
            <Text style={styles.title}>截止今日所有整改单</Text>
            <CountLine lead="截止当前共计" total={total.data?.totalCount} open={total.data?.unrectifiredCount} />
          </View>
          <Text style={styles.more}>查看全部</Text>
          <ChevronRight size={18} color={grayTextColor} />
        </TouchableOpacity>
      </ScrollView>
      <FooterButton text="新增整改单" onPress={() => navigate('RectifyProjectCreate', { onRefresh: reload })} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: containerBackgroundColor },
  content: { padding: spaces.edge, gap: spaces.edge },
  project: { flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  projectName: { flexShrink: 1, fontSize: fontSizes.body, fontWeight: 'bold' },
  card: { padding: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, minHeight: touchSize },
  fill: { flex: 1 },
  title: { fontSize: fontSizes.title, lineHeight: 26, fontWeight: 'bold' },
  empty: { marginTop: spaces.m },
  emptyPicture: { height: 96 },
  emptyText: { marginTop: spaces.s, fontSize: fontSizes.body, fontWeight: 'normal', color: grayTextColor },
  more: { fontSize: fontSizes.note, color: grayTextColor },
});
