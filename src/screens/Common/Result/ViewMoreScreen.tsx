import { StyleSheet, View } from 'react-native';
import { DataList } from '~/components/lists/DataList';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { dividerColor, whiteColor } from '~/theme/colors';

/** Lists all records of a kind of which a detail page shows the first. */
export default function ViewMoreScreen({ route }: ScreenProps<'SeeMoreWorkerInfoList'>) {
  const { data, renderContentItem, isCard } = route.params;
  return (
    <DataList
      data={data}
      renderRow={({ item }) => <View style={isCard && styles.card}>{renderContentItem?.(item)}</View>}
      contentContainerStyle={isCard ? styles.cards : styles.box}
      ItemSeparatorComponent={isCard ? undefined : Line}
    />
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  cards: { paddingHorizontal: 12, paddingBottom: 15 },
  card: { marginTop: 15, paddingLeft: 10, paddingBottom: 15, borderRadius: 6, backgroundColor: whiteColor },
  box: { marginHorizontal: 12, marginVertical: 15, borderRadius: 6, backgroundColor: whiteColor, overflow: 'hidden' },
  line: { height: 0.5, marginLeft: 14, backgroundColor: dividerColor },
});
