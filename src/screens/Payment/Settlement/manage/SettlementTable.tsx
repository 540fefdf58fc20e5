import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { Spacer } from '~/components/layout/Dividers';
import { PagedListView } from '~/components/lists/PagedListView';
import type { OnRow } from '~/components/table/tableProps';
import type { PagedListStore } from '~/framework/PagedListStore';
import { quietTable } from '~/screens/Payment/Plan/shared/BluePage';
import type { SettlementSheet } from '~/services/Payment/settlement';
import { settlementColumns } from './settlementColumns';

interface SettlementTableProps {
  store: PagedListStore<SettlementSheet>;
  params?: object;
  isSearch?: boolean;
  onRow?: OnRow<SettlementSheet>;
}

/** Settlement sheets, of the list or of its search. */
export const SettlementTable = observer(function SettlementTable({ isSearch, ...props }: SettlementTableProps) {
  const { total } = props.store;
  const columns = useMemo(() => settlementColumns(total, isSearch), [total, isSearch]);
  return (
    <PagedListView
      {...quietTable}
      {...props}
      columns={columns}
      emptyTitle="暂无结算记录"
      tableFooter={<Spacer height={50} />}
    />
  );
});
