import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity } from 'react-native';
import darkArrow from '~/assets/icon_navbar_back.png';
import whiteArrow from '~/assets/icon_navbar_back_white.png';
import { leaveModule } from '~/navigation/navigate';

type BackImage = ImageSourcePropType | 'light' | '' | undefined;

interface HeaderBackButtonProps {
  onPress?: () => void;
  /** Whether there is a screen below this one. */
  canGoBack?: boolean;
  backImage?: BackImage | (() => BackImage);
}

/** Goes back, or from the first screen leaves the module. */
export function HeaderBackButton({ onPress, canGoBack, backImage }: HeaderBackButtonProps) {
  const image = typeof backImage === 'function' ? backImage() : backImage;
  return (
    <TouchableOpacity
      style={styles.button}
      accessibilityRole="button"
      accessibilityLabel="返回"
      onPress={() => (canGoBack && onPress ? onPress() : leaveModule())}
    >
      <Image source={image === 'light' ? whiteArrow : image || darkArrow} style={styles.arrow} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    minWidth: 44,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  arrow: { width: 11, height: 20 },
});
