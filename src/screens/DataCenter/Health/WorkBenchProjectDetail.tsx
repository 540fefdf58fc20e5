/*
 * Shows the state of one project: risk levels on top, then its money, and for a direct project
 * also materials, exceptions and the latest footprints. Four requests run independently. The
 * summary decides whether there is a page at all, while each of the others fills its own section
 * and can be retried there. isDirect is worked out once from the route and passed down, and it
 * chooses between two layouts of the funds section. All four requests are repeated when the screen
 * is shown again.
 */
import ClockIcon from 'lucide-react-native/icons/clock';
import TrendingDownIcon from 'lucide-react-native/icons/trending-down';
import TrendingUpIcon from 'lucide-react-native/icons/trending-up';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { type Loaded, useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Divider, SectionGap, ThinLine } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { fundsLevel, scheduleLevel } from '~/screens/DataCenter/shared/healthLevels';
import { BudgetSection } from '~/screens/Material/Board/shared/BudgetSection';
import {
  getCostRisks,
  getCountRisks,
  getCostBars as getMaterialCosts,
  getCountBars as getMaterialCounts,
  getPointTexts,
} from '~/screens/Material/Board/shared/figures';
import type { ProjectSummary } from '~/services/DataCenter/projectHealth';
import type { MaterialBoardData } from '~/services/Material/materialBoard';
import { useStores } from '~/stores/useStores';
import {
  grayColor,
  grayTextColor,
  newBackgroundColor,
  noteColor,
  primaryColor,
  statusBarBlueColor,
  whiteColor,
} from '~/theme/colors';
import { decimal, isPositive } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { ComparisonBars } from './ComparisonBars';
import { exceptionGroup } from './exceptionGroups';
import { costLegend, getCostBars, getDistribution, getIncomeBars, incomeLegend } from './figures';
import { PieChartView } from './PieChartView';
import { ColorLegend, FundsEquation, Info, OwedFiguresRow, Section, SubTitle } from './pieces';

/** How one project is doing, down to what has gone wrong there and what was done last. */
export default function WorkBenchProjectDetail({ route }: ScreenProps<'WorkBenchProjectDetail'>) {
  // projectName isn't drawn here; it only becomes the title of the full exception list.
  const { projectId, projectName, managementType } = route.params;
  // The type may come as a number or as text, so 1 and "1" both count as direct. Anything else, a
  // missing type included, gives the shorter page with the funds alone.
  const isDirect = String(managementType) === '1';
  const { workBenchStore } = useStores();
  // The summary request needs both values. The other three send only the project, but are given
  // the same subject to load by.
  const subject = { projectId, isDirect };
  const summary = useLoaded(() => workBenchStore.fetchWorkbenchSummary(subject), subject);
  // This and the next two loads are also set up for a project that isn't direct, although its page
  // shows none of them: hooks can't be called conditionally.
  const exceptions = useLoaded(() => workBenchStore.fetchException({ projectId }), subject);
  const footprints = useLoaded(() => workBenchStore.fetchLatestFootprints({ projectId }), subject);
  const materials = useLoaded(() => workBenchStore.fetchMaterialBoard({ projectId }), subject);
  // What was shown as wrong may have been put right.
  useShownAgain(() => Promise.all([summary, exceptions, footprints, materials].map(({ reload }) => reload())));
  // An empty list can mean that nothing is wrong or that no answer has come, so the section below
  // checks isLoaded as well. It stays while the answer is missing, to offer the retry line, and
  // disappears once an empty list has been loaded. Of 5 entries the first 3 are shown, and the
  // rest are reached through the section's link.
  const wrong = exceptions.data?.listVO ?? [];

  // Everything below may rely on summary.data. The check is on the data and not on loading, so a
  // reload doesn't replace the page as long as the old data is kept. Hooks must stay above this
  // return, since React needs the same ones on each render.
  if (!summary.data) return <LoadState loading={summary.loading} onRefresh={summary.reload} />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <View style={styles.band} />
      <TopCard capital={summary.data.capital} />
      <Section title="资金">
        <Funds data={summary.data} isDirect={isDirect} />
      </Section>
      {isDirect && (
        <>
          <Section title="材料">
            <Part load={materials}>{materials.data && <Materials data={materials.data} projectId={projectId} />}</Part>
          </Section>
          {(wrong.length > 0 || !exceptions.isLoaded) && (
            <Section title="异常" onMore={() => push('ProjectList', { projectId, title: projectName ?? undefined })}>
              <Part load={exceptions}>
                {wrong.slice(0, 3).map(({ attribute, name, countInt }, i) => (
                  <View key={i} style={[styles.row, i > 0 && styles.line]}>
                    {exceptionGroup(attribute) && <Text style={styles.kind}>{exceptionGroup(attribute)}</Text>}
                    <Text style={styles.fill}>{name}</Text>
                    <Text style={styles.note}>异常数：{countInt ?? 0}</Text>
                  </View>
                ))}
              </Part>
            </Section>
          )}
          <Section title="工作足迹" onMore={() => push('WorkFootprint', { projectId })}>
            <Part load={footprints}>
              {footprints.data?.map(({ id, businessTypeName, message, gmtCreate }, i) => (
                <View key={id} style={[styles.footprint, i > 0 && styles.line]}>
                  <Text style={styles.kind}>{businessTypeName}</Text>
                  <Text>{message}</Text>
                  <Row style={styles.time}>
                    <ClockIcon size={12} color={grayColor} />
                    <Text style={styles.note}>{gmtCreate}</Text>
                  </Row>
                </View>
              ))}
            </Part>
          </Section>
        </>
      )}
    </ScrollView>
  );
}

