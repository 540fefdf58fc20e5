import Trash from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { PictureViewer } from '~/components/media/PictureViewer';
import { closeScreen, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { blackColor, whiteColor } from '~/theme/colors';
import { takeOut } from '~/utils/takeOut';

/** Pictures that can be deleted while they are looked at. */
export default function ImagePreviewScreen({ navigation, route }: ScreenProps<'PreviewImage'>) {
  const { images, startIndex = 0, onDelete } = route.params;
  const [currentImages, setCurrentImages] = useState(images ?? []);
  const [currentIndex, setCurrentIndex] = useState(startIndex);

  const remove = () => {
    const left = currentImages.filter((_, index) => index !== currentIndex);
    onDelete?.(currentIndex);
    setCurrentImages(left);
    setCurrentIndex(Math.max(currentIndex - 1, 0));
    if (!left.length) closeScreen(route.key);
  };
  useHeaderButton(onDelete && '删除', () => takeOut(remove), { color: whiteColor, icon: Trash });

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={blackColor} />
      {currentImages.length > 0 && (
        <PictureViewer
          key={currentImages.length}
          images={currentImages}
          startIndex={currentIndex}
          onIndexChange={setCurrentIndex}
          onTap={() => onBack(navigation)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blackColor },
});
