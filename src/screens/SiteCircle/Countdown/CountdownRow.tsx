import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import type { CountdownItem } from '~/services/SiteCircle/countdown';
import { grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { CategoryEnums, isProcessed } from './countdownRules';
import { DaysLeft } from './DaysLeft';

interface CountdownRowProps {
  item: CountdownItem;
  onPress?: (item: CountdownItem) => void;
}

/** A countdown in a list: what is to be done where, and how long there is for it. */
export function CountdownRow({ item, onPress }: CountdownRowProps) {
  const { content, projectName, detail, expiryDate, dealDate } = item;
  return (
    <TouchableOpacity style={styles.row} disabled={!onPress} onPress={() => onPress?.(item)} accessibilityRole="button">
      <View style={styles.left}>
        <Text numberOfLines={1} style={styles.content}>
          {content || '-'}
        </Text>
        <Text numberOfLines={1} style={styles.place}>
          {[projectName, detail].filter(Boolean).join('-')}
        </Text>
        <Text style={styles.note}>{`目标日 ${expiryDate ?? '-'}`}</Text>
      </View>
      {isProcessed(item) ? <Text style={styles.done}>{`${dealDate ?? ''}已处理`}</Text> : <DaysLeft item={item} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    padding: spaces.edge,
    backgroundColor: whiteColor,
  },
  left: { flex: 1, gap: spaces.xs },
  content: { fontSize: fontSizes.body, fontWeight: 'bold', color: normalColor },
  place: { fontSize: fontSizes.note, color: normalColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  done: { fontSize: fontSizes.note, fontWeight: 'bold', color: CategoryEnums.Processed.textColor },
});
