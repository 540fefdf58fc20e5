/*
 * Loads the cards of the company's dashboard, draws those it knows and can scroll to the one that
 * the route names. Each card notes its vertical place once it is laid out, and the route's code is
 * either scrolled to at once or left waiting until that card reports its place. The data is asked
 * for again when the view is shown again or pulled down.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useShownAgain } from '~/components/hooks/useShownAgain';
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
  // What the cards count may have been dealt with meanwhile.
  useShownAgain(reload);
  // Only a pull runs through refresh, so the reload on being shown again leaves this spinner
  // alone.
  const [isRefreshing, refresh] = useRunning();
  const scroll = useRef<ScrollView>(null);
  const offsets = useRef<Record<string, number>>({});

  /** The card to go to once it has a place. */
  const awaited = useRef<string>(undefined);

  useEffect(() => {
    // On the first run the cards are usually still loading, so the code waits in awaited and the
    // card's onLayout does the scrolling.
    if (!code) return;
    if (code in offsets.current) scroll.current?.scrollTo({ y: offsets.current[code] });
    else awaited.current = code;
  }, [code]);

  if (!data) return <LoadState loading={loading} onRefresh={reload} />;
  return (
    <ScrollView
      ref={scroll}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => refresh(reload)} />}
    >
      <SectionGap />
      {data.cards?.map((card) => {
        // The codes come with the data, so one without a card is skipped. The own-property check
        // keeps a code such as "constructor" from finding something on the prototype.
        const Card = Object.hasOwn(dashboardCards, card.code) && dashboardCards[card.code];
        return Card ? (
          <View
            key={card.code}
            style={styles.card}
            onLayout={({ nativeEvent }) => {
              const { y } = nativeEvent.layout;
              offsets.current[card.code] = y;
              if (card.code !== awaited.current) return;
              awaited.current = undefined;
              scroll.current?.scrollTo({ y });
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
