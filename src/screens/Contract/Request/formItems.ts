import CostCategoryField from '~/components/form/business/CostCategoryField';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { contractCategories } from '~/services/Contract/contract';
import type { ContractDraft } from './ContractDraft';
import { ContactListField } from './fields/ContactListField';
import { ContractMaterialField } from './fields/ContractMaterialField';
import { DepositListField } from './fields/DepositListField';
import { LeaseInfoField } from './fields/LeaseInfoField';
import { SingleCheckBoxField } from './fields/SingleCheckBoxField';
import { WorkContentListField } from './fields/WorkContentListField';
import { categoryOptions, faultOfCosts, Nature } from './record';

const { CONTRACT_LEASE, CONTRACT_SUB, CONTRACT_WORKER, CONTRACT_MATERIAL, CONTRACT_CLIENT } = contractCategories;

const natures = [
  { value: Nature.MAIN, label: '主合同' },
  { value: Nature.SUPPLEMENT, label: '补充合同' },
  { value: Nature.REPLACEMENT, label: '替换合同' },
];
const floatingTypes = [
  { value: 0, label: '不浮动' },
  { value: 1, label: '上浮' },
  { value: -1, label: '下浮' },
];
const costCategories = [
  { value: 1, label: '单个分类' },
  { value: 2, label: '多个分类' },
];
const partyLabels: Record<number, string> = { [CONTRACT_SUB]: '分包商', [CONTRACT_CLIENT]: '发包单位' };

type More = Omit<FormFieldSchema, 'config'> & { onChange?: NonNullable<FormFieldSchema['config']>['onChange'] };

/** A placeholder is also what a missing value is refused with, so it names the field. */
const kind =
  (type: string, verb: string, settings?: FormValues) =>
  (id: string, label: string, { comConfig, onChange, ...more }: More = {}): FormFieldSchema => ({
    id,
    label,
    type,
    config: { onChange },
    comConfig: { placeholder: more.required ? verb + label : verb, ...settings, ...comConfig },
    ...more,
  });

const figure = { isNumDot: true, keyboardType: 'numeric' };
const input = kind('singleInput', '请输入');
const money = kind('singleInput', '请输入', { ...figure, unit: '元', maxLength: 15 });
const percent = kind('singleInput', '请输入', { ...figure, unit: '%', maxLength: 6 });
const select = kind('select', '请选择');
const otherContract = kind('selectContract', '请选择', { effectiveStatus: 1 });
const supplier = kind('selectSupplier', '请选择', { route: 'ContractRequest' });
const clause = kind('textarea', '请输入', { maxNum: 500, hasBorder: true });
const reckoned = kind('singleText', '-');

const when = (condition: unknown, ...fields: FormFieldSchema[]) => (condition ? fields : []);

/** The fields of a contract of the draft's category and nature. */
export const formItemsOf = (draft: ContractDraft) => [
  ...headOf(draft),
  ...amountsOf(draft),
  ...listsOf(draft),
  ...termsOf(draft),
];

function headOf(draft: ContractDraft) {
  const { category, nature, projectId, update } = draft;
  const party = partyLabels[category ?? 0] ?? '供应商';
  return [
    select('category', '合同类型', {
      required: true,
      comConfig: { options: categoryOptions },
      onChange: (value) => draft.changeCategory(value),
    }),
    select('nature', '合同性质', {
      required: true,
      comConfig: { options: natures },
      onChange: (value) => draft.changeNature(value),
    }),
    ...when(
      nature === Nature.SUPPLEMENT,
      otherContract('mainContract', '所属主合同', { required: true, comConfig: { projectId } }),
    ),
    ...when(
      nature === Nature.REPLACEMENT,
      otherContract('replacedContract', '被替换合同', { required: true, comConfig: { projectId } }),
    ),
    input('contractName', '合同名称', { required: true }),
    input('contractNumber', '合同编号', { required: true, onChange: () => draft.keepNumber() }),
    ...when(!update, {
      id: 'isAutoNumber',
      label: '自动编号',
      component: SingleCheckBoxField,
      config: { onChange: () => draft.renumber() },
      comConfig: { isCheck: Boolean(category), checkHint: '请先选择合同类型' },
    }),
    supplier('supplier', party, {
      group: true,
      required: true,
      comConfig: { title: party, projectId },
      onChange: (value) => draft.changeSupplier(value),
    }),
    input('socialCreditCode', '社会统一代码'),
    input('openBank', '开户银行'),
    input('bankCardNo', '银行账号', { comConfig: { keyboardType: 'numeric' } }),
  ];
}

