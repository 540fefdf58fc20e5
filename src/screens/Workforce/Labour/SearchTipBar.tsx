import { StyleSheet, View } from 'react-native';
import { SearchButton } from '~/components/search/SearchButton';
import { primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

/** The search above a labour list, on a band that continues the header; a tap opens a search screen. */
export const SearchTipBar = ({ tips = '搜索词', onClick }: { tips?: string; onClick: () => void }) => (
  <View style={styles.band}>
    <SearchButton radius text={tips} onPress={onClick} btnStyle={styles.field} />
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    paddingHorizontal: spaces.edge,
    paddingBottom: spaces.edge,
    backgroundColor: primaryColor,
  },
  field: { borderColor: whiteColor },
});
