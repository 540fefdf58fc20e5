import { useHere } from '~/components/hooks/useHere';
import { NativeShare } from '~/native/NativeShare';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';

/** Shares the ticked lines as a web page for suppliers. */
export function useShareLines(lines: readonly MaterialRow[]) {
  const stores = useStores();
  const here = useHere();
  return async () => {
    const ids = lines.map(({ id }) => id as string);
    const shareId = await here(stores.procurementWaitStore.fetchShareId({ ids }));
    if (!shareId) return Toast.show('分享失败，请稍后再试');
    NativeShare.shareWeb(`来自${stores.orgName ?? ''}的分享`, `/purchased.html?shareId=${shareId}`, '待采购单');
  };
}
