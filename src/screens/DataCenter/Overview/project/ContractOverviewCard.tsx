/*
 * Shows a project's contracts: headline figures, category boxes, status tabs and a short table.
 * Two loads feed it. The first, counts, is fetched for a category and fills the figures, the
 * boxes, the tabs and the list of abnormal contracts; the second, list, fetches rows for the
 * category and status together. When the abnormal status is chosen, the table takes its rows from
 * counts instead, and list sends no request.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LoadingOverlay } from '~/components/states/LoadingOverlay';
import { RetryLine } from '~/components/states/RetryLine';
import { navigate } from '~/navigation/navigate';
import { getContractOverview, getContractOverviewList } from '~/services/DataCenter/projectData';
import { contractColumns } from '../overviewColumns';
import { OverviewCardTitle } from './OverviewCardTitle';
import { type FigureSpec, OverviewFigureGrid } from './OverviewFigureGrid';
import { OverviewTable } from './OverviewTable';
import { OverviewCategoryBox, OverviewStatusTab, OverviewStrip, type StatusSpec } from './OverviewTabs';
import { useOverview } from './useOverview';

/**
 * The last two parameters are field names to look up in the counts, not numbers. The entry for
 * code 4 thus reads todayMaterialCount and materialCount, and pressing its box asks for category
 * 4.
 */
const category = (label: string, code: number, today: string, all: string) => ({
  label,
  category: code,
  list: [
    { title: '今日', valueKey: today },
    { title: '累计', valueKey: all },
  ],
});

/**
 * The -1 of the first entry has to equal ALL, with which the card opens, or no box would be marked
 * at first. ALL itself can't be used here, as it is declared further down and has no value yet
 * while this list is built.
 */
const categories = [
  category('全部合同', -1, 'todayAllCount', 'allCount'),
  category('材料合同', 4, 'todayMaterialCount', 'materialCount'),
  category('劳务合同', 3, 'todayLaborCount', 'laborCount'),
  category('分包合同', 2, 'todaySubContractCount', 'subContractCount'),
  category('租赁合同', 1, 'todayTenancyCount', 'tenancyCount'),
  category('其他合同', 5, 'todayOtherCount', 'otherCount'),
];

const ALL = -1;
/** Comes with the figures instead of as a list of its own. */
const ABNORMAL = '异常';

/**
 * The numbers go to the service and to the ledger screen as they are. ABNORMAL is a string, so it
 * can't coincide with one of them, and it has to be caught before a request is made.
 */
const statuses: (StatusSpec & { status: number | typeof ABNORMAL })[] = [
  { title: '全部', valueKey: 'allStatus', status: ALL },
  { title: '有异常', valueKey: 'abnormalStatus', status: ABNORMAL, isException: true },
  { title: '履约中', valueKey: 'effectiveStatus', status: 1 },
  { title: '已结算', valueKey: 'settlementStatus', status: 4 },
  { title: '已中止', valueKey: 'abortStatus', status: 5 },
  { title: '已作废', valueKey: 'voidedStatus', status: 6 },
];

export function ContractOverviewCard({ projectId }: { projectId: string }) {
  // One object, because a new category also puts the status back to ALL, while a new status keeps
  // the category.
  const [choice, setChoice] = useState<{ category: number; status: number | typeof ABNORMAL }>({
    category: ALL,
    status: ALL,
  });
  const { status } = choice;
  // An answer of null becomes an empty object, which counts as data: the figures then show 0
  // instead of a dash.
  const counts = useOverview(
    () => getContractOverview({ projectId, category: choice.category }).then((answer) => answer ?? {}),
    choice.category,
  );
  // The service takes a list of statuses, so 4 is sent as [4] and ALL as [-1]. The abnormal choice
  // resolves to undefined at once.
  const list = useOverview(
    async () =>
      status === ABNORMAL
        ? undefined
        : getContractOverviewList({ projectId, category: choice.category, type: 2, inVoided: [status] }),
    choice,
  );
  // The table shows at most three abnormal contracts, but the whole list is handed on to the
  // screen behind the button.
  const [isAbnormal, abnormal] = [status === ABNORMAL, counts.data?.abnormalList ?? []];

  const figures: FigureSpec[] = [
    { title: '今日新增合同', valueKey: 'todayAllCount' },
    { title: '今日合同金额', valueKey: 'todayAmountTaxTotal', unit: '万', isFormat: true },
    {
      title: '甲方合同',
      valueKey: 'partyACount',
      // Category 6 has no box in the strip, so within this card it is reached only from this
      // figure.
      onPress: () => navigate('ContractLedger', { projectId, category: 6 }),
    },
    { title: '累计合同金额', valueKey: 'amountTaxTotal', unit: '万', isFormat: true },
  ];

  // With the abnormal status the table is given counts as its load and offers the retry itself.
  // The separate retry line is left out then, or the same failure would show twice.
  return (
    <>
      <OverviewCardTitle title="合同概览" popoverText="展示项目管理流程中的合同管理数 据，可快速跟进合同进度" />
      <OverviewFigureGrid list={figures} store={counts.data} />
      <View>
        <OverviewStrip>
          {categories.map((one) => (
            <OverviewCategoryBox
              key={one.label}
              data={one}
              store={counts.data}
              isSelect={one.category === choice.category}
              onPress={() => setChoice({ category: one.category, status: ALL })}
            />
          ))}
        </OverviewStrip>
        <OverviewStrip>
          {statuses.map((one) => (
            <OverviewStatusTab
              key={one.title}
              data={one}
              store={counts.data}
              isSelected={one.status === status}
              onPress={() => setChoice({ ...choice, status: one.status })}
            />
          ))}
        </OverviewStrip>
        <LoadingOverlay loading={counts.loading === 1} />
      </View>
      {!isAbnormal && counts.loading !== 1 && <RetryLine loading={counts.loading} onRetry={counts.reload} />}
      <OverviewTable
        load={isAbnormal ? counts : list}
        rows={isAbnormal ? abnormal.slice(0, 3) : list.data?.records}
        columns={contractColumns}
        emptyTitle="暂无合同"
        onRow={({ id }) => ({ onPress: () => navigate('ContractDetail', { id }) })}
        onMore={() =>
          status === ABNORMAL
            ? navigate('ExceptionContract', { projectId, exceptionList: abnormal })
            : navigate('ContractLedger', { projectId, category: choice.category, status: [status] })
        }
      />
    </>
  );
}