/** A part that loads by itself, and can be asked for again. */
const Part = ({ load, children }: { load: Loaded; children: ReactNode }) =>
  load.isLoaded ? children : <RetryLine loading={load.loading} onRetry={load.reload} />;

/**
 * The two tiles differ: the left one shows the level's title, the right one the health figure
 * itself in the colour of its level. The sentence below them then names both levels in words.
 */
function TopCard({ capital }: Pick<ProjectSummary, 'capital'>) {
  // capital may be missing; both functions then get undefined and still have to return a title and
  // a colour, which are read without a check.
  const [schedule, funds] = [scheduleLevel(capital?.dateExplainInt), fundsLevel(capital?.capitalStatusInt)];
  // The loose comparison catches null and undefined but lets 0 through, so 0 remaining days read
  // "0" and not "-". The unit is added only to a real figure: 85 with "%" gives "85%", a missing
  // one just "-".
  const shown = (figure: string, unit: string) => (capital?.[figure] == null ? '-' : `${capital[figure]}${unit}`);
  return (
    <View style={[styles.card, shade]}>
      <Row>
        <View style={styles.tile}>
          <Text style={styles.note}>工期风险</Text>
          <Text style={[styles.level, { color: schedule.color }]}>{schedule.title}</Text>
        </View>
        <View style={styles.tile}>
          <Text style={styles.note}>资金健康度</Text>
          <Text style={[styles.level, { color: funds.color }]}>
            {formatNumber(capital?.capitalHealthy, '0,0.00', '-')}
          </Text>
        </View>
      </Row>
      <Row style={styles.words}>
        <Text style={styles.note}>
          项目工期进度{schedule.title}，资金健康度{funds.title}
        </Text>
        <Info
          actions={[
            { label: '·剩余工期/天', value: shown('surplusDays', '') },
            { label: '·项目工期/天', value: shown('totalDays', '') },
            { label: '·产值完成率', value: shown('proportion', '%') },
            { label: '·理论成本为', value: shown('theoreticalCost', '万') },
            { label: '·实际成本为', value: shown('actualCost', '万') },
            { label: '·成本节约为', value: shown('costSaving', '万') },
          ]}
        />
      </Row>
    </View>
  );
}

/**
 * The equations for book profit and actual profit are common to both kinds of project. A direct
 * one starts with its cost saving, adds income and costs, and has its three owed figures in one
 * row. Any other starts with the available funds, and spreads four owed figures over two rows, one
 * of them with a breakdown by subject.
 */
