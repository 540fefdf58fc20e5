import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FieldComponentProps, FormFieldSchema, FormValues } from '~/components/form/types';
import { navigate } from '~/navigation/navigate';
import { CreatorTimeFooter } from '~/screens/Procurement/shared/CreatorTimeFooter';
import type { ApprovalSettlementSheet } from '~/services/Payment/settlement';
import { placeholderTextColor } from '~/theme/colors';
import { slashDate } from '../fields/frames';
import { LinkText } from './LinkText';

/** The sheet with what its fields derive from it. */
const displayRecordOf = (sheet: ApprovalSettlementSheet) => ({
  ...sheet,
  remark: sheet.remark || '/',
  totalIncreaseAmount: sheet.totalIncreaseAmount || '0',
  settlementCycle: sheet.type === 6 ? `${slashDate(sheet.startDate)}~${slashDate(sheet.endDate)}` : undefined,
  costCategoryText: sheet.costCategory === 1 ? '单分类' : '多分类',
  costCategoryDetail: { costCategory: sheet.costCategory, subjectObj: sheet.subjectObj },
  contractInfo: { label: sheet.contractName, id: sheet.contractId },
});

interface SettlementSheetFormProps {
  sheet: ApprovalSettlementSheet;
  fields: readonly FormFieldSchema[];
  /** In place of the sheet's documents. */
  orders?: readonly object[];
}

/** A settlement in the fields of its type, only to be read: no form stands behind them, so they follow the sheet. */
export function SettlementSheetForm({ sheet, fields, orders }: SettlementSheetFormProps) {
  const record: FormValues = { ...displayRecordOf(sheet), orders: orders ?? sheet.orders };
  return (
    <>
      <View style={styles.frame}>
        {fields.map(({ dataKey = '', label, component, comConfig }) => {
          const Shown = component as ComponentType<FieldComponentProps>;
          return <Shown key={dataKey} label={label} value={record[dataKey]} {...comConfig} />;
        })}
      </View>
      <CreatorTimeFooter data={sheet} />
    </>
  );
}

const summaries = {
  settlementMachineLittleTitle: ['查看机械维度汇总', 'SettlementMachineSummary'],
  settlementReceiveLittleTitle: ['查看材料维度汇总', 'SettlementReceiveSummary'],
} as const;

/** Puts the way to its summary beside the title of a sheet's documents. */
export const withSummaryLinks = (fields: readonly FormFieldSchema[], data: ApprovalSettlementSheet) =>
  fields.map((field) => {
    const [content, name] = summaries[field.dataKey as keyof typeof summaries] ?? [];
    return name
      ? { ...field, comConfig: { right: <LinkText content={content} onPress={() => navigate(name, { data })} /> } }
      : field;
  });

const styles = StyleSheet.create({
  frame: { margin: 5, borderWidth: StyleSheet.hairlineWidth, borderColor: placeholderTextColor },
});
