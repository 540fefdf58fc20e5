import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { PersonRow } from '~/screens/Workforce/shared/PersonRow';
import type { OnSiteTeam } from '~/services/WorkingHours/attendance';
import { useStores } from '~/stores/useStores';
import { brightBlueColor, grayColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

const byPlace = (_: unknown, index: number) => String(index);

/** Who is on the site, team by team, and the way to call them. */
export default function ScenePersons({ route: { params } }: ScreenProps<'ScenePersons'>) {
  const { attendanceStore } = useStores();
  const { projectId } = params;
  const load = useLoaded(() => attendanceStore.getOnlineWorkers({ projectId }), projectId);
  return (
    <View style={styles.page}>
      {load.isLoaded && (
        <Row style={styles.band}>
          <Text style={styles.total}>现场工人总数</Text>
          <Text style={styles.total}>{`${load.data?.totalWorker ?? 0} 人`}</Text>
        </Row>
      )}
      <RefreshList
        load={load}
        data={load.data?.teams}
        keyExtractor={byPlace}
        ListEmptyComponent={<NoContentView textTips="暂无数据" />}
        contentContainerStyle={styles.list}
        renderRow={({ item }) => <TeamCard team={item} />}
      />
    </View>
  );
}

function TeamCard({ team }: { team: OnSiteTeam }) {
  const [isOpen, setOpen] = useState(true);
  const workers = team.workers ?? [];
  return (
    <View style={styles.card}>
      <TouchableOpacity
        style={styles.head}
        onPress={() => setOpen(!isOpen)}
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
      >
        <Text style={styles.name}>{`${team.teamName || '-'}（${team.totalWorker ?? 0}人）`}</Text>
        <Animated.View style={[turning, { transform: [{ rotate: isOpen ? '0deg' : '180deg' }] }]}>
          <ChevronUp size={20} color={grayColor} />
        </Animated.View>
      </TouchableOpacity>
      {isOpen &&
        workers.map((worker, index) => (
          <PersonRow
            key={index}
            photo={worker.headPhoto}
            name={worker.name}
            phone={worker.phone}
            last={index === workers.length - 1}
          />
        ))}
    </View>
  );
}

const turning = {
  transitionProperty: 'transform',
  transitionDuration: 400,
  transitionTimingFunction: 'linear',
} as const;

const styles = StyleSheet.create({
  page: { flex: 1 },
  band: { justifyContent: 'space-between', padding: spaces.m, backgroundColor: brightBlueColor },
  total: { fontSize: fontSizes.title, fontWeight: 'bold', color: whiteColor },
  list: { flexGrow: 1, padding: spaces.edge, paddingTop: 0 },
  card: { marginTop: spaces.edge, borderRadius: 6, backgroundColor: whiteColor, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: spaces.m },
  name: { flex: 1, fontSize: 16, fontWeight: 'bold' },
});
