import CostCategoryField from '~/components/form/business/CostCategoryField';
import SupplierSelectField from '~/components/form/business/SupplierSelectField';
import CheckListRow from '~/components/form/fields/CheckListRow';
import FormDateField from '~/components/form/fields/FormDateField';
import InputRow from '~/components/form/fields/InputRow';
import type { FieldOption } from '~/components/form/fields/options';
import SelectField from '~/components/form/fields/SelectField';
import TextareaField from '~/components/form/fields/TextareaField';
import type { FieldComponent, FormFieldSchema } from '~/components/form/types';
import { ImageUploader } from '~/components/media/ImageUploader';
import { LoadFailure } from '~/components/states/LoadFailure';
import { ApplyAmountField } from '../shared/ApplyAmountField';
import * as codes from '../shared/codes';
import {
  AdvanceDeductionField,
  ContractDetailEntry,
  PayApplyContractField,
  SettlementSheetsField,
  WageSheetsField,
} from './rows';
import { actualAmountOf, contractChoices, type RequestValues } from './rules';
import type { RequestForm } from './useRequestForm';

type Settings = FormFieldSchema['comConfig'];

const row = (id: keyof RequestValues, label: string, component: FieldComponent, comConfig?: Settings) => ({
  id,
  label,
  component,
  comConfig,
});
const chosen: typeof row = (id, label, component, more) =>
  row(id, label, component, { placeholder: `请选择${label}`, ...more });
const typed: typeof row = (id, label, component, more) =>
  row(id, label, component, { placeholder: `请输入${label}`, ...more });
const select = (
  id: keyof RequestValues,
  label: string,
  options?: readonly FieldOption[],
  empty?: string,
  more?: Settings,
) => chosen(id, label, SelectField, { options, empty, extraStyle: { paddingVertical: 16 }, ...more });

const required = (field: FormFieldSchema) => ({ ...field, required: true });
const card = (first: FormFieldSchema, ...others: (FormFieldSchema | false)[]) => [
  { ...first, group: true },
  ...others.filter((field) => field !== false),
];

function accountRows({ values, banks }: RequestForm) {
  const bankChoices = banks.data?.map(({ openBank, category, accountList }) => ({
    label: `${openBank ?? ''}${category ? `(${category})` : ''}`,
    value: accountList ?? [],
  }));
  const cardChoices = values.outOpenBank?.map((account) => ({ label: account.bankCardNo ?? '-', value: account }));
  return [
    required(typed('bankCardNo', '银行卡号', InputRow, { keyboardType: 'number-pad' })),
    required(typed('bankCardName', '账户名', InputRow)),
    required(typed('openBank', '开户行', InputRow)),
    select('outBankType', '出款账户', codes.outBankTypes),
    { component: LoadFailure, comConfig: { of: banks } },
    select('outOpenBank', '出款开户行', bankChoices, values.outBankType ? '暂无可选的开户行' : '请先选择出款账户'),
    select('accountObj', '出款银行卡号', cardChoices, '请先选择出款开户行', {
      // Twenty digits fit narrow phones.
      valueStyle: { fontSize: 14 },
    }),
  ];
}

function amountRows({ values, summary, planAmount }: RequestForm) {
  const { earlyWarningAmount } = values.contractInfo ?? {};
  const limits = { isAdvance: values.isAdvance, planDetail: summary.data, earlyWarningAmount };
  const deducts = values.isDeductionAdvance === 1;
  const shown = (label: string, value: unknown, more?: Settings) => ({
    label,
    component: ApplyAmountField,
    comConfig: { isDetail: true, value, ...more },
  });
  return card(
    required(typed('applyAmount', '申请支付金额', ApplyAmountField, limits)),
    Number(planAmount) > 0 && shown('本月排款金额', planAmount),
    row('isDeductionAdvance', '是否使用预付款抵扣', CheckListRow, { list: codes.isImprestList }),
    deducts &&
      required(
        typed('advanceDeductionAmount', '预付款金额', AdvanceDeductionField, {
          contractSurplusAdvanceAmount: summary.data?.contractSurplusAdvanceAmount,
          amountTaxIncluded: values.applyAmount,
        }),
      ),
    deducts && shown('实付金额', actualAmountOf(values), limits),
    { label: '合同付款情况', component: ContractDetailEntry, comConfig: { summary, earlyWarningAmount } },
  );
}

/** The rows that the form shows as its values stand. */
export function requestFields(form: RequestForm): FormFieldSchema[] {
  const { values, contracts, projectId } = form;
  const supplierId = values.supplier?.supplierId;
  const scope = { projectId, supplierId, contractId: values.contractInfo?.value };
  const suppliers = { projectId, route: 'PaymentRequestCreate' };
  const obstacle = supplierId ? contracts.loading === 1 && '合同列表加载中，请稍候' : '请先选择供应商';
  const { costCategory } = values;
  return [
    ...card(
      required(chosen('supplier', '供应商', SupplierSelectField, suppliers)),
      { component: LoadFailure, comConfig: { of: form.plannedSupplier } },
      required(
        chosen('contractInfo', '合同', PayApplyContractField, {
          options: contractChoices(contracts.data),
          obstacle,
          onChanged: form.summary.reload,
        }),
      ),
      { component: LoadFailure, comConfig: { of: contracts } },
      required(select('type', '付款申请类型', codes.PaymentTypes)),
      required(chosen('planPaymentDate', '计划支付日期', FormDateField)),
    ),
    ...card(
      required(select('paymentMethod', '付款方式', codes.PaymentMethods)),
      ...(values.paymentMethod === codes.BANK_TRANSFER ? accountRows(form) : []),
    ),
    ...amountRows(form),
    ...card(
      required(select('isAdvance', '结算方式', codes.AdvanceTypes)),
      values.isAdvance === codes.ON_BEHALF &&
        required(chosen('entrustSupplier', '委托供应商', SupplierSelectField, suppliers)),
      row('reconciliationContractList', '对应结算单', SettlementSheetsField, { scope }),
      row('laborWageSettlements', '对应工资结算单', WageSheetsField, { scope }),
      required(select('hasInvoice', '发票情况', codes.InvoiceTypes)),
    ),
    ...card(
      row('costCategory', '成本分类', CheckListRow, { list: codes.CostTypes }),
      Boolean(costCategory) &&
        row('costCategoryInfo', '分类明细', CostCategoryField, {
          costCategory,
          costTotal: actualAmountOf(values),
          projectId,
          hasBottomBorder: false,
        }),
    ),
    ...card(row('paymentFile', '附件', ImageUploader), typed('remark', '用款内容', TextareaField, { maxNum: 500 })),
  ];
}
