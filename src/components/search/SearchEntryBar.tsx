import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '../controls/Button';
import { SearchRow } from './SearchButtonBar';
import { SearchEntry, type SearchEntryProps } from './SearchEntry';

// biome-ignore lint/suspicious/noExplicitAny: rows are as the caller has them
interface SearchEntryBarProps<Row = any> extends Omit<SearchEntryProps<Row>, 'style'> {
  /** A text button at the right. */
  btnTxt?: string;
  onBtnPress?: () => void;
  renderRight?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  white?: boolean;
}

/** The row above a list that holds its search, and what else belongs there. */
// biome-ignore lint/suspicious/noExplicitAny: see SearchEntryBarProps
export const SearchEntryBar = <Row = any>({
  btnTxt,
  onBtnPress,
  renderRight,
  style,
  white,
  ...entry
}: SearchEntryBarProps<Row>) => (
  <SearchRow white={white} dark={entry.dark} style={style}>
    <SearchEntry {...entry} />
    {(btnTxt || renderRight) && (
      <View style={styles.right}>
        {btnTxt && (
          <Button primary transparent onPress={onBtnPress} style={styles.button} textStyle={styles.text}>
            {btnTxt}
          </Button>
        )}
        {renderRight?.()}
      </View>
    )}
  </SearchRow>
);

const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center', marginLeft: 16, marginRight: 4 },
  button: { paddingHorizontal: 0, marginVertical: -8 },
  text: { fontSize: 16 },
});
