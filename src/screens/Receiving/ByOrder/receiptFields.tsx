import type { FormFieldSchema, FormValues } from '~/components/form/types';
import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import type { CompareItem } from '~/screens/Material/shared/compare';
import MaterialDetailTable from '~/screens/Procurement/shared/MaterialDetailTable';
import { ApproachPhotoGuide } from '~/screens/Receiving/shared/ApproachPhotoGuide';
import { ExtraFeesRow } from '~/screens/Receiving/shared/ExtraFeesRow';
import { MaterialBusinessType } from '~/services/Material/material';
import { MATERIAL_SUPPLIER } from '~/services/Procurement/supplier';
import type { ReceivedSupplier } from '~/services/Receiving/receiving';
import { ReceiptPhotoField } from './ReceiptPhotoField';
import { ReceiveDateReceiverField } from './ReceiveDateReceiverField';
import { ThirdPartyFeeField } from './ThirdPartyFeeField';

export const NAME_LENGTH = 24;
const businessType = MaterialBusinessType.RECEIPT_MATERIAL_BUSINESS;
const row = { noBorder: false, isTable: true };
const typed = { placeholder: '请输入' };

const limits: CompareItem[] = [
  { title: '超预算:', key: 'remainingBudgetCount', type: 'super', hasLow: false },
  { title: '超合同:', key: 'remainingContractCount', type: 'super' },
];
const budgetPrice: CompareItem = { title: '比预算:', key: 'actualPrice' };

function columnsOf(type: string, prices: CompareItem[]): MaterialTableColumn[] {
  const figure = (comConfig: FormValues) => ({
    type,
    width: 110,
    comConfig: { ...typed, keyboardType: 'numeric', ...comConfig },
  });
  return [
    {
      label: '数量',
      dataIndex: 'receiptCount',
      required: true,
      ...figure({ compareList: limits, compareShowHint: true }),
    },
    { label: '单价(元)', dataIndex: 'price', ...figure({ compareList: prices, isPrice: true }) },
    { label: '品牌', dataIndex: 'brand', type: 'singleInput', comConfig: typed },
    { label: '小计', dataIndex: 'totalPrice', type: 'singleInput', width: 110, comConfig: { editable: false } },
    { label: '图样', dataIndex: 'images', type: 'imagePicker' },
    { label: '备注', dataIndex: 'remark', type: 'textarea', width: 140, comConfig: typed },
  ];
}

const formColumns = columnsOf('numberInput', [budgetPrice]);
const detailColumns = columnsOf('numberCompareText', [budgetPrice, { title: '比合同:', key: 'contractPrice' }]);

const photos = (dataKey: string, label: string, comConfig: FormValues): FormFieldSchema => ({
  dataKey,
  label,
  component: ReceiptPhotoField,
  comConfig: { ...row, ...comConfig },
});

const photoFields = (isDetail: boolean) => [
  photos('deliverImagesInfo', '送货单照片', {
    isDetail,
    required: true,
    onlyWater: true,
    needOriginal: true,
    uriPhotoKey: 'deliverImages',
  }),
  photos('approachImagesInfo', '材料进场照', {
    isDetail,
    onlyWater: true,
    photoKey: 'approachImages',
    photoHelpTitle: '材料进场照',
    photoHelpView: <ApproachPhotoGuide />,
  }),
  photos('qualityImagesInfo', '质量问题', {
    isDetail,
    hasText: true,
    inputKey: 'qualityRemark',
    photoKey: 'qualityImages',
    placeholder: '请输入质量问题',
  }),
];

interface FormSettings extends ReceivedSupplier {
  projectId?: string;
  orderId?: string;
  receiptOrderId?: string;
  /** Materials have been listed, which another supplier would take away. */
  isRule: boolean;
}

export function formFields(settings: FormSettings): FormFieldSchema[] {
  const { projectId, orderId, receiptOrderId, supplierId, supplierName, isRule } = settings;
  return [
    {
      dataKey: 'name',
      label: '单据名称',
      required: true,
      comConfig: { ...row, placeholder: '<请输入>', maxLength: NAME_LENGTH, tailName: '收料单' },
    },
    {
      dataKey: 'supplierInfo',
      label: '供应商',
      type: 'selectSupplier',
      required: true,
      comConfig: {
        ...row,
        supplierType: MATERIAL_SUPPLIER,
        route: 'MaterialReceiveCreate',
        noChange: Boolean(orderId),
        projectId,
        supplierId,
        isRule,
      },
    },
    { dataKey: 'deliverOrderCode', label: '送货单编号', comConfig: { ...row, ...typed, maxLength: 30 } },
    { dataKey: 'dateUserInfo', required: true, component: ReceiveDateReceiverField, comConfig: { projectId } },
    {
      dataKey: 'itemInfoList',
      label: '材料明细',
      type: 'tableMaterialForm',
      comConfig: {
        isTable: true,
        columns: formColumns,
        isSupplier: true,
        amountKey: 'totalPrice',
        countKey: 'receiptCount',
        hasSideBorder: false,
        businessType,
        businessId: orderId ?? receiptOrderId,
        materialOrigins: { isShowAdd: false, tabKeys: ['newContract', 'subject'], projectId, supplierId, supplierName },
      },
    },
    { dataKey: 'receiptCostRemarkList', component: ExtraFeesRow },
    { dataKey: 'thirdAmount', component: ThirdPartyFeeField },
    {
      dataKey: 'deliverOrderAmount',
      label: '送货单金额',
      required: true,
      comConfig: { ...row, ...typed, keyboardType: 'numeric', isNumDot: true, unit: '元' },
    },
    ...photoFields(false),
    { dataKey: 'remark', label: '备注', comConfig: { ...row, ...typed, maxLength: 30 } },
  ];
}

const shown = (dataKey: string, label: string): FormFieldSchema => ({
  dataKey,
  label,
  type: 'singleText',
  comConfig: row,
});

export const detailFields = (businessId: string): FormFieldSchema[] => [
  shown('supplierName', '供应商'),
  shown('deliverOrderCode', '送货单编号'),
  { dataKey: 'dateUserInfo', required: true, component: ReceiveDateReceiverField, comConfig: { isDetail: true } },
  {
    dataKey: 'itemInfoList',
    label: '材料明细',
    component: MaterialDetailTable,
    comConfig: { isTable: true, columns: detailColumns, businessType, businessId },
  },
  { dataKey: 'receiptCostRemarkList', component: ExtraFeesRow, comConfig: { isDetail: true, isTopBorder: false } },
  { dataKey: 'thirdAmount', component: ThirdPartyFeeField, comConfig: { isDetail: true } },
  shown('amountText', '送货单金额'),
  ...photoFields(true),
  shown('remark', '备注'),
];
