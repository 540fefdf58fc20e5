import CostCategoryField from '~/components/form/business/CostCategoryField';
import type { FormFieldSchema } from '~/components/form/types';
import { PaymentMethods } from '~/screens/Payment/PlannedRequest/shared/codes';
import type { PayScope } from '~/services/Payment/payRequest';
import { ActualAmountRow, AdvanceDeductionChoice, DeductionAmountInput } from '../fields/deductionRows';
import { InvoiceLinkField, PurchaseLinkField, SettlementLinkField } from '../fields/linkFields';
import { PayApplyAmountField } from '../fields/PayApplyAmountField';
import { PayContractField } from '../fields/PayContractField';
import { SubpackagePayEntry, TeamPayEntry } from '../fields/payEntries';
import { blockStyle, cell, TextRow } from '../fields/rowLook';
import { CostTypes, isAdvances, labels, PayType, type RowKey, TypeConfig } from '../vocabulary';
import { type dependentRows, hasCostRows, needsCostRows } from './requestRules';
import { linkedTotals, type RequestValues } from './requestValues';

interface RequestFieldSettings {
  type: number;
  scope: PayScope;
  values: RequestValues;
  advance?: number | string | null;
  /** Has the row for settlement sheets. */
  settles: boolean;
  /** The name of the contract that the request was saved under. */
  savedContract?: { value: string; label?: string | null };
  mayOpen: (key: RowKey) => boolean;
  mayChange: (key: keyof typeof dependentRows) => Promise<boolean>;
}

const row = (dataKey: RowKey, { comConfig, ...schema }: FormFieldSchema): FormFieldSchema => ({
  dataKey,
  label: labels[dataKey],
  comConfig: { ...cell, placeholder: '请选择', ...comConfig },
  ...schema,
});

/** The rows that a request of that type has, given what has been chosen so far. */
export function requestFields(settings: RequestFieldSettings): FormFieldSchema[] {
  const { type, scope, values, advance, settles, savedContract, mayOpen, mayChange } = settings;
  const { projectId, supplierId, teamId, subpackageId, contractId, applyId } = scope;
  const isLabor = type === PayType.LABOR;
  const mayDeduct = type === PayType.SUPPLIER;
  const needsCosts = needsCostRows(type, values);
  const guarded = (key: keyof typeof dependentRows) => ({
    projectId,
    beforeOnPress: () => mayOpen(key),
    beforeOnChange: () => mayChange(key),
  });

  const rows: (FormFieldSchema | false)[] = [
    row('name', { required: true, comConfig: { placeholder: '请输入', maxLength: 24, tailName: '付款申请单' } }),
    row('applyDate', { type: 'selectDate' }),
    row('typeText', { component: TextRow }),
    row('applyUserInfo', { type: 'personSelect', comConfig: { multi: false, projectId } }),
    isLabor
      ? row('teamInfo', { component: TeamPayEntry, required: true, comConfig: guarded('teamInfo') })
      : row('supplierInfo', {
          type: 'selectSupplier',
          required: true,
          comConfig: {
            ...guarded('supplierInfo'),
            route: 'PayRequestCreate',
            title: labels.supplierInfo,
            supplierTypes: TypeConfig[type]?.supplierTypes,
            supplierId,
          },
        }),
    type === PayType.SUBCONTRACT &&
      row('subpackageInfo', { component: SubpackagePayEntry, required: true, comConfig: guarded('subpackageInfo') }),
    row('contractId', {
      component: PayContractField,
      required: !isLabor,
      comConfig: { ...guarded('contractId'), type, supplierId, teamId, subpackageId, id: applyId, savedContract },
    }),
    settles &&
      row('relateSettlement', {
        component: SettlementLinkField,
        comConfig: {
          scope: { projectId, supplierId, teamId, contractId, applyId },
          beforeOnPress: () => mayOpen('relateSettlement'),
        },
      }),
    type === PayType.TAX_REFUND &&
      row('relateInvoice', {
        component: InvoiceLinkField,
        required: true,
        comConfig: { scope: { projectId, supplierId, contractId, applyId } },
      }),
    type === PayType.PURCHASE &&
      row('relatePurchase', {
        component: PurchaseLinkField,
        required: true,
        comConfig: { scope: { projectId, supplierId, applyId }, beforeOnPress: () => mayOpen('relatePurchase') },
      }),
    row('applyAmount', {
      component: PayApplyAmountField,
      required: true,
      comConfig: { placeholder: '请输入', ...linkedTotals(values) },
    }),
    mayDeduct &&
      row('isAdvanceDeduction', {
        component: AdvanceDeductionChoice,
        required: Number(advance) > 0,
        comConfig: { options: isAdvances, advance },
      }),
    mayDeduct &&
      values.isAdvanceDeduction === 1 &&
      row('advanceDeductionAmount', {
        component: DeductionAmountInput,
        required: true,
        comConfig: { placeholder: '请输入', advance },
      }),
    mayDeduct && row('actualAmount', { component: ActualAmountRow }),
    row('expectedPaymentMethod', { type: 'select', comConfig: { options: PaymentMethods, isLabelCenter: true } }),
    hasCostRows(type) &&
      row('costCategory', { type: 'radioButton', required: needsCosts, comConfig: { options: CostTypes } }),
    hasCostRows(type) &&
      !!values.costCategory && {
        dataKey: 'costCategoryInfo',
        label: labels.costCategoryInfo,
        component: CostCategoryField,
        required: needsCosts,
        style: blockStyle,
        comConfig: { projectId, costCategory: values.costCategory, hasBottomBorder: false },
        relations: ['applyAmount'],
        relationConfig: { applyAmount: { props: { costTotal: true } } },
      },
    row('accessories', { type: 'fileUpload' }),
  ];
  return rows.filter((one) => one !== false);
}
