export interface InvoiceOption {
  label: string;
  value: number;
}

export const NatureOptions: readonly InvoiceOption[] = [
  { label: '进项发票', value: 1 },
  { label: '销项发票', value: 2 },
];

export const TypeOptions: readonly InvoiceOption[] = [
  { label: '增值税专票', value: 1 },
  { label: '增值税普票', value: 2 },
];

export const ElectronicOptions: readonly InvoiceOption[] = [
  { label: '纸质发票', value: 0 },
  { label: '电子发票', value: 1 },
];

export const isDebitsList: readonly InvoiceOption[] = [
  { label: '不可抵扣', value: 0 },
  { label: '可抵扣', value: 1 },
];

export const costCategoryList: readonly InvoiceOption[] = [
  { label: '单分类', value: 1 },
  { label: '多分类', value: 2 },
];
