import { observer } from 'mobx-react-lite';
import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '../../components/controls/FooterButton';
import { closeScreen } from '../../navigation/navigate';
import type { ScreenProps } from '../../navigation/ScreenProps';
import { HEADER_HEIGHT } from '../../navigation/sizes';
import { ApprovalSuitType } from '../../services/workflow';
import { useStores } from '../../stores/useStores';
import { whiteColor } from '../../theme/colors';
import { confirm } from '../../utils/feedback';
import { ApproversCard } from '../Approval/shared/ApproversCard';
import { refuse, useApprovers } from '../Approval/shared/useApprovers';
import { projectOf } from './invoiceRules';
import InvoiceCommitView from './shared/InvoiceCommitView';

const suitType = ApprovalSuitType.INVOICE_COMMIT;

/** Sends a registered invoice to its approvers. */
export default observer(function InvoiceDetailApproval({ route }: ScreenProps<'InvoiceDetailApproval'>) {
  const { id, data, entranceType, onRefresh } = route.params;
  const root = useStores();
  const project = projectOf(data ?? {}) ?? (entranceType === 'company' ? undefined : root.getProjectInfo());
  const approvers = useApprovers({
    suitType,
    inputData: { invoiceCommit: { ...data, suitType, ...project }, suitType },
  });
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);

  const submit = async () => {
    const { approver } = await approvers.forSubmit();
    if (approver.length && !approver[0].approvals?.length) refuse('请选择审批人');
    await confirm('是否确认提交?');
    if (!(await root.invoiceStore.fetchInvoiceRequestApproval({ id, ...project, approver })))
      refuse('提交失败，请稍后再试');
    onRefresh?.();
    closeScreen(route.key);
  };

  return (
    <View style={styles.page}>
      <ScrollView ref={scroll}>
        <InvoiceCommitView value={data} />
        <ApproversCard
          isDetail
          required
          label="审批流程"
          approvers={approvers}
          project={project}
          onLayout={({ nativeEvent }) => scroll.current?.scrollTo({ y: nativeEvent.layout.y - HEADER_HEIGHT })}
        />
      </ScrollView>
      <FooterButton text="提交审批" onPress={submit} />
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
