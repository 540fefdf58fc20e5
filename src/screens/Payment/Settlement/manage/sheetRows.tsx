import { StyleSheet } from 'react-native';
import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { TableColumn } from '~/components/table/tableProps';
import type { SettlementContractLine } from '~/services/Payment/settlement';
import { grayTextColor } from '~/theme/colors';
import { amountText } from './settlementColumns';

export const SheetRow = (row: FieldRowProps) => (
  <FieldRow isTable noBorder={false} placeholder="—" labelStyle={styles.label} valueStyle={styles.value} {...row} />
);

export const AmountRows = ({ of }: { of: SettlementContractLine }) => (
  <>
    <SheetRow label="本期结算额" value={amountText(of.settlementAmount)} />
    <SheetRow label="本期结算应付额" value={amountText(of.payableAmount)} />
  </>
);

export const RemarkRow = ({ remark }: { remark?: string | null }) => (
  <SheetRow label="备注" value={remark || undefined} inline={!remark} />
);

export const amountColumn = (title: string, dataIndex: string, width: number): TableColumn => ({
  title,
  dataIndex,
  width,
  align: 'flex-end',
  render: amountText,
});

const styles = StyleSheet.create({
  label: { fontSize: 16, color: grayTextColor },
  value: { fontSize: 16 },
});
