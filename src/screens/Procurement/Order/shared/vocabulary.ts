import { brightBlueColor } from '~/theme/colors';
export const Types = [
  {
    value: 1,
    label: '零星采购',
    desc: '适用于先付款后送货的一次性购买的零星材料。此类采购单，可以直接发起报销或付款。',
  },
  {
    value: 2,
    label: '大宗采购',
    desc: '指在工程期间不断需要采买的材料，如砼、钢材等。 此类采购单可以叫料收料按月或季度与供应商进行结算付款。',
  },
];

export const InvoiceTypes = [
  { value: 1, label: '专票', bg: '#FF7D00' },
  { value: 2, label: '普票', bg: brightBlueColor },
  { value: 0, label: '无发票', bg: '#fff' },
];

export const hasTaxRate = (invoiceType: unknown) => [1, 2].includes(Number(invoiceType));
