import type { ScreenProps } from '~/navigation/ScreenProps';
import { PdfPage } from './shared/PdfPage';

export default function PdfPreviewScreen({ route }: ScreenProps<'PreviewPdf'>) {
  return <PdfPage {...route.params} />;
}
