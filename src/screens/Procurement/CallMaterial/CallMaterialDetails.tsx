import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Pencil from 'lucide-react-native/icons/pencil';
import Share2 from 'lucide-react-native/icons/share-2';
import Undo2 from 'lucide-react-native/icons/undo-2';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SimpleConfirmDialog } from '~/components/dialogs/SimpleConfirmDialog';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { GoneView } from '~/components/states/GoneView';
import { LoadState } from '~/components/states/LoadState';
import { failureOf } from '~/framework/loading';
import { closeScreen, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ApprovalFooterBar, type FooterItem } from '~/screens/Approval/shared/ApprovalFooterBar';
import { useStores } from '~/stores/useStores';
import { dangerColor, statusBarBlueColor, whiteColor } from '~/theme/colors';
import { plainCopy } from '~/utils/plainCopy';
import { CallMaterialHelper } from './shared/CallMaterialHelper';
import { CallOrderBlocks } from './shared/CallOrderBlocks';
import { CallMaterialDetailsStatusEnums } from './shared/statuses';

const { UnReceived, Received } = CallMaterialDetailsStatusEnums;

/** A call order of the first version that needed no approval. */
export default function CallMaterialDetails({ route: { key, params } }: ScreenProps<'CallMaterialDetails'>) {
  const { callMaterialStore: store } = useStores();
  const { id, doRefresh, projectId, projectName } = params;
  const { data: order, isLoaded, loading, reload } = useLoaded(() => store.getCalledDetail({ id }), id);
  const [isAsking, setAsking] = useState(false);
  const [, run] = useRunning();
  // After an edit the records lie above, where this order can be changed again.
  useShownAgain(reload);

  if (!isLoaded || failureOf(loading)) return <LoadState loading={loading} onRefresh={reload} />;
  if (!order) return <GoneView />;

  const close = () => setAsking(false);
  const remove = async () => {
    close();
    await store.calledUndo({ id });
    doRefresh?.();
    closeScreen(key);
  };
  const edit = () =>
    push('AddCallMaterial', {
      data: { ...plainCopy(order), id },
      isEdit: true,
      doRefresh: reload,
      projectId,
      projectName,
    });
  const share = { btnText: '分享叫料单', icon: Share2, onPress: () => CallMaterialHelper.shareCallMaterialOrder(id) };
  const openReceipt = () => CallMaterialHelper.navigateReceiveMaterialDetail(order.receiptOrderId as string);
  const footers: Record<string, FooterItem[]> = {
    [UnReceived.status]: [
      { btnText: '取消采购', icon: Undo2, onPress: () => setAsking(true) },
      { btnText: '修改叫料单', icon: Pencil, onPress: edit },
      share,
    ],
    [Received.status]: [share, { btnText: '收料详情', icon: ClipboardList, onPress: openReceipt }],
  };

  return (
    <>
      <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
      <ScrollView style={styles.page}>
        <CallOrderBlocks order={order} status={order.status} statusEnums={CallMaterialDetailsStatusEnums} />
      </ScrollView>
      <ApprovalFooterBar items={footers[String(order.status)]} />
      <SimpleConfirmDialog
        visible={isAsking}
        content={'确定取消采购？\n'}
        rightText="删除"
        rightTextStyle={styles.remove}
        onClose={close}
        onLeftClick={close}
        onRightClick={() => run(remove)}
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: whiteColor }, remove: { color: dangerColor } });
