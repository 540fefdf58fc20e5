import { StyleSheet } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { AttachmentSection } from '~/components/media/AttachmentList';
import { RetryLine } from '~/components/states/RetryLine';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { noteColor } from '~/theme/colors';
import type { UploadedFile } from '~/utils/files';
import { Inset } from '../parts/blocks';
import { StackedItems } from '../parts/Items';
import { type Fields, type List, listOf } from '../parts/values';
import { missingOf, useStillMissing } from '../shared/detailsOnTheirWay';
import MaterialSpecTable, { type MaterialSpecColumn } from '../shared/MaterialSpecTable';

export interface MaterialApplication extends Fields<'subjectName' | 'remark'> {
  projectId?: string | null;
  itemList?: List<MaterialRow>;
  files?: List<UploadedFile>;
}

const columns: MaterialSpecColumn[] = [
  { label: '申请数量', dataIndex: 'applyCount', width: 83, type: 'numeric' },
  { label: '期望进场时间', dataIndex: 'arrivalDate', width: 114 },
  { label: '品牌', dataIndex: 'brand', width: 51 },
  { label: '材料照片', dataIndex: 'files', width: 83, type: 'imagePicker' },
  { label: '备注', dataIndex: 'remark', width: 200 },
];

/** A team's application for materials: today's figures, against what could be applied for when it was made. */
export default function MaterialApproveView({
  data,
  processId = '',
}: {
  data: MaterialApplication;
  processId?: string;
}) {
  const { materialInfo, procurement } = useStores();
  const figures = useLoaded(() => materialInfo.getDynamicMaterialItemInfo(processId), processId);
  const { data: origin } = useLoaded(() => procurement.getMaterialOrigin(data.projectId), data.projectId);
  const applied = listOf(data.itemList);
  const current = listOf<MaterialRow>(figures.data?.itemList).map((row) => ({
    ...row,
    surplusCount: applied.find((one) => one.supplierMaterial === row.supplierMaterial)?.surplusCount,
  }));
  // Where the service keeps no figures, the approval would wait for them forever.
  const rows = current.length || !figures.isLoaded ? current : applied;
  const isMissing = !rows.length;
  useStillMissing(isMissing);
  const files = listOf(data.files);
  return (
    <Inset>
      <StackedItems items={[['使用班组', data.subjectName, !!data.subjectName]]} />
      <RetryLine loading={isMissing ? missingOf(figures.loading) : figures.loading} onRetry={figures.reload} />
      {!isMissing && (
        <MaterialSpecTable
          label="材料明细"
          labelStyle={styles.label}
          materialOrigin={origin}
          isAside
          value={rows}
          columns={columns}
        />
      )}
      <StackedItems items={[['备注', data.remark, !!data.remark]]} />
      {files.length > 0 && (
        <AttachmentSection label="附件" labelsStyle={styles.label} style={styles.files} value={files} />
      )}
    </Inset>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 13, color: noteColor },
  files: { paddingHorizontal: 0 },
});
