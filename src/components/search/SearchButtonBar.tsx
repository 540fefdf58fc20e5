import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { primaryColor } from '~/theme/colors';
import { SearchButton, type SearchButtonProps } from './SearchButton';

interface SearchRowProps {
  white?: boolean;
  dark?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The row above a list that holds its search. */
export const SearchRow = ({ white, dark, style, children }: SearchRowProps & { children: ReactNode }) => (
  <View style={[styles.row, white && styles.white, dark && styles.dark, style]}>{children}</View>
);

/** A row with a button that looks like a search field. */
export const SearchButtonBar = ({ white, ...button }: SearchButtonProps & SearchRowProps) => (
  <SearchRow white={white} dark={button.dark} style={button.style}>
    <SearchButton {...button} />
  </SearchRow>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 12 },
  white: { backgroundColor: '#fff' },
  dark: { backgroundColor: primaryColor },
});
