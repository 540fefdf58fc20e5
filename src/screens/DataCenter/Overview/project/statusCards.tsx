/*
 * Builds four project cards from plain specifications. createStatusCard closes over a
 * specification and returns a component that needs only a projectId. That component loads figures
 * and rows separately through useOverview, so each can fail or be reloaded without the other. The
 * figures feed both the grids and the counts on the tabs, while the key of the pressed tab is the
 * one piece of local state and decides which rows are requested and which columns are drawn.
 */
import { type ReactNode, useState } from 'react';
import type { Loaded } from '~/components/hooks/useLoaded';
import { RetryLine } from '~/components/states/RetryLine';
import type { OnRow, TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import {
  getConstructionOverview,
  getConstructionOverviewList,
  getFinanceOverview,
  getFinanceOverviewList,
  getInvoiceOverview,
  getLaborOverview,
  getLaborOverviewList,
} from '~/services/DataCenter/projectData';
import { getInvoiceOverviewList } from '~/services/Expense/invoiceManage';
import { dangerColor, primaryColor } from '~/theme/colors';
import { invoiceColumns, laborColumns, patrolColumns, settlementColumns } from '../overviewColumns';
import { OverviewCardTitle } from './OverviewCardTitle';
import { type FigureSpec, type FigureStore, OverviewFigureGrid } from './OverviewFigureGrid';
import { OverviewTable } from './OverviewTable';
import { OverviewStatusTab, OverviewStrip, type StatusSpec } from './OverviewTabs';
import { useOverview } from './useOverview';

/**
 * The key also marks the selected tab, by comparison with the card's state, so keys must differ
 * within one card. A tab may leave it out, and then undefined is its key.
 */
interface StatusTab extends StatusSpec {
  /** What the list is asked for. */
  key?: number;
}

/**
 * Row ties the parts together: what getRows delivers is what columns, rowKey and onRow must
 * accept. Each card below lets it be inferred rather than naming it.
 */
interface StatusCardSpec<Row> {
  title: string;
  popoverText: string;
  /**
   * The heading is split off for SmallSection, and the rest of each entry is spread into the grid.
   * The index serves as React key, which holds because a specification never changes its order.
   */
  figures: readonly { heading?: string; threeItem?: boolean; list: readonly FigureSpec[] }[];
  /** Over the tabs and the table. */
  listHeading?: string;
  /**
   * An empty list draws no strip, and the key then stays undefined. The titles serve as React
   * keys, so they must be unique within a card.
   */
  tabs: readonly StatusTab[];
  /**
   * The answer is typed unknown and later cast to FigureStore, so the compiler does not check a
   * valueKey against what the service really returns. Renaming a field there means changing the
   * strings here by hand.
   */
  getFigures: (projectId: string) => Promise<unknown>;
  /**
   * Takes the key of the selected tab, undefined where that has none. Null and undefined are
   * allowed as answers and go on to the table as they are.
   */
  getRows: (projectId: string, key: number | undefined) => Promise<readonly Row[] | null | undefined>;
  /**
   * Called on each render with the current key, so the columns can change along with the tab.
   */
  columns: (key: number | undefined) => readonly TableColumn<Row>[];
  rowKey?: keyof Row & string;
  emptyTitle: string;
  onRow?: OnRow<Row>;
  onMore: (projectId: string) => void;
}

/** A card of figures over the latest rows of a list, which tabs narrow. */
const createStatusCard =
  <Row,>(card: StatusCardSpec<Row>) =>
  ({ projectId }: { projectId: string }): ReactNode => {
    // The first tab is selected at the start. On the labour card that tab has no key, and on the
    // finance card there are no tabs, so both begin with undefined.
    const [key, setKey] = useState(card.tabs[0]?.key);
    // No subject is passed because the figures are the same under every tab.
    const figures: Loaded<unknown> = useOverview(() => card.getFigures(projectId));
    // The key is used twice: in the request, and as the subject that tells the hook which choice
    // the rows belong to.
    const list = useOverview(() => card.getRows(projectId, key), key);
    // The store stays undefined until the figures have loaded. A loaded answer of null becomes an
    // empty object instead, so that the grids and tabs can tell the two cases apart.
    const store = figures.isLoaded ? ((figures.data ?? {}) as FigureStore) : undefined;
    return (
      <>
        <OverviewCardTitle title={card.title} popoverText={card.popoverText} />
        {figures.loading !== 1 && <RetryLine loading={figures.loading} onRetry={figures.reload} />}
        {card.figures.map(({ heading, ...grid }, i) => (
          <SmallSection key={i} heading={heading}>
            <OverviewFigureGrid {...grid} store={store} />
          </SmallSection>
        ))}
        <SmallSection heading={card.listHeading}>
          {card.tabs.length > 0 && (
            <OverviewStrip>
              {card.tabs.map((tab) => (
                <OverviewStatusTab
                  key={tab.title}
                  data={tab}
                  store={store}
                  isSelected={tab.key === key}
                  onPress={() => setKey(tab.key)}
                />
              ))}
            </OverviewStrip>
          )}
        </SmallSection>
        <OverviewTable
          load={list}
          rows={list.data}
          columns={card.columns(key)}
          rowKey={card.rowKey}
          emptyTitle={card.emptyTitle}
          onRow={card.onRow}
          onMore={() => card.onMore(projectId)}
        />
      </>
    );
  };

/**
 * Without a heading only the children are drawn, so a specification can simply leave the heading
 * out.
 */
const SmallSection = ({ heading, children }: { heading?: string; children: ReactNode }) => (
  <>
    {heading && <OverviewCardTitle small title={heading} />}
    {children}
  </>
);

/**
 * Spread into the amounts of the finance and invoice cards. The pay figures of the labour card
 * state the same unit themselves, without isFormat.
 */
const inWan = { unit: '万', isFormat: true };

export const FinancialOverviewCard = createStatusCard({
  title: '财务结算',
  popoverText: '展示项目与供应商的结算情况，便于管理员统筹应付款项',
  figures: [
    {
      list: [
        { title: '结算单', valueKey: 'settlementCount', unit: '张' },
        { title: '累计结算金额', valueKey: 'settlementAmount', ...inWan },
        { title: '累计应付金额', valueKey: 'payableAmount', ...inWan },
        { title: '未付金额', valueKey: 'unpaidAmount', ...inWan },
      ],
    },
  ],
  listHeading: '最近结算',
  tabs: [],
  getFigures: (projectId) => getFinanceOverview({ projectId }),
  // With no tabs there is no key to pass on, so the second argument is left out.
  getRows: (projectId) => getFinanceOverviewList({ projectId }),
  columns: () => settlementColumns,
  emptyTitle: '暂无结算单',
  // Of the four cards, this is the one whose rows can be pressed.
  onRow: ({ id }) => ({ onPress: () => navigate('SettlementDetail', { id }) }),
  onMore: (projectId) => navigate('SettlementManage', { projectId }),
});

export const InvoiceOverviewCard = createStatusCard({
  title: '发票概览',
  popoverText: '展示项目管理流程中的发票数据，便于管理员统筹发票管理',
  figures: [
    {
      list: [
        { title: '进项发票', valueKey: 'incomeCount', unit: '张' },
        { title: '销项发票', valueKey: 'salesCount', unit: '张' },
        { title: '进项发票总额', valueKey: 'incomeBillingAmountTax', ...inWan },
        { title: '销项发票总额', valueKey: 'salesBillingAmountTax', ...inWan },
        { title: '进项发票税额', valueKey: 'incomeTaxAmount', ...inWan },
        { title: '销项发票税额', valueKey: 'salesTaxAmount', ...inWan },
      ],
    },
  ],
  listHeading: '发票管理',
  tabs: [
    { title: '全部', key: 0 },
    { title: '进项发票', valueKey: 'incomeCount', key: 1 },
    { title: '销项发票', valueKey: 'salesCount', key: 2 },
  ],
  getFigures: (projectId) => getInvoiceOverview({ projectId }),
  // The tab keys double as nature: 0 for all, 1 for incoming and 2 for sales invoices. The default
  // covers the undefined that the signature permits, though every tab here has a key.
  getRows: (projectId, nature = 0) => getInvoiceOverviewList({ projectId, nature }),
  columns: () => invoiceColumns,
  rowKey: 'counterParty',
  emptyTitle: '暂无材料',
  onMore: (projectId) => navigate('InvoiceManage', { projectId }),
});

export const LaborOverviewCard = createStatusCard({
  title: '劳务概览',
  popoverText: '展示项目管理流程中的劳务概览数据，便于管理员统筹劳务管理',
  figures: [
    {
      heading: '劳务班组',
      list: [
        { title: '劳务班组', valueKey: 'teamCount', unit: '个' },
        { title: '在册工人数', valueKey: 'teamWorkerCount', unit: '人' },
      ],
    },
    {
      heading: '当月工资结算',
      threeItem: true,
      list: [
        { title: '考勤人数', valueKey: 'monthAttendanceCount', popoverText: '记录当月存在考勤记录的用户数量' },
        { title: '累计应付工资', valueKey: 'teamWorkerTotalPay', unit: '万' },
        { title: '累计欠付工资', valueKey: 'teamWorkerTotalOwePay', unit: '万' },
      ],
    },
    {
      heading: '点工用工申报',
      list: [
        { title: '合计用工量', valueKey: 'pointWorkerAllCount', unit: '工' },
        { title: '合计用工金额', valueKey: 'pointWorkerAllPay', unit: '万' },
      ],
    },
  ],
  tabs: [
    { title: '全部', valueKey: 'statusAllCount' },
    { title: '待审核', valueKey: 'statusApprovalCount', key: 1 },
    { title: '已审核', valueKey: 'statusSuccessCount', key: 2 },
    { title: '已拒绝', valueKey: 'statusFailureCount', key: 3 },
  ],
  getFigures: (projectId) => getLaborOverview({ projectId }),
  // This service answers in pages, so the first page of three rows is requested and its records
  // are unwrapped. The tab for all has no key and sends status as undefined. A null answer yields
  // undefined, which getRows may return.
  getRows: async (projectId, status) =>
    (await getLaborOverviewList({ projectId, status, current: 1, size: 3 }))?.records,
  columns: () => laborColumns,
  emptyTitle: '暂无点工数据',
  onMore: (projectId) => navigate('DataCenterLaborList', { projectId }),
});

export const ConstructionOverviewCard = createStatusCard({
  title: '现场施工',
  popoverText: '展示项目管理流程中的现场施工情况，便于管理员统筹施工现场情况',
  figures: [
    {
      heading: '施工日志',
      list: [
        { title: '已提交', valueKey: 'submitPersons', totalValueKey: 'totalPersons', unit: '条', color: primaryColor },
        { title: '未提交', valueKey: 'unSubmitPersons', totalValueKey: 'totalPersons', unit: '条', color: dangerColor },
      ],
    },
    {
      heading: '项目进度',
      list: [
        { title: '进行中', valueKey: 'scheduleNotOverdue' },
        { title: '超期', valueKey: 'scheduleOverdue', color: dangerColor },
      ],
    },
    {
      heading: '巡检管理',
      list: [
        { title: '今日新增整改单', valueKey: 'todayRectificationForm', unit: '个' },
        { title: '累计未整改数', valueKey: 'allRectificationForm', unit: '个' },
        { title: '累计合格数', valueKey: 'qualifiedRectificationForm' },
        { title: '累计已整改', valueKey: 'rectifiedForm' },
      ],
    },
  ],
  tabs: [
    { title: '未整改', key: 0 },
    { title: '已整改', valueKey: 'count', key: 1 },
    { title: '合格', valueKey: 'count', key: 2 },
    { title: '已关闭', valueKey: 'count', key: 3 },
  ],
  getFigures: (projectId) => getConstructionOverview({ projectId }),
  // The tab keys double as status, from 0 for not yet rectified to 3 for closed.
  getRows: (projectId, status = 0) => getConstructionOverviewList({ projectId, status }),
  // The columns depend on the status, so patrolColumns needs an entry for each tab key, 0 to 3. A
  // new tab needs a new entry there as well.
  columns: (status = 0) => patrolColumns[status],
  emptyTitle: '暂无巡检数据',
  onMore: (projectId) => navigate('InspectionRecord', { projectId }),
});
