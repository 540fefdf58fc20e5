import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import MessageSquare from 'lucide-react-native/icons/message-square';
import Share2 from 'lucide-react-native/icons/share-2';
import UserPlus from 'lucide-react-native/icons/user-plus';
import type { ApprovalInstance } from '~/services/Approval/approval';
import type { CallOrder } from '~/services/Procurement/callMaterial';
import { getRootStore } from '~/stores/RootStore';
import { CallMaterialDetailsPermissions } from '~/utils/permissions';
import { CallMaterialHelper } from './CallMaterialHelper';
import { CallMaterialMergeStatusEnums, getCallMaterialStatus } from './statuses';

/** What the approval of a call order offers once it has passed; nothing while the ordinary actions hold. */
function getFooterButtonItems(
  instance: ApprovalInstance,
  order: CallOrder | null | undefined,
  onComment: () => unknown,
  onAssign: () => unknown,
) {
  const { permissionStore } = getRootStore();
  const { id, status, receiptOrderId } = order ?? {};
  const { UnReceived, Received } = CallMaterialMergeStatusEnums;
  const merged = getCallMaterialStatus(instance.header?.status, status);
  if (merged !== UnReceived.status && merged !== Received.status) return undefined;

  const items = [
    { btnText: '评论', icon: MessageSquare, onPress: onComment },
    { btnText: '指派', icon: UserPlus, onPress: onAssign },
    { btnText: '分享采购单', icon: Share2, onPress: () => CallMaterialHelper.shareCallMaterialOrder(id as string) },
  ];
  if (merged === Received.status && permissionStore.checkPermission(CallMaterialDetailsPermissions)) {
    const onPress = () => CallMaterialHelper.navigateReceiveMaterialDetail(receiptOrderId as string);
    items.push({ btnText: '收料详情', icon: ClipboardList, onPress });
  }
  return items;
}

export const CallMaterialApprovalHelper = { getCallMaterialStatus, getFooterButtonItems };
