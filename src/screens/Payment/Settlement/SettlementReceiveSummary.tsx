import type { ScreenProps } from '~/navigation/ScreenProps';
import MaterialDetailTable from '~/screens/Procurement/shared/MaterialDetailTable';
import { SummaryPage } from './SummaryPage';
import { SettlementColumnConfigs } from './shared/SettlementColumnConfigs';
import { mergeReceipts } from './summaries';

const fields = SettlementColumnConfigs[4].columns.map((field) =>
  field.dataKey === 'orders'
    ? { ...field, component: MaterialDetailTable, comConfig: { ...field.comConfig, totalTitle: '材料合计(元)' } }
    : field,
);

export default function SettlementReceiveSummary({ route }: ScreenProps<'SettlementReceiveSummary'>) {
  return <SummaryPage sheet={route.params.data} fields={fields} merge={mergeReceipts} />;
}
