import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FilterBar } from '~/components/filter/FilterBar';
import type { FieldItem } from '~/components/filter/fields';
import { useFormProject } from '~/components/hooks/useFormProject';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { MATERIAL_SUPPLIER } from '~/services/Procurement/supplier';
import type { MaterialReceiptRecord } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { formatDate } from '~/utils/date';
import { quietly } from '~/utils/quietly';
import { titleOf } from './receiptForm';

const columns: TableColumn<MaterialReceiptRecord>[] = [
  { title: '材料单名称', dataIndex: 'name', width: 114, fixed: true },
  { title: '供应商名称', dataIndex: 'supplierName', width: 140, ellipsis: false },
  {
    title: '收料日期',
    dataIndex: 'signTime',
    width: 104,
    render: (day) => String(formatDate(day, 'YYYY/MM/DD') ?? '-'),
  },
  { title: '收料人', dataIndex: 'signer', width: 86, align: 'center' },
  { title: '收料来源', dataIndex: 'typeSource', width: 100, align: 'center' },
  { title: '材料种类', dataIndex: 'itemTypeNumber', width: 80, align: 'center' },
  { title: '材料摘要', dataIndex: 'materialNameJoin', width: 160 },
];

/** The project's recorded deliveries. */
export default observer(function MaterialReceiveRecords({ route }: ScreenProps<'RecevieMaterialRecord'>) {
  const { receivingMaterialStore } = useStores();
  const { projectId } = useFormProject(route.params);
  const [receipts] = useState(() => receivingMaterialStore.getReceiptPageStore());
  const fields: FieldItem[] = [
    { key: 'supplierId', label: '供应商', comType: 'supplier', supplierType: MATERIAL_SUPPLIER, projectId },
    { key: 'signerId', label: '收料人员', comType: 'organization', projectId },
    { key: 'signTime', label: '收料日期', comType: 'date', keys: ['signTimeStart', 'signTimeEnd'] },
  ];
  const open = ({ receiptOrderId, name }: MaterialReceiptRecord) =>
    navigate('MaterialReceiveDetail', {
      receiptOrderId: receiptOrderId as string,
      title: titleOf(name),
      onRefresh: () => quietly(receipts.refreshList()),
    });

  return (
    <>
      <FilterBar fields={fields} onConfirm={(filters) => quietly(receipts.getSearchList(filters))} />
      <PagedListView
        store={receipts}
        params={{ projectId }}
        rowKey="receiptOrderId"
        columns={columns}
        onRow={(receipt) => ({ onPress: () => open(receipt) })}
      />
    </>
  );
});
