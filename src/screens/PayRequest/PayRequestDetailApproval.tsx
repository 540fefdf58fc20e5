import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '../../components/controls/FooterButton';
import { SectionGap } from '../../components/layout/Dividers';
import { closeScreen } from '../../navigation/navigate';
import type { ScreenProps } from '../../navigation/ScreenProps';
import { HEADER_HEIGHT } from '../../navigation/sizes';
import { ApprovalSuitType } from '../../services/workflow';
import { useStores } from '../../stores/useStores';
import { whiteColor } from '../../theme/colors';
import { confirm, Toast } from '../../utils/feedback';
import { ApproversCard } from '../Approval/shared/ApproversCard';
import { peopleOf } from '../Approval/shared/flowRules';
import { useApprovers } from '../Approval/shared/useApprovers';
import { projectOf } from './form/requestValues';
import PayRequestInfo from './shared/PayRequestInfo';

const suitType = ApprovalSuitType.PAY_APPLY_V2;

/** Shows a saved request once more, with those who are to approve it. */
export default function PayRequestDetailApproval({ route: { key, params } }: ScreenProps<'PayRequestDetailApproval'>) {
  const { data, id, onRefresh } = params;
  const stores = useStores();
  const scroll = useRef<ScrollView>(null);
  const project = projectOf(data, stores.getProjectInfo());
  const record = { ...data, suitType };
  const approvers = useApprovers({ suitType, inputData: { ...record, contractApply: record } });

  const submit = async () => {
    const { approver } = await approvers.forSubmit();
    if (approver.length && !peopleOf(approver[0]).length) return Toast.show('请选择审批人');
    await confirm('是否确认提交?');
    const isStarted = await stores.paymentRequestStore.fetchPayRequestApproval({ id, ...project, approver });
    if (!isStarted) return Toast.show('提交失败，请稍后再试');
    onRefresh?.();
    closeScreen(key);
  };

  return (
    <View style={styles.page}>
      <ScrollView ref={scroll}>
        <PayRequestInfo value={data} />
        <SectionGap />
        <ApproversCard
          approvers={approvers}
          label="审批流程"
          required
          isDetail
          project={project}
          onLayout={({ nativeEvent }) => scroll.current?.scrollTo({ y: nativeEvent.layout.y - HEADER_HEIGHT })}
        />
      </ScrollView>
      <FooterButton text="提交审批" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
