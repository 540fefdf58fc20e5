import type { FieldItem } from '~/components/filter/FilterBar';
import type { RectificationForm, RectifyMonthSummary } from '~/services/Safety/rectify';
import { proposerUsers, rectifyUsers } from '~/services/Safety/rectify';
import { formatDate } from '~/utils/date';
import { statusOptions } from './shared/orderStatus';

type Summaries = readonly RectifyMonthSummary[] | null | undefined;

/** The summary of the month that a row belongs to. */
export const getMatchGroupItem = (summaries: Summaries, row: Pick<RectificationForm, 'month'>) =>
  row.month ? summaries?.find(({ month }) => month === row.month) : undefined;

type People = typeof proposerUsers;
const person = (key: string, label: string, ask: People, projectId: string | undefined): FieldItem => ({
  key,
  label,
  comType: 'asyncList',
  api: async (params: { projectId?: string }) => (await ask(params))?.list,
  params: { projectId },
  labelKey: 'userName',
  rowKey: 'userId',
  placeholder: '搜索内容',
});

export const listFilters = (projectId: string | undefined): FieldItem[] => [
  {
    key: 'month',
    label: '日期',
    comType: 'date',
    type: 'month',
    isShowDeadlines: false,
    dealValue: (range?: string[]) => range?.[0],
    dealShowValue: ([month]: string[]) => String(formatDate(month, 'YYYY年MM月') ?? ''),
  },
  person('proposerId', '检查人', proposerUsers, projectId),
  person('rectifierId', '整改人', rectifyUsers, projectId),
  {
    key: 'status',
    label: '状态',
    comType: 'list',
    list: statusOptions,
    labelKey: 'label',
    rowKey: 'code',
    isCenterAlign: true,
    isShowSearchInput: false,
  },
];
