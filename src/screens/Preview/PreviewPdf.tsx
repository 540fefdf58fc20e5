import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { WatermarkLayer } from '../../components/media/WatermarkView';
import type { ScreenProps } from '../../navigation/ScreenProps';
import { backgroundColor } from '../../theme/colors';
import { Loading } from './Loading';
import { OpenFailure } from './OpenFailure';

export default function PdfPreviewScreen({ route }: ScreenProps<'PreviewPdf'>) {
  const { url, watermarkText } = route.params;
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));

  const show = () => {
    setState('shown');
    opacity.value = withTiming(1, { duration: 250 });
  };

  if (!url || state === 'failed') return <OpenFailure onRetry={url ? () => setState('loading') : undefined} />;
  return (
    <WatermarkLayer watermark={watermarkText}>
      <Animated.View style={[styles.fill, fading]}>
        <Pdf
          source={{ uri: url }}
          style={styles.pdf}
          trustAllCerts={false}
          renderActivityIndicator={() => <></>}
          onLoadComplete={show}
          onError={() => setState('failed')}
        />
      </Animated.View>
      {state === 'loading' && <Loading />}
    </WatermarkLayer>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, pdf: { flex: 1, backgroundColor } });
