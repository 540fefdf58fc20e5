import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import magnifier from '~/assets/ic_search.png';
import { normalColor, placeholderTextColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { Text } from '../text/Text';

export interface SearchButtonProps {
  text?: string;
  /** What was searched before, shown in place of `text`. */
  defaultValue?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** For blue surroundings. */
  dark?: boolean;
  /** Fully rounded. */
  radius?: boolean;
  /** Of the field. */
  btnStyle?: StyleProp<ViewStyle>;
  btnTxtStyle?: StyleProp<TextStyle>;
}

/** Looks like a search field; a tap opens a search screen. */
export const SearchButton = ({
  text = '请输入',
  defaultValue,
  onPress,
  style,
  dark,
  radius,
  btnStyle,
  btnTxtStyle,
}: SearchButtonProps) => (
  <TouchableOpacity
    style={[styles.button, style]}
    activeOpacity={0.6}
    hitSlop={touchMargin}
    onPress={onPress}
    accessibilityRole="search"
  >
    <View style={[styles.field, dark && styles.dark, radius && styles.round, btnStyle]}>
      <Image source={magnifier} style={styles.icon} tintColor={dark ? whiteColor : undefined} />
      <Text
        style={[styles.text, !defaultValue && styles.placeholder, dark && styles.darkText, btnTxtStyle]}
        numberOfLines={1}
      >
        {defaultValue || text}
      </Text>
    </View>
  </TouchableOpacity>
);

/** The field is lower than a finger. */
const touchMargin = { top: 8, bottom: 8 };

const styles = StyleSheet.create({
  button: { flex: 1, borderRadius: 6 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: normalColor,
    backgroundColor: whiteColor,
  },
  dark: { backgroundColor: 'rgba(255, 255, 255, 0.25)', borderColor: 'transparent' },
  darkText: { color: whiteColor },
  round: { borderRadius: 20 },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1, marginLeft: 6, fontSize: fontSizes.body },
  placeholder: { color: placeholderTextColor },
});
