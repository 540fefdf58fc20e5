import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { spaces } from '~/theme/sizes';
import { addressOf } from '~/utils/files';
import { Text } from '../text/Text';
import { PictureTile } from './PictureTile';
import { SavingViewer } from './SavingViewer';

export interface SaveToAlbumSheetProps {
  picList?: readonly (string | { url: string })[] | null;
  title?: string;
  /** Lines the thumbnails up at the right. */
  isAtEnd?: boolean;
}

/** Thumbnails under a title, with a viewer that saves pictures to the phone. */
export function SaveToAlbumSheet({ picList, title, isAtEnd }: SaveToAlbumSheetProps) {
  const [shown, setShown] = useState<number>();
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
      <SavingViewer pictures={pictures} shown={shown} onClose={() => setShown(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  title: { width: 80, fontSize: 15 },
  box: { flexShrink: 1, width: 300, flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s },
  atEnd: { width: 'auto', justifyContent: 'flex-end' },
});
