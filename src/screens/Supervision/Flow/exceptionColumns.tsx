/*
 * Holds the filter fields of the exception tables, the query made from them, and the columns for
 * exceptions and for persons. In a row of exceptions the source cell asks `sourceOf` what it can
 * open and draws itself as a link or as plain text accordingly. The person columns come from a
 * function, because the one with the created documents is there only if `hasOrder` is set.
 */
import type { FieldItem } from '~/components/filter/FilterBar';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { openSettlementPage } from '~/screens/Payment/Settlement/shared/settlementNameColumn';
import type { FlowException, FlowPerson } from '~/services/Supervision/businessFlow';
import { getRootStore } from '~/stores/RootStore';
import { dangerColor, primaryColor } from '~/theme/colors';

/**
 * The one date field covers two keys, `start` and `end`, under the names that `queryOf` takes
 * apart.
 */
export const exceptionFilters: FieldItem[] = [
  { key: 'dates', label: '申请日期', comType: 'date', keys: ['start', 'end'], flex: 2 },
  { key: 'userName', label: '负责人', comType: 'input' },
];

/** The service reads the days under `date`. Cleared ones are sent as nothing, which lifts the filter. */
export const queryOf = ({ start, end, userName }: { start?: string; end?: string; userName?: string }) => ({
  start: start || undefined,
  end: end || undefined,
  date: start ? { start, end } : undefined,
  userName: userName || undefined,
});

/** Where an exception comes from: a link, a settlement's page, or nothing to open. */
const sourceOf = ({ scheme, businessType, orderId }: FlowException) => {
  // A scheme comes first: a settlement that has one goes through `redirect`, and its order id
  // isn't looked at. The opener is returned, not called, so the cell can tell whether there is
  // one.
  if (scheme) return () => getRootStore().redirect(scheme);
  // A settlement without an order id gets no opener, like the other business types.
  if (businessType === 'settlement' && orderId) return () => openSettlementPage(orderId);
};

/**
 * `||` and not `??`, so an empty text shows as a dash too.
 */
const orDash = (text?: string | null) => text || '-';

export const exceptionColumns: TableColumn<FlowException>[] = [
  { title: '发生时间', dataIndex: 'date', width: 96, render: orDash },
  {
    title: '责任人',
    dataIndex: 'users',
    width: 64,
    // A user without a name keeps a place, so A and a nameless one read "A,-". No users, or an
    // empty list, give a single dash.
    render: (_, { users }) => (
      <Text numberOfLines={2}>{users?.map(({ username }) => username || '-').join(',') || '-'}</Text>
    ),
  },
  {
    title: '异常来源',
    dataIndex: 'source',
    width: 100,
    // Colour, press and role hang on the same `open`, so what looks like a link can also be
    // pressed.
    render: (source, row) => {
      const open = sourceOf(row);
      return (
        <Text style={open && { color: primaryColor }} onPress={open} accessibilityRole={open && 'link'}>
          {source || '-'}
        </Text>
      );
    },
  },
  {
    title: '异常原因',
    dataIndex: 'reason',
    flex: 1,
    render: (reason) => <Text style={{ color: dangerColor }}>{reason || '-'}</Text>,
  },
];

/** What people have made is shown where anything is made. */
export const personColumns = (hasOrder: boolean): TableColumn<FlowPerson>[] => [
  { title: '配置人员', dataIndex: 'orgName', width: 72, render: orDash },
  { title: '岗位', dataIndex: 'positionName', flex: 1, ellipsis: 1, render: orDash },
  ...(hasOrder
    ? [
        {
          title: '创建单据',
          dataIndex: 'count',
          width: 120,
          // A missing count reads as 0 and a missing label as nothing: 3 with 合同 gives 累计创建3个合同.
          render: (_: unknown, { count, label }: FlowPerson) => `累计创建${count ?? 0}个${label ?? ''}`,
        },
      ]
    : []),
];
