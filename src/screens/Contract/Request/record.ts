import type { FormValues } from '~/components/form/types';
import type {
  ContactPersonLine,
  ContractMaterialLine,
  ContractRequestRecord,
  ContractTerms,
  DepositLine,
  LeaseLine,
  WorkContentLine,
} from '~/services/Contract/contract';
import { contractCategories } from '~/services/Contract/contract';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import { decimal, isPositive, sumOf } from '~/utils/amounts';
import { newLeaseLine } from './fields/leaseLines';
import { isGiven } from './fields/lines';

export const categoryOptions = [
  { value: contractCategories.CONTRACT_MATERIAL, label: '采购' },
  { value: contractCategories.CONTRACT_LEASE, label: '租赁' },
  { value: contractCategories.CONTRACT_WORKER, label: '劳务' },
  { value: contractCategories.CONTRACT_SUB, label: '专业工程分包' },
  { value: contractCategories.CONTRACT_CLIENT, label: '甲方' },
  { value: contractCategories.CONTRACT_OTHER, label: '其他' },
];

export const Nature = { MAIN: 1, SUPPLEMENT: 2, REPLACEMENT: 3 } as const;

const orOne = <Line>(list: readonly Line[] | null | undefined, blank: Line) => (list?.length ? list : [blank]);

/** What the form starts from: the contract to sign, change or request anew, or nothing. */
export function initialValuesOf(contract: ContractTerms): FormValues {
  const { partyBId, partyBUnit, mainContractId, mainContractName, replacementContract: replaced } = contract;
  const replacedId = replaced?.contractIdList?.[0];
  const replacedNames = replaced?.contractNameList?.filter(Boolean).join(',');
  return {
    ...contract,
    ...contract.floating,
    isAutoNumber: !contract.contractNumber,
    supplier: partyBId || partyBUnit ? { supplierId: partyBId, supplierName: partyBUnit } : undefined,
    // The service may know only which contract it is, or only what it is called.
    mainContract:
      mainContractId || mainContractName ? { id: mainContractId, contractName: mainContractName } : undefined,
    replacedContract:
      replacedId || replacedNames ? { id: replacedId, contractName: replacedNames, replaced } : undefined,
    amountTaxIncluded: String(contract.amountTaxIncluded || ''),
    costCategory: contract.costCategory ?? 1,
    partyAContactPersonList: orOne(contract.partyAContactPersonList, {}),
    partyBContactPersonList: orOne(contract.partyBContactPersonList, {}),
    performanceBondList: orOne(contract.performanceBondList, {}),
    budgetWorkContentList: orOne(contract.budgetWorkContentList, {}),
    budgetMaterialList: contract.budgetMaterialList ?? [],
    budgetLeaseList: orOne(contract.budgetLeaseList, newLeaseLine()),
  };
}

/** The amount without tax and the tax, once amount and rate are there. */
export function taxesOf({ amountTaxIncluded, taxRate }: FormValues) {
  if (!amountTaxIncluded || !String(taxRate ?? '')) return { amountTaxFree: undefined, taxAmount: undefined };
  const amount = decimal(amountTaxIncluded);
  const net = amount.times(100).div(decimal(taxRate).plus(100)).round(2);
  return { amountTaxFree: net.toNumber(), taxAmount: amount.minus(net).toNumber() };
}

/** What is wrong with the cost categories, if anything. */
export function faultOfCosts(
  lines: readonly CostCategoryLine[] | null | undefined,
  { costCategory, amountTaxIncluded }: FormValues,
) {
  if (!lines?.length || lines.some(({ subjectId }) => !subjectId)) return '请完善成本分类信息';
  if (costCategory !== 2) return undefined;
  if (lines.some(({ amount }) => !isPositive(amount))) return '请完善成本分类和合同金额';
  return decimal(amountTaxIncluded).eq(sumOf(lines, 'amount')) ? undefined : '成本分类金额之和,必须等于合同金额';
}

/** The lines whose quantity or price nobody has filled in. */
export function unpricedOf(values: FormValues, materialType: number | undefined) {
  const missing =
    <Line extends object>(...keys: (keyof Line)[]) =>
    (line: Line) =>
      keys.some((key) => !isGiven(line[key]));
  return [
    ...having<ContractMaterialLine>(values.budgetMaterialList, 'materialName').filter(
      missing('quantity', materialType === 2 ? 'totalPriceTax' : 'unitPriceTax'),
    ),
    ...having<LeaseLine>(values.budgetLeaseList, 'materialName').filter(missing('quantity', 'unitPriceTax')),
  ].map(({ materialName }) => materialName);
}

const having = <Line>(lines: readonly Line[] | null | undefined, key: keyof Line) =>
  lines?.filter((line) => line?.[key]) ?? [];

const sentLines = <Line extends ContractMaterialLine>(lines: readonly Line[] | null | undefined) =>
  having(lines, 'materialName').map((line) => ({ ...line, supplierMaterialId: line.id ?? line.supplierMaterialId }));

function sentLease(line: LeaseLine): LeaseLine {
  const costs = having(line.additionalCostsList, 'date');
  return { ...line, additionalCostsList: costs.length ? costs : undefined };
}

type Circumstances = Pick<
  ContractRequestRecord,
  'id' | 'projectId' | 'projectName' | 'effectiveStatus' | 'materialType' | 'approver' | 'copySendMan'
>;

export function recordOf(
  { isAutoNumber: _, mainContract, replacedContract, ...values }: FormValues,
  circumstances: Circumstances,
): ContractRequestRecord {
  return {
    ...values,
    ...circumstances,
    type: 2,
    costNature: 1,
    categoryText: categoryOptions.find(({ value }) => value === values.category)?.label,
    partyBId: values.supplier?.supplierId,
    partyBUnit: values.supplier?.supplierName,
    mainContractId: mainContract?.id,
    mainContractName: mainContract?.contractName,
    replacementContract:
      replacedContract &&
      (replacedContract.replaced ?? {
        contractIdList: [replacedContract.id],
        contractNameList: [replacedContract.contractName],
      }),
    budgetLeaseList: sentLines<LeaseLine>(values.budgetLeaseList).map(sentLease),
    budgetMaterialList: sentLines(values.budgetMaterialList),
    budgetWorkContentList: having<WorkContentLine>(values.budgetWorkContentList, 'content'),
    performanceBondList: having<DepositLine>(values.performanceBondList, 'marginType'),
    partyAContactPersonList: having<ContactPersonLine>(values.partyAContactPersonList, 'name'),
    partyBContactPersonList: having<ContactPersonLine>(values.partyBContactPersonList, 'name'),
  };
}
