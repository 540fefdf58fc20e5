import { observer } from 'mobx-react-lite';
import { type ComponentProps, useState } from 'react';
import { ActionBar } from '~/components/controls/ActionBar';
import { useRunning } from '~/components/hooks/useRunning';
import type { RowKey } from '~/components/table/tableProps';
import { backTo, push, replaceScreen } from '~/navigation/navigate';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import { MaterialDeleteModal } from '~/screens/Material/shared/MaterialDeleteModal';
import type { MaterialRow } from '~/services/material';
import type { MaterialApplication } from '~/services/materialApply';
import { ApprovalSuitType } from '~/services/workflow';
import { useStores } from '~/stores/useStores';
import { confirm, Toast } from '~/utils/feedback';
import { ApplicationPage } from './ApplicationPage';
import { ApplicationTable } from './ApplicationTable';
import { checkApplication, hasFigures, isAbnormal, pickArrivalDate } from './applicationRules';

type Question = Omit<ComponentProps<typeof MaterialDeleteModal>, 'onClose'>;

interface ApplicationFormProps {
  routeKey: string;
  draftId?: string;
  /** The draft, or the application that this one is copied from. */
  stored?: MaterialApplication | null;
}

/** Turns the cart into a draft or a submitted application. */
export const ApplicationForm = observer(function ApplicationForm({ routeKey, draftId, stored }: ApplicationFormProps) {
  const stores = useStores();
  const { materialInfo, procurement } = stores;
  const { selectedList: rows, materialCountMap: counts } = materialInfo;
  const project = materialInfo.getProjectInfo();
  const { projectId } = project;
  const [remark, setRemark] = useState(stored?.remark ?? '');
  const [files, setFiles] = useState(stored?.files ?? []);
  const [batchKeys, setBatchKeys] = useState<RowKey[]>();
  const [question, setQuestion] = useState<Question>({ visible: false });
  const [, run] = useRunning();
  const approvers = useApprovers(
    !stores.checkPersonalProject() && {
      suitType: ApprovalSuitType.MATERIAL_BUY_APPLY,
      inputData: { materialApprove: { projectId } },
    },
  );

  const close = () => setQuestion((asked) => ({ ...asked, visible: false }));
  const ask = (asked: Omit<Question, 'visible'>) =>
    setQuestion({ visible: true, onCancel: close, onConfirm: close, ...asked });

  const changeCount = (row: MaterialRow, index: number, applyCount: string) => {
    materialInfo.editMaterialItem(index, { ...row, applyCount });
    if (!procurement.isInner || !hasFigures(row)) return;
    const query = { supplierMaterial: row.supplierMaterial, projectId, applyCount: Number(applyCount) };
    materialInfo.getMaterialCount(query).catch(() => {});
  };
  const changeDate = async (ids: readonly unknown[], from?: string | null) => {
    const date = await pickArrivalDate(from);
    if (date) materialInfo.settingItemsDate(ids, date);
  };
  const askToDelete = (row: MaterialRow) =>
    ask({
      title: '删除',
      content: '确认将这一个材料删除',
      cancelText: '删除',
      okText: '我再想想',
      onCancel: () => run(() => materialInfo.delMaterialItem(row).then(close)),
    });

  const saveDraft = async () => {
    const answer = await materialInfo.save({ id: draftId, status: 0, remark, files });
    close();
    if (!answer?.id) return Toast.show('保存失败，请稍后再试');
    Toast.show(String(answer.id) === String(draftId) ? '保存成功' : '添加成功');
    replaceScreen(routeKey, 'MaterialApplyDraftResult', { draftId: answer.id });
  };
  const askToSave = () =>
    ask({
      title: '存草稿',
      content: '是否将此次申请存入草稿？',
      cancelText: '取消',
      okText: '确认',
      onConfirm: () => run(saveDraft),
    });

  const deleteDraft = async (id: string) => {
    await confirm('确定删除当前草稿么？');
    await materialInfo.delDraft(id);
    Toast.show('删除成功');
    materialInfo.clearSelected();
    if (!backTo('MaterialApplyDraft')) replaceScreen(routeKey, 'MaterialApplyDraft');
  };

  const submit = async () => {
    close();
    const { approver, copySendMan } = await approvers.forSubmit();
    const answer = await materialInfo.save({ id: draftId, status: 1, remark, files, approver, copySendMan });
    const { id, processId } = answer ?? {};
    if (!id && !processId) return Toast.show('提交失败，请稍后再试');
    materialInfo.clearSelected();
    if (processId) replaceScreen(routeKey, 'MaterialApplyResult', { id, processId });
    else replaceScreen(routeKey, 'MaterialApplyRecord', { id });
  };
  const askToSubmit = () => {
    const problem = checkApplication(rows);
    if (problem) return Toast.show(problem);
    const abnormal = procurement.isInner ? rows.filter((row) => isAbnormal(row, counts)).length : 0;
    ask({
      title: '提交',
      content: abnormal ? `您当前提交的采购有${abnormal}条材料有异常是否继续提交？` : '是否确认提交？',
      cancelText: '再想想',
      okText: '提交',
      onConfirm: () => run(submit),
    });
  };

  const table = (
    <ApplicationTable
      rows={rows}
      counts={counts}
      isInner={procurement.isInner}
      batch={batchKeys && { selectedRowKeys: batchKeys, onChange: (keys) => setBatchKeys(keys) }}
      edit={{
        onCount: changeCount,
        onDate: (row) => changeDate([row.materialId], row.arrivalDate),
        onDelete: askToDelete,
        onBatch: () => setBatchKeys(batchKeys ?? []),
      }}
    />
  );
  const onAdd = () => push('MaterialApplySearch', { hasBack: true });

  return (
    <>
      <ApplicationPage
        table={table}
        remark={remark}
        files={files}
        edit={{ onAdd, onRemark: setRemark, onFiles: setFiles }}
      >
        <ApproversCard approvers={approvers} required hasCopyTo project={project} />
      </ApplicationPage>
      <ActionBar
        actions={
          batchKeys
            ? [
                { text: '完成', onPress: () => setBatchKeys(undefined) },
                {
                  text: '选择进场时间',
                  onPress: () => (batchKeys.length ? changeDate(batchKeys) : Toast.show('请先选择材料')),
                },
              ]
            : [
                { text: '存草稿', onPress: askToSave },
                !!draftId && { text: '删除草稿', onPress: () => deleteDraft(draftId) },
                { text: '提交', onPress: askToSubmit },
              ]
        }
      />
      <MaterialDeleteModal {...question} onClose={close} />
    </>
  );
});
