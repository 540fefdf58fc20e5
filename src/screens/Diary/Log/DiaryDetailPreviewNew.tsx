import type { ScreenProps } from '~/navigation/ScreenProps';
import { PdfPage } from '~/screens/Common/Preview/shared/PdfPage';

/** The service names files in Chinese, and an iPhone takes only addresses that are encoded. */
const encoded = (url: string) => url.replace(/[^\x21-\x7e]+/g, encodeURIComponent);

export default function DiaryDetailPreviewNew({ route: { params } }: ScreenProps<'DiaryDetailPreviewNew'>) {
  return <PdfPage url={params.url && encoded(params.url)} watermarkText="" />;
}
