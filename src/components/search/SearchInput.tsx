import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import searchIcon from '~/assets/ic_search.png';
import { fontSizes } from '~/theme/sizes';
import { AppTextInput, type AppTextInputProps } from '../controls/AppTextInput';

export interface SearchInputProps extends Omit<AppTextInputProps, 'style'> {
  backgroundColor?: string;
  iconColor?: string;
  height?: number;
  /** Of the box. */
  style?: StyleProp<ViewStyle>;
  /** Of the text. */
  inputStyle?: StyleProp<TextStyle>;
}

/** A field to type a search into; the keyboard offers to search. Blanks around the text are shown, but not told. */
export function SearchInput({
  backgroundColor,
  iconColor,
  height = 34,
  style,
  inputStyle,
  value,
  onChangeText,
  ...input
}: SearchInputProps) {
  const [typed, setTyped] = useState('');
  const change = (text: string) => {
    setTyped(text);
    onChangeText?.(text.trim());
  };
  return (
    <View style={[styles.box, { height, backgroundColor }, style]}>
      <Image source={searchIcon} style={styles.icon} tintColor={iconColor} />
      <AppTextInput
        returnKeyType="search"
        placeholderTextColor="#999999FF"
        hitSlop={touchMargin}
        style={[styles.input, inputStyle]}
        value={value !== undefined && typed.trim() === value ? typed : value}
        onChangeText={change}
        {...input}
      />
    </View>
  );
}

/** The box is lower than a finger. */
const touchMargin = { top: 6, bottom: 6, left: 26, right: 10 };

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: '#999',
    borderRadius: 4,
  },
  icon: { width: 16, height: 16, marginVertical: 5 },
  input: { flex: 1, alignSelf: 'stretch', marginLeft: 6, fontSize: fontSizes.body },
});
