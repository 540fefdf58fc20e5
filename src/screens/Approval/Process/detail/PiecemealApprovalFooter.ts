import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import ReceiptJapaneseYen from 'lucide-react-native/icons/receipt-japanese-yen';
import Share2 from 'lucide-react-native/icons/share-2';
import { NativeShare } from '~/native/NativeShare';
import { push } from '~/navigation/navigate';
import type { FooterItem } from '~/screens/Approval/shared/ApprovalFooterBar';
import type { ApprovalInstance } from '~/services/Approval/approval';
import type { MaterialApprovalSetting } from '~/services/Procurement/piecemeal';

export const PiecemealApprovalFooter = {
  /** What can be done with an approved small purchase. */
  getFooterButtonItems(
    instance: ApprovalInstance,
    setting: MaterialApprovalSetting | null | undefined,
    comment: () => void,
  ): FooterItem[] {
    const order = instance.header?.inputData?.piecemealApprove;
    const items: FooterItem[] = [{ btnText: '评论', icon: MessageSquareText, onPress: comment }];
    if (!order) return items;

    const share = () => NativeShare.share('采购单.jpg', `/bill.html?id=${order.id}&type=piecemeal`, '采购单');
    items.push({ btnText: '分享采购单', icon: Share2, onPress: share });
    const reimburse = () => push('ApprovalApply', { suiteType: 'SPORADIC_EXPENSE', initPiecemealData: order });
    if (String(setting?.piecemealReimbursement) === '1') {
      items.push({ btnText: '费用报销', icon: ReceiptJapaneseYen, onPress: reimburse });
    }
    return items;
  },
};
