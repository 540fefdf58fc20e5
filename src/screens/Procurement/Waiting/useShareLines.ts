import { NativeShare } from '~/native/NativeShare';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';

/** Shares the ticked lines as a web page for suppliers. */
export function useShareLines() {
  const stores = useStores();
  return async () => {
    const { procurementWaitStore } = stores;
    const ids = procurementWaitStore.selectedList.map(({ id }) => id as string);
    const shareId = await procurementWaitStore.fetchShareId({ ids });
    if (!shareId) return Toast.show('分享失败，请稍后再试');
    NativeShare.shareWeb(`来自${stores.orgName ?? ''}的分享`, `/purchased.html?shareId=${shareId}`, '待采购单');
  };
}
