import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import type { ScaffoldLeaseDoc } from '~/services/Machinery/lease';
import type { MaterialSelectTabKey } from '~/services/Material/material';

export type Kind = '1' | '2' | '3';

interface KindConfig {
  label: string;
  dateText: string;
  listKey: 'leaseItemList' | 'leaseRepairList';
  /** Where the picker takes the items from. */
  tabKeys: readonly MaterialSelectTabKey[];
  materialNameHintText?: string;
  /** Only what the lessor has delivered can be named. */
  noInputMaterial?: boolean;
  columns: readonly MaterialTableColumn[];
}

const quantity = (label: string, width: number, config?: object): MaterialTableColumn => ({
  label,
  type: 'numberInput',
  required: true,
  dataIndex: 'count',
  width,
  comConfig: { placeholder: '请输入', ...config },
});

export const TypeConfig: Record<Kind, KindConfig> = {
  1: {
    label: '租货单',
    dateText: '进场日期',
    listKey: 'leaseItemList',
    tabKeys: ['leasesContract', 'leasesProject'],
    materialNameHintText: '从合同和项目列表选择的租赁物信息不可修改',
    columns: [quantity('租赁数量', 100)],
  },
  2: {
    label: '退租单',
    dateText: '退租日期',
    listKey: 'leaseItemList',
    tabKeys: ['leasesOrder'],
    noInputMaterial: true,
    columns: [
      quantity('退租数量', 100, {
        compareList: [{ key: 'remainingQuantity', title: '仅剩', hasLow: false, showTotalNum: true }],
      }),
    ],
  },
  3: {
    label: '维修/丢失单',
    dateText: '登记日期',
    listKey: 'leaseRepairList',
    tabKeys: ['leasesRepair'],
    noInputMaterial: true,
    columns: [
      { label: '维修内容', type: 'repairContent', required: true, dataIndex: 'repairName', width: 125 },
      quantity('数量', 85),
      { label: '备注', type: 'singleInput', dataIndex: 'remark', width: 110 },
    ],
  },
};

export const Types = (['1', '2', '3'] as const).map((value) => ({ label: TypeConfig[value].label, value }));

export const kindOf = ({ nature }: ScaffoldLeaseDoc) =>
  Types.find(({ value }) => value === String(nature))?.value ?? '1';