function amountsOf(draft: ContractDraft): FormFieldSchema[] {
  const { category, projectId } = draft;
  const reckonTaxes = () => draft.reckonTaxes();
  return [
    money('amountTaxIncluded', '含税金额', { group: true, required: true, onChange: () => draft.changeAmount() }),
    percent('taxRate', '税率', { onChange: reckonTaxes }),
    reckoned('amountTaxFree', '不含税金额(元)'),
    reckoned('taxAmount', '税额(元)'),
    percent('earlyWarningRatio', '支付比例'),
    ...when(
      category === CONTRACT_MATERIAL,
      select('floatingType', '价格浮动', { comConfig: { options: floatingTypes } }),
      percent('floatingUpDown', '浮动比例'),
    ),
    ...when(
      category === CONTRACT_CLIENT,
      money('provisionalFunds', '暂列金'),
      money('provisionalValuation', '暂估价'),
      money('advancePayment', '预付款'),
      percent('advancePaymentRatio', '预付款比例'),
      clause('paymentMethod', '付款方式'),
    ),
    select('costCategory', '分类方式', {
      group: true,
      required: true,
      comConfig: { options: costCategories },
      onChange: (value) => draft.changeCostCategory(value),
    }),
    {
      id: 'costCategoryInfo',
      label: '成本分类',
      component: CostCategoryField,
      comConfig: { required: true, projectId, amountName: '合同金额', hasBottomBorder: false },
      relations: ['costCategory', 'amountTaxIncluded'],
      relationConfig: {
        costCategory: { props: { costCategory: true } },
        amountTaxIncluded: { props: { costTotal: true } },
      },
      config: {
        rules: [
          {
            async validator(_, lines) {
              const problem = faultOfCosts(lines, draft.values());
              if (problem) throw new Error(problem);
            },
          },
        ],
      },
    },
  ];
}

function listsOf(draft: ContractDraft): FormFieldSchema[] {
  const { category, projectId, materialType, canChangeType } = draft;
  return [
    ...when(category === CONTRACT_LEASE, {
      id: 'budgetLeaseList',
      label: '租赁信息',
      group: true,
      component: LeaseInfoField,
      comConfig: { update: draft.isFixed('budgetLeaseList'), projectId },
    }),
    ...when(hasMaterials(category), {
      id: 'budgetMaterialList',
      label: category === CONTRACT_SUB ? '分包材料' : '合同材料',
      group: true,
      component: ContractMaterialField,
      config: { onChange: (_, type) => draft.changeMaterialType(type) },
      comConfig: {
        update: draft.isFixed('budgetMaterialList'),
        projectId,
        materialType,
        canChangeType,
        loading: draft.materialsLoading,
        onRetry: () => draft.lookUpMaterials(),
      },
    }),
    ...when(category === CONTRACT_SUB || category === CONTRACT_WORKER, {
      id: 'budgetWorkContentList',
      label: '工程量清单',
      group: true,
      component: WorkContentListField,
      comConfig: { update: draft.isFixed('budgetWorkContentList') },
    }),
    { id: 'performanceBondList', label: '保证金信息', group: true, component: DepositListField },
  ];
}

export const hasMaterials = (category: number | undefined) =>
  category === CONTRACT_MATERIAL || category === CONTRACT_SUB;

const termsOf = ({ category, update }: ContractDraft): FormFieldSchema[] => [
  clause('projectMoney', '支付说明', { group: true }),
  clause('defaultClause', '违约说明'),
  { id: 'partyAContactPersonList', group: true, component: ContactListField },
  {
    id: 'partyBContactPersonList',
    group: true,
    component: ContactListField,
    comConfig: { identityText: category === CONTRACT_CLIENT ? '甲方' : '供应商', isSelect: false },
  },
  { id: 'contractAccessoryList', label: '上传合同', type: 'fileUpload', group: true },
  ...when(update, clause('reason', '修改原因', { group: true })),
];
