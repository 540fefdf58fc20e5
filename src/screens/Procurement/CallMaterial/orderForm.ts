import BuyerInfoRow from '~/components/form/business/BuyerInfoRow';
import type { Fault } from '~/components/form/faults';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { type MaterialTableColumn, toEditorField } from '~/screens/Material/shared/columns';
import { namedRows } from '~/screens/Material/shared/rows';
import { supplierContactField } from '~/screens/Procurement/shared/supplierContactField';
import { MaterialBusinessType } from '~/services/Material/material';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { spaces } from '~/theme/sizes';
import { isPositive } from '~/utils/amounts';
import type { OfProject } from './routes';
import { CallMaterialHelper } from './shared/CallMaterialHelper';
import { deliveryFields } from './shared/delivery';

export const NAME_LENGTH = 12;

export const titleOf = ({ callOrderName }: CallOrder) => `${callOrderName ?? ''}叫料单`;

/** The columns after the material; `countType` tells whether the quantity is typed or read. */
export const lineColumns = (countType: string): MaterialTableColumn[] => [
  {
    label: '叫料数量',
    dataIndex: 'calledCount',
    type: countType,
    required: true,
    width: 122,
    comConfig: {
      placeholder: '请输入',
      keyboardType: 'numeric',
      compareShowHint: true,
      compareList: [
        { title: '超预算:', key: 'remainingBudgetCount', type: 'super', hasLow: false },
        { title: '超合同:', key: 'remainingContractCount', type: 'super', hasLow: false },
      ],
    },
  },
  {
    label: '进场日期',
    dataIndex: 'approachDate',
    type: 'selectDate',
    width: 100,
    comConfig: { placeholder: '请选择' },
  },
  { label: '品牌', dataIndex: 'brand', type: 'singleInput', width: 90, comConfig: { placeholder: '请输入' } },
  { label: '图样', dataIndex: 'images', type: 'imagePicker', width: 90, comConfig: { imageSize: 75 } },
];

const columns = lineColumns('numberInput');
const row = { noBorder: false };

type FieldSettings = Pick<CallOrder, 'projectId' | 'orderId' | 'supplierId' | 'supplierName'> & { hasLines: boolean };

export const fieldsFor = ({
  projectId,
  orderId,
  supplierId,
  supplierName,
  hasLines,
}: FieldSettings): FormFieldSchema[] => [
  {
    dataKey: 'callOrderName',
    label: '单据名称',
    required: true,
    comConfig: { ...row, placeholder: '<请输入>', maxLength: NAME_LENGTH, tailName: '叫料单' },
  },
  {
    dataKey: 'supplierInfo',
    label: '供应商',
    type: 'selectSupplier',
    required: true,
    comConfig: {
      ...row,
      placeholder: '点击输入或选择',
      supplierType: 4,
      route: 'ProcurementCalledCreate',
      projectId,
      supplierId,
      isRule: hasLines,
    },
  },
  { ...supplierContactField, style: { paddingHorizontal: spaces.xs } },
  {
    dataKey: 'purchaseInfo',
    label: '送货至',
    component: BuyerInfoRow,
    comConfig: {
      ...row,
      peopleKey: 'purchaseUnitContact',
      columns: [
        ...deliveryFields,
        // Starred, though an order may be saved without its caller.
        toEditorField({
          dataKey: 'callUserInfo',
          label: '叫料人',
          type: 'personSelect',
          comConfig: { required: true, multi: false, projectId },
        }),
        toEditorField({
          dataKey: 'calledDate',
          label: '叫料时间',
          type: 'selectDate',
          required: true,
          comConfig: { placeholder: '请选择' },
        }),
      ],
    },
  },
  {
    dataKey: 'itemsList',
    label: '材料明细',
    type: 'tableMaterialForm',
    comConfig: {
      ...row,
      columns,
      isSupplier: true,
      hasSettingDate: true,
      hasSideBorder: false,
      businessType: MaterialBusinessType.CALL_MATERIAL_BUSINESS,
      businessId: orderId,
      materialOrigins: {
        isShowAdd: false,
        tabKeys: ['order', 'newContract', 'subject'],
        projectId,
        supplierId,
        supplierName,
      },
    },
  },
  { dataKey: 'remark', label: '备注', comConfig: { isSpace: true, placeholder: '请输入', maxLength: 30 } },
];

/** An order, or what the service proposes for a new one, in the groups that the form edits. */
export function toFormValues(order: CallOrder): FormValues {
  const { callOrderName, remark, itemsList, supplierId, supplierName, supplierContact, supplierPhone } = order;
  const { callUserId, callUserName } = order;
  return {
    callOrderName,
    remark,
    itemsList,
    supplierInfo: supplierId ? { supplierId, supplierName } : undefined,
    contactInfo: { supplierContact, supplierPhone },
    purchaseInfo: {
      ...order,
      calledDate: CallMaterialHelper.formatDate(order.calledDate, null) ?? undefined,
      callUserInfo: callUserId ? [{ userId: callUserId, userName: callUserName, orgName: callUserName }] : [],
    },
  };
}

/** The first thing that keeps the order from being saved. */
export function faultOfOrder({ callOrderName, supplierInfo, contactInfo, itemsList }: FormValues): Fault | undefined {
  const rows = namedRows(itemsList);
  if (!callOrderName) return ['callOrderName', '请先完善单据名称'];
  if (!supplierInfo?.supplierId) return ['supplierInfo', '请先完善供应商信息'];
  if (!contactInfo?.supplierContact) return ['contactInfo', '请输入联系人'];
  if (!contactInfo.supplierPhone) return ['contactInfo', '请输入电话'];
  if (!rows.length) return ['itemsList', '请选择材料'];
  if (rows.some(({ calledCount }) => !isPositive(calledCount))) return ['itemsList', '请先完善材料信息'];
}

/** The groups laid flat. The delivery group of an edited order still holds all that it was, so the form's rows come after it. */
export function toOrder(values: FormValues, project: OfProject, orderId: string | undefined): CallOrder {
  const { supplierInfo, contactInfo, purchaseInfo, callOrderName, remark, itemsList } = values;
  return {
    ...supplierInfo,
    ...purchaseInfo,
    ...contactInfo,
    ...project,
    supplierId: supplierInfo?.supplierId,
    supplierName: supplierInfo?.supplierName,
    itemsList: namedRows(itemsList),
    callOrderName,
    remark,
    orderId,
  };
}