function Funds({ data, isDirect }: { data: ProjectSummary; isDirect: boolean }) {
  // Either block may be missing, hence the optional reads. Other costs are split into sign and
  // size for the equation: 12.5 becomes "+" and 12.5, -12.5 becomes "-" and 12.5, so the minus
  // isn't shown twice. Checking funds first keeps a missing block undefined, where the conversion
  // would otherwise make up a number.
  const { funds, owned } = data;
  return (
    <>
      {isDirect ? (
        <CostSaving {...data} />
      ) : (
        <FundsEquation
          isFormat
          total={funds?.availableFunds}
          totalTitle="可用资金/万元"
          list={[
            { title: '会计利润', funds: funds?.engineeringIncome },
            { operator: '-', title: '往来款', funds: funds?.intercourseFunds },
          ]}
          hintText="联营项目需支付资金，若大于可用资金，会导致项目资金风险"
        />
      )}
      <Divider />
      <FundsEquation
        isFormat
        total={funds?.bookProfit}
        totalTitle="会计利润/万元"
        list={[
          { title: '已收入金额', funds: funds?.totalIncome },
          { operator: '-', title: '已支付费用', funds: funds?.totalPayment },
        ]}
        hintText="会计利润是从实际的收入与支出角度来描述项目的利润"
      />
      <Divider />
      <FundsEquation
        isFormat
        total={funds?.actualProfit}
        totalTitle="实际利润/万元"
        list={[
          { title: '审定产值', funds: funds?.outputAmount },
          { operator: '-', title: '已结算金额', funds: funds?.settlementAmount },
          {
            operator: isPositive(funds?.otherBalance) ? '+' : '-',
            title: '其他费用',
            funds: funds && decimal(funds.otherBalance).abs().toNumber(),
          },
        ]}
        hintText="实际利润是在会计利润的基础上，考虑了项目应收应付款后得出的利润"
      />
      <SectionGap />
      {isDirect && <IncomeAndCost data={data} />}
      <SubTitle title="欠收欠付款" />
      {isDirect ? (
        <OwedFiguresRow
          isFormat
          list={[
            { title: '欠收金额/万元', funds: owned?.ownedEngineeringFunds },
            { title: '欠付金额/万元', funds: owned?.unpaidSettlementFunds },
            { title: '欠收发票/万元', funds: owned?.ownedInvoiceFunds },
          ]}
        />
      ) : (
        <>
          <OwedFiguresRow
            isFormat
            list={[
              { title: '欠收金额/万元', funds: owned?.ownedEngineeringFunds },
              {
                title: '其他欠收/万元',
                funds: owned?.otherOwnedFunds,
                actions: owned?.otherOwnedList?.map(({ subjectName, amount }) => ({
                  label: `·欠收${subjectName ?? ''}/万元`,
                  value: amount ?? '-',
                })),
              },
            ]}
          />
          <Divider />
          <OwedFiguresRow
            isFormat
            list={[
              { title: '欠付金额/万元', funds: owned?.unpaidSettlementFunds },
              { title: '欠收发票/万元', funds: owned?.ownedInvoiceFunds },
            ]}
          />
        </>
      )}
    </>
  );
}

/**
 * Gets the whole summary spread into props. Three fields feed it: the amount is
 * capital.costSaving, the arrow follows funds.costSavings, and the word with its percentage
 * follows funds.costSavingsPercent.
 */
function CostSaving({ capital, funds }: ProjectSummary) {
  // Whatever isn't positive, a missing figure included, gets the falling arrow. The icon's colour
  // repeats this test, so the two must be changed together.
  const Icon = isPositive(funds?.costSavings) ? TrendingUpIcon : TrendingDownIcon;
  // A fraction, not a percentage: 0.125 is shown as 12.5%. Multiplying it as a decimal avoids the
  // rounding tails of plain numbers, where 0.07 * 100 gives 7.000000000000001.
  const share = decimal(funds?.costSavingsPercent);
  // A share of 0 takes the second pair as well, but that is never seen, because the text is left
  // out for 0.
  const [word, color] = share.gt(0) ? ['节约', '#09A857'] : ['超支', '#E80000'];
  return (
    <View style={styles.saving}>
      <Row style={styles.savingRow}>
        <Icon size={36} color={isPositive(funds?.costSavings) ? '#09A857' : '#E80000'} />
        <View style={styles.fill}>
          <Text style={styles.note}>成本节约额/万元</Text>
          <Text style={styles.level}>{capital?.costSaving ?? '-'}</Text>
        </View>
        {!share.eq(0) && (
          <Text style={{ color }}>
            {word} {formatNumber(share.times(100).toNumber())}%
          </Text>
        )}
      </Row>
      <Text style={styles.hint}>此指标为理论成本与实际成本之间的差额，反应项目的成本管理能力</Text>
    </View>
  );
}

