import type { ComponentProps } from 'react';
import type { FormFieldSchema } from '~/components/form/types';
import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import { contactField, invoiceFields } from '~/screens/Procurement/Order/shared/documentFields';
import { PurchaseTotalsRow } from '~/screens/Procurement/Order/shared/PurchaseTotalsRow';
import OtherCostsBlock from '~/screens/Procurement/shared/OtherCostsBlock';
import { cell } from './shared/FormPage';

const placeholder = '请输入';
const figure = { placeholder, keyboardType: 'numeric' };
const remark = { type: 'textarea', width: 120, comConfig: { placeholder, maxNum: 200 } };

const columns: MaterialTableColumn[] = [
  { label: '数量', dataIndex: 'consumption', type: 'numberInputType', width: 100, comConfig: figure },
  {
    label: '报价(元)',
    dataIndex: 'quotePrice',
    type: 'singleLockInput',
    width: 100,
    comConfig: { ...figure, isLock: true },
  },
  { label: '小计(元)', dataIndex: 'totalPrice', width: 90, comConfig: { placeholder: '系统生成' } },
  { label: '供方备注', dataIndex: 'remarks', ...remark },
  { label: '需要日期', dataIndex: 'needDate', type: 'selectDate', width: 100, comConfig: { isDetail: true } },
  { label: '图样', dataIndex: 'images', type: 'imagePicker', width: 80 },
  { label: '需方备注', dataIndex: 'needRemarks', ...remark },
];

/** A supplier needn't quote for everything: a row without a price counts as 0. */
const QuoteTotalRow = ({ infoList, ...row }: ComponentProps<typeof PurchaseTotalsRow>) => (
  <PurchaseTotalsRow {...row} infoList={infoList?.map(({ totalPrice }) => ({ totalPrice: totalPrice || 0 }))} />
);

export const quoteFields = (asksTaxRate: boolean): FormFieldSchema[] => [
  { dataKey: 'supplierName', label: '供应商', required: true, comConfig: { ...cell, placeholder } },
  contactField,
  { dataKey: 'remarks', type: 'textarea', label: '备注', comConfig: { ...cell, placeholder, maxLength: 200 } },
  ...invoiceFields(asksTaxRate),
  {
    dataKey: 'infoList',
    type: 'tableMaterialForm',
    label: '材料种类',
    comConfig: {
      isTable: true,
      columns,
      countKey: 'consumption',
      priceKey: 'quotePrice',
      amountKey: 'totalPrice',
      hasTotal: true,
      totalTitle: '材料总价(元)',
      hasSideBorder: false,
      hasSelectMaterial: false,
      hasHandMaterial: false,
      isMaterialClose: false,
    },
  },
  { dataKey: 'otherFees', component: OtherCostsBlock, comConfig: { isBottomBorder: true } },
  {
    dataKey: 'totalPrice',
    component: QuoteTotalRow,
    label: '总价(元)',
    comConfig: { ...cell, placeholder: '系统生成' },
    relations: ['infoList', 'otherFees'],
    relationConfig: { infoList: { props: { infoList: true } }, otherFees: { props: { otherList: true } } },
  },
  {
    dataKey: 'needRemarks',
    type: 'textarea',
    label: '需方留言',
    comConfig: { isTable: true, placeholder, maxLength: 200 },
  },
];
