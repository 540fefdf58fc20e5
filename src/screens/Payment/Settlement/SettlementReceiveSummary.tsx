import type { ComponentProps } from 'react';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { fittedColumns } from '~/components/table/fittedColumns';
import type { ScreenProps } from '~/navigation/ScreenProps';
import MaterialDetailTable from '~/screens/Procurement/shared/MaterialDetailTable';
import { SummaryPage } from './SummaryPage';
import { SettlementColumnConfigs } from './shared/SettlementColumnConfigs';
import { mergeReceipts } from './summaries';

const fields = SettlementColumnConfigs[4].columns.map((field) =>
  field.dataKey === 'orders'
    ? { ...field, component: MergedReceipts, comConfig: { ...field.comConfig, totalTitle: '材料合计(元)' } }
    : field,
);

export default function SettlementReceiveSummary({ route }: ScreenProps<'SettlementReceiveSummary'>) {
  return <SummaryPage sheet={route.params.data} fields={fields} merge={mergeReceipts} />;
}

/** What the names of the materials and the frame of the sheet take of the screen. */
const BESIDE_COLUMNS = 140;

function MergedReceipts({ columns, ...table }: ComponentProps<typeof MaterialDetailTable>) {
  const { width } = useScreenSize();
  return <MaterialDetailTable {...table} columns={fittedColumns(columns ?? [], width - BESIDE_COLUMNS)} />;
}
