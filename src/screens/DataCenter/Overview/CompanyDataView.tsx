import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SectionGap } from '~/components/layout/Dividers';
import { LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import { dashboardCards } from '~/screens/DataCenter/shared/cards/dashboardCards';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';

/** What "更多" on a card opens. */
const moves: Record<string, () => void> = {
  gongsikanban: () => navigate('CompanyBoard'),
  zaijianxiangmu: () => navigate('ProjectHealthList', { isHealthy: 1 }),
};

/** The company's dashboard. A link can name the card to begin with. */
export function CompanyDataView() {
  const { dataStore } = useStores();
  const { code } = (useRoute().params ?? {}) as { code?: string };
  const { data, loading, reload } = useLoaded(() => dataStore.fetchDataCenter());
  const scroll = useRef<ScrollView>(null);
  const offsets = useRef<Record<string, number>>({});

  useEffect(() => {
    if (code) scroll.current?.scrollTo({ y: offsets.current[code] ?? 0 });
  }, [code]);

  if (!data) return <LoadState loading={loading} onRefresh={reload} />;
  return (
    <ScrollView ref={scroll} refreshControl={<RefreshControl refreshing={loading === 1} onRefresh={reload} />}>
      <SectionGap />
      {data.cards?.map((card) => {
        const Card = Object.hasOwn(dashboardCards, card.code) && dashboardCards[card.code];
        return Card ? (
          <View
            key={card.code}
            style={styles.card}
            onLayout={({ nativeEvent }) => {
              offsets.current[card.code] = nativeEvent.layout.y;
            }}
          >
            <Card data={card} move={moves[card.code]} />
          </View>
        ) : null;
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: 8, paddingHorizontal: 16, backgroundColor: whiteColor } });
