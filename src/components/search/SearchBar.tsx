import { useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import magnifier from '~/assets/ic_search.png';
import clearIcon from '~/assets/ic_search_close.png';
import { isIOS } from '~/native/platform';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import { AppTextInput } from '../controls/AppTextInput';
import { Text } from '../text/Text';

export interface SearchBarProps {
  /** The text in the field when the bar is first shown. */
  value?: string;
  placeholder?: string;
  placeholderTextColor?: string;
  onChangeText?: (text: string) => void;
  onSubmit?: (text: string) => void;
  onCancel?: () => void;
  showCancel?: boolean;
  hasClear?: boolean;
  bgColor?: string;
  /** Of the field. */
  inputStyle?: StyleProp<ViewStyle>;
  searchIcon?: ImageSourcePropType;
  iconSize?: number;
  cancleStyle?: StyleProp<TextStyle>;
}

/** What the search bars of all search screens are made of. They tell the text without the blanks around it. */
export function SearchBar({
  value = '',
  placeholder = '请输入工人姓名搜索',
  placeholderTextColor = '#999999',
  onChangeText,
  onSubmit,
  onCancel,
  showCancel = true,
  hasClear = true,
  bgColor = whiteColor,
  inputStyle,
  searchIcon = magnifier,
  iconSize = 16,
  cancleStyle,
}: SearchBarProps) {
  const { top } = useSafeAreaInsets();
  const isTall = useTallLayout();
  const [text, setText] = useState(value);
  const change = (next: string) => {
    setText(next);
    onChangeText?.(next.trim());
  };

  return (
    <View style={[styles.bar, { paddingTop: top, backgroundColor: bgColor }]}>
      <View style={[styles.field, inputStyle]}>
        <Image source={searchIcon} style={{ width: iconSize, height: iconSize }} />
        <AppTextInput
          autoFocus
          returnKeyType="search"
          style={styles.input}
          placeholder={placeholder}
          placeholderTextColor={placeholderTextColor}
          value={text}
          onChangeText={change}
          onSubmitEditing={() => onSubmit?.(text.trim())}
        />
        {hasClear && (isTall || text !== '') && (
          <TouchableOpacity
            onPress={() => change('')}
            hitSlop={14}
            accessibilityRole="button"
            accessibilityLabel="清空"
          >
            <Image source={clearIcon} style={styles.clear} />
          </TouchableOpacity>
        )}
      </View>
      {showCancel && (
        <TouchableOpacity style={styles.cancel} onPress={onCancel} accessibilityRole="button">
          <Text style={[isTall ? styles.link : styles.plain, cancleStyle]}>取消</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

/** Phones without a home button draw search bars a little differently. */
export function useTallLayout() {
  const { width, height } = useWindowDimensions();
  return isIOS() && Math.max(width, height) > 812;
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: 12, paddingRight: 12 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    marginVertical: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: normalColor,
    backgroundColor: whiteColor,
  },
  // Taller than its field, for a thumb.
  input: { flex: 1, alignSelf: 'stretch', marginVertical: -5, marginHorizontal: 6, fontSize: fontSizes.body },
  clear: { width: 16, height: 16 },
  cancel: { minWidth: touchSize, minHeight: touchSize, paddingHorizontal: 12, justifyContent: 'center' },
  link: { fontSize: fontSizes.body, color: primaryColor },
  plain: { fontSize: fontSizes.body, color: '#333' },
});
