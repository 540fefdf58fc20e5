import { StyleSheet, View } from 'react-native';
import { SectionGap } from '~/components/layout/Dividers';
import { SearchInput, type SearchInputProps } from '~/components/search/SearchInput';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** The search above a list that filters in place. */
export const SearchStrip = (input: SearchInputProps) => (
  <>
    <View style={styles.strip}>
      <SearchInput {...input} />
    </View>
    <SectionGap />
  </>
);

const styles = StyleSheet.create({
  strip: { paddingVertical: spaces.s, backgroundColor: whiteColor },
});
