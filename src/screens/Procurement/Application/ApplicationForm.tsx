import { observer } from 'mobx-react-lite';
import { type ComponentProps, useEffect, useState } from 'react';
import { ActionBar } from '~/components/controls/ActionBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import type { RowKey } from '~/components/table/tableProps';
import { backTo, push, replaceScreen } from '~/navigation/navigate';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import { MaterialDeleteModal } from '~/screens/Material/shared/MaterialDeleteModal';
import { ApprovalSuitType } from '~/services/Approval/approval';
import type { MaterialRow } from '~/services/Material/material';
import type { MaterialApplication } from '~/services/Procurement/materialApply';
import type { MaterialInfoStore } from '~/stores/Material/MaterialInfoStore';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';
import { ApplicationPage } from './ApplicationPage';
import { ApplicationTable } from './ApplicationTable';
import { countQueries, faultOfApplication, hasFigures, isAbnormal, pickArrivalDate } from './applicationRules';

type Question = Omit<ComponentProps<typeof MaterialDeleteModal>, 'onClose'>;

interface ApplicationFormProps {
  routeKey: string;
  draftId?: string;
  cart: MaterialInfoStore;
}

/** Turns the cart into a draft or a submitted application. */
export const ApplicationForm = observer(function ApplicationForm({ routeKey, draftId, cart }: ApplicationFormProps) {
  const stores = useStores();
  const { selectedList: rows, materialCountMap: counts, notes } = cart;
  const project = useFormProject(cart.project);
  const { projectId } = project;
  // The form can be filled without it.
  const origin = useLoaded(() => stores.procurement.getMaterialOrigin(projectId), projectId);
  const isInner = String(origin.data) === '1';
  const [batchKeys, setBatchKeys] = useState<RowKey[]>();
  const [question, setQuestion] = useState<Question>({ visible: false });
  const [, run] = useRunning();
  const save = useSaving();
  const approvers = useApprovers(
    !stores.checkPersonalProject() && {
      suitType: ApprovalSuitType.MATERIAL_BUY_APPLY,
      inputData: { materialApprove: { projectId } },
    },
    notes.approvers,
  );

  // The shared cart waits for the person to come back.
  const isOwnCart = cart !== stores.materialInfo;
  const noteUnsaved = useUnsavedWork();
  const noteChange = () => isOwnCart && noteUnsaved();

  // biome-ignore lint/correctness/useExhaustiveDependencies: as the form opens; later ones as they are typed
  useEffect(() => {
    quietly(cart.getMaterialCountList(countQueries(rows, projectId)));
  }, [cart, projectId]);

  const close = () => setQuestion((asked) => ({ ...asked, visible: false }));
  const ask = (asked: Omit<Question, 'visible'>) =>
    setQuestion({ visible: true, onCancel: close, onConfirm: close, ...asked });

  const changeCount = (row: MaterialRow, index: number, applyCount: string) => {
    noteChange();
    cart.editMaterialItem(index, { ...row, applyCount });
    // Until the origin is known, the quantity may have to be held against the budget.
    if ((origin.isLoaded && !isInner) || !hasFigures(row)) return;
    const query = { supplierMaterial: row.supplierMaterial, projectId, applyCount: Number(applyCount) };
    quietly(cart.getMaterialCount(query));
  };
  const changeDate = async (ids: readonly unknown[], from?: string | null) => {
    const date = await pickArrivalDate(from);
    if (!date) return;
    noteChange();
    cart.settingItemsDate(ids, date);
  };
  const askToDelete = (row: MaterialRow) =>
    ask({
      title: '删除',
      content: '确认将这一个材料删除',
      cancelText: '删除',
      okText: '我再想想',
      onCancel: () => {
        noteChange();
        return run(() => cart.delMaterialItem(row).then(close));
      },
    });

  const send = async (form: Partial<MaterialApplication>) => {
    const { remark, files } = cart.notes;
    const answer = await cart.save({ id: draftId, remark, files, ...project, ...form });
    return answer?.id || answer?.processId ? answer : undefined;
  };
  const saveDraft = () =>
    save({
      send: () => send({ status: 0 }),
      needsAnswer: true,
      onSaved: (answer) => {
        close();
        Toast.show(String(answer?.id) === String(draftId) ? '保存成功' : '添加成功');
        cart.clearSelected();
      },
      next: (answer) => replaceScreen(routeKey, 'MaterialApplyDraftResult', { draftId: answer?.id as string }),
    });
  const askToSave = () =>
    ask({
      title: '存草稿',
      content: '是否将此次申请存入草稿？',
      cancelText: '取消',
      okText: '确认',
      onConfirm: () => run(saveDraft),
    });

  const deleteDraft = (id: string) =>
    save({
      question: '确定删除当前草稿么？',
      isDanger: true,
      send: () => cart.delDraft(id),
      done: '删除成功',
      next: () => backTo('MaterialApplyDraft') || replaceScreen(routeKey, 'MaterialApplyDraft'),
    });

  const submit = async () => {
    close();
    const { approver, copySendMan } = await approvers.forSubmit();
    await save({
      send: () => send({ status: 1, approver, copySendMan }),
      needsAnswer: true,
      onSaved: () => cart.clearSelected(),
      next: (answer) => {
        const { id, processId } = answer ?? {};
        if (processId) replaceScreen(routeKey, 'MaterialApplyResult', { id, processId });
        else replaceScreen(routeKey, 'MaterialApplyRecord', { id });
      },
    });
  };
  const askToSubmit = () => {
    const problem = faultOfApplication(rows);
    if (problem) return Toast.show(problem);
    const abnormal = isInner ? rows.filter((row) => isAbnormal(row, counts)).length : 0;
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
      isInner={isInner}
      batch={batchKeys && { selectedRowKeys: batchKeys, onChange: (keys) => setBatchKeys(keys) }}
      edit={{
        onCount: changeCount,
        onDate: (row) => changeDate([row.materialId], row.arrivalDate),
        onDelete: askToDelete,
        onBatch: () => setBatchKeys(batchKeys ?? []),
      }}
    />
  );
  const onAdd = () => {
    noteChange();
    push('MaterialApplySearch', { hasBack: true, projectId, getCart: () => cart });
  };

  return (
    <>
      <ApplicationPage
        table={table}
        remark={notes.remark}
        files={notes.files}
        edit={{
          onAdd,
          onRemark: (remark) => {
            noteChange();
            cart.setNotes({ remark });
          },
          onFiles: (files) => {
            noteChange();
            cart.setNotes({ files });
          },
        }}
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
                !!draftId && { text: '删除草稿', isDanger: true, onPress: () => deleteDraft(draftId) },
                { text: '提交', onPress: askToSubmit },
              ]
        }
      />
      <MaterialDeleteModal {...question} onClose={close} />
    </>
  );
});
