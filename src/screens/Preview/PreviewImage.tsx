import Trash from 'lucide-react-native/icons/trash-2';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FocusStatusBar } from '../../components/headers/FocusStatusBar';
import { PictureViewer } from '../../components/media/PictureViewer';
import { onBack } from '../../navigation/navigate';
import type { PreviewOptions } from '../../stores/PreviewStore';
import { blackColor, whiteColor } from '../../theme/colors';
import type { ScreenProps } from '../../theme/headers';
import { touchSize } from '../../theme/sizes';

/** Pictures that can be deleted while they are looked at. */
export default function ImagePreviewScreen({ navigation, route }: ScreenProps) {
  const { images, startIndex = 0, onDelete }: Partial<PreviewOptions> = route.params ?? {};
  const [currentImages, setCurrentImages] = useState(images ?? []);
  const [currentIndex, setCurrentIndex] = useState(startIndex);

  useLayoutEffect(() => {
    if (!onDelete) return;
    const remove = () => {
      const left = currentImages.filter((_, index) => index !== currentIndex);
      onDelete(currentIndex);
      setCurrentImages(left);
      setCurrentIndex(Math.max(currentIndex - 1, 0));
      if (!left.length) onBack(navigation);
    };
    navigation.setOptions({
      headerRight: () => (
        <TouchableOpacity style={styles.delete} onPress={remove} accessibilityRole="button" accessibilityLabel="删除">
          <Trash size={20} color={whiteColor} />
        </TouchableOpacity>
      ),
    });
  }, [navigation, onDelete, currentImages, currentIndex]);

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
  delete: { width: 56, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
