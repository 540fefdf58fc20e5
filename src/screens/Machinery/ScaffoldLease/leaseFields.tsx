import type { BuyerInfoRowProps } from '~/components/form/business/BuyerInfoRow';
import BuyerInfoRow from '~/components/form/business/BuyerInfoRow';
import type { FormFieldSchema } from '~/components/form/types';
import { pickMembers } from '~/screens/Material/shared/rows';
import { supplierContactField } from '~/screens/Procurement/shared/supplierContactField';
import { ExtraFeesRow } from '~/screens/Receiving/shared/ExtraFeesRow';
import type { Kind } from './kinds';
import { TypeConfig, Types } from './kinds';

const cell = { isTable: true, noBorder: false };

const buyerColumns: FormFieldSchema[] = [
  {
    dataKey: 'purchaseUnitName',
    label: '承租单位',
    comConfig: { placeholder: '请输入', maxLength: 50, noBorder: false, isSpace: false },
  },
  { dataKey: 'creatorInfo', type: 'personSelect', label: '登记人', comConfig: { placeholder: '请选择', multi: false } },
];

function LesseeRow({ value, ...row }: BuyerInfoRowProps) {
  const creator = value?.creatorInfo?.[0];
  const name = creator?.orgName || creator?.userName;
  return (
    <BuyerInfoRow
      {...row}
      value={value && { ...value, registrant: name && `登记人：${name}` }}
      onChange={(info) => row.onChange?.(pickMembers(info ?? {}, (key) => key !== 'registrant'))}
      nameKey="purchaseUnitName"
      peopleKey="registrant"
      modelTitle="承租方信息"
      columns={buyerColumns}
    />
  );
}

interface LeaseFieldSettings {
  kind: Kind;
  projectId?: string;
  supplierId?: string;
  /** Another kind or lessor takes them away, so the person is asked first. */
  hasItems: boolean;
}

export function leaseFields({ kind, projectId, supplierId, hasItems }: LeaseFieldSettings): FormFieldSchema[] {
  const { dateText, tabKeys, columns, materialNameHintText, noInputMaterial } = TypeConfig[kind];
  const choice = { ...cell, placeholder: '请选择' };
  return [
    {
      dataKey: 'nature',
      type: 'select',
      label: '登记单类型',
      required: true,
      comConfig: {
        ...choice,
        options: Types,
        isRule: hasItems,
        ruleText: '您正在切换登记单类型，是否清空已添加的租赁物信息?',
      },
    },
    {
      dataKey: 'name',
      label: '单据名称',
      required: true,
      comConfig: { ...cell, placeholder: '请输入', maxLength: 30 },
    },
    {
      dataKey: 'supplierInfo',
      type: 'selectSupplier',
      label: '出租商',
      required: true,
      comConfig: {
        ...choice,
        route: 'ScaffoldLeaseForm',
        title: '出租商',
        supplierType: 1,
        projectId,
        supplierId,
        isRule: hasItems,
      },
    },
    supplierContactField,
    { dataKey: 'purchaseUnitInfo', component: LesseeRow, label: '承租方', comConfig: cell },
    { dataKey: 'date', type: 'selectDate', label: dateText, required: true, comConfig: choice },
    {
      dataKey: 'items',
      type: 'repairForm',
      label: '租赁物',
      required: true,
      comConfig: {
        isTable: true,
        isSupplier: true,
        hasSideBorder: false,
        columns,
        materialNameHintText,
        materialOrigins: {
          tabKeys,
          projectId,
          supplierId,
          materialListTitle: '选择租赁物',
          isShowAdd: !noInputMaterial,
        },
      },
    },
    { dataKey: 'otherFees', component: ExtraFeesRow },
    { dataKey: 'evidenceImage', type: 'imagePicker', label: '单据照片', comConfig: { isTable: true } },
  ];
}
