import { WatermarkLayer } from '../../components/media/WatermarkView';
import { settings } from '../../settings';
import type { ScreenProps } from '../../theme/headers';
import { WebPage } from './WebPage';

export default function OfficePreviewScreen({ route }: ScreenProps) {
  const { docUrl, watermarkText } = route.params ?? {};
  return (
    <WatermarkLayer watermark={watermarkText}>
      <WebPage url={docUrl && settings.officeViewerUrl + docUrl} />
    </WatermarkLayer>
  );
}
