import { memo } from 'react';
import { requireNativeComponent, View, type ViewProps } from 'react-native';
import { hasHostView } from '~/native/host';
import type { WatermarkTemplate } from '~/stores/SiteCircle/watermarks';
import { WatermarkPanel } from './WatermarkPanel';
import { photoText } from './watermarkLines';

interface QVRRNWatermarkViewProps extends ViewProps {
  data: Partial<WatermarkTemplate> & { width?: number; height?: number };
}

const HostView = requireNativeComponent<QVRRNWatermarkViewProps>('QVRRNWatermarkView');

/** The watermark that the host draws, or our own where it can't. Editor, live picture and photo all use it. */
export const QVRRNWatermarkView = memo(function QVRRNWatermarkView({ data, ...rest }: QVRRNWatermarkViewProps) {
  if (hasHostView('QVRRNWatermarkView')) return <HostView {...rest} data={data} />;
  return <View {...rest}>{data.name ? <WatermarkPanel text={photoText(data)} /> : null}</View>;
});
