import type { ScreenProps } from '~/navigation/ScreenProps';
import { SummaryPage } from './SummaryPage';
import { SettlementColumnConfigs } from './shared/SettlementColumnConfigs';
import { mergeMachines } from './summaries';

const fields = SettlementColumnConfigs[1].columns.map((field) =>
  field.dataKey === 'orders' ? { ...field, comConfig: { ...field.comConfig, showType: 'single' } } : field,
);

export default function SettlementMachineSummary({ route }: ScreenProps<'SettlementMachineSummary'>) {
  return <SummaryPage sheet={route.params.data} fields={fields} merge={mergeMachines} />;
}
