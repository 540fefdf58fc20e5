import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import type { FormProject } from '~/components/hooks/useFormProject';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { SectionGap } from '~/components/layout/Dividers';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { ApprovalProgress } from '~/screens/Approval/shared/ApprovalProgress';
import { ApproversCard } from '~/screens/Approval/shared/ApproversCard';
import { type KeptApprovers, useApprovers } from '~/screens/Approval/shared/useApprovers';
import { EnquiryMaterialTable } from '~/screens/Approval/Views/shared/EnquiryMaterialForm';
import { ApprovalSuitType, approvalDetail } from '~/services/Approval/approval';
import type { PricingSheet } from '~/services/Inquiry/orderEnquiry';
import { useStores } from '~/stores/useStores';
import { dangerColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { confirm, Toast } from '~/utils/feedback';
import { pricedColumns } from './pricing';

const columns = pricedColumns();
const suitType = ApprovalSuitType.QUOTE_FIXED;

interface PricingSheetViewProps {
  data: PricingSheet;
  /** Those chosen for it before the person looked at another sheet. */
  approvers: KeptApprovers;
  purchaseOrderId: string;
  project: FormProject;
  /** It may have been sent or deleted meanwhile, and would offer that step twice. */
  isStale: boolean;
  onChanged: () => unknown;
}

/** A sheet that can still be deleted or sent for approval. Its approvers are its own: give each sheet its key. */
export function PricingSheetView({
  data,
  approvers: earlier,
  purchaseOrderId,
  project,
  isStale,
  onChanged,
}: PricingSheetViewProps) {
  const { enquiryStore } = useStores();
  const approvers = useApprovers({ suitType, inputData: { ...data, suitType } }, earlier);
  const [, run] = useRunning();
  const here = useHere();

  const remove = async () => {
    await confirm('确认删除报价单?', undefined, { isDanger: true });
    const ids = data.itemList?.map(({ id }) => id) ?? [];
    const isRemoved = await enquiryStore.fetchRemoveQuote({ ids, ...project });
    return isRemoved ? onChanged() : Toast.show('删除失败，请稍后再试');
  };

  const submit = async () => {
    const { approver } = await here(approvers.forSubmit());
    await confirm('是否确认提交?');
    const isStarted = await enquiryStore.fetchQuoteApproval({ purchaseOrderId, id: data.id, approver, ...project });
    return isStarted ? onChanged() : Toast.show('提交失败，请稍后再试');
  };

  return (
    <>
      <ScrollView>
        <Text style={styles.title}>{data.supplierName}</Text>
        <View>
          <EnquiryMaterialTable label="材料列表" value={data.itemList} columns={columns} hasSideBorder={false} />
          <DeletePricingSheetButton disabled={isStale} onPress={() => run(remove)} />
        </View>
        <ApproversCard approvers={approvers} label="审批流程" required project={project} />
      </ScrollView>
      <FooterButton text="发起审批" disabled={isStale} onPress={submit} />
    </>
  );
}

const DeletePricingSheetButton = (button: { disabled: boolean; onPress: () => void }) => (
  <TouchableOpacity {...button} style={styles.delete} hitSlop={10} accessibilityRole="button">
    <Text style={styles.deleteText}>删除定价单</Text>
  </TouchableOpacity>
);

/** A sheet as its approval holds it, and how far that has got. */
export function PricingSheetApprovalView({ data }: { data: PricingSheet }) {
  const processId = data.processId ?? undefined;
  const approval = useLoaded(async () => (processId ? approvalDetail({ processId }) : null), processId);
  useShownAgain(approval.reload);
  const sheet: PricingSheet = approval.data?.header?.inputData?.fixedApply ?? data;
  return (
    <>
      <ScrollView>
        <Text style={styles.title}>{sheet.supplierName}</Text>
        <View style={styles.progress}>
          <ApprovalProgress flowItems={approval.data?.approveUser} />
          {!approval.isLoaded && <RetryLine loading={approval.loading} onRetry={approval.reload} />}
        </View>
        {sheet.itemList && (
          <>
            <SectionGap />
            <EnquiryMaterialTable label="材料列表" value={sheet.itemList} columns={columns} hasSideBorder={false} />
          </>
        )}
      </ScrollView>
      <FooterButton text="审批详情" disabled={!processId} onPress={() => push('ApprovalDetail', { processId })} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { padding: spaces.edge, fontSize: fontSizes.title, fontWeight: 'bold', textAlign: 'center' },
  progress: { padding: spaces.edge },
  delete: {
    position: 'absolute',
    top: 10,
    right: spaces.edge,
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: spaces.s,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: dangerColor,
  },
  deleteText: { fontSize: fontSizes.small, color: dangerColor },
});
