import { WatermarkLayer } from '~/components/media/WatermarkView';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { settings } from '~/settings';
import { WebPage } from './shared/WebPage';

export default function OfficePreviewScreen({ route }: ScreenProps<'OfficeOnlineViewer'>) {
  const { docUrl, watermarkText } = route.params;
  return (
    <WatermarkLayer watermark={watermarkText}>
      <WebPage url={docUrl && settings.officeViewerUrl + docUrl} />
    </WatermarkLayer>
  );
}
