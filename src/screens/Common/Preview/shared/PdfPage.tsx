import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { WatermarkLayer } from '~/components/media/WatermarkView';
import { backgroundColor } from '~/theme/colors';
import { DOC_FILE_SUFFIX, getFileSuffix, XLS_FILE_SUFFIX } from '~/utils/files';
import { Loading } from '../Loading';
import { OpenFailure } from '../OpenFailure';
import { WebPage } from './WebPage';

export function PdfPage({ url, title, watermarkText }: { url?: string; title?: string; watermarkText?: string }) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));

  const show = () => {
    setState('shown');
    opacity.value = withTiming(1, { duration: 250 });
  };

  // An iPhone's web view shows office documents by itself, its PDF view doesn't.
  if ([title, url?.split('?')[0]].some(isOfficeFile)) {
    return (
      <WatermarkLayer watermark={watermarkText}>
        <WebPage url={url} />
      </WatermarkLayer>
    );
  }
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

const isOfficeFile = (name?: string) => [...DOC_FILE_SUFFIX, ...XLS_FILE_SUFFIX].includes(getFileSuffix(name));

const styles = StyleSheet.create({ fill: { flex: 1 }, pdf: { flex: 1, backgroundColor } });
