import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery } from 'react-native-zoom-toolkit';
import defaultPicture from '~/assets/icon_default_img.png';
import { saveRemotePicToLocal } from '~/native/album';
import { primaryColor } from '~/theme/colors';
import { showActionSheet } from '../dialogs/ActionSheet';
import { useStable } from '../hooks/useStable';
import { thumbnailOf } from './PictureTile';

export interface PictureTurn {
  /** Left and right exchanged. */
  isMirrored: boolean;
  isUpsideDown: boolean;
  /** Degrees clockwise. */
  angle: number;
}

interface PictureViewerProps {
  images: readonly { url?: string }[];
  startIndex?: number;
  onIndexChange?: (index: number) => void;
  onTap: () => void;
  /** Saves the shown picture. */
  onSave?: (url: string) => void;
  /** How the shown picture is turned. */
  turn?: PictureTurn;
  /** What shows around the picture. */
  backgroundColor?: string;
}

/** Pictures to swipe through and zoom into; a long press offers to save the shown one. */
export function PictureViewer({
  images,
  startIndex = 0,
  onIndexChange,
  onTap,
  onSave = saveRemotePicToLocal,
  turn,
  backgroundColor = '#000',
}: PictureViewerProps) {
  const [shown, setShown] = useState(startIndex);
  const [box, setBox] = useState<Size>(useWindowDimensions());

  // The gallery keeps the handlers that it got first.
  const handlers = {
    onTap: useStable(onTap),
    onIndexChange: useStable((index: number) => {
      setShown(index);
      onIndexChange?.(index);
    }),
    onLongPress: useStable(async (_: unknown, index: number) => {
      const url = images[index]?.url;
      if (url && (await showActionSheet({ options: ['保存图片', '取消'], cancelIndex: 1 })) === 0) onSave(url);
    }),
  };

  return (
    <GestureHandlerRootView
      style={[styles.viewer, { backgroundColor }]}
      onLayout={({ nativeEvent: { layout } }) => setBox(layout)}
    >
      <Gallery
        data={[...images]}
        initialIndex={startIndex}
        tapOnEdgeToItem={false}
        renderItem={({ url }, index) => (
          <Picture key={url} url={url} box={box} turn={index === shown ? turn : undefined} />
        )}
        {...handlers}
      />
    </GestureHandlerRootView>
  );
}

/** How much wider than the screen a picture is loaded, to zoom into: five lie ready, and whole photos fill the memory. */
const SPARE = 1.5;

interface Size {
  width: number;
  height: number;
}

function Picture({ url, box: { width, height }, turn }: { url?: string; box: Size; turn?: PictureTurn }) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(url ? 'loading' : 'failed');
  const [small] = useState(() => thumbnailOf(url, Math.min(width, height) * SPARE));
  const [source, setSource] = useState(small);
  const isOnItsSide = Boolean(turn && turn.angle % 180);
  return (
    <View style={[styles.page, { width, height }]}>
      {state === 'failed' ? (
        <Image source={defaultPicture} style={styles.missing} accessibilityLabel="图片加载失败" />
      ) : (
        <Image
          source={{ uri: source }}
          resizeMode="contain"
          style={[
            isOnItsSide ? { width: height, height: width } : { width, height },
            turn && {
              transform: [
                { rotate: `${turn.angle}deg` },
                { scaleX: turn.isMirrored ? -1 : 1 },
                { scaleY: turn.isUpsideDown ? -1 : 1 },
              ],
            },
          ]}
          onLoad={() => setState('loaded')}
          // The store makes no smaller copy of some kinds of pictures.
          onError={() => (source === url ? setState('failed') : setSource(url))}
          accessibilityLabel="图片"
        />
      )}
      {state === 'loading' && <ActivityIndicator color={primaryColor} size="large" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1 },
  page: { alignItems: 'center', justifyContent: 'center' },
  missing: { width: 160, height: 160 },
});
