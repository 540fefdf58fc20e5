import { useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  StatusBar,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import magnifier from '../assets/ic_search.png';
import clearIcon from '../assets/ic_search_close.png';
import { isIOS } from '../native/platform';
import { normalColor, primaryColor, whiteColor } from '../theme/colors';
import { fontSizes, touchSize } from '../theme/sizes';
import { AppTextInput } from './AppTextInput';
import { Text } from './Text';

export interface SearchHeaderProps {
  /** The text in the field when the bar is first shown. */
  value?: string;
  placeholder?: string;
  onChangeText?: (text: string) => void;
  onSubmit?: (text: string) => void;
  onCancel?: () => void;
  showCancel?: boolean;
  bgColor?: string;
  /** Of the field. */
  inputStyle?: StyleProp<ViewStyle>;
  searchIcon?: ImageSourcePropType;
  iconSize?: number;
  hasClear?: boolean;
  placeholderTextColor?: string;
  cancleStyle?: StyleProp<TextStyle>;
  iosBarStyle?: StatusBarStyle;
}

/** Takes the place of a search screen's title bar; its field is ready to be typed into. */
export function SearchHeader({
  value = '',
  placeholder = '请输入工人姓名搜索',
  onChangeText,
  onSubmit,
  onCancel,
  showCancel = true,
  bgColor = whiteColor,
  inputStyle,
  searchIcon = magnifier,
  iconSize = 16,
  hasClear = true,
  placeholderTextColor = '#999999',
  cancleStyle,
  iosBarStyle,
}: SearchHeaderProps) {
  const { top } = useSafeAreaInsets();
  const isTall = useTallLayout();
  const [text, setText] = useState(value);
  const change = (next: string) => {
    setText(next);
    onChangeText?.(next);
  };

  return (
    <View style={[styles.bar, { paddingTop: top, backgroundColor: bgColor }]}>
      {isTall ? iosBarStyle && <StatusBar barStyle={iosBarStyle} /> : <StatusBar backgroundColor={whiteColor} />}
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
          onSubmitEditing={() => onSubmit?.(text)}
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
  input: { flex: 1, alignSelf: 'stretch', marginHorizontal: 6, fontSize: fontSizes.body },
  clear: { width: 16, height: 16 },
  cancel: { minWidth: touchSize, minHeight: touchSize, paddingHorizontal: 12, justifyContent: 'center' },
  link: { fontSize: fontSizes.body, color: primaryColor },
  plain: { fontSize: fontSizes.body, color: '#333' },
});
