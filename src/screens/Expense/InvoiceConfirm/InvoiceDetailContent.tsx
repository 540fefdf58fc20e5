import equal from 'fast-deep-equal';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useHere } from '~/components/hooks/useHere';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { LoadState } from '~/components/states/LoadState';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApprovalProgressCard } from '~/screens/Approval/shared/ApprovalProgressCard';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import { NotRecognised } from '~/screens/Expense/Invoice/shared/NoticeBar';
import { SpinnerOverlay } from '~/screens/Expense/Invoice/shared/SpinnerOverlay';
import { ApprovalSuitType } from '~/services/Approval/approval';
import type { InvoiceRecord } from '~/services/Expense/invoice';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { InvoiceToastBar, type InvoiceToastBarHandle } from './cells/InvoiceToastBar';
import { InvoicePhotoCard } from './InvoicePhotoCard';
import { InvoiceSheet } from './InvoiceSheet';
import { useInvoiceWalk } from './useInvoiceWalk';
import { isPhoto } from './walk';

const suitType = ApprovalSuitType.INVOICE_COMMIT;

/** Confirms what was read off photos, one invoice after another, or shows a saved one. */
export default function InvoiceDetailContent(props: ScreenProps<'InvoiceDetailContent'>) {
  const { id, imageUrls, imageUrlData } = props.route.params;
  return <InvoiceConfirmScreen key={`${id}-${imageUrls}-${imageUrlData}`} {...props} />;
}

const InvoiceConfirmScreen = observer(function InvoiceConfirmScreen({
  navigation,
  route: { key, params },
}: ScreenProps<'InvoiceDetailContent'>) {
  const { invoiceStore } = useStores();
  const multiPhoto = !params.id;
  const edit = multiPhoto || (!params.dataCenter && Boolean(params.edit || params.reset));
  const bar = useRef<InvoiceToastBarHandle>(null);
  const { walk, entry, shown, ...steps } = useInvoiceWalk(key, params, (text) => bar.current?.show(text));
  const draft = shown.data?.draft;
  const [, run] = useRunning();
  const here = useHere();

  const project = useFormProject(draft?.stored, params);
  const { projectId } = project;
  const setting = useLoaded(async () => (edit ? invoiceStore.getInvoiceSetting() : null));
  const isApproval = Boolean(setting.data?.isApproval);
  const approvers = useApprovers(
    isApproval && { suitType, inputData: { invoiceCommit: { suitType, ...project }, suitType } },
  );

  useEffect(() => {
    if (!entry) {
      Toast.show('没有可确认的发票照片');
      closeScreen(key);
    } else if (multiPhoto) navigation.setOptions({ title: `确认发票内容（${walk.index + 1}/${walk.entries.length}）` });
  }, [navigation, key, multiPhoto, entry, walk]);
  const opened = useRef<InvoiceRecord>(undefined);
  useEffect(() => {
    opened.current = draft?.toRecord();
  }, [draft]);
  useLeaveGuard(
    () =>
      edit &&
      draft !== undefined &&
      (multiPhoto || !equal(opened.current, draft.toRecord())) &&
      confirmLoss('发票内容尚未保存，确定离开吗？'),
    { mayHoldWork: () => edit },
  );
  useHeaderButton(params.pageComeFrom === 1 && draft && '删除发票', () => run(steps.deleteInvoice), {
    color: whiteColor,
  });

  const submitData = async () => {
    if (!draft) return;
    if (draft.problem) return Toast.show(draft.problem);
    const approver = isApproval ? (await here(approvers.forSubmit())).approver : undefined;
    await steps.save({ ...draft.toRecord(params.reset), approver, projectId });
  };

  if (!entry) return null;
  if (!setting.isLoaded) return <LoadState loading={setting.loading} onRefresh={setting.reload} />;
  return (
    <View style={styles.page}>
      <View style={styles.page}>
        {draft ? (
          <FormScrollView>
            {shown.data?.isUnread && <NotRecognised onRetry={() => run(steps.readAgain)} />}
            <InvoicePhotoCard
              url={draft.currentImage}
              onTakeMore={multiPhoto ? () => run(steps.takeMore) : undefined}
            />
            <InvoiceSheet draft={draft} edit={edit} projectId={projectId} />
            <ApprovalProgressCard processId={params.processId} />
            <ApproversCard approvers={approvers} label="审批流程" required project={project} />
          </FormScrollView>
        ) : isPhoto(entry) && shown.loading === 1 ? (
          <SpinnerOverlay msg="发票识别中" />
        ) : (
          <LoadState loading={shown.loading} isGone onRefresh={shown.reload} />
        )}
      </View>
      <ActionBar
        actions={[
          walk.index > 0 && { text: '上一张', isMain: false, onPress: () => run(steps.previousPhoto) },
          multiPhoto && { text: '删除', isMain: false, isDanger: true, onPress: () => run(steps.deleteInvoice) },
          edit && Boolean(draft) && { text: params.reset ? '重新发起' : '保存', onPress: () => run(submitData) },
        ]}
      />
      <InvoiceToastBar ref={bar} />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
