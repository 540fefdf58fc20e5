import type { CurrentData, WatermarkTemplate } from '~/stores/SiteCircle/watermarks';
import { WatermarkPanel } from './WatermarkPanel';
import { previewText } from './watermarkLines';

interface WatermarkPreviewProps {
  data: WatermarkTemplate;
  currentData: CurrentData;
}

/** A template as the chooser offers it. */
export function WatermarkPreview({ data, currentData }: WatermarkPreviewProps) {
  const text = previewText(data, currentData);
  const failed = { ...text, lines: [{ label: '', value: '拍摄时间，地点' }] };
  return <WatermarkPanel isSmall text={data.type === 'failed' ? failed : text} />;
}
