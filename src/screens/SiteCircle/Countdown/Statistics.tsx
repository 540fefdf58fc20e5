import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { isGranted } from '~/services/Organization/permission';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import { CountdownTeamStatsTab } from './CountdownTeamStatsTab';
import { MyStatistics } from './MyStatistics';

const tabs = ['我的统计', '团队统计'];

/** The person's own figures and, for those who may see them, the team's. */
export default function Statistics() {
  const { permissionStore } = useStores();
  const [index, setIndex] = useState(0);
  const { data, reload } = useLoaded(() => permissionStore.fetchHasPermission({ code: 'StatisticsTeam' }));
  useShownAgain(reload);
  const isForTeam = isGranted(data);

  return (
    <>
      {isForTeam && (
        <Row style={styles.tabs}>
          {tabs.map((title, i) => (
            <TouchableOpacity
              key={title}
              style={styles.tab}
              onPress={() => setIndex(i)}
              accessibilityRole="tab"
              accessibilityState={{ selected: i === index }}
            >
              <Text style={[styles.title, i === index && styles.chosen]}>{title}</Text>
              <View style={[styles.line, i === index && styles.shown]} />
            </TouchableOpacity>
          ))}
        </Row>
      )}
      {isForTeam && index ? <CountdownTeamStatsTab /> : <MyStatistics />}
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { backgroundColor: primaryColor },
  tab: { flex: 1, height: touchSize, alignItems: 'center', justifyContent: 'center', gap: 2 },
  title: { fontSize: fontSizes.body, color: whiteColor },
  chosen: { fontWeight: 'bold' },
  line: { width: 24, height: 3, borderRadius: 2 },
  shown: { backgroundColor: whiteColor },
});
