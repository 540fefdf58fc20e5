import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { type FormProject, useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { LoadFailure } from '~/components/states/LoadFailure';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { cleanCosts, cleanFigure } from '~/screens/Receiving/shared/checks';
import { confirmLeaving } from '~/screens/Receiving/shared/confirmLeaving';
import { isYes } from '~/services/Receiving/receiving';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { RECEIVING_MATERIAL_CONFIRM, RECEIVING_MATERIAL_SAVE } from '~/utils/permissions';
import { quietly } from '~/utils/quietly';
import { ReceiveSheetBody } from './ReceiveSheetBody';
import { SheetFooter } from './SheetFooter';
import {
  actionsOf,
  type CalledOrder,
  faultOfBasics,
  faultOfConfirmation,
  flagged,
  fromOrder,
  fromRecord,
  hasSaving,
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
    // As the first screen it opens before the host has said who is signed in.
    await stores.getUserId();
    const blank = newSheet(stores.username, stores.userId);
    if (!fromType) return blank;
    const isOrder = fromType === 'waitingReceive';
    const record = await (isOrder
      ? store.fetchCallReceiptDetail<CalledOrder>(detailId)
      : store.fetchMaterialReceiptDetail(detailId));
    if (!record || isEmptyRecord(record)) return undefined;
    // Who only reads a sheet, or finds it confirmed, hasn't signed it.
    const isOpen = fromType !== 'detail' && Number(record.status) !== SheetStatus.CONFIRMED;
    return isOrder ? fromOrder(blank, record) : fromRecord(isOpen ? blank : {}, record);
  }, [fromType, detailId]);
  const project = useFormProject(opened.data, props.route.params);

  if (!opened.data) return <LoadState loading={opened.loading} onRefresh={opened.reload} isGone />;
  return <SheetForm {...props} project={project} opened={opened.data} />;
}

interface SheetFormProps extends Props {
  project: FormProject;
  opened: Sheet;
}

const SheetForm = observer(function SheetForm({ route, navigation, project, opened }: SheetFormProps) {
  const { fromType, detailId = '', onRefresh } = route.params;
  const { receivingMaterialStore: store, permissionStore, procurement } = useStores();
  const [sheet, setSheet] = useState(opened);
  const [isOpened, setOpened] = useState(
    isReceiving(fromType) || (fromType === 'alreadyReceive' && opened.status === SheetStatus.REGISTERED),
  );
  const { projectId } = project;
  const maySave = permissionStore.checkPermission(RECEIVING_MATERIAL_SAVE);
  const mayConfirm = permissionStore.checkPermission(RECEIVING_MATERIAL_CONFIRM);

  const loadSetting = () => store.getReceivingOrderSetting(projectId);
  const setting = useLoaded(async () => (fromType === 'detail' ? undefined : loadSetting()));
  const isChangeable = fromType === 'alreadyReceive' && opened.status === SheetStatus.CONFIRMED;
  const settled = useLoaded(async () => isChangeable && isYes(await store.fetchMaterialIsSettlement(detailId)));
  useEffect(() => quietly(procurement.getMaterialOrigin(projectId)), [procurement, projectId]);

  const saveScreen = useSaving();
  const title = titleOf(fromType, opened);
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  const askToLeave = () => confirmLeaving(sheet !== opened);
  useLeaveGuard(askToLeave);
  useHeaderButton(!detailId && maySave && '切换到快速版', async () => {
    await askToLeave();
    replaceScreen(route.key, 'FastFeeding', project);
  });

  const save = (status: SheetStatus) =>
    saveScreen({
      check: async () =>
        faultOfBasics(sheet, fromType) ??
        (status === SheetStatus.CONFIRMED
          ? faultOfConfirmation(sheet, setting.data ?? (await loadSetting()))
          : undefined),
      send: () =>
        store.fetchConfirmReceivingOrder({
          ...sheet,
          ...project,
          status,
          receiptRemark: cleanCosts(flagged(sheet.receiptRemark)),
          itemInfoList: (sheet.itemInfoList ?? []).map((row) => ({
            ...row,
            receiptCount: cleanFigure(row.receiptCount),
          })),
        }),
      done: '提交成功',
      onSaved: onRefresh,
    });
  const cancel = () =>
    saveScreen({
      send: () => store.fetchCancleReceivingOrder({ id: detailId }),
      done: '操作成功',
      onSaved: onRefresh,
    });

  const isSettled = settled.data ?? true;
  const actions = actionsOf({
    fromType,
    status: opened.status,
    maySave,
    mayConfirm,
    isSettled,
    isEdit: isOpened,
  });
  const mayFill = hasSaving(actions);
  return (
    <View style={styles.page}>
      <FormScrollView contentContainerStyle={styles.content}>
        <ReceiveSheetBody
          oldData={{ ...sheet, ...project }}
          onChange={(change) => setSheet((before) => ({ ...before, ...change }))}
          isEdit={isOpened && mayFill}
          isReceive={isReceiving(fromType)}
          canUpdataMaterial={!opened.calledOrderId}
          needsApproachImages={Boolean(setting.data?.needTotalImage)}
          budgetOrigin={procurement.materialOrigin ?? undefined}
        />
      </FormScrollView>
      {isReceiving(fromType) && !mayFill && <MissingRight />}
      <LoadFailure of={settled} />
      <SheetFooter actions={actions} onSave={save} onEdit={() => setOpened(true)} onCancel={cancel} />
    </View>
  );
});

/** The rights are asked for again until they come. */
const MissingRight = observer(function MissingRight() {
  const { permissionStore } = useStores();
  return permissionStore.areRightsKnown ? (
    <Text note style={styles.hint}>
      您没有登记收料的权限，请联系项目管理员
    </Text>
  ) : (
    <ActivityIndicator color={primaryColor} style={styles.hint} />
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  content: { padding: spaces.edge },
  hint: { padding: spaces.edge, textAlign: 'center' },
});
