import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { confirmLeaving } from '~/screens/Receiving/shared/confirmLeaving';
import { projectOf } from '~/screens/Receiving/shared/projectOf';
import { isYes } from '~/services/receipt';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { RECEIVING_MATERIAL_CONFIRM, RECEIVING_MATERIAL_SAVE } from '~/utils/permissions';
import { quietly } from '~/utils/quietly';
import { ReceiveSheetBody } from './ReceiveSheetBody';
import { SheetFooter } from './SheetFooter';
import {
  actionsOf,
  type CalledOrder,
  findBasicProblem,
  findConfirmProblem,
  flagged,
  fromOrder,
  fromRecord,
  isReceiving,
  newSheet,
  type Sheet,
  SheetStatus,
  titleOf,
} from './sheetRules';

type Props = ScreenProps<'ReceiveMaterial'>;

/** The receiving sheet of a delivery: filled by hand or from an order, confirmed, changed, cancelled or read. */
export default function ReceiveMaterial(props: Props) {
  const { fromType, detailId = '' } = props.route.params;
  const stores = useStores();
  const { receivingMaterialStore: store } = stores;

  const opened = useLoaded(async () => {
    const project = await projectOf(props.route.params);
    // As the first screen it opens before the host has said who is signed in.
    await stores.getUserId();
    const blank = { ...newSheet(stores.username, stores.userId), ...project };
    if (!fromType) return blank;
    const isOrder = fromType === 'waitingReceive';
    const record = await (isOrder
      ? store.fetchCallReceiptDetail<CalledOrder>(detailId)
      : store.fetchMaterialReceiptDetail(detailId));
    if (!record || isEmptyRecord(record)) return undefined;
    // Who only reads a sheet hasn't signed it.
    const sheet = isOrder ? fromOrder(blank, record) : fromRecord(fromType === 'detail' ? {} : blank, record);
    return { ...sheet, ...(await projectOf(record, project)) };
  }, [fromType, detailId]);

  if (!opened.data) return <LoadState loading={opened.loading} onRefresh={opened.reload} isGone />;
  return <SheetForm {...props} opened={opened.data} />;
}

const SheetForm = observer(function SheetForm({ route, navigation, opened }: Props & { opened: Sheet }) {
  const { fromType, detailId = '', onRefresh } = route.params;
  const { receivingMaterialStore: store, permissionStore, procurement } = useStores();
  const [sheet, setSheet] = useState(opened);
  const [isEdit, setEdit] = useState(
    isReceiving(fromType) || (fromType === 'alreadyReceive' && opened.status === SheetStatus.REGISTERED),
  );
  const projectId = opened.projectId ?? undefined;
  const maySave = permissionStore.checkPermission(RECEIVING_MATERIAL_SAVE);
  const mayConfirm = permissionStore.checkPermission(RECEIVING_MATERIAL_CONFIRM);

  const loadSetting = () => store.getReceivingOrderSetting(projectId);
  const setting = useLoaded(async () => (fromType === 'detail' ? undefined : loadSetting()));
  const isChangeable = fromType === 'alreadyReceive' && opened.status === SheetStatus.CONFIRMED;
  const settled = useLoaded(async () => isChangeable && isYes(await store.fetchMaterialIsSettlement(detailId)));
  useEffect(() => quietly(procurement.getMaterialOrigin(projectId)), [procurement, projectId]);

  const title = titleOf(fromType, opened);
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  const askToLeave = () => confirmLeaving(sheet !== opened);
  useLeaveGuard(askToLeave);
  useHeaderButton(!detailId && maySave && '切换到快速版', async () => {
    await askToLeave();
    replaceScreen(route.key, 'FastFeeding', await projectOf(opened));
  });

  const finish = (message: string) => {
    Toast.show(message);
    onRefresh?.();
    closeScreen(route.key);
  };
  const save = async (status: SheetStatus) => {
    const problem =
      findBasicProblem(sheet, fromType) ??
      (status === SheetStatus.CONFIRMED && findConfirmProblem(sheet, setting.data ?? (await loadSetting())));
    if (problem) return Toast.show(problem);
    await store.fetchConfirmReceivingOrder({
      ...sheet,
      status,
      receiptRemark: flagged(sheet.receiptRemark),
      itemInfoList: sheet.itemInfoList ?? [],
    });
    finish('提交成功');
  };
  const cancel = async () => {
    await store.fetchCancleReceivingOrder({ id: detailId });
    finish('操作成功');
  };

  const isSettled = settled.data ?? true;
  return (
    <View style={styles.page}>
      <FormScrollView contentContainerStyle={styles.content}>
        <ReceiveSheetBody
          oldData={sheet}
          onChange={(change) => setSheet((before) => ({ ...before, ...change }))}
          isEdit={isEdit}
          isReceive={isReceiving(fromType)}
          canUpdataMaterial={!opened.calledOrderId}
          needsApproachImages={Boolean(setting.data?.needTotalImage)}
          budgetOrigin={procurement.materialOrigin ?? undefined}
        />
      </FormScrollView>
      {failureOf(settled.loading) && <RetryLine loading={settled.loading} onRetry={settled.reload} />}
      <SheetFooter
        actions={actionsOf({ fromType, status: opened.status, maySave, mayConfirm, isSettled, isEdit })}
        onSave={save}
        onEdit={() => setEdit(true)}
        onCancel={cancel}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  content: { padding: spaces.edge },
});
