import { useState } from 'react';
import DetailRow from '~/components/form/fields/DetailRow';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadFailure } from '~/components/states/LoadFailure';
import { LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { EnquiryMaterialTable, type QuotedColumn } from '~/screens/Approval/Views/shared/EnquiryMaterialForm';
import { BlankContactRow } from '~/screens/Inquiry/Sheet/shared/BlankContactRow';
import { EnquiryLinkSheet, type ShareWay } from '~/screens/Inquiry/Sheet/shared/EnquiryLinkSheet';
import { cell, FormPage } from '~/screens/Inquiry/Sheet/shared/FormPage';
import { useStores } from '~/stores/useStores';
import { NumberedTableField } from './NumberedTableField';
import { ShareRecordsSheet } from './ShareRecordsSheet';

const bySupplier = { placeholder: '供应商填写' };

const materialColumns: QuotedColumn[] = [
  { label: '数量', dataIndex: 'consumption', width: 76 },
  { label: '需要日期', dataIndex: 'needDate', width: 80, type: 'date' },
  { label: '报价(元)', dataIndex: 'price', width: 113, align: 'flex-end', comConfig: bySupplier },
  { label: '小计(元)', dataIndex: 'countPrice', width: 113, align: 'flex-end', comConfig: { placeholder: '系统生成' } },
];

const feeColumns: QuotedColumn[] = [
  { label: '费用名称', dataIndex: 'otherName', flex: 3, align: 'flex-start', comConfig: bySupplier },
  { label: '费用金额(元)', dataIndex: 'otherAmount', flex: 2, align: 'center', comConfig: bySupplier },
];

/** A purchase order as the blank form that suppliers will fill in, and the way to send it to them. */
export default function ProcurementEnquiryDetail({ route }: ScreenProps<'ProcurementEnquiryDetail'>) {
  const { id, onRefresh } = route.params;
  const stores = useStores();
  const { enquiryStore } = stores;
  const { projectId = '' } = useFormProject(route.params);
  const [sheet, setSheet] = useState<'share' | 'records'>();
  const close = () => setSheet(undefined);
  const materials = useLoaded(() => enquiryStore.fetchProcurementEnquiryDetail({ shareId: id }), id);
  const shares = useLoaded(() => enquiryStore.fetchShareInfo({ id, projectId }), id);
  const shareList = shares.data?.shareList;
  useHeaderButton(Boolean(shareList?.length) && '分享记录', () => setSheet('records'));

  if (!materials.isLoaded) {
    return (
      <LoadState loading={materials.loading} onRefresh={() => Promise.all([materials.reload(), shares.reload()])} />
    );
  }

  const getLink = async (way: ShareWay) => {
    const info = shares.isLoaded ? shares.data : await enquiryStore.fetchShareInfo({ id, projectId });
    const path = `/inquirySheetNew.html?projectId=${projectId}&shareId=${id}&quoteAuditStatus=${info?.quoteAuditStatus ?? ''}`;
    // For WeChat the host completes the path.
    return way === 'wechat' ? path : stores.htmlHost && `${stores.htmlHost}${path}`;
  };

  const record = async (way: ShareWay) => {
    if (way === 'copy') close();
    await enquiryStore.fetchMachineShare({ id });
    onRefresh?.();
    shares.reload();
  };

  return (
    <>
      <FormPage text="分享询价" onPress={() => setSheet('share')}>
        <DetailRow {...cell} label="需方留言" value="请尽快报价，项目马上就要材料" />
        <DetailRow {...cell} {...bySupplier} label="供应商" />
        <BlankContactRow />
        <EnquiryMaterialTable
          label="材料列表"
          value={materials.data}
          columns={materialColumns}
          hasSideBorder={false}
          totalPlaceholder="系统生成"
        />
        <NumberedTableField label="其他费用" value={[{}]} columns={feeColumns} />
        <DetailRow {...cell} {...bySupplier} label="备注" />
        <LoadFailure of={shares} />
      </FormPage>
      <EnquiryLinkSheet
        visible={sheet === 'share'}
        onCancel={close}
        materials={materials.data}
        getLink={getLink}
        onShared={record}
      />
      <ShareRecordsSheet visible={sheet === 'records'} onClose={close} shareList={shareList} />
    </>
  );
}
