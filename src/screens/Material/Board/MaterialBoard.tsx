import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { type Loaded, useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SectionGap } from '~/components/layout/Dividers';
import { LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import { navigate } from '~/navigation/navigate';
import type { MaterialBoardData } from '~/services/Material/materialBoard';
import { useStores } from '~/stores/useStores';
import { primaryColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { SummaryCard } from './SummaryCard';
import { BudgetSection } from './shared/BudgetSection';
import { getCostBars, getCostRisks, getCountBars, getCountRisks, getPointTexts } from './shared/figures';

/** A project's materials at a glance: budget against purchases, in kinds and in money. */
export default observer(function MaterialBoard() {
  const stores = useStores();
  const board = useLoaded(() => stores.materialsBoardStore.fetchMaterialBoard(), stores.projectId);
  const { data, loading, reload } = board;
  // Materials may have been linked meanwhile.
  useShownAgain(reload);
  return (
    <>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      {data ? <Board data={data} load={board} /> : <LoadState loading={loading} onRefresh={reload} />}
    </>
  );
});

function Board({ data, load: { loading, reload } }: { data: MaterialBoardData; load: Loaded }) {
  const [counts, costs] = useMemo(() => [getCountBars(data), getCostBars(data)], [data]);
  const link = () => navigate('MaterialBudgetOuter', { pointText: getPointTexts(data).outer });
  return (
    <ScrollView
      contentContainerStyle={styles.page}
      refreshControl={<RefreshControl refreshing={loading === 1} onRefresh={reload} />}
    >
      <View style={styles.band} />
      <SummaryCard data={data} />
      <RetryLine loading={failureOf(loading)} onRetry={reload} />
      <View style={styles.card}>
        <BudgetSection bars={counts} risks={getCountRisks(data)} onLink={link} />
        <SectionGap />
        <BudgetSection isFormat bars={costs} risks={getCostRisks(data)} onLink={link} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: spaces.edge, paddingBottom: spaces.l, gap: spaces.edge },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 64, backgroundColor: primaryColor },
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: whiteColor },
});
