import type { QuotedColumn } from '~/screens/Approval/Views/shared/EnquiryMaterialForm';

export const pricingStatuses: Readonly<Record<number, { text: string; color: string }>> = {
  1: { text: '审批中', color: '#FF7D00' },
  2: { text: '已驳回', color: '#FF3B30' },
  3: { text: '已通过', color: '#00B632' },
  4: { text: '已指定', color: '#1677FF' },
};

/** The columns of priced lines, after their materials; `price` adds to that of the price. */
export const pricedColumns = <Price extends object>(price?: Price) =>
  [
    { label: '数量', dataIndex: 'consumption', width: 70 },
    { label: '报价(元)', dataIndex: 'quotePrice', width: 113, align: 'flex-end', ...price },
    { label: '小计', dataIndex: 'subtotal', width: 113, align: 'flex-end' },
    { label: '需要日期', dataIndex: 'needDate', width: 113, type: 'date' },
  ] satisfies QuotedColumn[];
