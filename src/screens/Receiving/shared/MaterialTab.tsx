import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import type { ReceivingOrderItem } from '~/services/Receiving/receiving';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** The first levels of a material's category, from the top down. */
export const categoryPath = ({ category }: ReceivingOrderItem, levels?: number) =>
  (category ?? [])
    .slice(0, levels)
    .flatMap((level) => level?.categoryName || [])
    .join('/');

/** Numbers the card of a material. */
export const MaterialTab = ({ text }: { text: string }) => <Text style={styles.tab}>{text}</Text>;

const styles = StyleSheet.create({
  tab: {
    paddingHorizontal: spaces.s,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: fontSizes.note,
    color: primaryColor,
    backgroundColor: '#EBF1FD',
  },
});
