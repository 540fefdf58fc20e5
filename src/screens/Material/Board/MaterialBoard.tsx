import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { AccentSectionHeader } from '~/components/layout/AccentSectionHeader';
import { SectionGap } from '~/components/layout/Dividers';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { StackedBarChart } from '~/screens/DataCenter/shared/StackedBarChart';
import type { StackedBar } from '~/screens/DataCenter/shared/stackedBars';
import type { MaterialBoardData } from '~/services/materialBoard';
import { useStores } from '~/stores/useStores';
import { dangerColor, primaryColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { getCostBars, getCostRisks, getCountBars, getCountRisks, getPointTexts, type Risk } from './figures';
import { SummaryCard } from './SummaryCard';

/** A project's materials at a glance: budget against purchases, in kinds and in money. */
export default observer(function MaterialBoard() {
  const stores = useStores();
  const { data, loading, reload } = useLoaded(() => stores.materialsBoardStore.fetchMaterialBoard(), stores.projectId);
  // Materials may have been linked meanwhile.
  useShownAgain(reload);
  return (
    <>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      {data ? <Board data={data} /> : <LoadState loading={loading} onRefresh={reload} />}
    </>
  );
});

function Board({ data }: { data: MaterialBoardData }) {
  const [counts, costs] = useMemo(() => [getCountBars(data), getCostBars(data)], [data]);
  const link = () => navigate('MaterialBudgetOuter', { pointText: getPointTexts(data).outer });
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.band} />
      <SummaryCard data={data} />
      <View style={styles.card}>
        <Section bars={counts} risks={getCountRisks(data)} onLink={link} />
        <SectionGap />
        <Section isFormat bars={costs} risks={getCostRisks(data)} onLink={link} />
      </View>
    </ScrollView>
  );
}

interface SectionProps {
  bars: readonly StackedBar[];
  isFormat?: boolean;
  risks: readonly Risk[];
  onLink: () => void;
}

const Section = ({ bars, isFormat, risks, onLink }: SectionProps) => (
  <View>
    <AccentSectionHeader label="预算材料数与实际材料数对比" isBottomBorder={false} />
    <View style={styles.chart}>
      <StackedBarChart list={bars} isFormat={isFormat} />
      {risks.length > 0 && (
        <View style={styles.risks}>
          <Text bolder style={styles.risk}>
            风险提示：
          </Text>
          {risks.map(({ text, hasLink }) => (
            <View key={text}>
              <Text style={styles.risk}>{text}</Text>
              {hasLink && (
                <TouchableOpacity onPress={onLink} hitSlop={12} accessibilityRole="button">
                  <Text style={[styles.risk, styles.link]}>点此去关联</Text>
                </TouchableOpacity>
              )}
            </View>
          ))}
        </View>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { padding: spaces.edge, paddingBottom: spaces.l, gap: spaces.edge },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 64, backgroundColor: primaryColor },
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: whiteColor },
  chart: { padding: spaces.xs, paddingBottom: spaces.edge },
  risks: {
    marginTop: spaces.edge,
    marginHorizontal: spaces.s,
    padding: spaces.edge,
    gap: spaces.xs,
    borderWidth: 1,
    borderColor: dangerColor,
    borderRadius: 4,
  },
  risk: { fontSize: fontSizes.note, lineHeight: 20, color: dangerColor },
  link: { color: primaryColor },
});
