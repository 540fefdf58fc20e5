/*
 * Shows a project's basic figures as two pages swiped sideways, six figures to a page, with a row
 * of dots below. The data is not fetched here: it is read from the BaseData context, and its
 * groups are flattened into one store in which each grid cell looks up its own valueKey. Until the
 * data has come the store is undefined, and the cells show a dash.
 */
import { useContext, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { RetryLine } from '~/components/states/RetryLine';
import type { ProjectBaseData } from '~/services/DataCenter/projectData';
import { backgroundGaryColor, primaryColor } from '~/theme/colors';
import { overlaid } from '~/utils/objects';
import { OverviewCardTitle } from './OverviewCardTitle';
import { type FigureSpec, type FigureStore, OverviewFigureGrid } from './OverviewFigureGrid';
import { BaseData } from './useOverview';

/**
 * Each inner list is one page, and its six entries make two rows of three. A valueKey has to name
 * a field of the base data itself or of one of the groups merged by flat.
 */
const pages: readonly FigureSpec[][] = [
  [
    { title: '项目工期', valueKey: 'totalDays', unit: '天' },
    { title: '剩余工期', valueKey: 'surplusDays', unit: '天' },
    { title: '预算成本', valueKey: 'budgetAmount', unit: '万' },
    { title: '项目利润', valueKey: 'bookProfit', unit: '万' },
    { title: '项目收入', valueKey: 'totalIncome', unit: '万' },
    { title: '项目支出', valueKey: 'totalPayment', unit: '万' },
  ],
  [
    { title: '当月上报产值', valueKey: 'reportAmount', unit: '万' },
    { title: '累计上报产值', valueKey: 'accumulateReportAmount', unit: '万' },
    { title: '累计审定产值', valueKey: 'accumulateOutputAmount', unit: '万' },
    { title: '欠付金额', valueKey: 'unpaidSettlementFunds', unit: '万' },
    { title: '欠收金额', valueKey: 'ownedEngineeringFunds', unit: '万' },
    { title: '欠收发票金额', valueKey: 'ownedInvoiceFunds', unit: '万' },
  ],
];

/** Of two figures of one name the later group's counts, unless it has none. */
const flat = (data: ProjectBaseData) =>
  [data.income, data.cost, data.funds, data.owned, data.capital].reduce<object>(overlaid, data) as FigureStore;

export function BaseFigures() {
  // May be undefined, hence the optional chaining. Its reload serves the other readers of the same
  // context too.
  const load = useContext(BaseData);
  const { width } = useWindowDimensions();
  // Pages are as wide as the window, so at a width of 400 an offset of 230 gives round(0.575) = 1:
  // the second dot lights up once half of the page has passed.
  const [page, setPage] = useState(0);
  const store = load?.data && flat(load.data);
  return (
    <>
      <OverviewCardTitle title="基础数据" popoverText="展示多维度的业务数据指标，为业务管理提供基础依据" />
      <ScrollView
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {pages.map((list, i) => (
          <View key={i} style={{ width }}>
            <OverviewFigureGrid threeItem list={list} store={store} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {pages.map((_, i) => (
          <View key={i} style={[styles.dot, i === page && styles.current]} />
        ))}
      </View>
      {load && !load.isLoaded && load.loading !== 1 && <RetryLine loading={load.loading} onRetry={load.reload} />}
    </>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, paddingVertical: 8 },
  dot: { width: 10, height: 6, borderRadius: 3, backgroundColor: backgroundGaryColor },
  current: { width: 20, backgroundColor: primaryColor },
});
