import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { savePicture } from '~/native/album';
import { isAndroid } from '~/native/platform';
import { spaces } from '~/theme/sizes';
import { alert } from '~/utils/feedback';
import { addressOf } from '~/utils/files';
import { SlideModal } from '../dialogs/SlideModal';
import { Text } from '../text/Text';
import { PictureTile } from './PictureTile';
import { PictureViewer } from './PictureViewer';

export interface SaveToAlbumSheetProps {
  picList?: readonly (string | { url: string })[] | null;
  title?: string;
  /** Lines the thumbnails up at the right. */
  isAtEnd?: boolean;
}

async function save(url: string) {
  try {
    await savePicture(url);
    alert('已保存到系统相册');
  } catch (error) {
    alert(`保存失败${isAndroid() ? '！\n' : ''}${(error as Error).message}`);
  }
}

/** Thumbnails under a title, with a viewer that saves pictures to the phone. */
export function SaveToAlbumSheet({ picList, title, isAtEnd }: SaveToAlbumSheetProps) {
  const [shown, setShown] = useState<number>();
  const close = () => setShown(undefined);
  const pictures = (picList ?? []).map((picture) => ({ url: addressOf(picture) }));
  return (
    <View style={styles.row}>
      {title ? (
        <Text light style={styles.title}>
          {title}
        </Text>
      ) : null}
      <View style={[styles.box, isAtEnd && styles.atEnd]}>
        {pictures.map(({ url }, index) => (
          <PictureTile key={`${index}-${url}`} src={url} size={59} onPress={() => setShown(index)} />
        ))}
      </View>
      <SlideModal visible={shown !== undefined} animationType="fade" onRequestClose={close}>
        <PictureViewer images={pictures} startIndex={shown} onTap={close} onSave={save} />
      </SlideModal>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  title: { width: 80, fontSize: 15 },
  box: { flexShrink: 1, width: 300, flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s },
  atEnd: { width: 'auto', justifyContent: 'flex-end' },
});
