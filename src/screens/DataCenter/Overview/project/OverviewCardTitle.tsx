/*
 * Draws the heading of a card, or of a section within one, with an optional question mark that
 * opens an explanation. Explanation is exported so that figure cells and category boxes can carry
 * the same mark.
 */
import CircleHelpIcon from 'lucide-react-native/icons/circle-question-mark';
import { StyleSheet, View } from 'react-native';
import { PopoverMenu } from '~/components/dialogs/PopoverMenu';
import { Text } from '~/components/text/Text';
import { dividerColor, grayColor, whiteColor } from '~/theme/colors';

interface OverviewCardTitleProps {
  title: string;
  popoverText?: string;
  /**
   * For a section inside a card: smaller text, no line beneath, and a question mark of 12 instead
   * of 16.
   */
  small?: boolean;
}

export const OverviewCardTitle = ({ title, popoverText, small }: OverviewCardTitleProps) => (
  <View style={[styles.row, !small && styles.line]}>
    <Text style={small ? styles.small : styles.title} accessibilityRole="header">
      {title}
    </Text>
    {popoverText && <Explanation text={popoverText} size={small ? 12 : 16} />}
  </View>
);

/** A question mark that explains what it stands beside. */
export const Explanation = ({ text, size = 14 }: { text: string; size?: number }) => (
  <PopoverMenu black placement="top" overlay={<Text style={styles.text}>{text}</Text>}>
    <CircleHelpIcon size={size} color={grayColor} accessibilityLabel="说明" />
  </PopoverMenu>
);

/**
 * The white of the explanation relies on the black popover, and its fixed width makes long texts
 * wrap.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  line: { borderBottomWidth: 1, borderBottomColor: dividerColor },
  title: { fontSize: 18, fontWeight: 'bold' },
  small: { fontSize: 16, fontWeight: 'bold' },
  text: { width: 190, padding: 10, fontSize: 12, lineHeight: 18, color: whiteColor },
});
