import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontSizes, spaces } from '~/theme/sizes';
import { showLayer } from '../dialogs/overlays';
import { Text } from '../text/Text';

/** Tells how many of these uploads have arrived, until all have ended. */
export function showUploadProgress(uploads: readonly Promise<unknown>[]) {
  const close = showLayer(() => <UploadProgress uploads={uploads} />);
  Promise.allSettled(uploads).then(close);
}

function UploadProgress({ uploads }: { uploads: readonly Promise<unknown>[] }) {
  const [arrived, setArrived] = useState(0);
  useEffect(() => {
    for (const upload of uploads) {
      upload.then(
        () => setArrived((count) => count + 1),
        () => {},
      );
    }
  }, [uploads]);
  return (
    <View style={styles.layer} pointerEvents="none">
      <Text style={styles.text} accessibilityLiveRegion="polite">
        {uploads.length > 1 ? `正在上传 ${arrived}/${uploads.length}` : '正在上传'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Above the layer that covers the module meanwhile, just under its spinner.
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10000,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 96,
  },
  text: {
    color: '#fff',
    fontSize: fontSizes.note,
    backgroundColor: 'rgba(0,0,0,0.78)',
    borderRadius: 8,
    overflow: 'hidden',
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.s,
  },
});
