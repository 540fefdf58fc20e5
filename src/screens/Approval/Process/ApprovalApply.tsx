import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import type { DraftBoxHandle } from '~/components/form/DraftBox';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import { ApprovalFormView } from '~/screens/Approval/Views/shared/ApprovalFormView';
import { expenseOf } from '~/screens/Expense/Reimbursement/shared/reimbursements';
import { ApprovalRoleTypeEnum, type ApproverRequest } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { refuse } from '~/utils/feedback';
import { plainCopy } from '~/utils/plainCopy';
import { isOneField, splitCarried } from './carriedRecords';
import type { ApprovalApplyParams } from './routes';

/** Starts an approval from a template of the service, or an ended one again. */
export default function ApprovalApply({ route, navigation }: ScreenProps<'ApprovalApply'>) {
  // A picker that navigates back here brings no parameters, while a link may bring another template.
  const [params, setParams] = useState(route.params);
  if (subjectOf(route.params) && subjectOf(route.params) !== subjectOf(params)) setParams(route.params);
  return <Apply key={subjectOf(params)} route={{ ...route, params }} navigation={navigation} />;
}

const subjectOf = ({ data, suiteType, flowId }: ApprovalApplyParams) => data?.processId ?? suiteType ?? flowId;

function Apply({ route, navigation }: ScreenProps<'ApprovalApply'>) {
  const root = useStores();
  const { approvalStore } = root;
  const { data: again, defaultValue, initPiecemealData } = route.params;
  const suitType = again ? undefined : route.params.suiteType;
  const flowId = suitType ? undefined : ((again ?? route.params).flowId ?? undefined);
  const initial: FormValues | undefined = (again ? again.header?.inputData : defaultValue) ?? undefined;

  const [starts] = useState(() =>
    initPiecemealData ? { ...initial, expense: expenseOf(initPiecemealData) } : initial,
  );

  const template = useLoaded(async () => {
    if (again) return approvalStore.bindApprovalTemplate(again);
    return suitType
      ? approvalStore.fetchApprovalTemplateByType({ suiteType: suitType })
      : approvalStore.fetchApprovalTemplate({ flowId });
  });
  const { formItems, carried, carriedValues } = useMemo(
    () => splitCarried(template.data?.form ?? [], again?.header?.inputData),
    [template.data, again],
  );
  const [query, setQuery] = useState<ApproverRequest>({ flowId, suitType, inputData: initial });
  const approvers = useApprovers(query);
  const [isAnswered, setAnswered] = useState(!again);
  if (!isAnswered && approvers.loading === 0) setAnswered(true);
  const [project, setProject] = useState<object>();
  const current = useFormProject();
  const save = useSaving();

  const form = useRef<SchemaFormHandle>(null);
  const draft = useRef<DraftBoxHandle>(null);
  const isTakingDraft = useRef(false);

  const name = template.data?.name;
  useEffect(() => {
    if (name) navigation.setOptions({ title: name });
  }, [navigation, name]);

  const retry = () => Promise.all([template.reload(), approvers.reload()]);
  if (!template.data || !isAnswered) {
    return <LoadState loading={template.data ? approvers.loading : template.loading} onRefresh={retry} />;
  }
  const { conditionKeys } = template.data;
  if (!template.data.form.length) return <EmptyView code="content" title="该审批尚未设置表单，请联系管理员" />;

  const follow = (changed: FormValues, all: FormValues) => {
    if (conditionKeys.some((key) => key in changed)) {
      const known = query.flowId ?? approvers.flowId;
      setQuery({ ...(known ? { flowId: known } : { suitType }), inputData: plainCopy({ ...carriedValues, ...all }) });
    }
    if (changed.project) setProject(changed.project);
  };

  const takeDraft = (values: FormValues) => {
    isTakingDraft.current = true;
    form.current?.form.setFieldsValue(values);
    isTakingDraft.current = false;
    follow(values, form.current?.form.getFieldsValue() ?? values);
  };

  const submit = async () => {
    await form.current?.submit();
    if (approvers.loading === 0 && !approvers.flowId) approvers.reload();
    const { approver, flowId: found } = await approvers.forSubmit();
    // Read anew: the person may have typed on while the approvers were looked up.
    const inputData = { ...carriedValues, ...((await form.current?.submit()) ?? refuse('')) };
    const chosen = query.flowId ?? found ?? refuse('未找到可用的审批流程，请联系管理员');
    const { onSubmitted } = route.params;
    await save({
      send: () => approvalStore.submitApprovalData({ flowId: chosen, inputData, approver, send: false }),
      done: '提交成功',
      onSaved: () => onSubmitted?.(),
      next({ processId }) {
        const started = { processId, type: ApprovalRoleTypeEnum.SPONSOR, onDetailChanged: again && onSubmitted };
        if (processId) replaceScreen(route.key, 'ApprovalDetail', started);
        else closeScreen(route.key);
      },
    });
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <SchemaForm
        ref={form}
        hasScroll
        showError
        formItems={formItems}
        data={starts}
        checkSuiteCom={isOneField}
        cardStyle={styles.card}
        contentContainerStyle={styles.content}
        onChange={(_, changed, all) => {
          if (isTakingDraft.current) return;
          follow(changed, all);
          draft.current?.onChange(all);
        }}
      >
        {carried.length > 0 && (
          <View style={styles.carried}>
            <ApprovalFormView data={{ ...again?.header, template: carried }} processId={again?.processId} />
          </View>
        )}
        <ApproversCard
          approvers={approvers}
          label="审批"
          project={project ?? (root.isProjectIdentity() ? current : undefined)}
        />
      </SchemaForm>
      <FooterButton
        text="提交"
        disabled={!approvers.canSubmit}
        hasDraft
        draftRef={draft}
        draftConfig={{ formType: suitType ?? `flow_${flowId}`, onSelect: takeDraft }}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 15 },
  card: { marginTop: spaces.s, paddingHorizontal: spaces.m, backgroundColor: whiteColor },
  carried: { marginTop: spaces.s, backgroundColor: whiteColor },
});
