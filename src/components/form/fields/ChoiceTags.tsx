import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Text } from '../../text/Text';

interface ChoiceTagsProps {
  labels: readonly string[];
  chosen?: string | null;
  onPick: (label: string) => void;
}

/** A few words side by side, of which one is marked. */
export const ChoiceTags = ({ labels, chosen, onPick }: ChoiceTagsProps) => (
  <View style={styles.tags} accessibilityRole="radiogroup">
    {labels.map((label) => {
      const isChosen = label === chosen;
      return (
        <TouchableOpacity
          key={label}
          style={[styles.tag, isChosen && styles.chosen]}
          onPress={() => onPick(label)}
          hitSlop={touchMargin}
          accessibilityRole="radio"
          accessibilityState={{ checked: isChosen }}
        >
          <Text style={[styles.text, isChosen && styles.chosenText]}>{label}</Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

const touchMargin = { top: 8, bottom: 8, left: 4, right: 4 };

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: spaces.s },
  tag: {
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: spaces.edge,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: '#d9d9d9',
    backgroundColor: dividerColor,
  },
  chosen: { borderColor: primaryColor, backgroundColor: primaryColor },
  text: { fontSize: fontSizes.body, color: grayTextColor },
  chosenText: { color: whiteColor },
});
