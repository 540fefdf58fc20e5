import type { ReactNode } from 'react';
import type { FormFieldSchema } from '~/components/form/types';
import type { MaterialSelectFormProps } from '~/screens/Material/shared/MaterialSelectForm';
import OtherCostsBlock from '~/screens/Procurement/shared/OtherCostsBlock';
import { MaterialBusinessType } from '~/services/Material/material';
import { contactField, headFields, invoiceFields } from './shared/documentFields';
import { PurchaseTotalsRow } from './shared/PurchaseTotalsRow';

interface OrderFieldSettings {
  orderId?: string;
  projectId?: string;
  supplierId?: string;
  asksTaxRate: boolean;
  materials: MaterialSelectFormProps & { titleExtra?: ReactNode };
}

const cell = { isTable: true, noBorder: false };

export const orderFields = (settings: OrderFieldSettings): FormFieldSchema[] => {
  const { orderId, projectId, supplierId, asksTaxRate, materials } = settings;
  return [
    ...headFields('采购单'),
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
    contactField,
    ...invoiceFields(asksTaxRate),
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
