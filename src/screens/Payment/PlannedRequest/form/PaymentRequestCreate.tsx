import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import type { DraftBoxHandle } from '~/components/form/DraftBox';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHere } from '~/components/hooks/useHere';
import { submitLabels, useSaving } from '~/components/hooks/useSaving';
import { useStable } from '~/components/hooks/useStable';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import { ApprovalSuitType } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';
import { backgroundGaryColor, statusBarWhiteColor } from '~/theme/colors';
import { Cancelled, refuse } from '~/utils/feedback';
import { requestFields } from './fields';
import { accountOf, actualAmountOf, consequencesOf, faultOf, type RequestValues, toRequest } from './rules';
import { useRequestForm } from './useRequestForm';

const suitType = ApprovalSuitType.PAY_APPLY;

export default observer(function PaymentRequestCreate({ route: { key, params } }: ScreenProps<'PaymentRequestCreate'>) {
  const { paymentRequestStore, loading } = useStores();
  const project = useFormProject(params.approveData?.header?.inputData?.payApply, params);
  const request = useRequestForm(params, project);
  const { values, source, turn } = request;
  const form = useRef<SchemaFormHandle>(null);
  const drafts = useRef<DraftBoxHandle>(null);
  const isFollowing = useRef(false);

  const earlier = params.approveData?.header?.inputData;
  const inputData = request.isChanged
    ? { payApply: { ...values, isAdvanceDeductionActualAmount: actualAmountOf(values), ...project, suitType } }
    : (earlier || turn > 0) && { payApply: source, ...(earlier ?? source), contractApply: { ...source, suitType } };
  const approvers = useApprovers(inputData && { suitType, inputData: { ...inputData, suitType } });

  // One that is started again has no draft to fall back on.
  const noteChange = useUnsavedWork();

  const onChange = (changed: RequestValues) => {
    if (isFollowing.current) return;
    if (params.approveData) noteChange();
    const consequences = consequencesOf(changed, values);
    isFollowing.current = true;
    form.current?.form.setFieldsValue(consequences);
    isFollowing.current = false;
    request.change({ ...changed, ...consequences });
    const now = { ...values, ...changed, ...consequences };
    // The payee's account is kept while its rows are hidden: the way of payment may be chosen later.
    drafts.current?.onChange({ ...toRequest(now), ...accountOf(now), ...project, status: 0 });
  };

  const bodyNow = useStable(() => {
    const { isContractKnown, banks, summary } = request;
    if (!isContractKnown || banks.loading === 1 || summary.loading === 1) refuse('合同或账户信息尚未加载，请稍后再试');
    const fault = faultOf(values, summary.data);
    return fault ? refuse(fault) : toRequest(values, summary.data);
  });
  const check = async () => {
    await form.current?.submit('请完善信息');
    // A screen that has been left sends nothing.
    if (!form.current) throw new Cancelled();
    return bodyNow();
  };
  const prepare = async () => {
    await check();
    const flow = approvers.forSubmit();
    loading.setFullLoading(flow);
    const { approver, copySendMan } = await flow;
    return { ...(await check()), ...project, status: 1, approver, copySendMan };
  };
  const here = useHere();
  const save = useSaving();
  const submit = async () => {
    // The question waits for the approvers, so that what is confirmed can't change before it is sent.
    await here(prepare());
    await save({
      question: '是否确认提交?',
      labels: submitLabels,
      send: async () =>
        (await paymentRequestStore.commitApplyPayment(await prepare()))?.id ||
        refuse('未能确认提交结果，请先查看付款申请列表'),
      next: (id) => replaceScreen(key, 'PaymentRequestResult', { id }),
    });
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={statusBarWhiteColor} />
      <SchemaForm
        key={turn}
        ref={form}
        hasScroll
        showError
        formItems={requestFields(request)}
        data={request.initial}
        onChange={(_, changed) => onChange(changed)}
      >
        <ApproversCard required hasCopyTo label="审批流程" approvers={approvers} project={project} />
      </SchemaForm>
      <FooterButton
        text="提交"
        onPress={submit}
        hasDraft={!params.approveData}
        draftRef={drafts}
        draftConfig={{ formType: suitType, projectId: project.projectId, onSelect: request.takeDraft }}
      />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: backgroundGaryColor } });
