import Clipboard from '@react-native-clipboard/clipboard';
import copyIcon from '~/assets/ic_copy_link.png';
import wechatIcon from '~/assets/wechat.png';
import { useHere } from '~/components/hooks/useHere';
import { useRunning } from '~/components/hooks/useRunning';
import { NativeShare } from '~/native/NativeShare';
import { ShareToSheet } from '~/screens/Inquiry/shared/ShareToSheet';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';

export type ShareWay = 'wechat' | 'copy';

interface EnquiryLinkSheetProps {
  visible: boolean;
  onCancel: () => void;
  /** Their names describe the link. */
  materials?: readonly MaterialRow[] | null;
  /** Nothing where no link can be made. */
  getLink: (way: ShareWay) => string | undefined | Promise<string | undefined>;
  onShared: (way: ShareWay) => unknown;
}

/** Hands suppliers the link to the page on which they quote. */
export function EnquiryLinkSheet({ visible, onCancel, materials, getLink, onShared }: EnquiryLinkSheetProps) {
  const stores = useStores();
  const [, run] = useRunning();
  const here = useHere();

  const share = async (way: ShareWay) => {
    const link = await here(getLink(way));
    if (!link) return Toast.show('未能生成链接，请稍后再试');
    if (way === 'copy') {
      Clipboard.setString(link);
      Toast.show('已将链接复制到剪切板');
    } else {
      const names = (materials ?? []).flatMap(({ name, materialName }) => name || materialName || []);
      NativeShare.shareWeb(`【通知】${stores.orgName ?? ''}向你发起材料询价!`, link, names.join(','));
    }
    await onShared(way);
  };

  return (
    <ShareToSheet
      visible={visible}
      onCancel={onCancel}
      buttonList={[
        { title: '微信', icon: wechatIcon, onPress: () => run(() => share('wechat')) },
        { title: '复制链接', icon: copyIcon, onPress: () => run(() => share('copy')) },
      ]}
    />
  );
}
