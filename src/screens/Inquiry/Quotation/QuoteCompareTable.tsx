import { type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStable } from '~/components/hooks/useStable';
import { LoadState } from '~/components/states/LoadState';
import { NoContentView } from '~/components/states/NoContentView';
import { DataTable } from '~/components/table/DataTable';
import type { RowKey } from '~/components/table/tableProps';
import { failureOf } from '~/framework/loading';
import type { QuotedMaterial } from '~/services/Inquiry/quotation';
import { useStores } from '~/stores/useStores';
import { compareColumns, type PickedQuote } from './compareColumns';

export const TOTAL_PRICE = 'totalPrice';

export interface QuoteCompareTableHandle {
  getCheckedList(): QuotedMaterial[];
  /** The table stays where it was scrolled to. */
  reload(): void;
}

interface QuoteCompareTableProps {
  ref?: Ref<QuoteCompareTableHandle>;
  inquirySubjectId: string;
  inquirySubjectName?: string | null;
  projectId?: string;
  /** `TOTAL_PRICE` compares totals, anything else unit prices. */
  group: string;
  /** Materials can be ticked. */
  editStatus?: boolean;
  onPressQuote?: (picked: PickedQuote) => void;
}

/** Every supplier's price for each material of a category, beside the lowest. */
export function QuoteCompareTable({ ref, editStatus, onPressQuote, ...query }: QuoteCompareTableProps) {
  const root = useStores();
  const { data, loading, reload } = useLoaded(
    () => root.quotationStore.fetchQuoteItemList({ ...query, companyId: root.companyId }),
    [query, editStatus],
  );
  const rows = data?.materialList ?? [];
  // Ticks belong to the answer that they were made on.
  const [ticks, setTicks] = useState<{ on?: object; keys: readonly RowKey[] }>({ keys: [] });
  const keys = ticks.on === data ? ticks.keys : [];
  useImperativeHandle(ref, () => ({ getCheckedList: () => rows.filter(({ id }) => keys.includes(id)), reload }));

  const press = useStable((picked: PickedQuote) => onPressQuote?.(picked));
  const columns = useMemo(
    () => compareColumns(data?.supplierList ?? [], query.group === TOTAL_PRICE, editStatus ? undefined : press),
    [data, query.group, editStatus, press],
  );

  if (!data || failureOf(loading)) return <LoadState loading={loading} onRefresh={reload} />;
  if (!rows.length) return <NoContentView />;
  return (
    <DataTable
      hasSideBorder
      scrollY
      rowKey="id"
      columns={columns}
      dataSource={rows}
      rowSelection={
        editStatus ? { selectedRowKeys: keys, onChange: (next) => setTicks({ on: data, keys: next }) } : undefined
      }
    />
  );
}
