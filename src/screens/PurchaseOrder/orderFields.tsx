import type { ReactNode } from 'react';
import ContactPhoneRow from '../../components/form/fields/ContactPhoneRow';
import type { FormFieldSchema } from '../../components/form/types';
import { MaterialBusinessType } from '../../services/material';
import type { MaterialSelectFormProps } from '../Material/shared/MaterialSelectForm';
import OtherCostsBlock from '../Procurement/shared/OtherCostsBlock';
import { PurchaseTotalsRow } from './shared/PurchaseTotalsRow';
import { InvoiceTypes } from './shared/vocabulary';

interface OrderFieldSettings {
  orderId?: string;
  projectId?: string;
  supplierId?: string;
  asksTaxRate: boolean;
  materials: MaterialSelectFormProps & { titleExtra?: ReactNode };
}

const cell = { isTable: true, noBorder: false };

const taxRate: FormFieldSchema = {
  dataKey: 'invoiceTaxRate',
  label: '发票税率',
  required: true,
  comConfig: { ...cell, placeholder: '请输入', tailName: '%', maxLength: 20, isNumDot: true, keyboardType: 'numeric' },
};

export const orderFields = (settings: OrderFieldSettings): FormFieldSchema[] => {
  const { orderId, projectId, supplierId, asksTaxRate, materials } = settings;
  return [
    {
      dataKey: 'name',
      label: '单据名称',
      required: true,
      comConfig: { ...cell, placeholder: '<请输入>', maxLength: 24, tailName: '采购单' },
    },
    {
      dataKey: 'arrivalDate',
      type: 'selectDate',
      label: '到场日期',
      required: true,
      comConfig: { ...cell, placeholder: '请选择' },
    },
    {
      dataKey: 'supplierInfo',
      type: 'selectSupplier',
      label: '供应商',
      required: true,
      comConfig: {
        ...cell,
        placeholder: '请选择',
        route: 'ProcCreate',
        supplierType: 4,
        projectId,
        supplierId,
        noChange: Boolean(orderId),
      },
    },
    {
      dataKey: 'contactInfo',
      component: ContactPhoneRow,
      required: true,
      comConfig: { placeholder: '请输入', noBorder: true },
    },
    {
      dataKey: 'invoiceType',
      type: 'radioButton',
      label: '发票类型',
      required: true,
      comConfig: { ...cell, options: InvoiceTypes },
    },
    ...(asksTaxRate ? [taxRate] : []),
    {
      dataKey: 'infoList',
      type: 'selectMaterialForm',
      label: '材料种类',
      comConfig: {
        isTable: true,
        businessType: MaterialBusinessType.PURCHASE_BUSINESS,
        businessId: orderId,
        projectId,
        ...materials,
      },
    },
    { dataKey: 'otherFees', component: OtherCostsBlock, comConfig: { projectId, isBottomBorder: true } },
    {
      dataKey: 'totalPrice',
      component: PurchaseTotalsRow,
      label: '总价(元)',
      comConfig: { ...cell, placeholder: '系统生成' },
      relations: ['infoList', 'otherFees'],
      relationConfig: { infoList: { props: { infoList: true } }, otherFees: { props: { otherList: true } } },
    },
    {
      dataKey: 'remarks',
      type: 'textarea',
      label: '备注',
      comConfig: { isTable: true, placeholder: '请输入', maxLength: 200 },
    },
  ];
};
