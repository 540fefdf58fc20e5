import { useEffect, useMemo, useState } from 'react';
import DetailRow from '~/components/form/fields/DetailRow';
import { RowEditorSheet, type RowEditorSheetProps } from '~/components/form/RowEditorSheet';
import type { FormFieldSchema } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { getEditorFields, type MaterialTableColumn } from '../columns';
import { OverQuantityDetailModal } from '../OverQuantityDetailModal';
import { withAnswer } from '../rows';
import { MaterialNameHeader } from './MaterialNameHeader';

interface MaterialDetailSheetProps
  extends Pick<RowEditorSheetProps, 'visible' | 'onClose' | 'index' | 'onDelete' | 'showDelete' | 'derive'> {
  /** The row that is edited. */
  info: MaterialRow;
  columns: readonly MaterialTableColumn[];
  onSave: (row: MaterialRow) => void;
  /** The document's project, else the one that was current as it opened. */
  projectId?: string;
  /** Offers to look at what is budgeted, contracted and received. */
  isShowData?: boolean;
}

/** What a document says of one material. */
export function MaterialDetailSheet({
  info,
  columns,
  projectId: given,
  isShowData,
  ...sheet
}: MaterialDetailSheetProps) {
  const { materialApplyStore } = useStores();
  const { projectId } = useFormProject({ projectId: given });
  const { visible } = sheet;
  const { supplierMaterial } = info;
  const [figures, setFigures] = useState<MaterialRow>();
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    if (!visible || !supplierMaterial) return;
    let isCurrent = true;
    setFigures(undefined);
    materialApplyStore.getMaterialCount({ supplierMaterial, projectId }).then(
      (count) => isCurrent && setFigures(count ?? undefined),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [visible, supplierMaterial, projectId, materialApplyStore]);

  // What the row says itself holds.
  const row = useMemo(() => withAnswer(figures ?? {}, info), [figures, info]);

  const fields = useMemo((): FormFieldSchema[] => {
    const header = { dataKey: 'materialName', component: MaterialNameHeader, comConfig: { data: info } };
    const all: FormFieldSchema[] = [header, ...getEditorFields(columns)];
    if (isShowData) all.splice(3, 0, { component: <ReferenceRow onPress={() => setShown(true)} /> });
    return all;
  }, [info, columns, isShowData]);

  return (
    <RowEditorSheet {...sheet} title="填写材料明细" info={row} columns={fields}>
      <OverQuantityDetailModal visible={isShown} data={row} onClose={() => setShown(false)} />
    </RowEditorSheet>
  );
}

const ReferenceRow = ({ onPress }: { onPress: () => void }) => (
  <DetailRow
    label="参考数据"
    value="点击查看"
    isDetail={false}
    noBorder={false}
    isSpace={false}
    isPrimaryValue
    onPress={onPress}
  />
);
