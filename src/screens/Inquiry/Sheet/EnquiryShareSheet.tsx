import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { EnquiryLinkSheet } from './shared/EnquiryLinkSheet';

interface EnquiryShareSheetProps {
  visible: boolean;
  onCancel: () => void;
  /** The enquiry sheet. */
  id: string;
  /** Asks only this supplier, to change the quote. */
  quoteId?: string;
  infoList?: readonly MaterialRow[] | null;
  /** The service counts the sheet as sent once it has given a link. */
  onRefresh?: () => unknown;
}

/** Sends an enquiry sheet to suppliers. */
export function EnquiryShareSheet({ id, quoteId = '', infoList, onRefresh, ...sheet }: EnquiryShareSheetProps) {
  const stores = useStores();
  const getLink = async () => {
    if (!stores.newHtmlHost) return undefined;
    const shareId = await stores.enquiryStore.fetchEnquiryShare({ id });
    if (!shareId) return undefined;
    onRefresh?.();
    return `${stores.newHtmlHost}share/inquiry/index?from=app&shareId=${shareId}&quoteId=${quoteId}`;
  };
  return <EnquiryLinkSheet {...sheet} materials={infoList} getLink={getLink} onShared={sheet.onCancel} />;
}
