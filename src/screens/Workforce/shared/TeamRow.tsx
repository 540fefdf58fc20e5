import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface TeamRowProps {
  title?: string | null;
  /** Below the title, in small grey. */
  note?: string | null;
  onPress: () => void;
}

/** A team to choose. */
export const TeamRow = ({ title, note, onPress }: TeamRowProps) => (
  <TouchableOpacity style={styles.row} onPress={onPress} accessibilityRole="button">
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.title}>
        {title || '-'}
      </Text>
      {note ? (
        <Text numberOfLines={1} style={styles.note}>
          {note}
        </Text>
      ) : null}
    </View>
    <Chevron />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    marginLeft: spaces.m,
    paddingRight: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  texts: { flex: 1, marginRight: spaces.s },
  title: { fontSize: 16 },
  note: { fontSize: fontSizes.small, color: grayTextColor },
});
