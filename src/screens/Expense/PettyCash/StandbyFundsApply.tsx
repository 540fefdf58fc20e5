import { observer } from 'mobx-react-lite';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import type { DraftBoxHandle } from '~/components/form/DraftBox';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { FormValues } from '~/components/form/types';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { submitLabels, useSaving } from '~/components/hooks/useSaving';
import { LoadFailure } from '~/components/states/LoadFailure';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { useApprovers } from '~/screens/Approval/shared/useApprovers';
import { ApprovalSuitType } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';
import { grayTextColor, newBackgroundColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { unlessExpected } from '~/utils/ApiClient';
import { applicationFields } from './fields';

const suitType = ApprovalSuitType.PETTY_CASH_APPLY;

const reserveColumns: TableColumn[] = [
  { title: '备用金用途', dataIndex: 'purpose', flex: 1, align: 'center' },
  { title: '备用金金额(元)', dataIndex: 'accumulatedAmount', flex: 1, format: 'price' },
  { title: '备用金余额(元)', dataIndex: 'balance', flex: 1, format: 'price' },
];

/** Applies for petty cash in the current project. */
export default observer(function StandbyFundsApply({ route }: ScreenProps<'StandbyFundsApply'>) {
  const root = useStores();
  const project = useFormProject();
  const reserves = useLoaded(() => root.paymentPlanStore.fetchPettyCashSum(project.projectId));
  const [values, setValues] = useState<FormValues>();
  const approvers = useApprovers({
    suitType,
    inputData: { reserveFund: { ...values, suitType, ...project }, suitType },
  });
  const handle = useRef<SchemaFormHandle>(null);
  const draft = useRef<DraftBoxHandle>(null);

  const fields = useMemo(() => {
    return applicationFields(async (bankCardNo) => {
      const fill = handle.current?.form.awaitValues(['bank'], { keeps: true });
      if (bankCardNo.length <= 12) return;
      const found = await root.paymentRequestStore.fetchPaymentBankNum({ bankCardNo }).catch(unlessExpected);
      if (found?.name) fill?.({ bank: found.name });
    });
  }, [root]);

  // A draft leaves out its empty rows, which must not keep what was typed meanwhile.
  const takeDraft = (kept: FormValues) => {
    handle.current?.form.resetFields();
    handle.current?.form.setFieldsValue(kept);
  };

  const here = useHere();
  const save = useSaving();
  const submit = async () => {
    const application = await handle.current?.submit('请完善信息');
    // Where the lookup has failed, the service's own flow will do, unless the person has chosen somebody.
    if (!failureOf(approvers.loading) || approvers.changes().approver) await here(approvers.forSubmit());
    const { approver } = approvers.changes();
    await save({
      question: '是否确认提交?',
      labels: submitLabels,
      send: () => root.paymentPlanStore.fetchPettyCashAdd({ ...application, approver, ...project }),
      next: (id) => replaceScreen(route.key, 'StandbyFundsResult', { id: id ?? undefined }),
    });
  };

  return (
    <View style={styles.page}>
      <SchemaForm
        ref={handle}
        hasScroll
        showError
        enableCard={false}
        nonCardStyle={styles.rows}
        formItems={fields}
        onChange={(_, __, all) => {
          setValues(all);
          draft.current?.onChange(all);
        }}
      >
        {reserves.data?.length ? (
          <>
            <Text style={styles.heading}>备用金余额</Text>
            <DataTable columns={reserveColumns} dataSource={reserves.data} />
          </>
        ) : null}
        <LoadFailure of={reserves} />
        <ApproversCard approvers={approvers} label="审批流程" required project={project} />
      </SchemaForm>
      <FooterButton
        text="提交"
        hasDraft
        draftRef={draft}
        draftConfig={{
          formType: suitType,
          projectId: project.projectId,
          onSelect: takeDraft,
        }}
        onPress={submit}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  rows: { backgroundColor: whiteColor },
  heading: {
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.edge,
    fontSize: fontSizes.body,
    color: grayTextColor,
  },
});
