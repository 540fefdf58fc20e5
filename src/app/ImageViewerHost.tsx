import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import whiteArrow from '~/assets/ic_arrow_white_left.png';
import { Button } from '~/components/controls/Button';
import { SlideModal } from '~/components/dialogs/SlideModal';
import { type PictureTurn, PictureViewer } from '~/components/media/PictureViewer';
import { Text } from '~/components/text/Text';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

const upright: PictureTurn = { isMirrored: false, isUpsideDown: false, angle: 0 };

/** The pictures of the preview store, above every screen. */
export default observer(function ImageViewerHost() {
  const { previewStore } = useStores();
  const { images, startIndex, imageVisible } = previewStore;
  const [index, setIndex] = useState(startIndex);
  const [turn, setTurn] = useState(upright);
  const { top, bottom } = useSafeAreaInsets();
  const close = () => previewStore.imageHide();

  const show = (next: number) => {
    setIndex(next);
    setTurn(upright);
  };
  const rotate = (degrees: number) => setTurn({ ...turn, angle: turn.angle + degrees });

  return (
    <SlideModal visible={imageVisible} animationType="fade" onRequestClose={close}>
      {images.length ? (
        <>
          <PictureViewer images={images} startIndex={startIndex} onIndexChange={show} onTap={close} turn={turn} />
          <View style={[styles.header, { top }]} pointerEvents="box-none">
            <Text style={styles.position}>{`${index + 1}/${images.length}`}</Text>
            <ViewerBackButton onPress={close} />
          </View>
          <View style={[styles.footer, { paddingBottom: bottom }]}>
            <TurnButton text="左右反转" onPress={() => setTurn({ ...turn, isMirrored: !turn.isMirrored })} />
            <TurnButton text="上下反转" onPress={() => setTurn({ ...turn, isUpsideDown: !turn.isUpsideDown })} />
            <TurnButton text="左旋转" onPress={() => rotate(90)} />
            <TurnButton text="右旋转" onPress={() => rotate(-90)} />
          </View>
        </>
      ) : (
        <Pressable style={styles.empty} onPress={close} accessibilityLabel="关闭" />
      )}
    </SlideModal>
  );
});

const ViewerBackButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity style={styles.back} onPress={onPress} accessibilityRole="button" accessibilityLabel="返回">
    <Image source={whiteArrow} style={styles.arrow} resizeMode="contain" />
  </TouchableOpacity>
);

const TurnButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Button light transparent style={styles.button} textStyle={styles.turn} onPress={onPress}>
    {text}
  </Button>
);

const styles = StyleSheet.create({
  header: { position: 'absolute', left: 0, right: 0, height: touchSize, justifyContent: 'center' },
  back: { width: 56, height: touchSize, paddingLeft: spaces.m, justifyContent: 'center' },
  arrow: { width: 20, height: 20 },
  position: {
    ...StyleSheet.absoluteFill,
    lineHeight: touchSize,
    textAlign: 'center',
    color: whiteColor,
    fontSize: fontSizes.title,
  },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'space-around',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  button: { paddingHorizontal: spaces.xs },
  turn: { color: whiteColor },
  empty: { flex: 1 },
});
