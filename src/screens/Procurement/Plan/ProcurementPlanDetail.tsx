import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { GoneView } from '~/components/states/GoneView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { closeScreen, navigate, push, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { isStatus } from '~/screens/Procurement/Order/shared/statuses';
import { PurchasePlanDetailBlock } from '~/screens/Procurement/shared/PurchasePlanDetailBlock';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { confirm } from '~/utils/feedback';
import { PlanMaterialPicker } from './PlanMaterialPicker';

/** The status of a plan's material that nobody has taken yet. */
const WAITING = 3;

/** A plan, from which a buyer takes materials into orders and enquiries until it is finished. */
export default function ProcurementPlanDetail({
  route,
  navigation,
}: ScreenProps<'ProcurementPlanDetail' | 'ProcWaitDetail'>) {
  const { orderId, onRefresh } = route.params;
  const { procurementPlanStore } = useStores();
  const [picker, setPicker] = useState({ visible: false, launchType: 'direct' });
  const loaded = useLoaded(() => procurementPlanStore.fetchPlanDetail({ id: orderId }), orderId);
  const plan = loaded.data ?? undefined;
  useShownAgain(loaded.reload);

  const title = plan && `${plan.subjectName ?? ''}采购计划单`;
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
  // Saved, or rejected.
  const isOpen = isStatus(plan?.status, 0, 2);
  useHeaderButton(isOpen && '发起审批', () =>
    navigate('ProcurementPlanApproval', { initData: plan, title, onRefresh }),
  );

  if (!loaded.isLoaded) return <LoadState loading={loaded.loading} onRefresh={loaded.reload} />;
  if (!plan || isEmptyRecord(plan)) return <GoneView />;

  const waiting = (plan.infoList ?? []).filter((line) => isStatus(line.status, WAITING));
  const projectId = plan.projectId ?? undefined;

  const finish = async () => {
    await confirm('确定后，不可再继续采购', `还有${waiting.length}个材料待采购，确定完成采购吗？`, { isDanger: true });
    await procurementPlanStore.fetchPlanFinish({ id: orderId });
    onRefresh?.();
    closeScreen(route.key);
  };
  const pick = (launchType: string) => () => plan.infoList?.length && setPicker({ visible: true, launchType });
  const close = () => setPicker({ ...picker, visible: false });
  const buy = (list: MaterialRow[]) => {
    close();
    replaceScreen(route.key, picker.launchType === 'direct' ? 'ProcCreate' : 'EnquiryCreate', {
      planId: orderId,
      planName: plan.subjectName ?? undefined,
      arrivalDate: plan.arrivalDate ?? undefined,
      list,
      launchType: 'waitList',
      projectId,
      projectName: plan.projectName ?? undefined,
      onRefresh,
    });
  };

  return (
    <View style={styles.page}>
      <ScrollView>
        <PurchasePlanDetailBlock data={plan} projectId={projectId} />
      </ScrollView>
      <ActionBar
        actions={[
          isOpen && { text: '修改', onPress: () => push('ProcurementPlanCreate', { orderId, onRefresh }) },
          String(plan.showFinishBtn) === 'true' && { text: '完成采购', onPress: finish },
          { text: '直接采购', onPress: pick('direct'), isMain: true },
          { text: '询价采购', onPress: pick('enquiry') },
        ]}
      />
      <PlanMaterialPicker {...picker} list={waiting} onClose={close} onSave={buy} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