/**
 * Only rendered for a direct project. Income and costs are two separate bar lists, and each is
 * scaled to its own largest total, so bars of equal length in the two lists don't stand for equal
 * amounts. Each legend has to list the colours used by the bars below it.
 */
function IncomeAndCost({ data }: { data: ProjectSummary }) {
  // The ring and its legend are drawn from this one list, which keeps their colours and names in
  // agreement. If it is empty, both are left out and only the heading remains. A missing total
  // leaves the middle of the ring blank instead of showing "undefined".
  const distribution = getDistribution(data);
  return (
    <>
      <SubTitle title="收支" />
      <Row style={styles.legend}>
        <ColorLegend list={incomeLegend} />
        <Text style={styles.note}>单位: 万元</Text>
      </Row>
      <ComparisonBars list={getIncomeBars(data)} />
      <ThinLine />
      <Row style={styles.legend}>
        <ColorLegend list={costLegend} />
        <Text style={styles.note}>单位: 万元</Text>
      </Row>
      <ComparisonBars list={getCostBars(data)} />
      <SectionGap />
      <SubTitle title="已支付费用公布" unit="单位: 万元" />
      {distribution.length > 0 && (
        <>
          <PieChartView data={distribution} centerText={String(data.distribute?.totalPayment ?? '')} />
          <Row style={styles.legend}>
            <ColorLegend list={distribution} />
          </Row>
        </>
      )}
      <SectionGap />
    </>
  );
}

/**
 * Both comparisons, by count and by cost, are derived from the same board data and open the same
 * budget screen. The parent renders this only once the data is there, so nothing is checked here.
 */
function Materials({ data, projectId }: { data: MaterialBoardData; projectId: string }) {
  // The texts for the budget screen are worked out when the link is pressed, not on each render.
  const link = () => push('MaterialBudgetOuter', { projectId, pointText: getPointTexts(data).outer });
  return (
    <>
      <BudgetSection
        isNumbered
        title="计划材料数与实际材料数对比"
        bars={getMaterialCounts(data)}
        risks={getCountRisks(data)}
        onLink={link}
      />
      <SectionGap />
      <BudgetSection isFormat isNumbered bars={getMaterialCosts(data)} risks={getCostRisks(data)} onLink={link} />
    </>
  );
}

const gradient = 'linear-gradient(to right, #FFFFFF, #E9F4FF)';
/**
 * The gradient is given under both names, the experimental one of React Native and the standard
 * CSS one, so the two must keep the same value.
 */
const shade = { experimental_backgroundImage: gradient, backgroundImage: gradient };

/**
 * The band is positioned absolutely and rendered before the top card, so it takes no room and the
 * card lies over it. With a padding of 12 and a height of 58, the blue reaches 46 below the card's
 * upper edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  content: { padding: 12, paddingBottom: 24 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 58, backgroundColor: primaryColor },
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: whiteColor },
  tile: { flex: 1, alignItems: 'center', gap: 6, paddingTop: 16 },
  level: { fontSize: 22, fontWeight: 'bold' },
  words: { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 14 },
  note: { fontSize: 13, color: grayTextColor },
  saving: { gap: 8, padding: 16 },
  savingRow: { alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  hint: { fontSize: 12, lineHeight: 17, color: noteColor },
  legend: { alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 16 },
  line: { borderTopWidth: 1, borderTopColor: '#f2f2f2' },
  kind: { fontSize: 13, color: primaryColor },
  footprint: { gap: 4, marginHorizontal: 16, paddingVertical: 12 },
  time: { alignItems: 'center', gap: 4 },
});
