import type { FieldItem } from '~/components/filter/fields';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { CallMaterialHelper } from './shared/CallMaterialHelper';
import { CallMaterialListStatusEnums, findEnumsByStatus, listStatusColors, type StatusTable } from './shared/statuses';

export const supplierFilter = (projectId: string | undefined): FieldItem => ({
  key: 'supplierId',
  label: '供应商',
  comType: 'supplier',
  supplierType: 4,
  projectId,
});

export const statusFilter = (statuses: readonly StatusTable[string][]): FieldItem => ({
  key: 'status',
  label: '状态',
  comType: 'list',
  list: statuses.map(({ status, text }) => ({ statusId: status, statusText: text })),
  rowKey: 'statusId',
  labelKey: 'statusText',
  isShowSearchInput: false,
  isCenterAlign: true,
});

export const statusColumn: TableColumn<CallOrder> = {
  title: '状态',
  dataIndex: 'status',
  render: (status) => (
    <Text style={{ fontSize: 14, color: listStatusColors[status] }}>
      {findEnumsByStatus(status, CallMaterialListStatusEnums)?.text}
    </Text>
  ),
};

export const dayColumn: TableColumn<CallOrder> = {
  title: '叫料日期',
  render: (day) => CallMaterialHelper.formatDate(day, '', 'YYYY/MM/DD'),
};
